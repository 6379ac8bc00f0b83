using System.Numerics;
using System.Text.Json;
using SharpGLTF.Schema2;

namespace LarderLane.Engine;

/// <summary>Reads the clips of a model file, mirrored like the model itself, and its notes on them: which ones loop or move a few bones only.</summary>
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
            var note = notes != null && notes.RootElement.TryGetProperty("clips", out var all) && all.TryGetProperty(animation.Name, out var found) ? found : default;
            bool loops = note.ValueKind == JsonValueKind.Object && note.TryGetProperty("loop", out var loop) && loop.GetBoolean();
            var (bones, labels) = (moved, names);
            if (note.ValueKind == JsonValueKind.Object && note.TryGetProperty("only", out var only))
            {
                labels = [.. only.EnumerateArray().Select(static n => n.GetString()!)];
                bones = [.. labels.Select(name => moved.First(n => n.Name == name))];
            }
            return Bake(animation, bones, labels, loops ? WrapMode.Loop : WrapMode.Once);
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
            var curves = bones[b].GetCurveSamplers(animation);
            var (turns, places, sizes) = (curves.Rotation?.CreateCurveSampler(true), curves.Translation?.CreateCurveSampler(true), curves.Scale?.CreateCurveSampler(true));
            for (int f = 0; f < count; f++)
            {
                float time = length * f / (count - 1);
                var turn = turns?.GetPoint(time) ?? rest.Rotation;
                var place = places?.GetPoint(time) ?? rest.Translation;
                frames[f * bones.Length + b] = new(place with { X = -place.X }, new(turn.X, -turn.Y, -turn.Z, turn.W), sizes?.GetPoint(time) ?? rest.Scale);
            }
        }
        return new(animation.Name, length, names, frames, wrapMode, FrameRate);
    }
}
