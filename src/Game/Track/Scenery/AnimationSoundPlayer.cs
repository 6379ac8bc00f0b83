namespace LarderLane;

/// <summary>Plays sounds at frames of clips. Objects of one name share their clips: only the first adds its events.</summary>
public sealed class AnimationSoundPlayer : Component
{
    static HashSet<string> nodesInitialized => field ??= [];

    public ClipPlayer? targetAnimation;
    public List<KeyFrameAudio> AudioClips = [];
    readonly List<KeyFrameAudio> AudioClipsInitialized = [];

    protected override void Start()
    {
        if (!nodesInitialized.Add(Name)) return;
        foreach (var key in AudioClips) Add(key);
    }

    public void Add(KeyFrameAudio key)
    {
        if (key.TimeIn(targetAnimation) is not { } time) return;
        if (Globals.TryAddAnimationEvent(targetAnimation!, key.clip, time, nameof(PlayKeyframeAnimation), AudioClipsInitialized.Count))
            AudioClipsInitialized.Add(key);
    }

    public void PlayKeyframeAnimation(int index)
    {
        if (index >= AudioClipsInitialized.Count) return;
        var key = AudioClipsInitialized[index];
        if (key.Callback != null) key.Callback(key);
        else if (key.audioKeyFrameType == AudioKeyFrameType.oneShot) AudioPlayer.Instance?.PlaySound(key.audio, true);
        else if (key is { audioKeyFrameType: AudioKeyFrameType.Recycles, point: { } point } && LocalDB.soundOn)
            AudioPlayer.Instance?.PlaySound(key.audio, key.pitch, point.Position);
    }
}
