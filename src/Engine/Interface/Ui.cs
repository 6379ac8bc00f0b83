using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Short words for trees of interface objects. Canvas units: 720 wide, 1280 high, y upwards.</summary>
public static class Ui
{
    /// <summary>Switches something on or off at once; what goes is seen fading for a moment.</summary>
    public static void Show(this SceneObject thing, bool shown)
    {
        if (!shown) World.Current.Interface.SayFarewell(thing);
        thing.Active = shown;
    }

    /// <summary>An object with a rectangle of the given size, its middle at a place seen from the parent's middle.</summary>
    public static SceneObject Box(string name, float x, float y, float width, float height) =>
        At(new(0.5f), name, x, y, width, height);

    /// <summary>The same, hanging by a point of the parent: (0, 1) is its upper left corner.</summary>
    public static SceneObject At(Vector2 anchor, string name, float x, float y, float width, float height) =>
        new(name, new RectTransform { Anchor = anchor, AnchoredPosition = new(x, y), SizeDelta = new(width, height) }) { Layer = Layers.UI };

    /// <summary>An object that fills its parent up to the given margins.</summary>
    public static SceneObject Stretched(string name, float left = 0, float bottom = 0, float right = 0, float top = 0) =>
        new(name, new RectTransform().Stretch(left, bottom, right, top)) { Layer = Layers.UI };
}
