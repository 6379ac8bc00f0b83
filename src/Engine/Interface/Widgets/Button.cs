namespace LarderLane.Engine;

/// <summary>Does something when it is tapped.</summary>
public sealed class Button : Pressable
{
    /// <summary>What a click does.</summary>
    public Action? Clicked { get; set; }

    /// <summary>The sound of a click, for whoever listens to <see cref="InterfaceSystem.ButtonClicked"/>; empty for none, null for the usual one.</summary>
    public string? Sound { get; set; }

    /// <summary>Clicks it, as a tap would.</summary>
    public void Click()
    {
        if (!CanUse) return;
        World.Current.Interface.ButtonClicked?.Invoke(this);
        Clicked?.Invoke();
    }

    public override void OnPointerClick(PointerEvent e) => Click();
}
