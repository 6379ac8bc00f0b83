namespace LarderLane;

/// <summary>What all screens and popups have in common.</summary>
public abstract class UIBaseScreen : Component
{
    bool _isActive, _hasFocus;

    public bool isActive => _isActive;
    public bool hasFocus => _hasFocus;

    public virtual void GainFocus() => _hasFocus = true;

    public virtual void Hide()
    {
        Object.Active = _isActive = _hasFocus = false;
    }

    public virtual void Init() { }
    public virtual void FreshCoin() { }             // [Later] the counters of the top bar
    public virtual void InitFooter() { }            // [Later] the top bar
    public virtual void LooseFocus() => _hasFocus = false;

    public virtual void Show()
    {
        Object.Active = _isActive = _hasFocus = true;
        FreshCoin();
        Object.SetLast();
    }

    public virtual void SetRootScale(Vector3 scale) { }
    public virtual void OnBack() => UIScreenController.Instance?.ClosePopup();
}
