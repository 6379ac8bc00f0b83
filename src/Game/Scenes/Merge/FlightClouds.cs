using SkiaSharp;

namespace LarderLane;

/// <summary>Veils of cloud between a flying runner and the roofs. They leave the view down onto the lanes free.</summary>
static class FlightClouds
{
    const float Length = 1100, Inner = 34, Outer = 420;
    const int Pixels = 128, Puffs = 22, Thickest = 170;

    public static SceneObject Make() => new("Flight Clouds") { Children = [Veil("Low", 68, 0.38f, 0, 5), Veil("High", 84, 0.46f, 0.4f, 12)] };

    static SceneObject Veil(string name, float height, float speed, float start, int seed)
    {
        var white = new Material(Shading.Plain, "Veil") { Texture = Paint(seed) };
        white.SetFloat("_Falloff", Length);
        return new(name)
        {
            LocalPosition = new(0, height, 0),
            Components = [new MeshRenderer { Mesh = Sheet(), Material = white, CastsShadow = false, KeepsColor = true },
                new JetPackCloud { scrollSpeed = speed, startOffset = start }],
        };
    }

    /// <summary>A sheet on either side. The texture's x runs along the way, its y from the lanes outwards.</summary>
    static MeshData Sheet()
    {
        var corners = new List<Vertex>();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(Inner, -0.1f), (Inner, 0.9f), (Outer, -0.1f), (Outer, 0.9f)])
                corners.Add(new(new(side * x, 0, z * Length), Vector3.UnitY, new(z * 2 + side * 0.2f, (x - Inner) / (Outer - Inner))));
        return new([.. corners], [0, 1, 2, 1, 3, 2, 0, 2, 1, 1, 2, 3, 4, 5, 6, 5, 7, 6, 4, 6, 5, 5, 6, 7]);
    }

    /// <summary>Soft heaps that go on beyond the left and right border and end before the other two.</summary>
    static Texture Paint(int seed)
    {
        var chance = new Random(seed);
        var puffs = new (float X, float Y, float Size)[Puffs];
        foreach (ref var puff in puffs.AsSpan())
            puff = (chance.NextSingle(), 0.16f + 0.7f * chance.NextSingle(), 0.05f + 0.08f * chance.NextSingle());
        var colors = new SKColor[Pixels * Pixels];
        for (int i = 0; i < colors.Length; i++)
        {
            float x = i % Pixels / (float)Pixels, y = i / Pixels / (float)Pixels, thick = 0;
            foreach (var puff in puffs)
            {
                float along = MathF.Abs(x - puff.X), across = y - puff.Y;
                along = MathF.Min(along, 1 - along) / 1.6f;
                thick += MathF.Exp(-(along * along + across * across) / (puff.Size * puff.Size));
            }
            colors[i] = SKColors.White.WithAlpha((byte)(Thickest * Maths.SmoothStep(0, 1, Maths.Clamp01((thick - 0.3f) / 1.5f))));
        }
        var picture = new SKBitmap(new SKImageInfo(Pixels, Pixels, SKColorType.Rgba8888, SKAlphaType.Premul)) { Pixels = colors };
        return Texture.FromPixels(picture, repeats: true);
    }
}
