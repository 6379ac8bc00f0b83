/*
 * Moves a crocodile by the rules of MovingO while its run clip plays, and adds one snap per
 * laying. Awake sets the attack clip up for the neck on its own layer, OnActivate readies the
 * snap, and Update fires it once the distance falls below the trigger.
 */
namespace LarderLane;

/// <summary>A crocodile that runs towards the runner and snaps when it is near.</summary>
public sealed class MovingOCrocodile : MovingO
{
    const int HeadLayer = 2;

    /// <summary>The distance at which it snaps.</summary>
    public float trigger;
    public ClipPlayer? anim;
    public string runClip = "", attackClip = "";
    public Transform? neck;
    public AudioClip? audioClip;
    bool firstPlayAttackClip;

    public override float Distance => curTrans.Position.Z - RunnerZ;

    protected override void Awake()
    {
        base.Awake();
        if (anim?[attackClip] is not { } attack) return;
        if (neck != null) attack.AddMixingTransform(neck);
        // The higher layer lets the snap play over the run clip without ending it.
        attack.Layer = HeadLayer;
    }

    public override void OnActivate()
    {
        base.OnActivate();
        anim?.Play(runClip);
        if (anim?[attackClip] is { } attack) attack.Enabled = false;
        firstPlayAttackClip = true;
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        anim?.Stop();
    }

    protected override void Update()
    {
        base.Update();
        // Distance is measured to the anchor and not to the body. With a trigger of 60 and a speed
        // of 1 the body is still about 120 from the runner when it snaps.
        if (!firstPlayAttackClip || Distance >= trigger) return;
        firstPlayAttackClip = false;
        anim?.Play(attackClip);
        if (audioClip != null) AudioPlayer.Instance?.PlaySound(audioClip.Name, true);
    }
}
