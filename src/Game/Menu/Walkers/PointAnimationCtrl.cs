namespace LarderLane;

/// <summary>Plays a walker's clips, and the same ones on a second figure that does what the first one does.</summary>
public sealed class PointAnimationCtrl : Component
{
    const float Blend = 0.16f;

    public ClipPlayer? anim, follow;

    protected override void Awake() => Enabled = false;

    public ClipState? this[string name] => anim?[name];
    public bool IsEnable(string name) => anim?[name] is { Enabled: true };

    public void AddClip(Clip clip)
    {
        Add(anim);
        Add(follow);

        void Add(ClipPlayer? player)
        {
            if (player != null && !player.HasClip(clip.Name)) player.AddClip(clip);
        }
    }

    public void RemoveClip(Clip clip)
    {
        anim?.RemoveClip(clip.Name);
        follow?.RemoveClip(clip.Name);
    }

    public void CrossFade(string name, float time)
    {
        anim?.CrossFade(name, time);
        follow?.CrossFade(name, time);
    }

    public void CrossFadeQueued(string name, float time)
    {
        anim?.CrossFadeQueued(name, time);
        follow?.CrossFadeQueued(name, time);
    }

    /// <summary>Plays a clip from its start. A short fade hides that the figure stood a little differently before.</summary>
    public void Play(string name)
    {
        Begin(anim);
        Begin(follow);

        void Begin(ClipPlayer? player)
        {
            if (player?[name] is not { } state) return;
            state.Time = 0;
            player.CrossFade(name, Blend);
        }
    }

    public void SetSpeed(string name, float speed)
    {
        if (anim?[name] is { } state) state.Speed = speed;
        if (follow?[name] is { } other) other.Speed = speed;
    }

    public void Stop()
    {
        anim?.Stop();
        follow?.Stop();
    }

    // ---- things that belong to a clip

    public void PlayTamsyMirror(string name)
    {
        if (PlayerInfo.Instance.currentCharacter == (int)CharacterType.Tamsy) PlayTamsyMirrorAnimation(name);
    }

    public static void PlayTamsyMirrorAnimation(string name) => CharacterRendering.Instance?.characterModel?.ShowTamsy(name, 1);
}
