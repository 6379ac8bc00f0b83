using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A movement under a name: of a skeleton, sampled when it was loaded, or of any property, written with <see cref="Animate"/> and
/// its short forms. Targets are named by their path below the player, by their name at any depth, or "" for the player's own object.
/// One clip may sit on many players.
/// </summary>
public sealed class Clip(string name, float length, WrapMode wrapMode = WrapMode.Once, float frameRate = 30)
{
    internal readonly List<ClipTrack> Tracks = [];
    internal readonly List<ClipEvent> EventList = [];

    /// <summary>A skeletal clip: frame after frame the poses of all its bones, evenly over its length.</summary>
    public Clip(string name, float length, string[] bones, Pose[] frames, WrapMode wrapMode = WrapMode.Once, float frameRate = 30)
        : this(name, length, bones, new PoseFrames(frames, bones.Length), wrapMode, frameRate) { }

    internal Clip(string name, float length, string[] bones, PoseFrames? frames, WrapMode wrapMode, float frameRate) : this(name, length, wrapMode, frameRate)
    {
        Bones = bones;
        Frames = frames;
    }

    /// <summary>The same movement under another name, with room for events and properties of its own.</summary>
    public Clip Copy(string name, WrapMode wrapMode = WrapMode.Once)
    {
        var copy = new Clip(name, Length, Bones, Frames, wrapMode, FrameRate);
        copy.Tracks.AddRange(Tracks);
        return copy;
    }

    public string Name { get; } = name;
    public float Length { get; } = length;
    public float FrameRate { get; } = frameRate;
    public WrapMode WrapMode { get; set; } = wrapMode;
    public IReadOnlyList<ClipEvent> Events => EventList;

    internal string[] Bones { get; } = [];
    internal PoseFrames? Frames { get; }

    // ---- writing a clip; without an easing every key is reached softly

    public Clip Move(string target, params ReadOnlySpan<(float Time, Vector3 Place)> keys) => Move(target, Easing.Smooth, keys);
    public Clip Move(string target, Func<float, float> easing, params ReadOnlySpan<(float Time, Vector3 Place)> keys) =>
        Animate<SceneObject>(target, static o => new(o.LocalPosition, 0), static (o, v) => o.LocalPosition = v.AsVector3(), easing, Widen(keys));

    public Clip Turn(string target, params ReadOnlySpan<(float Time, Vector3 Angles)> keys) => Turn(target, Easing.Smooth, keys);
    public Clip Turn(string target, Func<float, float> easing, params ReadOnlySpan<(float Time, Vector3 Angles)> keys) =>
        Animate<SceneObject>(target, static o => new(o.LocalAngles, 0), static (o, v) => o.LocalAngles = v.AsVector3(), easing, Widen(keys));

    public Clip Scale(string target, params ReadOnlySpan<(float Time, float Size)> keys) => Scale(target, Easing.Smooth, keys);
    public Clip Scale(string target, Func<float, float> easing, params ReadOnlySpan<(float Time, float Size)> keys)
    {
        var wide = new (float, Vector4)[keys.Length];
        for (int i = 0; i < wide.Length; i++) wide[i] = (keys[i].Time, new(keys[i].Size));
        return Animate<SceneObject>(target, static o => new(o.LocalScale, 0), static (o, v) => o.LocalScale = v.AsVector3(), easing, wide);
    }

    public Clip Scale(string target, params ReadOnlySpan<(float Time, Vector3 Size)> keys) =>
        Animate<SceneObject>(target, static o => new(o.LocalScale, 0), static (o, v) => o.LocalScale = v.AsVector3(), Easing.Smooth, Widen(keys));

    /// <summary>Fades what has a <see cref="CanvasGroup"/>, evenly.</summary>
    public Clip Fade(string target, params ReadOnlySpan<(float Time, float Alpha)> keys) =>
        Animate<CanvasGroup>(target, static group => group.Alpha, static (group, alpha) => group.Alpha = alpha, Easing.Linear, keys);

    /// <summary>Turns a sheet of paper: 0 lies flat, 1 is gone.</summary>
    public Clip Turns(string target, Func<float, float> easing, params ReadOnlySpan<(float Time, float Turn)> keys) =>
        Animate<PaperSheet>(target, static sheet => sheet.Turn, static (sheet, turn) => sheet.Turn = turn, easing, keys);

    /// <summary>Shows and hides an object.</summary>
    public Clip Show(string target, params ReadOnlySpan<(float Time, bool On)> keys) =>
        Switch<SceneObject, bool>(target, static (o, on) => o.Active = on, keys);

    /// <summary>Moves one number of a component, such as the alpha of a canvas group.</summary>
    public Clip Animate<T>(string target, Func<T, float> get, Action<T, float> set, Func<float, float> easing,
        params ReadOnlySpan<(float Time, float Value)> keys) where T : class
    {
        var wide = new (float, Vector4)[keys.Length];
        for (int i = 0; i < wide.Length; i++) wide[i] = (keys[i].Time, new(keys[i].Value, 0, 0, 0));
        return Animate<T>(target, o => new(get(o), 0, 0, 0), (o, v) => set(o, v.X), easing, wide);
    }

    /// <summary>Moves up to four numbers of a component at once, such as a colour. The getter is there for cross-fades.</summary>
    public Clip Animate<T>(string target, Func<T, Vector4> get, Action<T, Vector4> set, Func<float, float> easing,
        params ReadOnlySpan<(float Time, Vector4 Value)> keys) where T : class
    {
        Tracks.Add(new ValueTrack<T>(target, get, set, easing, keys.ToArray()));
        return this;
    }

    /// <summary>Sets what has no in-between, such as a sprite.</summary>
    public Clip Switch<T, TValue>(string target, Action<T, TValue> set, params ReadOnlySpan<(float Time, TValue Value)> keys) where T : class
    {
        Tracks.Add(new SwitchTrack<T, TValue>(target, set, keys.ToArray()));
        return this;
    }

    /// <summary>
    /// Calls an operation by name, with the argument if it takes one, on every component of the player's object when the clip passes
    /// this time (in seconds). Events can also be added while the clip plays.
    /// </summary>
    public Clip AddEvent(float time, string operation, object? argument = null)
    {
        int at = EventList.FindIndex(e => e.Time > time);
        EventList.Insert(at < 0 ? EventList.Count : at, new(time, operation, argument));
        return this;
    }

    public override string ToString() => Name;

    /// <summary>The time within the clip after some seconds of playing it.</summary>
    internal float PlaceAt(float time, WrapMode wrapMode) => wrapMode switch
    {
        WrapMode.Loop when Length > 0 => Maths.Repeat(time, Length),
        WrapMode.PingPong when Length > 0 => Maths.PingPong(time, Length),
        _ => Math.Clamp(time, 0, Length),
    };

    /// <summary>Calls the events between two times of playing; those at the very first moment too when it has just begun.</summary>
    internal void CallEvents(SceneObject on, float from, float to, WrapMode wrapMode, bool isNew)
    {
        if (EventList.Count == 0 || from == to && !isNew) return;
        bool turns = Length > 0 && wrapMode is WrapMode.Loop or WrapMode.PingPong;
        for (int i = 0; i < EventList.Count; i++)
        {
            var (time, operation, argument) = EventList[i];
            if (turns)                                      // the latest moment of playing at which the clip was there
            {
                float turn = MathF.Floor((to - time) / Length);
                if (wrapMode == WrapMode.PingPong)
                {
                    turn = MathF.Floor(to / Length);
                    if (turn % 2 != 0) time = Length - time;
                    if (time + turn * Length > to) { turn--; time = Length - time; }
                }
                time += turn * Length;
            }
            bool passed = to >= from ? time > from && time <= to : time < from && time >= to;
            if (passed || isNew && time == from) on.Call(operation, argument);
        }
    }

    static (float, Vector4)[] Widen(ReadOnlySpan<(float Time, Vector3 Value)> keys)
    {
        var wide = new (float, Vector4)[keys.Length];
        for (int i = 0; i < wide.Length; i++) wide[i] = (keys[i].Time, new(keys[i].Value, 0));
        return wide;
    }
}
