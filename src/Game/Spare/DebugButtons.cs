/*
 * Builds a grey button of fixed height around a small label that does not wrap; DebugShow and
 * FPSMagic make their buttons with it.
 */
namespace LarderLane;

/// <summary>Plain buttons for whoever works on the game.</summary>
static class DebugButtons
{
    const float Height = 45;

    public static SceneObject Make(string text, float x, float y, float width, Action clicked) =>
        Widgets.Button(text, x, y, width, Height, Skins.GreyButton, clicked)
            .Holding(Ui.Stretched("Text", 8, 8, 8, 8).With(new Text { Style = Lettering.Small, Value = text, Wraps = false }));
}
