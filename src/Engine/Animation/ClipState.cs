namespace LarderLane.Engine;

/// <summary>One clip on one player: where it is, how fast and how strongly it plays.</summary>
[CopiedWithOwner]
public sealed class ClipState
{
    internal readonly ClipPlayer Player;
    internal readonly List<Transform> MixingTransforms = [];
    [NotCopied] internal ClipTargets? Targets;
    internal float Fade = 1, FadeSpeed;             // the share that cross-fades leave of the weight
    internal (float From, float To) Way;            // of this frame
    internal bool IsQueuedCopy, IsNew, HasTurned;
    bool _enabled;

    internal ClipState(ClipPlayer player, Clip clip, string name)
    {
        (Player, Clip, Name) = (player, clip, name);
        WrapMode = clip.WrapMode;
    }

    public Clip Clip { get; }

    /// <summary>The name under which the clip was added; a queued one adds " - Queued Clone".</summary>
    public string Name { get; }

    /// <summary>Seconds since its beginning; goes on growing while it loops.</summary>
    public float Time { get; set; }
    public float NormalizedTime { get => Length > 0 ? Time / Length : 0; set => Time = value * Length; }
    public float Speed { get; set; } = 1;

    /// <summary>Multiplied with the speed: for clips that keep step with something, whoever plays them and how.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How much it covers what is below; cross-fades leave it alone.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Higher layers lie over lower ones.</summary>
    public int Layer { get; set; }
    public float Length => Clip.Length;
    public float FrameRate => Clip.FrameRate;
    public WrapMode WrapMode { get; set; }

    /// <summary>Turns false when the clip has ended, was stopped or has faded out.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            (Fade, FadeSpeed, IsNew) = (1, 0, true);
            Player.Switched(this);
        }
    }

    /// <summary>From now on the clip only moves this bone and what is below it. Can be called for several bones.</summary>
    public void AddMixingTransform(Transform bone)
    {
        if (MixingTransforms.Contains(bone)) return;
        MixingTransforms.Add(bone);
        Targets = null;
    }

    internal bool IsFadingOut => FadeSpeed < 0;

    /// <summary>The place in the clip, however often it has been through.</summary>
    internal float ClipTime => Clip.PlaceAt(Time, WrapMode);

    /// <summary>Whether it has come to the end of a clip that has one.</summary>
    internal bool IsOver => WrapMode is WrapMode.Once or WrapMode.Hold && (Speed > 0 && Time >= Length || Speed < 0 && Time <= 0);

    internal void Rewind()
    {
        Time = 0;
        Enabled = false;
    }

    internal void Advance(float seconds)
    {
        Way = (Time, Time += seconds * Speed * Pace);
        HasTurned = Length > 0 && WrapMode is WrapMode.Loop or WrapMode.PingPong && MathF.Floor(Way.From / Length) != MathF.Floor(Way.To / Length);
        if (FadeSpeed != 0) Fade = Maths.Clamp01(Fade + FadeSpeed * seconds);
        if (Fade >= 1 && FadeSpeed > 0) FadeSpeed = 0;
    }

    public override string ToString() => Name;
}
