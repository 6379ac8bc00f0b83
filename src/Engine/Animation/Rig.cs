using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The bones below one object that clips have moved so far, and the pose that is being put together for them.</summary>
sealed class Rig(SceneObject root)
{
    static readonly Pose nothing = new(default, Quaternion.Identity, default);

    readonly Dictionary<string, int> _byName = [];
    readonly Dictionary<string[], int[]> _numbers = new(ReferenceEqualityComparer.Instance);
    Pose[] _pose = [], _layer = [];
    float[] _weights = [];
    bool[] _posed = [];

    // what a change of clips would have let jump
    Pose[] _behind = [];
    float _catchUp, _left;
    bool _hasChanged;

    public readonly List<Transform> Bones = [];

    /// <summary>The numbers of a clip's bones here; all clips of one model share their list of names.</summary>
    public int[] Numbers(string[] names)
    {
        if (_numbers.TryGetValue(names, out var numbers)) return numbers;
        numbers = new int[names.Length];
        _byName.EnsureCapacity(names.Length);
        for (int i = 0; i < names.Length; i++) numbers[i] = Number(names[i]);
        _numbers.Add(names, numbers);
        Array.Resize(ref _pose, Bones.Count);
        Array.Resize(ref _layer, Bones.Count);
        Array.Resize(ref _weights, Bones.Count);
        Array.Resize(ref _posed, Bones.Count);
        return numbers;
    }

    int Number(string name)
    {
        if (_byName.TryGetValue(name, out int number)) return number;
        var bone = name == "" ? root : root.Find(name) ?? root.FindDeep(name);
        number = bone == null ? -1 : Bones.Count;
        if (bone != null) Bones.Add(bone.Transform);
        _byName.Add(name, number);
        return number;
    }

    public bool IsStale
    {
        get
        {
            foreach (var bone in Bones)
                if (bone.Object.IsDestroyed) return true;
            return false;
        }
    }

    /// <summary>Adds a clip's pose to the layer that is being mixed.</summary>
    public void Mix(Clip clip, int[] bones, float time, float weight)
    {
        if (clip.Frames is not { Length: > 0 } frames) return;
        int last = frames.Length - 1;
        float at = clip.Length > 0 ? Math.Clamp(time / clip.Length, 0, 1) * last : 0;
        int frame = Math.Clamp((int)at, 0, Math.Max(0, last - 1));
        int next = Math.Min(frame + 1, last);
        float between = at - frame;
        for (int i = 0; i < bones.Length; i++)
        {
            int bone = bones[i];
            if (bone < 0) continue;
            var pose = frames.At(frame, i);
            pose.Blend(frames.At(next, i), between);
            ref float sum = ref _weights[bone];
            sum += weight;
            if (sum <= weight) _layer[bone] = pose;
            else _layer[bone].Blend(pose, weight / sum);
        }
    }

    /// <summary>Lays the mixed layer over those below it. What it only holds in part keeps the rest of its last pose.</summary>
    public void EndLayer()
    {
        for (int i = 0; i < _weights.Length; i++)
        {
            float weight = _weights[i];
            if (weight <= 0) continue;
            _weights[i] = 0;
            if (weight >= 0.999f) _pose[i] = _layer[i];
            else
            {
                if (!_posed[i]) _pose[i] = Bones[i].Pose;
                _pose[i].Blend(_layer[i], weight);
            }
            _posed[i] = true;
        }
    }

    /// <summary>Other clips play from now on: the bones start from where they are and catch up within so many seconds.</summary>
    public void CatchUp(float seconds) => (_catchUp, _left, _hasChanged) = (seconds, seconds, true);

    public void Advance(float seconds) => _left = MathF.Max(0, _left - seconds);

    public void Apply()
    {
        float share = _left > 0 ? Maths.SmoothStep(0, 1, _left / _catchUp) : 0;
        if (_hasChanged || share > 0) Array.Resize(ref _behind, _posed.Length);         // most animals never change clips
        for (int i = 0; i < _posed.Length; i++)
        {
            if (_hasChanged) _behind[i] = _posed[i] ? Bones[i].Pose.Minus(_pose[i]) : nothing;
            if (!_posed[i]) continue;
            _posed[i] = false;
            Bones[i].Pose = share > 0 ? _pose[i].Plus(_behind[i], share) : _pose[i];
        }
        _hasChanged = false;
    }
}
