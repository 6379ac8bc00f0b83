namespace LarderLane.Engine;

/// <summary>The clocks. The world sets them once a frame; tests and tours may set the date.</summary>
public static class Time
{
    internal sealed class Clocks
    {
        public double Now, Unscaled, Real;
        public float Delta, UnscaledDelta, RealDelta, Smooth = 1 / 60f, Scale = 1, Fixed = 0.02f;
        public int Frame, TargetFrameRate = 60;
        public DateTime? FrozenStart;
        public readonly HashSet<object> Halting = [];
    }

    static readonly Scoped<Clocks> clocks = new(() => new Clocks());
    internal static Clocks All => clocks.Value;

    /// <summary>Seconds of game time since the world began.</summary>
    public static float Now => (float)All.Now;
    /// <summary>Game time of this frame, or of the current physics step inside <c>FixedUpdate</c>.</summary>
    public static float Delta => All.Delta;
    /// <summary>Frame time without the time scale, hitches cut off.</summary>
    public static float UnscaledDelta => All.UnscaledDelta;
    /// <summary>The whole time since the last frame, also while the game stood still: for what is ready at a certain hour.</summary>
    public static float RealDelta => All.RealDelta;
    public static float UnscaledNow => (float)All.Unscaled;
    /// <summary>Seconds since the world began; goes on while the game stands still.</summary>
    public static double RealNow => All.Real;
    public static float FixedDelta => All.Fixed;
    public static float SmoothDelta => All.Smooth;
    public static int Frame => All.Frame;
    public static float Scale { get => All.Scale; set => All.Scale = Math.Max(0, value); }

    /// <summary>Game time stands still, whatever the scale, while anything holds it: what covers the whole game and is no part of it.</summary>
    public static bool IsHalted => All.Halting.Count > 0;
    public static void Halt(object holder) => All.Halting.Add(holder);
    public static void Release(object holder) => All.Halting.Remove(holder);
    public static int TargetFrameRate { get => All.TargetFrameRate; set => All.TargetFrameRate = value; }

    public static DateTime UtcDate => All.FrozenStart is { } start ? start + TimeSpan.FromSeconds(All.Real) : DateTime.UtcNow;
    public static DateTime Date => UtcDate.ToLocalTime();

    /// <summary>Sets the date to a local time, from which it goes on with the world's real time.</summary>
    public static void SetDate(DateTime local) =>
        All.FrozenStart = DateTime.SpecifyKind(local, DateTimeKind.Local).ToUniversalTime() - TimeSpan.FromSeconds(All.Real);
}
