namespace LarderLane.Engine;

/// <summary>All places at which one mesh with one surface is seen: a single call.</summary>
sealed class Batch(MeshData mesh, Surface surface, int level = 0, bool mirrored = false)
{
    Batch? _mirrored;

    public readonly MeshData Mesh = mesh;
    public readonly Surface Surface = surface;
    public readonly int Level = level;
    public int Count, Next;
    public float Nearest;

    readonly Batch?[]? _coarser = level == 0 && mesh.Corners.Length > 1 ? new Batch?[mesh.Corners.Length] : null;

    /// <summary>The same with less detail.</summary>
    public Batch At(int level)
    {
        level = Mesh.LevelAt(level);
        return level == 0 ? this : _coarser![level] ??= new(Mesh, Surface, level);
    }

    /// <summary>The same for places with a negative scale, which turn a mesh inside out.</summary>
    public Batch Mirrored => _mirrored ??= new(Mesh, Surface, Level, true);
    public bool IsMirrored => mirrored;
}
