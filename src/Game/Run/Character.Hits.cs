namespace LarderLane;

/// <summary>What a contact with an obstacle does: back to the old lane, a stumble, or the end.</summary>
partial class Character
{
    /// <summary>What ended the run.</summary>
    public enum CriticalHitType { Train, Barrier, MovingTrain, FallIntoWater, HitGreatWall, None }

    /// <summary>An obstacle that was cleared.</summary>
    public enum ObstacleType { JumpHighBarrier, JumpTrain, RollBarrier, JumpBarrier, None }

    /// <summary>The side on which a collider was touched.</summary>
    public enum ImpactX { Left, Middle, Right }

    /// <summary>The height at which a collider was touched.</summary>
    public enum ImpactY { Upper, Middle, Lower }

    /// <summary>Whether a collider was touched at its front, middle or back.</summary>
    public enum ImpactZ { Before, Middle, After }

    /// <summary>What the runner stumbled over.</summary>
    public enum StumbleType { Normal, Bush, Side }

    /// <summary>Where, across the runner, a stumble hit.</summary>
    public enum StumbleHorizontalHit { Left, LeftCorner, Center, RightCorner, Right }

    /// <summary>How high a stumble hit.</summary>
    public enum StumbleVerticalHit { Upper, Middle, Lower }

    const float QuickBounce = 0.2f, Bounce = 0.5f;
    const float HopHeight = 8, JumpFromWaterHeight = 60;
    const float DeepObstacle = 30;

    public float ColliderTrackWidth = 17;
    public float stumbleCornerTolerance = 15;

    /// <summary>Seconds of dizziness after a stumble; another stumble meanwhile ends the run.</summary>
    public float stumbleDecayTime = 5;
    const float FireDecayTime = 2;

    public bool isStumbling, immuneToCriticalHit;
    public string? lastHitTag;

    public bool IsStumbling { get => isStumbling; set => isStumbling = value; }

    /// <summary>What he touches on such a way doesn't hurt him, so it must not look and sound as if it did.</summary>
    bool IsCarriedOver => game.IsInFlypackMode || game.IsInSpringJumpMode || game.IsInBoundJumpMode;

    void HitObstacle(Collider other)
    {
        string tag = other.Object.Tag, name = other.Name;
        lastHitTag = tag;
        if (!game.IsInFlypackMode)
            switch (tag)
            {
                case Tags.HitLeftBoundSide:
                    ChangeTrack(1, QuickBounce, true, false);
                    return;
                case Tags.HitRightBoundSide:
                    ChangeTrack(-1, QuickBounce, true, false);
                    return;
                case Tags.HitByFire:
                    NotifyHitByFire();
                    return;
            }

        var (impactX, impactY, impactZ) = (GetImpactX(other), GetImpactY(other), GetImpactZ(other));
        var box = other.Bounds;
        float at = Transform.Position.X, centre = box.Center.X;
        bool towards = trackMovement == 1 && at < centre || trackMovement == -1 && at > centre || at == centre;
        bool besideFront = characterCollider.Bounds.Center.Z >= box.Min.Z;
        bool moving = tag is Tags.HitMovingTrain or Tags.HitMovingSmallCar;

        if (impactZ == ImpactZ.Middle || impactZ == ImpactZ.Before && towards && besideFront)
        {
            if (trackMovement != 0) ChangeTrack(-trackMovement, trackController.IsRunningOnTutorialTrack ? QuickBounce : Bounce, false, false);
            if (impactX == ImpactX.Right) HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Right, StumbleVerticalHit.Middle, name);
            if (impactX == ImpactX.Left) HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Left, StumbleVerticalHit.Middle, name);
        }
        else if (impactX == ImpactX.Middle || trackMovement == 0)
        {
            if (impactZ != ImpactZ.Before) return;
            if (impactY == ImpactY.Lower)
            {
                HopOver(box);
                HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower, name);
                return;
            }
            if (IsCarriedOver) return;
            if (moving) HitByTrainSequence();
            else HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center,
                impactY == ImpactY.Middle ? StumbleVerticalHit.Middle : StumbleVerticalHit.Upper, name);
            NotifyCriticalHit();
        }
        else HitCorner(other, impactX, impactZ, towards, moving);
    }

    /// <summary>
    /// The hop begins on the edge of what the feet have caught, or the runner would stand still before it until he is high enough.
    /// The eye sees him rise all the way.
    /// </summary>
    void HopOver(in Bounds obstacle)
    {
        if (!characterController.DetectCollisions) return;              // a rope or a wall carries him over it
        float edge = Math.Max(0, obstacle.Max.Y - Transform.Position.Y);
        if (edge >= HopHeight) edge = 0;
        characterController.Move(new(0, edge, 0));
        verticalSpeed = CalculateJumpVerticalSpeed(HopHeight - edge);
        stillToRise = edge;
    }

    /// <summary>A lane change that grazes the front or back edge of an obstacle.</summary>
    void HitCorner(Collider other, ImpactX impactX, ImpactZ impactZ, bool towards, bool moving)
    {
        bool bounceOnly = other.Object.Layer == Layers.HitBounceOnly;
        if (towards && impactZ == ImpactZ.Before)
        {
            if (IsCarriedOver) return;
            if (moving)
            {
                HitByTrainSequence();
                NotifyCriticalHit();
            }
            else if (bounceOnly) HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower, other.Name);
            else ForceChangeTrack(-trackMovement, Bounce, false, false);
        }
        else if (bounceOnly) ForceChangeTrack(-trackMovement, Bounce, false, false);
        HandleStumble(StumbleType.Normal, impactX == ImpactX.Right ? StumbleHorizontalHit.RightCorner : StumbleHorizontalHit.LeftCorner,
            StumbleVerticalHit.Middle, other.Name);
    }

    // ---- where the bodies overlap

    public ImpactX GetImpactX(Collider other)
    {
        var (runner, box) = (characterCollider.Bounds, other.Bounds);
        double overlap = ((double)MathF.Max(runner.Min.X, box.Min.X) + MathF.Min(runner.Max.X, box.Max.X)) / 2 - box.Min.X;
        double side = ColliderTrackWidth * 0.33;
        return overlap > box.Size.X - side ? ImpactX.Right : overlap >= side ? ImpactX.Middle : ImpactX.Left;
    }

    public ImpactY GetImpactY(Collider other)
    {
        var (runner, box) = (characterCollider.Bounds, other.Bounds);
        float height = ((MathF.Max(runner.Min.Y, box.Min.Y) + MathF.Min(runner.Max.Y, box.Max.Y)) / 2 - runner.Min.Y) / runner.Size.Y;
        return height < 0.33f ? ImpactY.Lower : height < 0.66f ? ImpactY.Middle : ImpactY.Upper;
    }

    public ImpactZ GetImpactZ(Collider other)
    {
        var box = other.Bounds;
        float at = Transform.Position.Z, depth = box.Size.Z;
        float tolerance = depth <= DeepObstacle ? depth / 2 : stumbleCornerTolerance;
        return at > box.Max.Z - tolerance ? ImpactZ.After : at >= box.Min.Z + stumbleCornerTolerance ? ImpactZ.Middle : ImpactZ.Before;
    }

    // ---- deadly hits

    public void NotifyCriticalHit()
    {
        StopStumble();
        NotifyOnCriticalHit(lastHitTag switch
        {
            Tags.HitTrain or Tags.HitSmallCar => CriticalHitType.Train,
            Tags.HitMovingTrain or Tags.HitMovingSmallCar => CriticalHitType.MovingTrain,
            Tags.HitBarrier => CriticalHitType.Barrier,
            Tags.FallIntoWater or Tags.HitGreatWall => CriticalHitType.FallIntoWater,
            _ => CriticalHitType.None,
        });
    }

    /// <summary>By the helmet, which takes the hit or has just taken one.</summary>
    bool IsSaved => helmet.IsActive || helmet.IsClearingRoad;

    public void HitByTrainSequence()
    {
        if (IsSaved) NotifyOnJumpIfHitByTrain();
        else NotifyOnHitByTrain();
    }

    /// <summary>Helmet or raft protect him, once more.</summary>
    public void Protect()
    {
        immuneToCriticalHit = characterController.Enabled = characterCollider.Enabled = true;
    }

    public void FallIntoWater()
    {
        if (IsSaved) NotifyOnJumpIfHitByTrain();
        else NotifyOnFallIntoWater();
    }

    public void OnJumpFromWater()
    {
        ThrowUp(JumpFromWaterHeight);
    }

    // ---- stumbling and burning; the decay lives on the animation, so that stopping the runner's routines doesn't end it

    public void HandleStumble(StumbleType type, StumbleHorizontalHit horizontalHit, StumbleVerticalHit verticalHit, string colliderName)
    {
        if (IsCarriedOver || trackController.IsRunningOnTutorialTrack) return;
        NotifyOnStumble(type, horizontalHit, verticalHit, colliderName);
        StartStumble(false);
    }

    public void StartStumble(bool IsRestart)
    {
        isStumbling = true;
        if (!IsRestart) CharacterRendering.Instance.PlayXuanYunEffect(true);
        CharacterRendering.Instance.StartRoutine(StumbleDecay());
    }

    public IEnumerator StumbleDecay()
    {
        yield return Wait.Seconds(stumbleDecayTime);
        if (game.isDead) StopFire();            // who lies on the ground stays dizzy
        else StopStumble();
    }

    public void StopStumble()
    {
        StopFire();
        CharacterRendering.Instance.PlayXuanYunEffect(false);
    }

    public void NotifyHitByFire()
    {
        StopStumble();
        OnHitByFire?.Invoke();
        var rendering = CharacterRendering.Instance;
        rendering.PlayZhaoHuoEffect(true);
        rendering.StartRoutine(FireDecay());
        game.WillDie();
        rendering.StopSpeedUpEffectWhenDie();
    }

    public IEnumerator FireDecay()
    {
        yield return Wait.Seconds(FireDecayTime);
        StopFire();
    }

    public void StopFire()
    {
        isStumbling = false;
        CharacterRendering.Instance.PlayZhaoHuoEffect(false);
    }
}
