using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A ribbon that its object draws behind itself.</summary>
public sealed partial class TrailRenderer : Renderer
{
    /// <summary>Seconds until a point of the trail has vanished; 0 draws none.</summary>
    public float Time { get; set; } = 0.5f;
    public float StartWidth { get; set; } = 1;
    public float EndWidth { get; set; }
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.Clear;
    public bool Emitting { get; set; } = true;

    public void Clear() { }

    public override Bounds Bounds => new(Transform.Position, Transform.Position);
}
