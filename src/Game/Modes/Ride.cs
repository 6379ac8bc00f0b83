namespace LarderLane;

/// <summary>
/// A way of moving that carries the runner over the track instead of letting him run on it. Until it hands him back to
/// <see cref="Running"/> it does the run's work itself: its routine calls the steps below, once a frame.
/// </summary>
public abstract class Ride<T> : RunMode<T> where T : Ride<T>
{
    /// <summary>A lane change takes this much of the way ahead, at any speed.</summary>
    public float characterChangeTrackLength = 60;
    public bool isActive;

    protected static Game game => Game.Instance;
    protected static Character character => Character.Instance;
    protected static MotionController characterController => character.characterController;
    protected static CharacterCamera characterCamera => CharacterCamera.Instance;
    protected static TrackController trackController => TrackController.Instance;

    public override bool PauseActiveModifiers => true;

    /// <summary>Nobody steers now.</summary>
    protected virtual bool IgnoresSwipes => false;

    /// <summary>The power-ups that only work on the ground wait, and in the air nobody is dizzy or still in his jump.</summary>
    protected static void LeaveGround()
    {
        game.attachment.PauseInFlypackMode();
        characterCamera.BeginRide(character.Transform.Position.Y);
        if (character.isStumbling) character.StopStumble();
        character.isJumping = false;
    }

    /// <summary>Reads the gestures and goes on; answers the point of the track below the runner.</summary>
    protected static Vector3 MoveAhead(float speed)
    {
        game.HandleControls();
        character.z += speed * Time.Delta;
        return trackController.GetPosition(character.x, character.z);
    }

    /// <summary>Puts the runner there, and camera, metres and track follow.</summary>
    protected static void Place(Vector3 place) => Place(place, place);

    /// <param name="place">Where he is.</param>
    /// <param name="seen">What the camera follows.</param>
    protected static void Place(Vector3 place, Vector3 seen)
    {
        character.Transform.Position = place;
        characterCamera.UpdatePosition(seen, Quaternion.Identity, Time.Delta, false);
        for (int i = 0; i < trackController.activeTrackPieces.Count; i++)
            trackController.activeTrackPieces[i].TearStrings(characterCamera.Transform.Position.Z, place.Z);
        game.UpdateMeters();
        game.LayTrackChunks();
    }

    protected static void BackToGround()
    {
        game.ChangeState(Running.Instance);
        game.attachment.Resume();
    }

    /// <summary>Nothing waits for a landing that never comes.</summary>
    public override void Abandon()
    {
        isActive = false;
        characterController.DetectCollisions = true;
        game.attachment.Resume();
    }

    public override void TakenOver()
    {
        if (!isActive || OutlivesDeath) return;
        BreakOff();
        Abandon();
        (character.verticalSpeed, character.isJumping, character.isFalling) = (0, false, true);       // so that the next touch-down is one
    }

    /// <summary>Tells others that it is over before its time.</summary>
    protected virtual void BreakOff() { }

    public override void HandleSwipe(SwipeDir swipeDir, bool withoutCtl)
    {
        if (IgnoresSwipes) return;
        if (Game.Handoutctl && !withoutCtl) Game.tutorialSwipeDir = swipeDir;
        else Steer(swipeDir);
    }

    protected virtual void Steer(SwipeDir swipeDir)
    {
        if (swipeDir is SwipeDir.Left or SwipeDir.Right)
            character.ChangeTrack(swipeDir == SwipeDir.Left ? -1 : 1, characterChangeTrackLength / game.currentSpeed, false, false);
    }
}
