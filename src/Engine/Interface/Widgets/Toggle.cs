namespace LarderLane.Engine;

/// <summary>A switch. In a group, switching one on switches the others off.</summary>
public sealed class Toggle : Pressable
{
    bool _isOn;

    /// <summary>The toggles of which this is one; when it names none, that of an object above.</summary>
    public ToggleGroup? Group { get; set; }

    /// <summary>Shown while it is on.</summary>
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }

    /// <summary>Called with this toggle after every change.</summary>
    public Action<Toggle>? Changed { get; set; }

    public bool IsOn { get => _isOn; set => Set(value, true); }

    /// <summary>Changes the value without telling anybody.</summary>
    public void SetQuietly(bool on) => Set(on, false);

    public override void OnPointerClick(PointerEvent e)
    {
        if (!CanUse || _isOn && Group != null) return;
        World.Current.Interface.Clicked?.Invoke(this);
        IsOn = !_isOn;
    }

    void Set(bool on, bool tell)
    {
        if (_isOn == on) return;
        _isOn = on;
        ShowMarks();
        if (on) Group?.SwitchOthersOff(this, tell);
        if (tell) Changed?.Invoke(this);
    }

    protected internal override void Awake()
    {
        Group ??= GetInParents<ToggleGroup>();
        Group?.Add(this);
        ShowMarks();
    }

    protected internal override void OnDestroy() => Group?.Remove(this);

    void ShowMarks()
    {
        OnMark?.SetActive(_isOn);
        OffMark?.SetActive(!_isOn);
    }
}
