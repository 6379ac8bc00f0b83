using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// The part of a material that the graphics card has to be switched for. Materials that differ only in colour share one, so
/// a street of copied materials is still a handful of calls.
/// </summary>
sealed class Surface(Shading shading, Texture? texture)
{
    public readonly Shading Shading = shading;
    public readonly Texture? Texture = texture;

    /// <summary>Offset and scale of the texture.</summary>
    public Vector4 Place = new(0, 0, 1, 1);
    public float Falloff;

    /// <summary>The share of the haze that doesn't reach it.</summary>
    public float ClearAir;

    public bool IsOpaque => Shading is Shading.Toy or Shading.Dappled or Shading.Water or Shading.Metal;
    public bool CastsShadow => Shading is Shading.Toy or Shading.Dappled or Shading.Metal;
    /// <summary>Has to be drawn from far to near.</summary>
    public bool IsSorted => Shading is Shading.Glass or Shading.Plain;
}
