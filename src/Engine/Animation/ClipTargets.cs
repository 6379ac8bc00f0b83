namespace LarderLane.Engine;

/// <summary>What a clip moves below one object, looked up once.</summary>
sealed class ClipTargets
{
    readonly ClipTrack[] _tracks;
    readonly object?[] _owners;

    /// <summary>The numbers of the clip's bones in the rig, -1 for those it must leave alone.</summary>
    public readonly int[] Bones;

    public ClipTargets(Clip clip, SceneObject root, Rig rig, List<Transform>? only = null)
    {
        Bones = rig.Numbers(clip.Bones);
        if (only is { Count: > 0 })
        {
            Bones = [.. Bones];
            for (int i = 0; i < Bones.Length; i++)
                if (Bones[i] >= 0 && !IsBelow(rig.Bones[Bones[i]], only)) Bones[i] = -1;
        }
        _tracks = [.. clip.Tracks];
        _owners = new object?[_tracks.Length];
        for (int i = 0; i < _tracks.Length; i++)
        {
            string target = _tracks[i].Target;
            var at = target == "" ? root : root.Find(target) ?? root.FindDeep(target);
            _owners[i] = at == null ? null : _tracks[i].Find(at);
            if (_owners[i] == null) Log.Write($"The clip \"{clip.Name}\" finds no \"{target}\" below {root.Path}.");
        }
    }

    /// <summary>Sets the written properties as they are at a time, by a share from 0 to 1.</summary>
    public void Apply(float time, float share)
    {
        for (int i = 0; i < _tracks.Length; i++)
            if (_owners[i] is { } owner) _tracks[i].Apply(owner, time, share);
    }

    static bool IsBelow(Transform? bone, List<Transform> tops)
    {
        for (; bone != null; bone = bone.Parent)
            if (tops.Contains(bone)) return true;
        return false;
    }
}
