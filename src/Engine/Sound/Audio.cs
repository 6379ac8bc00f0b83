namespace LarderLane.Engine;

/// <summary>What all sounds share.</summary>
public static class Audio
{
    static readonly Scoped<float> listenerVolume = new(1f);
    static readonly Scoped<Transform?> listener = new();

    /// <summary>The loudness of everything, 0 to 1.</summary>
    public static float ListenerVolume { get => listenerVolume.Value; set => listenerVolume.Value = Math.Clamp(value, 0, 1); }

    /// <summary>Where the ears are, as a rule the camera of the run; none hears everything as if it were near.</summary>
    public static Transform? Listener { get => listener.Value; set => listener.Value = value; }
}
