using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The portrait picture inside whatever window there is. Without a window it has the size of a canvas.</summary>
public static class Picture
{
    public const float Aspect = 9 / 16f;

    sealed class Frame
    {
        public Vector2 Size = new(720, 1280), Corner, Window = new(720, 1280);
        public float RenderScale = 1;
    }

    static readonly Scoped<Frame> frame = new(() => new Frame());

    /// <summary>In pixels of the window.</summary>
    public static Vector2 Size => frame.Value.Size;
    public static int Width => (int)Size.X;
    public static int Height => (int)Size.Y;

    /// <summary>The picture's upper left corner in the window; around it the window shows more of the world.</summary>
    public static Vector2 Corner => frame.Value.Corner;
    public static Vector2 WindowSize => frame.Value.Window;

    /// <summary>The share of the picture's pixels in each direction that the 3D view is really drawn with.</summary>
    public static float RenderScale { get => frame.Value.RenderScale; set => frame.Value.RenderScale = Math.Clamp(value, 0.25f, 1); }

    /// <summary>Fits the picture into a window.</summary>
    public static void Fit(int windowWidth, int windowHeight)
    {
        float width = Math.Max(1, MathF.Min(windowWidth, MathF.Round(windowHeight * Aspect)));
        float height = MathF.Min(windowHeight, MathF.Round(width / Aspect));
        var now = frame.Value;
        now.Window = new(windowWidth, windowHeight);
        now.Size = new(width, height);
        now.Corner = new(MathF.Floor((windowWidth - width) / 2), MathF.Floor((windowHeight - height) / 2));
    }

    /// <summary>From a place in the window, counted from its upper left corner, to one in the picture, from its lower left.</summary>
    public static Vector2 FromWindow(Vector2 place) => new(place.X - Corner.X, Size.Y - (place.Y - Corner.Y));
}
