namespace LarderLane.Engine;

/// <summary>Shows a sprite in its rectangle. Without one it shows nothing, but still takes taps.</summary>
public sealed class Image : Graphic
{
    Sprite? _sprite;
    FillMode _fill;
    float _amount = 1;
    bool _keepsShape = true, _glows;
    Settler _size;

    public Sprite? Sprite { get => _sprite; set => Change(ref _sprite, value); }

    /// <summary>Shows only a share of the picture: a bar from the left or from below, or a pie clockwise from the top.</summary>
    public FillMode Fill { get => _fill; set => Change(ref _fill, value); }
    public float FillAmount { get => _amount; set => Change(ref _amount, Maths.Clamp01(value)); }

    /// <summary>Keeps the picture's own proportions inside the rectangle. Stretching parts always fill it.</summary>
    public bool KeepsShape { get => _keepsShape; set => Change(ref _keepsShape, value); }

    /// <summary>Adds light to what lies below instead of covering it.</summary>
    public bool Glows { get => _glows; set => Change(ref _glows, value); }

    /// <summary>Is repeated on both sides as far as the window has room; its left edge has to fit its right one.</summary>
    public bool GoesOn { get; set; }

    private protected override void OnPaint(Painter painter, float zoom)
    {
        var area = Rect.Rect;
        float x = area.X * zoom, y = -(area.Y + area.Height) * zoom, width = area.Width * zoom, height = area.Height * zoom;
        if (_sprite == null || width < 0.5f || height < 0.5f || _fill != FillMode.Whole && _amount <= 0) return;
        float bleed = _sprite.Bleed * zoom * MathF.Max(1, width / zoom / _sprite.Size.X);
        if (!painter.IsSeen(x - bleed, y - bleed, width + bleed * 2, height + bleed * 2)) return;

        var whole = _fill switch
        {
            FillMode.Horizontal => painter.CutTo(x, y - bleed, width * _amount, height + bleed * 2),
            FillMode.Vertical => painter.CutTo(x - bleed, y + height * (1 - _amount), width + bleed * 2, height * _amount),
            _ => painter.Clip,
        };
        uint color = painter.Pack(Color, _glows);
        if (_sprite.Stretches)
        {
            float painted = _sprite.RepaintsHeight ? _size.Next(height, height, painter) : height;
            painter.Frame(_sprite, x, y, width, height, zoom, painted, color, Grey);
        }
        else
        {
            (x, y) = (x + width / 2, y + height / 2);
            if (_keepsShape)
            {
                float fit = MathF.Min(width / _sprite.Size.X, height / _sprite.Size.Y);
                (width, height) = (_sprite.Size.X * fit, _sprite.Size.Y * fit);
            }
            float share = _fill != FillMode.Radial ? 1 : _amount;
            float painted = _size.Next(width, width, painter), room = GoesOn ? (Canvas.Room.X * zoom + width) / 2 : 1;
            for (float away = 0; away < room; away += width)
            {
                painter.Picture(_sprite, x + away, y, width, height, painted, color, Grey, share);
                if (away > 0) painter.Picture(_sprite, x - away, y, width, height, painted, color, Grey, share);
            }
        }
        painter.BackTo(whole);
    }
}
