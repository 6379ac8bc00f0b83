namespace LarderLane.Engine;

/// <summary>Shows a texture, such as a large painting or a camera's view, stretched over its rectangle.</summary>
public sealed class RawImage : Graphic
{
    Texture? _texture;

    public Texture? Texture { get => _texture; set => Change(ref _texture, value); }

    private protected override void OnPaint(Painter painter, float zoom)
    {
        if (_texture == null) return;
        var area = Rect.Rect;
        float x = area.X * zoom, y = -(area.Y + area.Height) * zoom;
        painter.Snap(ref x, ref y);
        uint color = painter.Pack(Color);
        var region = new Region(QuadBuffer.OwnTexture, 0, 0, 1, 1, 1, 1);
        painter.Quad(x, y, MathF.Round(area.Width * zoom), MathF.Round(area.Height * zoom), region, color, color, Grey, 1, _texture);
    }
}
