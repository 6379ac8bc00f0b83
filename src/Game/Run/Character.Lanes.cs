namespace LarderLane;

/// <summary>Changing lanes.</summary>
partial class Character
{
    const float LaneEdge = 10;

    public int initialTrackIndex = 1;

    /// <summary>The lane the runner is in, 0 to 2 from the left; it changes when a lane change is complete.</summary>
    public int trackIndex;

    /// <summary>The lane he is heading for, and the fraction of the way.</summary>
    public int trackIndexTarget;
    public float trackIndexPosition;

    /// <summary>-1 to the left, +1 to the right, 0 none: the change under way and the one that waits for it.</summary>
    public int trackMovement, trackMovementNext;

    /// <summary>Place across the track (lanes at 0, 20 and 40) and along it.</summary>
    public float x, z;

    /// <summary>Lean in degrees in the middle of a lane change.</summary>
    public float characterAngle = 45;
    public float characterRotation;
    public float sameLaneTimeStamp;

    public int TrackIndex => trackIndex;
    public int TrackIndexTarget => trackIndexTarget;

    /// <param name="movement">-1 to the left, +1 to the right.</param>
    /// <param name="duration">Seconds for a whole lane.</param>
    /// <param name="ForceMode">Not the player's wish: no event is raised.</param>
    /// <param name="norotation">Without leaning.</param>
    public void ChangeTrack(int movement, float duration, bool ForceMode, bool norotation)
    {
        sameLaneTimeStamp = Time.Now;
        if (movement != trackMovement) ForceChangeTrack(movement, duration, ForceMode, norotation);
        else trackMovementNext = movement;
    }

    public void ForceChangeTrack(int movement, float duration, bool force, bool norotation)
    {
        StopAllRoutines();
        StartRoutine(ChangeTrackCoroutine(movement, duration, force, norotation));
    }

    IEnumerator ChangeTrackCoroutine(int move, float duration, bool force, bool norotation)
    {
        if (isInOneway)
        {
            if (trackIndexTarget != onewayId)
                HandleStumble(StumbleType.Side, trackIndexTarget > onewayId ? StumbleHorizontalHit.Right : StumbleHorizontalHit.Left,
                    StumbleVerticalHit.Middle, "side");
            yield break;
        }
        trackMovementNext = 0;
        trackMovement = move;
        int newLane = trackIndexTarget + move;
        if (newLane < 0 || newLane >= trackController.NumberOfTracks) yield break;

        float startPosition = trackIndexPosition, startX = x, endX = trackController.GetTrackX(newLane);
        float lean = Math.Sign(newLane - trackIndexTarget) * characterAngle, startRotation = characterRotation;
        if (!force) NotifyOnChangeTrack(move >= 0 ? OnChangeTrackDirection.Right : OnChangeTrackDirection.Left);
        trackIndexTarget = newLane;
        HandleWaterBoard();
        yield return myTween.To(MathF.Abs(newLane - startPosition) * duration, t =>
        {
            trackIndexPosition = Maths.Lerp(startPosition, newLane, t);
            x = Maths.Lerp(startX, endX, t);
            if (norotation) return;
            characterRotation = pMath.Bell(t) * lean + Maths.Lerp(startRotation, 0, t);
            characterRoot.LocalRotation = Maths.Euler(0, characterRotation, 0);
        });
        trackMovement = 0;
        trackIndex = newLane;
        if (trackMovementNext != 0) StartRoutine(ChangeTrackCoroutine(trackMovementNext, duration, force, false));
    }

    public float GetTrackX() => trackController.GetPosition(trackController.GetTrackX(trackIndex), 0).X;

    /// <summary>Moves the lane state by some lanes, without moving the runner.</summary>
    public void ResetcharPos(int idx) => StandInLane(trackIndex + idx);

    /// <summary>Takes the lane in which the runner is now; modes call it when they hand him back.</summary>
    public void ResetCharPosByX()
    {
        float at = Transform.Position.X;
        StandInLane(at >= LaneEdge ? 2 : at <= -LaneEdge ? 0 : 1);
    }

    public void retTrackmovement() => trackMovement = trackMovementNext = 0;

    void StandInLane(int lane)
    {
        trackIndex = trackIndexTarget = lane;
        trackIndexPosition = lane;
        x = trackController.GetTrackX(lane);
    }
}
