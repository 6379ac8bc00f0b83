using System.Numerics;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>
/// All active mesh renderers. What a view asks of every piece (where is it, how large) lies side by side and is only worked out
/// again when a piece has moved.
/// </summary>
sealed class Pieces
{
    public struct Spot
    {
        public Transform Transform;
        public int Version;
        public Vector3 Center, Half;            // of the box around it, in the world's axes
        public float Radius;
        public bool IsMirrored;
    }

    /// <summary>Enough for all cities with everything on their streets: growing would cost a frame of the run.</summary>
    const int Room = 49152;

    readonly List<MeshRenderer> _owners = new(Room);
    readonly List<Spot> _spots = new(Room);
    readonly List<PieceInstance> _instances = new(Room);
    readonly Dictionary<(MeshData, Surface), Batch> _batches = [];

    public Span<Spot> Spots => CollectionsMarshal.AsSpan(_spots);
    public Span<PieceInstance> Instances => CollectionsMarshal.AsSpan(_instances);
    public MeshRenderer Owner(int index) => _owners[index];

    public void Add(MeshRenderer piece)
    {
        piece.Index = _owners.Count;
        _owners.Add(piece);
        _spots.Add(new Spot { Transform = piece.Transform, Version = -1 });
        _instances.Add(default);
    }

    public void Remove(MeshRenderer piece)
    {
        int last = _owners.Count - 1, at = piece.Index;
        _owners[last].Index = at;
        (_owners[at], _spots[at], _instances[at]) = (_owners[last], _spots[last], _instances[last]);
        _owners.RemoveAt(last);
        _spots.RemoveAt(last);
        _instances.RemoveAt(last);
        piece.Index = -1;
    }

    /// <summary>Looks again at one piece whose mesh has changed.</summary>
    public void Forget(MeshRenderer piece)
    {
        int at = piece.Index;
        if (at >= 0 && at < _owners.Count && _owners[at] == piece) Spots[at].Version = -1;
    }

    /// <summary>Brings the places of all that moved up to date; once a frame.</summary>
    public void Refresh()
    {
        var spots = Spots;
        for (int i = 0; i < spots.Length; i++)
        {
            ref var spot = ref spots[i];
            int version = spot.Transform.Version;
            if (version != spot.Version) Place(ref spot, version, i);
        }
    }

    void Place(ref Spot spot, int version, int index)
    {
        var matrix = spot.Transform.Matrix;
        spot.Version = version;
        if (_owners[index].Mesh is not { } mesh)
        {
            spot.Radius = 0;
            return;
        }
        Instances[index].Place(matrix);
        spot.Center = Vector3.Transform(mesh.Bounds.Center, matrix);
        var half = mesh.Bounds.Size / 2;
        spot.Half = Vector3.Abs(new(matrix.M11, matrix.M12, matrix.M13)) * half.X + Vector3.Abs(new(matrix.M21, matrix.M22, matrix.M23)) * half.Y
            + Vector3.Abs(new(matrix.M31, matrix.M32, matrix.M33)) * half.Z;
        spot.Radius = mesh.Radius * Size(matrix);
        spot.IsMirrored = matrix.GetDeterminant() < 0;
    }

    /// <summary>The largest stretch of a matrix.</summary>
    public static float Size(in Matrix4x4 m) => MathF.Sqrt(MathF.Max(new Vector3(m.M11, m.M12, m.M13).LengthSquared(),
        MathF.Max(new Vector3(m.M21, m.M22, m.M23).LengthSquared(), new Vector3(m.M31, m.M32, m.M33).LengthSquared())));

    public Batch BatchOf(MeshData mesh, Surface surface)
    {
        if (!_batches.TryGetValue((mesh, surface), out var batch)) _batches[(mesh, surface)] = batch = new Batch(mesh, surface);
        return batch;
    }
}
