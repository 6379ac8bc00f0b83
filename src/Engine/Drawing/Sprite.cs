using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A piece of a texture: its corner and size in pixels from the upper left, and how wide its unstretched borders are.</summary>
public sealed record Sprite(Texture Texture, Vector2 Corner, Vector2 Size, string Name = "")
{
    public Sprite(Texture texture, string name = "") : this(texture, Vector2.Zero, new(texture.Width, texture.Height), name) { }

    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }
}
