namespace LarderLane.Engine;

/// <summary>Does something when it is tapped.</summary>
public sealed class Button : Pressable
{
    /// <summary>What a click does.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Clicks it, as a tap would.</summary>
    public void Click()
    {
        if (!CanUse) return;
        World.Current.Interface.Clicked?.Invoke(this);
        Clicked?.Invoke();
    }

    public override void OnPointerClick(PointerEvent e) => Click();
}
