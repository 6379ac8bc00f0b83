/*
 * Keeps the runner's effects and answers CharacterRendering, which creates this component, hands
 * it the model through Initialize and then calls it to place effects and switch them on or off.
 * Most effects follow a Transform through ParticleFollow; the boom and the super shoes' puff are
 * instead placed once at a position. The glow of long sprints is faded by two routines that read
 * the game's clock and zone settings and pass a share to ShowSprint. That share is applied to the
 * trail length and colours recorded in Initialize, so Initialize must come before any sprint.
 */
namespace LarderLane;

/// <summary>The effects that go with the runner. They are there from the start and only switched on and off.</summary>
public sealed class CharacterRenderingEffects : Component
{
    /// <summary>The puff of a high jump appears where the runner will be after so many frames.</summary>
    const float FramesAhead = 8;
    const string FadeOut = "StopChangeAlpha";

    // ---- set by the template

    public SceneObject? flypackParticles, speedup, speedUpEndless;
    public ParticleFollow? flypackParticleStart, flypackParticleIng, flypackParticleEnd, speedupFollow;

    /// <summary>Dizzy, on fire, and sliding down.</summary>
    public ParticleFollow? xuanyun, zhaohuo, xiahua;
    public ParticleFollow? coinMagnet, coinMagnetOverEffect, coinMineMagnet, coinMineMagnetOverEffect;
    public ParticleSystem? flyBoom, SuperShoesJumpEffect, _mapLeft;

    // ---- the glow of long sprints, faded in and out

    public List<ParticleSystem> speedUpEndlessParticles = [];
    /// <summary>
    /// Runs parallel to speedUpEndlessParticles: the colour at an index belongs to the system at
    /// the same index, so neither list may be reordered or changed alone.
    /// </summary>
    public readonly List<Color> speedUpEndlessParticleOriColors = [];
    public TrailRenderer? speedUpEndlessTrailRenderer;
    public float trailRendererOriTime;

    static Game game => Game.Instance;
    static Character _character => Character.Instance;
    bool _snowActive;

    public SceneObject? FlypackParticles => flypackParticles;

    /// <summary>
    /// Call it once for each instance. A second call would add the handlers again and record the
    /// already darkened colours and the zero trail time as the originals.
    /// </summary>
    public void Initialize(CharacterModel model)
    {
        game.OnStageMenuSequence += DeactivateSnow;
        game.OnIntroRun += ActivateSnow;
        FollowModel(model);
        if (speedUpEndless == null) return;
        speedUpEndlessTrailRenderer = speedUpEndless.GetInChildren<TrailRenderer>();
        // The right side is read before anything is assigned, so the template's trail time is kept
        // before the trail is shortened to nothing.
        if (speedUpEndlessTrailRenderer is { } trail) (trailRendererOriTime, trail.Time) = (trail.Time, 0);
        speedUpEndless.GetAllInChildren(speedUpEndlessParticles);
        foreach (var particles in speedUpEndlessParticles)
        {
            // The colour must be stored before the next line clears its alpha, since ShowSprint
            // scales from this stored value.
            speedUpEndlessParticleOriColors.Add(particles.StartColor);
            particles.StartColor = particles.StartColor with { A = 0 };
        }
        speedUpEndless.SetParent(model.Object, false);
        speedUpEndless.LocalPosition = Vector3.Zero;
        speedUpEndless.SetActive(false);
    }

    void FollowModel(CharacterModel model)
    {
        Follow(model.flypackCloudPosition, flypackParticleStart, flypackParticleIng, flypackParticleEnd);
        Follow(model.Transform, speedupFollow);
    }

    /// <summary>
    /// Empty slots of the template are passed over; a null target is handed on to the followers as
    /// it is.
    /// </summary>
    static void Follow(Transform? target, params ReadOnlySpan<ParticleFollow?> followers)
    {
        foreach (var follower in followers)
            if (follower != null) follower.Target = target;
    }

    static void Show(ParticleFollow? effect, bool on) => effect?.Object.SetActive(on);

    /// <summary>
    /// Unlike Show, this works on the particle system and not on the object. Switching off leaves
    /// the follower enabled.
    /// </summary>
    static void Play(ParticleFollow? effect, bool on)
    {
        if (effect == null) return;
        if (on) effect.Enabled = true;
        effect.Get<ParticleSystem>()?.Show(on);
    }

    // ---- where they are

    public void SetMagnetPos(Transform? at) => Follow(at, coinMagnet, coinMagnetOverEffect);
    public void SetMineMagnetPos(Transform? at) => Follow(at, coinMineMagnet, coinMineMagnetOverEffect);
    public void SetXuanYunPos(Transform? at) => Follow(at, xuanyun);
    public void SetFirePos(Transform? at) => Follow(at, zhaohuo);

    /// <summary>
    /// A new place also switches the effect off, so set the place first and play afterwards.
    /// SetFlyBoomPos keeps the same order.
    /// </summary>
    public void SetXiaHuaPos(Transform? at)
    {
        Follow(at, xiahua);
        PlayXiaHuaEffect(false);
    }

    public void SetFlyBoomPos(Transform at)
    {
        if (flyBoom != null) flyBoom.Object.Position = at.Position;
        PlayFlyBoomEffect(false);
    }

    /// <summary>
    /// Aims only the flypack and speed-up followers at the model again; magnets, fire and dizziness
    /// keep their targets. It needs a CharacterRendering in the scene.
    /// </summary>
    public void resetParticleFollowPositioin() => FollowModel(CharacterRendering.Instance.CharacterModel);

    // ---- on and off

    public void PlayXuanYunEffect(bool on) => Show(xuanyun, on);
    public void PlayXiaHuaEffect(bool on) => Play(xiahua, on);
    public void PlayZhaoHuoEffect(bool on) => Play(zhaohuo, on);
    public void PlayFlyBoomEffect(bool on) => flyBoom?.Show(on);

    /// <summary>Switching the glow off shows a last burst.</summary>
    public void PlayMagnetEffect(bool on) => PlayGlow(coinMagnet, coinMagnetOverEffect, on);
    public void PlayMineMagnetEffect(bool on) => PlayGlow(coinMineMagnet, coinMineMagnetOverEffect, on);

    /// <summary>
    /// The burst answers each call for off, whether or not the glow was showing before.
    /// </summary>
    static void PlayGlow(ParticleFollow? glow, ParticleFollow? end, bool on)
    {
        Show(glow, on);
        if (!on) Play(end, true);
    }

    public void PlaySuperShoesJumpEffect()
    {
        if (SuperShoesJumpEffect == null) return;
        // The way ahead is speed times the length of this frame times eight: at speed 30 and 0.02
        // seconds a frame, 30 * 0.02 * 8 = 4.8 along z.
        SuperShoesJumpEffect.Object.Position = _character.Transform.Position + new Vector3(0, 0, game.currentSpeed * Time.Delta * FramesAhead);
        SuperShoesJumpEffect.Play();
    }

    public void SetStartParticlesActive()
    {
        Show(flypackParticleIng, true);
        if (flypackParticleIng != null) flypackParticleIng.Enabled = true;
        Play(flypackParticleStart, true);
        Play(flypackParticleEnd, false);
    }

    public void SetEndParticlesActive()
    {
        Play(flypackParticleEnd, true);
        flypackParticleEnd?.GetInChildren<StateAnimator>()?.Play("FX_fly_end", 0);
        Show(flypackParticleStart, false);
        Show(flypackParticleIng, false);
    }

    public void SetSpeedupActive() => ShowSpeedup(true);
    public void SetSpeedupDeactive() => ShowSpeedup(false);

    void ShowSpeedup(bool on)
    {
        speedup?.SetActive(on);
        Show(speedupFollow, on);
        if (speedupFollow != null) speedupFollow.Enabled = on;
    }

    // nothing to see in these moments, and no snow yet
    public void PlaySuperShoesJumpLandEffect() { }
    public void SetIngParticlesActive() { }
    public void ActivateSnow() { }

    public void DeactivateSnow()
    {
        if (!_snowActive) return;
        _snowActive = false;
        _mapLeft?.Stop();
    }

    // ---- long sprints

    public void SetSpeedupEndlessActive()
    {
        // A fade-out still under way would go on dimming the glow and at its end switch the object
        // off, so it is stopped by name first.
        StopRoutine(FadeOut);
        if (speedUpEndless == null) return;
        speedUpEndless.SetActive(true);
        foreach (var particles in speedUpEndlessParticles)
            if (!particles.IsPlaying) particles.Play(false);
        StartRoutine(StarChangeAlpha());
    }

    /// <summary>
    /// Started under its name, because SetSpeedupEndlessActive finds it by that name to stop it.
    /// </summary>
    public void StartSpeedUpEndlessStop() => StartRoutine(FadeOut, StopChangeAlpha());

    /// <summary>
    /// Ends the glow at once, without a fade; StopChangeAlpha also calls it as its last step.
    /// </summary>
    public void SetSpeedupEndlessDeactive()
    {
        foreach (var particles in speedUpEndlessParticles)
            if (particles.IsPlaying) particles.Stop(false);
        speedUpEndless?.SetActive(false);
    }

    IEnumerator StarChangeAlpha()
    {
        // Full glow is what remains when there is no zone or its change time is already over;
        // otherwise the loop sets a lower share before the first yield.
        ShowSprint(1);
        if (game.speedConfig is not { } zone) yield break;
        float t = (Time.Now - game.StartChangeTime) / zone.changeDuration;
        while (t < 1)
        {
            // Progress comes from the game's start time and not from the routine's own, so a late
            // start joins the fade midway. With a duration of 2 and a show speed of 1, half a
            // second gives t = 0.25 and a quarter of the glow.
            t = (Time.Now - game.StartChangeTime) / zone.changeDuration;
            ShowSprint(t * zone.particleShowSpeed);
            yield return null;
        }
    }

    IEnumerator StopChangeAlpha()
    {
        // Without a zone there is no duration to fade over, so the glow goes out immediately.
        if (game.speedConfig is not { } zone)
        {
            SetSpeedupEndlessDeactive();
            yield break;
        }
        float t = (Time.Now - game.EndChangeTime) / zone.endDuration;
        while (t < 1)
        {
            t = (Time.Now - game.EndChangeTime) / zone.endDuration;
            ShowSprint(1 - t * zone.particleHideSpeed);
            yield return null;
        }
        SetSpeedupEndlessDeactive();
    }

    /// <summary>The first system is only the group's root and stays unseen.</summary>
    void ShowSprint(float share)
    {
        if (speedUpEndlessTrailRenderer != null) speedUpEndlessTrailRenderer.Time = trailRendererOriTime * share;
        for (int i = 1; i < speedUpEndlessParticles.Count; i++)
        {
            // Scales the recorded colour and not the current one, so calls in successive frames do
            // not multiply up: an alpha of 0.8 at share 0.5 gives 0.4 each time.
            var color = speedUpEndlessParticleOriColors[i];
            speedUpEndlessParticles[i].StartColor = color with { A = color.A * share };
        }
    }
}
