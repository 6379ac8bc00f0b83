namespace LarderLane;

/// <summary>
/// A set piece that begins when the runner comes near. Its zone lies as far before it as the runner gets in a given time, so that
/// they meet at the same moment whatever his speed.
/// </summary>
public abstract class TriggerO : BaseO
{
    const float SecondsToSoften = 0.1f;

    public OnTriggerObject? onTrigger;
    public ClipPlayer? anim;
    public string idleClip = "";

    /// <summary>Seconds of running between the zone and the obstacle.</summary>
    public float interval;

    /// <summary>Parts that are solid only once it has begun.</summary>
    public List<Transform> boxCollider = [];

    protected override void Awake()
    {
        if (onTrigger != null) onTrigger.OnEnter += TriggerOnEnter;
        OnDeactivate();
    }

    public override void OnActivate()
    {
        if (onTrigger != null)
        {
            var game = Game.Instance;
            float speed = game.currentLevelSpeed > 0 ? game.currentLevelSpeed : game.speed.min;
            onTrigger.Object.LocalPosition = new(0, 0, -speed * interval);
            if (anim?.HasClip(idleClip) == true)
            {
                anim.Enabled = true;
                anim.Play(idleClip);
            }
        }
        StartRoutine(DelayInvoke.start(SetColliderfalse, SecondsToSoften));
    }

    public override void OnDeactivate()
    {
        if (onTrigger == null || anim == null) return;
        anim.Stop();
        anim.Enabled = false;
    }

    public virtual void TriggerOnEnter(Collider collider) { }

    public void SetColliderfalse() => SetSolid(false);
    public void SetCollidertrue() => SetSolid(true);

    void SetSolid(bool on)
    {
        foreach (var part in boxCollider)
            foreach (var component in part.Object.Components)
                if (component is BoxCollider box) box.Enabled = on;
    }

    protected void WarnWithoutClip(string? clip)
    {
        if (string.IsNullOrEmpty(clip) || anim?.HasClip(clip) != true)
            GlobalInit.Log($"triggerClip is null Or {Name}'s animation has not triggerClip.");
    }

    protected static void PlaySound(AudioClipInfo? sound)
    {
        if (sound?.Clip != null) AudioPlayer.Instance?.PlaySound(sound.Clip.Name, true);
    }
}
