namespace LarderLane;

/// <summary>
/// Lets power-ups be felt: a wave of light, a sound and a wider view when one begins, sparks of its colour around the runner as long as it
/// lasts, which flicker before it ends.
/// </summary>
public sealed class PowerGlow : Component, ISole<PowerGlow>
{
    const float ViewOnBegin = 5, ViewOnEnd = -2.5f, FlickersPerSecond = 4;

    /// <summary>One kind of power-up: the waves at both ends, and the sparks between them.</summary>
    [CopiedWithOwner]
    public sealed record Glow(PropType Kind, ParticleSystem Wave, ParticleSystem Sparks, ParticleSystem LastWave);

    public static PowerGlow? Instance => RunCast.Of<PowerGlow>();

    public List<Glow> glows = [];

    public void Begin(PowerUpKind kind)
    {
        if (Of(kind.Type) is not { } glow) return;
        glow.Wave.Play();
        glow.Sparks.Play();
        AudioPlayer.Instance?.PlaySound(kind.Sound, true);
        Push(ViewOnBegin);
    }

    public void End(PowerUpKind kind)
    {
        if (Of(kind.Type) is not { } glow) return;
        glow.Sparks.Stop();
        if (!Game.Instance.IsInGame.Value) return;
        glow.LastWave.Play();
        Push(ViewOnEnd);
    }

    protected override void Update()
    {
        foreach (var clock in GameStats.Instance.listOfActivePowerups)
        {
            if (clock.timeLeft is <= 0 or > PowerupClocks.SecondsOfWarning || Of(clock.type) is not { } glow) continue;
            if (clock.timeLeft * FlickersPerSecond % 1 > 0.5f) glow.Sparks.Play();
            else glow.Sparks.Stop();
        }
    }

    Glow? Of(PropType kind)
    {
        foreach (var glow in glows)
            if (glow.Kind == kind) return glow;
        return null;
    }

    static void Push(float degrees) => CharacterCamera.Instance.CameraBreath?.Push(degrees);
}
