namespace LarderLane;

/// <summary>A power-up that lasts as long as its clock. Stopped from outside it ends without a sound.</summary>
public abstract class TimedAttachment<T> : CharacterAttachment<T> where T : TimedAttachment<T>, new()
{
    public ActiveProp? Powerup;

    protected abstract PowerUpKind Kind { get; }
    protected virtual string TimeOutSound => "Zintra_Hr_powerDown";

    public override bool ShouldPauseInFlypack => Kind.RestsInFlight;

    /// <summary>Comes again when another one is picked up meanwhile, and <see cref="End"/> only once: set what changes, don't add to it.</summary>
    protected abstract void Begin();
    protected virtual void Act() { }
    protected abstract void End();

    public override IEnumerator Begain()
    {
        var stats = GameStats.Instance;
        if (Kind.IsPowerUp) stats.pickedUpPowerups++;
        Paused = false;
        Stop = StopFlag.DONT_STOP;
        Powerup = stats.RegisterPowerup(Kind.Type);
        Begin();
        PowerGlow.Instance?.Begin(Kind);
        while (Powerup.timeLeft > 0 && Stop == StopFlag.DONT_STOP)
        {
            Act();
            yield return null;
        }
        End();
        PowerGlow.Instance?.End(Kind);
        if (Stop == StopFlag.DONT_STOP) AudioPlayer.Instance?.PlaySound(TimeOutSound, true);
    }
}
