namespace LarderLane;

/// <summary>Moves into the runner's way: a barrier that swings, a shark that jumps.</summary>
public sealed class TriggerOAnimation : TriggerO
{
    const float Fade = 0.2f;

    public string triggerClip = "";
    public AudioClipInfo? triggerAudio;

    /// <summary>Begins for the shark that tows the runner, not for the runner.</summary>
    public bool IsSharkTrigger;

    /// <summary>The frame of the clip at which the particles begin.</summary>
    public float particleFrame;
    public ParticleSystem? triggerParticle;

    public override void OnActivate()
    {
        base.OnActivate();
        triggerParticle?.Stop();
    }

    public override void TriggerOnEnter(Collider collider)
    {
        if (collider.Tag != Tags.Player) return;
        SetCollidertrue();
        if (IsSharkTrigger)
        {
            if (collider.Get<SharkController>() == null) return;
            if (anim != null) anim.Enabled = true;
        }
        else if (!Character.IsBody(collider)) return;
        WarnWithoutClip(triggerClip);
        anim?.CrossFade(triggerClip, Fade);
        if (triggerParticle != null && anim?.GetClip(triggerClip) is { } clip) StartRoutine(CheckPlayParticle(clip, clip.Length));
        PlaySound(triggerAudio);
    }

    IEnumerator CheckPlayParticle(Clip clip, float length)
    {
        for (float t = 0; t < length;)
        {
            t += Time.Delta;
            if (t >= particleFrame / clip.FrameRate && !triggerParticle!.IsPlaying) triggerParticle.Play();
            yield return null;
        }
        triggerParticle!.Stop();
    }
}
