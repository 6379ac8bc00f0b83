namespace LarderLane;

/// <summary>Changing lanes.</summary>
partial class Character
{
    const float LaneEdge = 10;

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
        if (isInOneway)
        {
            if (trackIndexTarget != onewayId)
                HandleStumble(StumbleType.Side, trackIndexTarget > onewayId ? StumbleHorizontalHit.Right : StumbleHorizontalHit.Left,
                    StumbleVerticalHit.Middle, "side");
            return;
        }
        trackMovementNext = 0;
        trackMovement = movement;
        int newLane = trackIndexTarget + movement;
        if (newLane < 0 || newLane >= trackController.NumberOfTracks) return;
        StopAllRoutines();
        StartRoutine(ChangeTrackCoroutine(newLane, duration, force, norotation));
    }

    IEnumerator ChangeTrackCoroutine(int newLane, float duration, bool force, bool norotation)
    {
        if (!force) NotifyOnChangeTrack(trackMovement >= 0 ? OnChangeTrackDirection.Right : OnChangeTrackDirection.Left);
        var way = GoToLane(newLane, duration, !norotation);
        HandleWaterBoard();
        yield return way;
        trackMovement = 0;
        trackIndex = newLane;
        if (trackMovementNext != 0) ForceChangeTrack(trackMovementNext, duration, force, false);
    }

    public float GetTrackX() => trackController.GetPosition(trackController.GetTrackX(trackIndex), 0).X;

    /// <summary>Moves the lane state by some lanes, without moving the runner.</summary>
    public void ResetcharPos(int idx) => StandInLane(trackIndex + idx);

    /// <summary>Takes the lane in which the runner is now; modes call it when they hand him back. Who is changing lanes goes on with that.</summary>
    public void ResetCharPosByX()
    {
        if (trackIndexPosition != trackIndexTarget) return;
        retTrackmovement();
        float at = Transform.Position.X;
        StandInLane(at >= LaneEdge ? 2 : at <= -LaneEdge ? 0 : 1);
    }
}
