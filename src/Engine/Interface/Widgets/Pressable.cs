namespace LarderLane.Engine;

/// <summary>
/// Something to tap. It rises to the mouse, gives way under the finger and springs back; a dead one still covers what lies behind it.
/// </summary>
public abstract class Pressable : InterfacePart, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
{
    const float Stiffness = 700, Damping = 26, Rise = 0.45f;

    float _speed;
    bool _interactable = true;

    public bool Interactable { get => _interactable; set => Change(ref _interactable, value); }

    /// <summary>Loses its colours while it can't be used.</summary>
    public bool GreysOut { get; set; } = true;

    /// <summary>How far it shrinks under the finger; 0 keeps it stiff.</summary>
    public float Give { get; set; } = 0.07f;

    /// <summary>
    /// The sound of a click, for whoever listens to <see cref="InterfaceSystem.Clicked"/>; empty for none, null for the usual one.
    /// </summary>
    public string? Sound { get; set; }

    public bool IsPressed { get; private set; }

    /// <summary>The mouse is over it.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>How deep it is pressed now: 1 all the way, below 0 under the mouse and while it springs back.</summary>
    internal float Press { get; private set; }

    public void OnPointerEnter(PointerEvent e) => Set(IsPressed, CanUse);
    public void OnPointerExit(PointerEvent e) => Set(IsPressed, false);
    public virtual void OnPointerDown(PointerEvent e) => Set(CanUse, IsHovered);
    public virtual void OnPointerUp(PointerEvent e) => Set(false, IsHovered);
    public abstract void OnPointerClick(PointerEvent e);

    protected bool CanUse => Interactable && IsActiveAndEnabled;

    protected internal override void OnEnable()
    {
        IsPressed = IsHovered = false;
        Press = _speed = 0;
        base.OnEnable();
    }

    void Set(bool pressed, bool hovered)
    {
        if (IsPressed == pressed && IsHovered == hovered) return;
        (IsPressed, IsHovered) = (pressed, hovered);
        if (Give != 0) World.Current.Interface.Spring(this);
    }

    /// <summary>False when it has come to rest.</summary>
    internal bool Move(float seconds)
    {
        float aim = IsPressed ? 1 : IsHovered ? -Rise : 0;
        for (float left = seconds; left > 0; left -= 0.008f)
        {
            float step = MathF.Min(left, 0.008f);
            _speed += ((aim - Press) * Stiffness - _speed * Damping) * step;
            Press += _speed * step;
        }
        InterfaceSystem.MarkChanged();
        if (MathF.Abs(Press - aim) > 0.005f || MathF.Abs(_speed) > 0.1f) return true;
        Press = aim;
        _speed = 0;
        return false;
    }
}
