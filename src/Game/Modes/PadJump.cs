namespace LarderLane;

/// <summary>
/// A jump off a pad, which says how high, how far and how fast. Who already is in the air joins the arc part way up; some pads carry the
/// runner to a lane of their own.
/// </summary>
public abstract class PadJump<T> : Ride<T> where T : PadJump<T>
{
    /// <summary>A lane that the pad chooses is reached this far before the end.</summary>
    const float SideEnd = 5, ViewOnLeap = 9, DeepestStep = 1;

    /// <summary>Share of the way in which the height blends in, and the height above the pad.</summary>
    public float fadeInPosition = 0.1f, yOffset = 1;

    // ---- this jump

    public float jumpHeight = 95, jumpDistance = 800, totalDistance = 800, jumpSpeedCur = 110;
    public Vector3 startPosition;
    public bool IsOutCtl, TransitionDownFirstUpdate;
    public MultipleSwipeDir EndPos = MultipleSwipeDir.None;

    protected override bool IgnoresSwipes => IsOutCtl;

    protected abstract float EndZ { get; }
    protected virtual float EndHeight => startPosition.Y;
    protected virtual bool HasArrived => true;
    protected abstract void NotifyOnStart();
    protected abstract void NotifyOnStop();
    protected virtual void FollowDown() { }

    /// <summary>Called with the share of the arc that lies behind the runner when he joins it.</summary>
    protected virtual void FitArc(float share) { }

    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, Vector3 startPosition, bool isOutCtl, float speed,
        MultipleSwipeDir endPos)
    {
        character.ResetCharPosByX();
        (this.jumpHeight, this.jumpDistance, this.totalDistance, jumpSpeedCur) = (jumpHeight, jumpDistance, totalDistance, speed);
        (this.startPosition, IsOutCtl, EndPos) = (startPosition, isOutCtl, endPos);
    }

    public override IEnumerator Begin()
    {
        Leap();
        float pad = startPosition.Y + yOffset;
        while (character.z < EndZ || !HasArrived)
        {
            var place = MoveAhead(jumpSpeedCur);
            float t = (character.z - startPosition.Z) / jumpDistance;
            place.Y += ObliqueMotion.CalcHeight(t) * jumpHeight + pad;
            if (t <= fadeInPosition) place.Y = Maths.Lerp(pad, place.Y, t / fadeInPosition);
            place.Y = MathF.Max(place.Y, EndHeight - DeepestStep);          // a long frame must not carry him through the street
            if (IsOutCtl && EndPos != MultipleSwipeDir.None) place.X = Drift((character.z - startPosition.Z) / totalDistance);
            LeadCamera(t);
            Place(place);
            FollowDown();
            yield return null;
        }
        Fall();
    }

    void Leap()
    {
        isActive = true;
        GameStats.Instance.pickedUpPowerups++;
        character.characterModel.HideBlobShadow();
        character.inAirJump = character.IsGrounded.Value = false;
        LeaveGround();
        TransitionDownFirstUpdate = true;
        NotifyOnStart();
        characterCamera.CameraBreath?.Push(ViewOnLeap);
        // a runner who jumped higher than the arc enters it at its top
        float height = Maths.Clamp01((character.Transform.Position.Y - startPosition.Y) / jumpHeight);
        float share = ObliqueMotion.CalcTB(height);
        FitArc(share);
        startPosition.Z = character.z - share * jumpDistance;
        characterCamera.StartPostionY = characterCamera.Transform.Position.Y;
        characterCamera.SetCameraTransition(CameraFollowMode.SpringUp, 1);
    }

    /// <summary>The lane to which the pad carries.</summary>
    float Drift(float way)
    {
        float aside = EndPos switch
        {
            MultipleSwipeDir.DoubleLeft => -2,
            MultipleSwipeDir.DoubleRight => 2,
            MultipleSwipeDir.Left => -1,
            _ => 1,
        } * Track.LaneWidth;
        float from = Lane(startPosition.X), to = Math.Clamp(from + aside, -Track.LaneWidth, Track.LaneWidth);
        return Maths.Lerp(startPosition.X, to, way * totalDistance / MathF.Max(1, totalDistance - SideEnd));
    }

    static float Lane(float x) => x >= Track.LaneWidth / 2 ? Track.LaneWidth : x <= -Track.LaneWidth / 2 ? -Track.LaneWidth : 0;

    void LeadCamera(float t)
    {
        float progress = 2 * t;
        if (t > 0.5f)
        {
            if (!TransitionDownFirstUpdate)
                progress = Maths.Clamp01((2 * t - 1) * (0.5f * jumpDistance) / (totalDistance - 0.5f * jumpDistance));
            TransitionDownFirstUpdate = false;
        }
        characterCamera.currentSpringProgress = progress;
    }

    protected override void BreakOff() => Stop();

    void Stop()
    {
        isActive = false;
        NotifyOnStop();
    }

    void Fall()
    {
        Stop();
        float height = yOffset + ObliqueMotion.CalcHeight(totalDistance / jumpDistance) * jumpHeight;
        character.verticalSpeed = MathF.Min(-character.CalculateJumpVerticalSpeed(MathF.Max(0, height)), character.verticalFallSpeedLimit) - 1;
        character.isFalling = true;
        BackToGround();
    }
}
