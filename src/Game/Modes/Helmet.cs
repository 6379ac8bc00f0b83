namespace LarderLane;

/// <summary>
/// Saves the runner from one deadly hit: the helmet bursts, the road ahead is cleared, and he is thrown up. Then it has to cool down.
/// </summary>
public sealed class Helmet : TimedAttachment<Helmet>
{
    const float JumpAfterBurst = 10;

    /// <summary>In the last seconds it trembles on the head.</summary>
    const float Tremble = 0.07f, TremblesPerSecond = 4;

    /// <summary>Degrees by which the view opens, when it is put on and when it bursts.</summary>
    const float ViewOnStart = -3, ViewOnBurst = 8;

    /// <summary>At the lowest speed; faster runners need more of the road.</summary>
    public float slowMotionDistance = 90, RemoveObstaclesDistance = 250;

    /// <summary>Seconds from the burst until the road is clear. They add to the cool-down.</summary>
    public float WaitForParticlesDelay = 0.5f;

    public bool IsActive, isInCooldown, isAllowed = true;

    /// <summary>It has burst, and what the runner ran into is about to go.</summary>
    public bool IsClearingRoad => isInCooldown && game.attachment.IsActive(this);

    /// <summary>What is on the head now.</summary>
    public SceneObject? helm;

    /// <summary>The runner was pulled out of the water.</summary>
    public event Action? OnJumpFromWater;

    public event Action? OnEndHelmet, OnJump, OnRun;
    public event Action<SceneObject>? OnSwitchToHelmet;

    protected override PowerUpKind Kind => PowerUpKind.Helmet;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static CharacterModel characterModel => character.characterModel;
    static SceneObject helmetRoot => characterModel.BoneHelmet!.Object;

    public void _OnEndHelmet() => OnEndHelmet?.Invoke();

    public void HardReset()
    {
        IsActive = isInCooldown = false;
        isAllowed = true;
    }

    public override void Pause()
    {
        base.Pause();
        helmetRoot.Active = false;
    }

    public override void Resume()
    {
        base.Resume();
        helmetRoot.Active = true;
    }

    public override void Reset()
    {
        base.Reset();
        character.Protect();
        helmetRoot.Active = true;
        Time.Scale = 1;
        character.helmetCrashParticleSystem?.Show(false);
    }

    public override IEnumerator Begain()
    {
        if (!isAllowed || isInCooldown) yield break;
        for (var worn = base.Begain(); worn.MoveNext();) yield return null;
        if (Stop == StopFlag.STOP)
            for (var burst = ClearRoad(); burst.MoveNext() && Stop == StopFlag.STOP;) yield return null;
        if (Stop != StopFlag.STOP) HardReset();
    }

    protected override void Begin()
    {
        PlayerInfo.Instance.UseUpgrade(PropType.helmet);
        IsActive = character.immuneToCriticalHit = true;
        if (character.isStumbling) character.StopStumble();
        helmetRoot.Active = true;
        helm = HelmetModels.Make(HelmetManager.Instance.Worn.helmModelName, characterModel);
        helm.SetParent(helmetRoot, false);
        AudioPlayer.Instance?.PlaySound("Zintra_Hr_powerUp", true);
        game.characterCamera.CameraBreath?.Push(ViewOnStart);
        OnSwitchToHelmet?.Invoke(helm);
    }

    protected override void Act()
    {
        float left = Powerup!.timeLeft;
        helm!.LocalScale = new(left < PowerupClocks.SecondsOfWarning ? 1 + Tremble * MathF.Sin(left * MathF.Tau * TremblesPerSecond) : 1);
    }

    protected override void End()
    {
        IsActive = character.immuneToCriticalHit = false;
        isInCooldown = true;
        Powerup!.timeLeft = MathF.Min(Powerup.timeLeft, 0);
        if (!LongMagnet.Instance.ShouldBeActive) LongMagnet.Instance.Deactivate();
        _OnEndHelmet();
        if (Stop == StopFlag.DONT_STOP) DontStopUntil();
        if (Stop == StopFlag.STOP) IfExplose();
        helm?.Destroy();
        helm = null;
    }

    /// <summary>Its time was up.</summary>
    void DontStopUntil()
    {
        TasksManager.Instance.PlayerDidThis(MissionType.HelmetExpire, 1);
        if (character.isFalling || character.isJumping) NotifyJump();
        else OnRun?.Invoke();
    }

    void IfExplose()
    {
        character.helmetCrashParticleSystem?.Show(true);
        AudioPlayer.Instance?.PlaySound("helmet_break", true);
        game.characterCamera.CameraBreath?.Push(ViewOnBurst);
        NotifyJump();
        game.type = Character.CriticalHitType.None;
    }

    void NotifyJump()
    {
        if (game.type == Character.CriticalHitType.FallIntoWater) OnJumpFromWater?.Invoke();
        else OnJump?.Invoke();
    }

    IEnumerator ClearRoad()
    {
        for (float left = WaitForParticlesDelay; left > 0; left -= Time.Delta) yield return null;
        TrackController.Instance.LayEmptyPieces(character.z, RemoveObstaclesDistance * game.NormalizedGameSpeed);
        if (game.IsInRunningMode) character.ThrowUp(JumpAfterBurst);
        for (float left = slowMotionDistance * game.NormalizedGameSpeed; left > 0; left -= game.currentLevelSpeed * Time.Delta) yield return null;
        character.helmetCrashParticleSystem?.Show(false);
    }
}
