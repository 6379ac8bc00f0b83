namespace LarderLane;

/// <summary>A puffer fish in the way of a tow: it puffs itself up and knocks the runner aside.</summary>
public sealed class PufferFishPick : BaseO
{
    /// <summary>Where he is knocked to.</summary>
    public Transform hitToTransforms = null!;
    public HitDirection hitDirection;

    public ClipPlayer? curAni;
    public Clip? idleClip, clip;

    /// <summary>The burst, and the frame of the clip at which it comes.</summary>
    public ParticleSystem? aniParticel;
    public float particleFremate;

    public override void OnActivate()
    {
        if (idleClip != null) curAni?.CrossFade(idleClip.Name);
        aniParticel?.Stop();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBody(other)) return;
        Game.Instance.PickPufferFish();
        PufferFishHit.Instance.SetAllHitPostion(hitToTransforms, hitDirection);
        if (curAni == null || clip == null) return;
        curAni.CrossFade(clip.Name);
        if (aniParticel != null) StartRoutine(Burst(clip, clip.Length));
    }

    IEnumerator Burst(Clip clip, float length)
    {
        bool burst = false;
        for (float factor = 0; factor < length;)
        {
            factor += Time.Delta;
            if (!burst && factor >= particleFremate / clip.FrameRate)
            {
                burst = true;
                aniParticel!.Play();
            }
            yield return null;
        }
        aniParticel!.Stop();
    }
}
