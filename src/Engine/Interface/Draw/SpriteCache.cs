using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Sprites painted for exactly the size in which they are seen.</summary>
sealed class SpriteCache(Atlas atlas)
{
    readonly Dictionary<(Sprite, short, short, short), Region> _regions = [];
    int _epoch;

    /// <summary>Pixels of a canvas unit.</summary>
    public float PixelsPerUnit { get; set; } = 1;

    /// <summary>A whole picture of a width in pixels, with its bleed around it.</summary>
    public Region Picture(Sprite sprite, int width)
    {
        float zoom = width / sprite.Size.X;
        int height = Math.Max(1, (int)MathF.Round(sprite.Size.Y * zoom)), bleed = (int)MathF.Ceiling(sprite.Bleed * zoom);
        return Get((sprite, (short)width, 0, 0), width + bleed * 2, height + bleed * 2, bleed, sprite.Size, zoom);
    }

    /// <summary>A stretching part whose middle is painted only a few pixels wide.</summary>
    /// <param name="zoom">Pixels for each unit.</param>
    /// <param name="height">In pixels, for those that are painted anew for each height.</param>
    public Region Frame(Sprite sprite, float zoom, int width, int height, int bleed)
    {
        var size = new Vector2(width - bleed * 2, height - bleed * 2) / zoom;
        return Get((sprite, (short)MathF.Round(zoom * 64), (short)(sprite.RepaintsHeight ? height : 0), 1), width, height, bleed, size, zoom);
    }

    Region Get((Sprite, short, short, short) key, int width, int height, int bleed, Vector2 size, float zoom)
    {
        if (_epoch != atlas.Epoch)
        {
            _regions.Clear();
            _epoch = atlas.Epoch;
        }
        return _regions.TryGetValue(key, out var known) ? known
            : _regions[key] = Paint(key.Item1, width, height, bleed, size, zoom, zoom / PixelsPerUnit);
    }

    Region Paint(Sprite sprite, int width, int height, int bleed, Vector2 size, float zoom, float shown) => atlas.Add(width, height, canvas =>
    {
        canvas.Translate(bleed, bleed);
        canvas.Scale(zoom);
        sprite.Paint(canvas, size, shown);
    });
}
