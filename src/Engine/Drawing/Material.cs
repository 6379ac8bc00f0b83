using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A surface: its shading, picture and named values. Renderers share materials; <see cref="Copy"/> makes one that can be changed alone.
/// Known names: <c>_Color</c>, <c>_BlendColor</c>, <c>_TintColor</c> and <c>_MainColor</c> are multiplied with each other;
/// <c>_Falloff</c> is the distance from the camera at which the surface has faded out, <c>_ClearAir</c> the share
/// of the haze that doesn't reach it.
/// </summary>
public sealed class Material
{
    static readonly string[] factors = ["_Color", "_BlendColor", "_TintColor", "_MainColor"];
    static readonly Surface[] plain = [.. Enum.GetValues<Shading>().Select(static s => new Surface(s, null))];
    static readonly Scoped<Material> common = new(static () => new Material());

    /// <summary>The surface of everything that names no other: the common palette, lit by the sun.</summary>
    public static Material Default => common.Value;

    readonly Dictionary<string, Vector4> _values = [];

    public Material(Shading shading = Shading.Toy, string name = "")
    {
        Shading = shading;
        Name = name;
        Surface = plain[(int)shading];
    }

    public string Name { get; set; }
    public Shading Shading { get; }

    /// <summary>The picture on the surface; the common palette when there is none.</summary>
    public Texture? Texture
    {
        get => Surface.Texture;
        set => Surface = new(Shading, value) { Place = Surface.Place, Falloff = Surface.Falloff, ClearAir = Surface.ClearAir };
    }

    public Vector2 TextureOffset
    {
        get => new(Surface.Place.X, Surface.Place.Y);
        set => Own().Place = new(value, Surface.Place.Z, Surface.Place.W);
    }

    public Color Color { get => GetColor("_Color"); set => SetColor("_Color", value); }

    public void SetColor(string name, Color value) => Set(name, value);
    public Color GetColor(string name) => _values.GetValueOrDefault(name, Vector4.One);
    public void SetFloat(string name, float value) => Set(name, new(value, 0, 0, 0));

    public Material Copy()
    {
        var copy = new Material(Shading, Name);
        if (Surface != plain[(int)Shading])
            copy.Surface = new(Shading, Texture) { Place = Surface.Place, Falloff = Surface.Falloff, ClearAir = Surface.ClearAir };
        foreach (var (name, value) in _values) copy._values[name] = value;
        copy.Tint = Tint;
        return copy;
    }

    internal Surface Surface { get; private set; }

    /// <summary>The surface on a mesh, which may bring its own kind.</summary>
    internal Surface On(MeshData mesh) => Surface == plain[(int)Shading.Toy] ? plain[(int)mesh.Shading] : Surface;

    /// <summary>All colour factors in one.</summary>
    internal Vector4 Tint { get; private set; } = Vector4.One;

    Surface Own() => Surface == plain[(int)Shading] ? Surface = new(Shading, null) : Surface;

    void Set(string name, Vector4 value)
    {
        _values[name] = value;
        if (name == "_Falloff") Own().Falloff = value.X;
        if (name == "_ClearAir") Own().ClearAir = value.X;
        Tint = Vector4.One;
        foreach (string factor in factors)
            if (_values.TryGetValue(factor, out var colour)) Tint *= colour;
    }
}
