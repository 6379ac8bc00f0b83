/*
 * Waits with an idle clip until the runner's body enters the trigger, then plays the leap and
 * moves a separate body to its landing place. The flight follows the runner's progress and not the
 * clock, so both arrive together. The routine runs under a name, by which DeactiveParticle can end
 * it when the piece is cleared. Particles mark the start and the landing.
 */
namespace LarderLane;

/// <summary>Something leaps out as the runner comes, and lands in his way.</summary>
public sealed class TriggerFishMoveingAnimation : TriggerO
{
    const float Fade = 0.2f, SecondsOfSplash = 0.3f;
    const string Leap = "leap";

    /// <summary>The leap, and what may follow it.</summary>
    public List<Clip> triggerClip = [];
    public Clip? triggerIdleClip;
    public AudioClipInfo? triggerAudio;

    /// <summary>Where the leaper lands, and the leaper.</summary>
    public BoxCollider? movingCollider;
    public Transform? movingTransform;
    public ParticleSystem? movingStartParticle, movingEndParticle;

    /// <summary>The frame of the clip at which it leaves the ground.</summary>
    public float startMoveingFrameRate = 20;

    static float RunnerZ => Character.Instance.characterRoot.Position.Z;

    public override void OnActivate()
    {
        Enabled = true;
        HideAll();
        base.OnActivate();
        if (triggerIdleClip != null) anim?.CrossFade(triggerIdleClip.Name, Fade);
    }

    public override void OnDeactivate()
    {
        DeactiveParticle();
        base.OnDeactivate();
    }

    public void DeactiveParticle()
    {
        // The routine must end before things are hidden, or it would go on moving the leaper and
        // could show the splash again.
        StopRoutine(Leap);
        HideAll();
    }

    void HideAll()
    {
        movingTransform?.Object.SetActive(false);
        movingStartParticle?.Show(false);
        movingEndParticle?.Show(false);
    }

    public override void TriggerOnEnter(Collider collider)
    {
        if (!Character.IsBody(collider) || triggerClip.Count == 0) return;
        WarnWithoutClip(triggerClip[0].Name);
        anim?.CrossFade(triggerClip[0].Name, Fade);
        StartRoutine(Leap, WaitAnimationStopMoving());
        PlaySound(triggerAudio);
    }

    IEnumerator WaitAnimationStopMoving()
    {
        // Frames become seconds here: frame 20 of a clip with 30 frames a second is reached after
        // about 0.67 seconds.
        for (float t = 0; t < startMoveingFrameRate / triggerClip[0].FrameRate; t += Time.Delta) yield return null;
        if (triggerClip.Count > 1) anim?.CrossFade(triggerClip[1].Name, Fade);
        if (movingTransform == null || movingCollider == null) yield break;

        // The leaper is placed before it is shown, so it doesn't appear for a moment where its
        // last leap ended.
        movingTransform.Position = Transform.Position;
        movingTransform.Object.SetActive(true);
        movingStartParticle?.Show(true);
        // The landing place is read once, at ground height, and stays fixed for the whole leap.
        var place = movingCollider.Bounds.Center with { Y = 0 };
        float start = RunnerZ, landing = place.Z;
        bool splashed = false, passed = false;
        for (float way = 0; way < 1;)
        {
            // With a start at 100 and a landing at 300, a runner at 200 gives 0.5, and the leaper
            // is halfway between this object and its landing. If he stands still, it hangs where
            // it is.
            way = (RunnerZ - start) / (landing - start);
            movingTransform.Position = place with { Z = Maths.Lerp(Transform.Position.Z, landing, way) };
            // The splash begins just before the landing, and the flag keeps later frames from
            // starting it again.
            if (way > 0.95f && !splashed)
            {
                splashed = true;
                if (movingEndParticle != null) movingEndParticle.Transform.Position = place;
                movingStartParticle?.Show(false);
                movingEndParticle?.Show(true);
                StartRoutine(HideHitParticle());
            }
            // Once he is beyond the landing place, the leaper goes back to where it began. The way
            // is then above 1, so the loop ends after this frame.
            if (RunnerZ > landing && !passed)
            {
                passed = true;
                movingTransform.Position = Transform.Position;
            }
            yield return null;
        }
    }

    IEnumerator HideHitParticle()
    {
        // A routine of its own lets the splash last its time even though the leap ends sooner.
        yield return Wait.Seconds(SecondsOfSplash);
        movingEndParticle?.Show(false);
    }
}
