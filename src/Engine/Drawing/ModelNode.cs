using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A bone or moving part of a model in its rest pose. Parents come before their children.</summary>
public sealed record ModelNode(string Name, int Parent, Vector3 Position, Quaternion Rotation, Vector3 Scale, MeshData? Mesh)
{
    /// <summary>From the node's space into the model's, in the rest pose.</summary>
    public required Matrix4x4 Rest { get; init; }
}
