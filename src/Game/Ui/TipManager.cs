namespace LarderLane;

/// <summary>The topmost layer of the interface: tips above all screens and popups.</summary>
public sealed class TipManager : Component
{
    public static void ShowTip(TipMode mode, object? first = null, object? second = null, object? third = null, Action? action = null, bool isLevel = false, bool isLackIngredient = false) =>
        action?.Invoke();       // [Later] the tips

    public static void CloseTip(TipMode mode, SceneObject? button = null, Action? action = null, object? first = null) => action?.Invoke();      // [Later] the tips
}
