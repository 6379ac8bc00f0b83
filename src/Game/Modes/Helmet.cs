namespace LarderLane;

/// <summary>Saves the runner from one deadly hit.</summary>
public sealed partial class Helmet : CharacterAttachment<Helmet>
{
    public bool IsActive, isInCooldown, isAllowed = true;

    /// <summary>Seconds that the burst of a used helmet adds to its cool-down.</summary>
    public float WaitForParticlesDelay = 0.5f;

    /// <summary>The runner was pulled out of the water.</summary>
    public event Action? OnJumpFromWater;

    public event Action? OnEndHelmet, OnJump, OnRun;
    public event Action<SceneObject>? OnSwitchToHelmet;

    public void NotifyOnJumpFromWater() => OnJumpFromWater?.Invoke();

    public void HardReset()
    {
        IsActive = isInCooldown = false;
        isAllowed = true;
    }

    public override bool ShouldPauseInFlypack => PowerUpKind.Helmet.RestsInFlight;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
