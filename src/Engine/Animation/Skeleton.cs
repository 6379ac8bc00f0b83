using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// The bones of a model. In the world every bone is a scene object of its own, made by <see cref="Build"/>: hang a hat, an effect
/// or a camera below one and it follows. Clips move these objects, skins are drawn from their places.
/// </summary>
public sealed class Skeleton
{
    /// <summary>Parents stand before their children.</summary>
    public required string[] Names { get; init; }

    /// <summary>The number of each bone's parent, -1 at the top.</summary>
    public required int[] Parents { get; init; }
    public required Pose[] Rest { get; init; }

    /// <summary>The bones to which the skin is bound, in the order of its vertices' joint numbers.</summary>
    public required int[] Joints { get; init; }

    /// <summary>From the model's space into that of each joint, in the rest pose.</summary>
    public required Matrix4x4[] InverseBind { get; init; }

    public int Find(string name) => Array.IndexOf(Names, name);

    /// <summary>Makes the bones as objects below a model's root. Those that are there already are kept.</summary>
    public void Build(SceneObject root)
    {
        var bones = new SceneObject[Names.Length];
        for (int i = 0; i < bones.Length; i++)
        {
            var parent = Parents[i] < 0 ? root : bones[Parents[i]];
            bones[i] = parent.Find(Names[i]) ?? new SceneObject(Names[i], new Transform(Rest[i]));
            bones[i].SetParent(parent, false);
        }
    }

    /// <summary>The transforms of the joints below a model's root, in the order of <see cref="Joints"/>.</summary>
    public Transform[] FindJoints(SceneObject root) =>
        [.. Joints.Select(joint => (root.FindDeep(Names[joint]) ?? root).Transform)];

    /// <summary>One matrix for each joint, from the rest pose of the model to the world.</summary>
    public void ReadJoints(ReadOnlySpan<Transform> joints, Span<Matrix4x4> into)
    {
        for (int i = 0; i < joints.Length; i++) into[i] = InverseBind[i] * joints[i].Matrix;
    }
}
