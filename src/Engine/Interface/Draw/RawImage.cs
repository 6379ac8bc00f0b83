namespace LarderLane.Engine;

/// <summary>Shows a texture, such as a large painting or a camera's view, stretched over its rectangle.</summary>
public sealed class RawImage : Graphic
{
    Texture? _texture;
    Rect _part = new(0, 0, 1, 1);

    public Texture? Texture { get => _texture; set => Change(ref _texture, value); }

    /// <summary>The part that is shown, in shares from the lower left corner.</summary>
    public Rect Part { get => _part; set => Change(ref _part, value); }

    private protected override void OnPaint(Painter painter, float zoom)
    {
        if (_texture == null) return;
        var area = Rect.Rect;
        float x = area.X * zoom, y = -(area.Y + area.Height) * zoom;
        painter.Snap(ref x, ref y);
        uint color = painter.Pack(Color);
        var region = new Region(QuadBuffer.OwnTexture, _part.X, 1 - _part.Y - _part.Height, _part.X + _part.Width, 1 - _part.Y, 1, 1);
        painter.Quad(x, y, MathF.Round(area.Width * zoom), MathF.Round(area.Height * zoom), region, color, color, Grey, 1, _texture);
    }
}
