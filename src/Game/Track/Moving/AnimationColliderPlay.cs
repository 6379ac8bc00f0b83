/*
 * Arms a scene when its piece of track is laid and plays it when the runner's body enters the
 * zone. OnActivate holds the first clip at its start, stops the particles and may shrink objects
 * to nothing. OnTriggerEnter then starts particles, sound and a routine that plays the clips one
 * after another.
 */
namespace LarderLane;

/// <summary>Plays a chain of clips when the runner enters its zone.</summary>
public sealed class AnimationColliderPlay : BaseO
{
    public ClipPlayer? curAnimation;
    public List<Clip> animationClips = [];
    public List<ParticleSystem> particleSystems = [];

    /// <summary>The zone lies some seconds ahead, and some objects are only seen once it was entered.</summary>
    public bool hide;

    /// <summary>The object faces backwards.</summary>
    public bool hasTurnZ_180;
    public List<SceneObject> hideObjects = [];
    public float interval = 1.5f;
    public BoxCollider? boxCollider;
    public AudioClipInfo? clipInfo;

    protected override void Awake() => boxCollider ??= Get<BoxCollider>();

    public override void OnActivate()
    {
        if (boxCollider != null)
        {
            boxCollider.Enabled = true;
            // At a level speed of 100 and an interval of 1.5 the zone moves 150 towards the
            // runner. Z is replaced and not added to, so laying the piece again doesn't push the
            // zone further.
            float ahead = Game.Instance.currentLevelSpeed * interval;
            if (hide) boxCollider.Center = boxCollider.Center with { Z = hasTurnZ_180 ? ahead : -ahead };
        }
        if (hide) ScaleHidden(0);
        if (curAnimation != null && animationClips is [var first, ..] && curAnimation[first.Name] is { } state)
        {
            // A speed of zero lets the clip be played and yet stand on its first frame until the
            // zone is entered.
            state.Time = state.Speed = 0;
            curAnimation.Play(first.Name);
        }
        foreach (var particles in particleSystems) particles.Stop();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBody(other)) return;
        StartRoutine(PlayAllAnimations());
        foreach (var particles in particleSystems) particles.Play();
        if (clipInfo?.Clip != null) AudioPlayer.Instance?.PlaySound(clipInfo.Clip.Name, true);
    }

    IEnumerator PlayAllAnimations()
    {
        if (hide) ScaleHidden(1);
        if (curAnimation == null) yield break;
        // OnActivate left the first clip at speed 0, so the speeds must be set back to 1 before
        // the chain begins.
        foreach (var clip in animationClips)
        {
            curAnimation.Stop(clip.Name);
            if (curAnimation[clip.Name] is { } state) state.Speed = 1;
        }
        foreach (var clip in animationClips)
        {
            curAnimation.CrossFade(clip.Name);
            // The next clip waits for the full length of this one, counted in game time.
            for (float t = 0; t < clip.Length; t += Time.Delta) yield return null;
        }
    }

    void ScaleHidden(float scale)
    {
        foreach (var hidden in hideObjects) hidden.LocalScale = new(scale);
    }
}
