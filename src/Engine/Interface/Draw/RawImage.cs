namespace LarderLane.Engine;

/// <summary>Shows a texture, such as a downloaded picture or a camera's view, stretched over its rectangle.</summary>
public sealed class RawImage : Graphic
{
    Texture? _texture;
    Rect _part = new(0, 0, 1, 1);

    public Texture? Texture { get => _texture; set => Change(ref _texture, value); }

    /// <summary>The part that is shown, in shares from the lower left corner.</summary>
    public Rect Part { get => _part; set => Change(ref _part, value); }
}
