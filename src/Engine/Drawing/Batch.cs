namespace LarderLane.Engine;

/// <summary>All places at which one mesh with one surface is seen: a single call.</summary>
sealed class Batch(MeshData mesh, Surface surface, bool mirrored = false)
{
    Batch? _mirrored;

    public readonly MeshData Mesh = mesh;
    public readonly Surface Surface = surface;
    public int Count, Next;
    public float Nearest;

    /// <summary>The same with less detail, once it was needed.</summary>
    public readonly Batch?[] Coarser = new Batch?[MeshDetail.Levels];

    /// <summary>The same for places with a negative scale, which turn a mesh inside out.</summary>
    public Batch Mirrored => _mirrored ??= new(Mesh, Surface, true);
    public bool IsMirrored => mirrored;
}
