namespace LarderLane;

/// <summary>A short tune for a moment. The background music makes room for it.</summary>
public abstract class Jingle : LoopSource
{
    protected abstract (AudioClip? Clip, float Volume) Tune { get; }

    /// <summary>In seconds: how long the music is away, and how long it takes to come up again.</summary>
    protected abstract (float Pause, float FadeUp) Room { get; }

    protected override AudioSource MakeSource() => new() { Clip = Tune.Clip, Volume = Tune.Volume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(Room.FadeUp, Room.Pause);
    }
}
