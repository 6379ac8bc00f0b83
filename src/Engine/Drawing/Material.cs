using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A surface: its shading, picture and named values. Renderers share materials; <see cref="Copy"/> makes one that can be changed alone.
/// Known names: <c>_Color</c>, <c>_BlendColor</c>, <c>_TintColor</c> and <c>_MainColor</c> are multiplied with each other;
/// <c>_Falloff</c> is the distance from the camera at which the surface has faded out.
/// </summary>
public sealed class Material(Shading shading = Shading.Toy, string name = "")
{
    /// <summary>The surface of everything that names no other: the common palette, lit by the sun.</summary>
    public static readonly Material Default = new(Shading.Toy, "default");

    static readonly string[] factors = ["_Color", "_BlendColor", "_TintColor", "_MainColor"];

    Dictionary<string, Vector4> _values = [];
    Vector4 _tint = Vector4.One;

    public string Name { get; set; } = name;
    public Shading Shading => shading;

    /// <summary>The picture on the surface; the common palette when there is none.</summary>
    public Texture? Texture { get; set; }
    public Vector2 TextureOffset { get; set; }
    public Vector2 TextureScale { get; set; } = Vector2.One;

    public Color Color { get => GetColor("_Color"); set => SetColor("_Color", value); }

    public void SetColor(string name, Color value) => Set(name, value);
    public Color GetColor(string name) => _values.GetValueOrDefault(name, Vector4.One);
    public void SetFloat(string name, float value) => Set(name, new(value, 0, 0, 0));
    public float GetFloat(string name) => _values.GetValueOrDefault(name).X;

    public Material Copy() => new(shading, Name) { Texture = Texture, TextureOffset = TextureOffset, TextureScale = TextureScale, _values = new(_values), _tint = _tint, Falloff = Falloff };

    /// <summary>All colour factors in one.</summary>
    internal Vector4 Tint => _tint;
    internal float Falloff { get; private set; }

    void Set(string name, Vector4 value)
    {
        _values[name] = value;
        if (name == "_Falloff") Falloff = value.X;
        _tint = Vector4.One;
        foreach (string factor in factors)
            if (_values.TryGetValue(factor, out var colour)) _tint *= colour;
    }
}
