using System.Numerics;
using System.Text.Json;

namespace LarderLane.Engine;

/// <summary>
/// Reads the clips of a model file, mirrored like the model itself, and its notes on them: which ones loop, hold their last pose or move a
/// few bones only.
/// </summary>
static class ClipReader
{
    const float FrameRate = 30;

    /// <param name="order">The file's number of each node.</param>
    public static Clip[] Read(ModelReader file, JsonElement animations, List<int> order, ModelNode[] nodes, string? notesFile)
    {
        using var notes = notesFile == null ? null : JsonDocument.Parse(File.ReadAllText(notesFile));
        int[] moved = [.. Enumerable.Range(0, nodes.Length).Where(i => nodes[i].Mesh == null)];
        string[] names = [.. moved.Select(i => nodes[i].Name)];
        var bonesOf = new int[order.Max() + 1];
        return [.. animations.EnumerateArray().Select(animation =>
        {
            string name = animation.GetProperty("name").GetString()!;
            var note = notes != null && notes.RootElement.TryGetProperty("clips", out var all) && all.TryGetProperty(name, out var found) ? found : default;
            var wrapMode = Says("loop") ? WrapMode.Loop : Says("hold") ? WrapMode.Hold : WrapMode.Once;
            var (bones, labels) = (moved, names);
            if (note.ValueKind == JsonValueKind.Object && note.TryGetProperty("only", out var only))
            {
                labels = [.. only.EnumerateArray().Select(static n => n.GetString()!)];
                bones = [.. labels.Select(label => moved.First(i => nodes[i].Name == label))];
            }
            Array.Fill(bonesOf, -1);
            for (int b = 0; b < bones.Length; b++) bonesOf[order[bones[b]]] = b;
            var (frames, length) = Sample(file, animation, bonesOf, Array.ConvertAll(bones, i => new Pose(nodes[i].Position, nodes[i].Rotation, nodes[i].Scale)));
            return new Clip(name, length, labels, frames, wrapMode, FrameRate);

            bool Says(string word) => note.ValueKind == JsonValueKind.Object && note.TryGetProperty(word, out var said) && said.GetBoolean();
        })];
    }

    /// <summary>Poses of all bones at an even rate: finding a frame is a multiplication then.</summary>
    static (PoseFrames Frames, float Length) Sample(ModelReader file, JsonElement animation, int[] bonesOf, Pose[] rest)
    {
        (int Times, int Values)[] samplers = [.. animation.GetProperty("samplers").EnumerateArray().Select(static sampler =>
            (sampler.GetProperty("input").GetInt32(), sampler.GetProperty("output").GetInt32()))];
        float length = 0;
        foreach (var (times, _) in samplers) length = MathF.Max(length, file.Values<float>(times)[^1]);
        int count = Math.Max(2, (int)MathF.Round(length * FrameRate) + 1);
        using var room = new Scratch<Pose>(count * rest.Length);                // they live on packed
        var frames = room.Span;
        for (int f = 0; f < count; f++) rest.CopyTo(frames[(f * rest.Length)..]);
        foreach (var channel in animation.GetProperty("channels").EnumerateArray())
        {
            var target = channel.GetProperty("target");
            int bone = bonesOf[target.GetProperty("node").GetInt32()];
            if (bone < 0) continue;
            var (keys, values) = samplers[channel.GetProperty("sampler").GetInt32()];
            string? path = target.GetProperty("path").GetString();
            Fill(frames[bone..], rest.Length, count, length, file.Values<float>(keys), path, path == "rotation" ? file.Values<Quaternion>(values) : default,
                path == "rotation" ? default : file.Values<Vector3>(values));
        }
        return (new PoseFrames(frames, rest.Length), length);
    }

    /// <summary>One bone's part in all poses. A long loop makes the runtime compile its whole method anew at once, so this one is short.</summary>
    static void Fill(Span<Pose> poses, int bones, int count, float length, ReadOnlySpan<float> times, string? path, ReadOnlySpan<Quaternion> turns,
        ReadOnlySpan<Vector3> places)
    {
        for (int f = 0, key = 0; f < count; f++)
        {
            float time = length * f / (count - 1);
            while (key < times.Length - 2 && time > times[key + 1]) key++;
            int next = Math.Min(key + 1, times.Length - 1);
            float share = next > key ? Math.Clamp((time - times[key]) / (times[next] - times[key]), 0, 1) : 0;
            ref var pose = ref poses[f * bones];
            if (path == "rotation") pose.Rotation = ModelReader.Mirror(Quaternion.Slerp(turns[key], turns[next], share));
            else if (path == "translation") pose.Position = ModelReader.Mirror(Vector3.Lerp(places[key], places[next], share));
            else pose.Scale = Vector3.Lerp(places[key], places[next], share);
        }
    }
}
