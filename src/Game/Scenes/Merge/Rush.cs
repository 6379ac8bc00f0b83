using SkiaSharp;

namespace LarderLane;

/// <summary>
/// What is seen of a sprint that skips a good part of the street: a cloth that darkens the picture, and a tunnel of light in which the
/// runner, drawn by a camera of its own, runs on.
/// </summary>
static class Rush
{
    const float Mouth = 3, End = 34, Wide = 40;

    /// <summary>Stands before the run camera.</summary>
    public static IEnumerable<SceneObject> Make(out ParticleSystem effect)
    {
        var light = new Material(Shading.Plain, "Tunnel") { Texture = Texture.FromPixels(Paint()) };
        effect = new ParticleSystem
        {
            From = EmitFrom.Circle, FromSize = new(7), Shape = ParticleShape.Streak, Stretch = 26, InWorldSpace = false, PlaysOnAwake = false,
            Emission = 260, MaxParticles = 96, Lifetime = (0.16f, 0.3f), Speed = (30, 70), Size = (0.3f, 0.7f), Growth = (0.3f, 1.5f),
            StartColor = "FFF3B0B0", OtherColor = "8FE6FFB0", EndColor = Color.White, Glow = 0.6f,
        };
        return
        [
            new("VFX_GoFast") { Children = [Tunnel("zhu_fastgo", light), new("zhu_default") { Active = false, Components = [new Cloth()] }] },
            new("Rush View")
            {
                Active = false,
                Components = [new Camera { FieldOfView = 71, Near = 1, Far = 200, Order = 1, ClearMode = ClearMode.Depth,
                    LayerMask = 1 << Layers.Character | 1 << Layers.Effects, ShadowLength = 0 }],
                Children = [new("Streaks") { Layer = Layers.Default, LocalPosition = new(0, 2, 24), LocalAngles = new(90, 0, 0), Components = [effect] }],
            },
        ];
    }

    /// <summary>A funnel that fills the picture; the texture's x leads into its depth.</summary>
    static SceneObject Tunnel(string name, Material material)
    {
        const int sides = 32;
        var points = new Vertex[(sides + 1) * 2];
        var faces = new List<int>();
        for (int i = 0; i <= sides; i++)
        {
            var (y, x) = MathF.SinCos(MathF.Tau * i / sides);
            points[2 * i] = new(new(x * Wide, y * Wide, Mouth), -Vector3.UnitZ, new(0, 0.5f));
            points[2 * i + 1] = new(new(0, 2, End), -Vector3.UnitZ, new(1, 0.5f));
            if (i < sides) faces.AddRange([2 * i, 2 * i + 1, 2 * i + 2, 2 * i, 2 * i + 2, 2 * i + 1]);
        }
        return new(name)
        {
            Active = false, Components = [new MeshRenderer { Mesh = new(points, [.. faces]), Material = material, CastsShadow = false, KeepsColor = true }],
        };
    }

    static SKColor Glow(float depth)
    {
        const float seen = 0.58f, inner = 0.86f;                    // nearer parts lie beyond the picture
        var (edge, middle, heart) = ((Color)"2E3FA8", (Color)"B45CD6", (Color)"FFF6C8");
        var color = depth < inner ? Color.Lerp(edge, middle, (depth - seen) / (inner - seen))
            : Color.Lerp(middle, heart, (depth - inner) / (1 - inner));
        return new((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255));
    }

    static SKBitmap Paint()
    {
        const int width = 64;
        return new(new SKImageInfo(width, 1, SKColorType.Rgba8888, SKAlphaType.Premul)) { Pixels = [.. Enumerable.Range(0, width).Select(static i => Glow((i + 0.5f) / width))] };
    }
}
