/*
 * Runs the revival as a routine: effect and sound, a short wait, clearing the track, resetting the
 * run, then lifting the runner. The track must be laid before game.Revive puts him back on it.
 * OnRevive fires just before that reset and OnSwitchToRunning just after, unless a falling run,
 * mine car or shark run is active.
 */
namespace LarderLane;

/// <summary>Brings the runner back into the run.</summary>
public sealed class Revive : Component, ISole<Revive>
{
    const float JumpHeight = 15;

    public static Revive Instance => RunCast.Of<Revive>();

    /// <summary>Seconds from the effect to the reset of the runner.</summary>
    public float WaitForParticlesDelay = 0.144f;

    /// <summary>Length of track cleared of obstacles, at the start speed.</summary>
    public float RemoveObstaclesDistance = 250;
    public float fallintowaterReviveDelayTime = 0.65f;

    /// <summary>It ends by itself: the runner is up again before anybody has seen it.</summary>
    public ParticleSystem? reviveParticle;

    public event Action? OnRevive, OnSwitchToRunning;

    public void SendRevive() => StartRoutine(ReviveNow());
    public void SendSkipRevive() => StartRoutine(Game.Instance.SkipRevive());

    public IEnumerator ReviveNow()
    {
        var game = Game.Instance;
        var (character, track) = (game.character, game.trackController);
        reviveParticle?.Show(true);
        AudioPlayer.Instance?.PlaySound("Zintra_deat combo", 0.5f, 0.5f, 1.5f);
        Game.gamereviveTimes++;
        yield return Wait.Seconds(WaitForParticlesDelay);

        bool fellIntoWater = game.type == Character.CriticalHitType.FallIntoWater;
        // Faster runs get a longer clear stretch: 250 at a normalized speed of 1, 375 at 1.5.
        float cleared = RemoveObstaclesDistance * game.NormalizedGameSpeed;
        // Null, either because none was looked for or none was found, means that he goes on from
        // where he is.
        var checkpoint = fellIntoWater || track.CheckSubsceneRevivePoint() ? track.GetNextCheckPoint(character.z) : null;
        if (checkpoint != null)
        {
            track.LayTrackPieces(checkpoint.Z);
            track.LayEmptyPieces(checkpoint.Z, cleared);
            // The further the checkpoint, the longer the wait after laying track: 1200 ahead gives
            // 0.8 s, 700 gives 0.15 s, and exactly 600 gives 0.02 s.
            fallintowaterReviveDelayTime = (checkpoint.Z - character.z) switch { > 1000 => 0.8f, > 600 => 0.15f, _ => 0.02f };
            yield return Wait.Seconds(fallintowaterReviveDelayTime);
        }
        else track.LayEmptyPieces(character.z, cleared);

        OnRevive?.Invoke();
        game.Revive(checkpoint);
        if (!game.fallingRun.isActive && !MineCar.Instance.InMinCar && !game.sharkRun.isActive) OnSwitchToRunning?.Invoke();
        yield return null;
        character.isOnGetCardBaging = false;
        // This comes a frame after the reset. After a fall into water the height is 0, otherwise
        // JumpHeight.
        character.ThrowUp(fellIntoWater ? 0 : JumpHeight);
        if (UIScreenController.Instance is { } screens && screens.GetTopScreenName() == nameof(UITypeName.IngameUI))
            IngameScreen.instance?.CountDown();
    }
}
