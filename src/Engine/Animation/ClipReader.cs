using System.Numerics;
using System.Text.Json;
using SharpGLTF.Schema2;

namespace LarderLane.Engine;

/// <summary>
/// Reads the clips of a model file, mirrored like the model itself, and its notes on them: which ones loop, hold their last pose or move a
/// few bones only.
/// </summary>
static class ClipReader
{
    const float FrameRate = 30;

    public static Clip[] Read(ModelRoot root, IReadOnlyList<Node> nodes, string? notesFile)
    {
        if (root.LogicalAnimations.Count == 0) return [];
        using var notes = notesFile == null ? null : JsonDocument.Parse(File.ReadAllText(notesFile));
        var moved = nodes.Where(static n => n.Mesh == null).ToArray();
        string[] names = [.. moved.Select(static n => n.Name ?? "")];
        return [.. root.LogicalAnimations.Select(animation =>
        {
            var note = notes != null && notes.RootElement.TryGetProperty("clips", out var all) && all.TryGetProperty(animation.Name, out var found)
                ? found : default;
            var wrapMode = Says("loop") ? WrapMode.Loop : Says("hold") ? WrapMode.Hold : WrapMode.Once;
            var (bones, labels) = (moved, names);
            if (note.ValueKind == JsonValueKind.Object && note.TryGetProperty("only", out var only))
            {
                labels = [.. only.EnumerateArray().Select(static n => n.GetString()!)];
                bones = [.. labels.Select(name => moved.First(n => n.Name == name))];
            }
            return Bake(animation, bones, labels, wrapMode);

            bool Says(string word) => note.ValueKind == JsonValueKind.Object && note.TryGetProperty(word, out var said) && said.GetBoolean();
        })];
    }

    /// <summary>Samples all bones at an even rate: finding a frame is a multiplication then.</summary>
    static Clip Bake(SharpGLTF.Schema2.Animation animation, Node[] bones, string[] names, WrapMode wrapMode)
    {
        float length = animation.Duration;          // searches all channels each time it is asked
        int count = Math.Max(2, (int)MathF.Round(length * FrameRate) + 1);
        var frames = new Pose[count * bones.Length];
        for (int b = 0; b < bones.Length; b++)
        {
            var rest = bones[b].LocalTransform.GetDecomposed();
            var pose = new Pose(rest.Translation with { X = -rest.Translation.X }, Mirror(rest.Rotation), rest.Scale);
            for (int f = 0; f < count; f++) frames[f * bones.Length + b] = pose;
        }
        foreach (var channel in animation.Channels)
        {
            int b = Array.IndexOf(bones, channel.TargetNode);
            if (b < 0) continue;
            Sample(channel.GetRotationSampler(), Quaternion.Slerp, (frame, turn) => frames[frame * bones.Length + b].Rotation = Mirror(turn));
            Sample(channel.GetTranslationSampler(), Vector3.Lerp, (frame, place) => frames[frame * bones.Length + b].Position = place with { X = -place.X });
            Sample(channel.GetScaleSampler(), Vector3.Lerp, (frame, size) => frames[frame * bones.Length + b].Scale = size);
        }
        return new(animation.Name, length, names, frames, wrapMode, FrameRate);

        // walks along the keys once; the library's own sampler searches them for every frame
        void Sample<T>(IAnimationSampler<T>? sampler, Func<T, T, float, T> blend, Action<int, T> set)
        {
            if (sampler == null) return;
            if (sampler.InterpolationMode == AnimationInterpolationMode.CUBICSPLINE)
            {
                var curve = sampler.CreateCurveSampler();
                for (int f = 0; f < count; f++) set(f, curve.GetPoint(length * f / (count - 1)));
                return;
            }
            var (before, after) = (default((float Time, T Value)), default((float Time, T Value)));
            int frame = 0;
            bool first = true, isStepped = sampler.InterpolationMode == AnimationInterpolationMode.STEP;
            foreach (var key in sampler.GetLinearKeys())
            {
                (before, after) = (first ? key : after, key);
                first = false;
                for (; frame < count && length * frame / (count - 1) is var time && time <= after.Time; frame++)
                    set(frame, time <= before.Time || isStepped && time < after.Time ? before.Value
                        : blend(before.Value, after.Value, (time - before.Time) / (after.Time - before.Time)));
            }
            for (; frame < count; frame++) set(frame, after.Value);
        }
    }

    static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);
}
