/*
 * Ties a fish and its clip to how far the runner has come since the piece was laid. Each frame
 * turns his progress into a share of the way, from which follow both the clip's speed and the
 * child's remaining offset.
 */
namespace LarderLane;

/// <summary>A fish that arrives at its place together with the runner, its clip at the end.</summary>
public sealed class MovingFish : BaseO
{
    const float StartDistance = 500;

    public ClipPlayer? Ani;
    public Clip? animationClip;
    public Transform? child;
    public float speedFish = 200, aniSpeed = 1.4f;
    float DistanceChar, ActiveCharZ, AniTime, factor2;
    bool isActive;

    static float RunnerZ => Character.Instance.Transform.Position.Z;

    public override void OnActivate()
    {
        Enabled = isActive = true;
        factor2 = 0;
        AniTime = (animationClip?.Length ?? 0) * aniSpeed;
        if (child != null) child.LocalPosition = new(0, 0, StartDistance);
        ActiveCharZ = RunnerZ;
        DistanceChar = Transform.Position.Z - ActiveCharZ;
    }

    /// <summary>
    /// Update stays enabled, and its next pass sees the flag and sets the clip's speed to zero.
    /// </summary>
    public override void OnDeactivate() => isActive = false;

    protected override void Update()
    {
        if (animationClip == null || Ani?[animationClip.Name] is not { } clip) return;
        if (!isActive || GameStats.Instance.pausePowerups)
        {
            clip.Speed = 0;
            return;
        }
        // If the place was 400 ahead at the start, 100 run gives 0.25.
        float way = (RunnerZ - ActiveCharZ) / DistanceChar;
        factor2 += Time.Delta;
        // This is the clip time due by now divided by the seconds passed: with AniTime 2.8, a way
        // of 0.25 and half a second gone, 0.7 / 0.5 = 1.4. Paused frames return earlier and add no
        // seconds.
        clip.Speed = factor2 > 0 ? Maths.Lerp(0, AniTime, way) / factor2 : 0;
        if (!clip.Enabled) Ani.Play(animationClip.Name);
        if (child != null) child.LocalPosition = new(0, 0, Maths.Lerp(AniTime, 0, way) * speedFish);
    }
}
