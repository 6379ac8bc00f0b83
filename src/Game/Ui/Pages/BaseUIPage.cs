namespace LarderLane;

/// <summary>A page of <see cref="UIManager"/>.</summary>
public abstract class BaseUIPage : Component
{
    public string name = "", uiPath = "";
    public int id = -1;
    public UIManager.UIType type;

    /// <summary>What becomes of the pages below it in its layer.</summary>
    public UIManager.UIMode mode;
    public bool isShow;
    protected object? m_data;

    /// <summary>Whatever the page was shown for.</summary>
    public object? data { get => m_data; set => m_data = value; }

    public bool isActive => isShow || !IsDestroyed && Object.Active;

    public virtual void RefreshState() { }
    public virtual void OnBack() => UIManager.Instance.OnBack();

    public virtual void Show(Action? shown)
    {
        Object.Active = isShow = true;
        RefreshState();
        shown?.Invoke();
    }

    public virtual void Hide()
    {
        Object.Active = isShow = false;
        m_data = null;
    }

    public override string ToString() => $">Name:{name},ID:{id},Type:{type},ShowMode:{mode}";
}
