namespace LarderLane.Engine;

/// <summary>A switch. In a group, switching one on switches the others off.</summary>
public sealed class Toggle : Component, IPointerClick
{
    bool _isOn;

    public bool Interactable { get; set; } = true;
    public ToggleGroup? Group { get; set; }

    /// <summary>Shown while it is on.</summary>
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }

    /// <summary>Called with this toggle after every change.</summary>
    public Action<Toggle>? Changed { get; set; }

    public bool IsOn { get => _isOn; set => Set(value, true); }

    /// <summary>Changes the value without telling anybody.</summary>
    public void SetQuietly(bool on) => Set(on, false);

    public void OnPointerClick(PointerEvent e)
    {
        if (Interactable && !(Group is { MayBeEmpty: false } && _isOn)) IsOn = !_isOn;
    }

    void Set(bool on, bool tell)
    {
        if (_isOn == on) return;
        _isOn = on;
        ShowMarks();
        if (on) Group?.SwitchOthersOff(this);
        if (tell) Changed?.Invoke(this);
    }

    protected internal override void Awake() => ShowMarks();

    void ShowMarks()
    {
        OnMark?.SetActive(_isOn);
        OffMark?.SetActive(!_isOn);
    }
}
