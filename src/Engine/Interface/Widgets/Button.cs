namespace LarderLane.Engine;

/// <summary>Something to tap. It gives way under the finger; a dead one still covers what lies behind it.</summary>
public sealed class Button : Component, IPointerDown, IPointerUp, IPointerClick
{
    public bool Interactable { get; set; } = true;

    /// <summary>What a click does.</summary>
    public Action? Clicked { get; set; }

    /// <summary>The sound of a click, for whoever listens to <see cref="InterfaceSystem.ButtonClicked"/>; empty for none, null for the usual one.</summary>
    public string? Sound { get; set; }

    /// <summary>How far it shrinks under the finger; 0 keeps it stiff.</summary>
    public float Give { get; set; } = 0.07f;

    public bool IsPressed { get; private set; }

    /// <summary>Clicks it, as a tap would.</summary>
    public void Click()
    {
        if (!Interactable || !IsActiveAndEnabled) return;
        World.Current.Interface.ButtonClicked?.Invoke(this);
        Clicked?.Invoke();
    }

    public void OnPointerDown(PointerEvent e) => IsPressed = Interactable;
    public void OnPointerUp(PointerEvent e) => IsPressed = false;
    public void OnPointerClick(PointerEvent e) => Click();
}
