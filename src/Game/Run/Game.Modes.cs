namespace LarderLane;

/// <summary>How pickups and triggers start the special ways of moving.</summary>
partial class Game
{
    public void PickupFlypack() => PowerUpKind.Jetpack.Give(this);

    public void StartFlypack() => TakeOff(false);

    public void Megaheadstart()
    {
        if (!flypack.activateHeadstart && !isDead) TakeOff(true);
    }

    /// <summary>The way to the landing is laid for one flight at a time.</summary>
    void TakeOff(bool headStart)
    {
        if (flypack.isActive) return;
        flypack.headStart = headStart;
        flypack.powerType = headStart ? PropType.headstart : PropType.flypack;
        ChangeState(flypack);
        trackController.trackPieces.SetALLHideInflyObj();
    }

    /// <summary>A head start begins on the street; whoever asks for it elsewhere keeps his money.</summary>
    public bool CanHeadStart =>
        !isDead && IsInRunningMode && !running.intro && !running.Pause && !Handoutctl && !flypack.activateHeadstart && !character.isInsideUnderpass;

    public void PickupPogostick(bool willShowPickup)
    {
        StartSpringJump(willShowPickup);
        stats.powerJumperPickups++;
    }

    public void StartSpringJump(bool willShowPickup)
    {
        springJump.powerType = PropType.springJump;
        springJump.willShowPickup = willShowPickup;
        ChangeState(springJump);
    }

    public void PickupBound(float jumpHeight, float jumpDistance, float totalDistance, float startY, bool isoutCtl, float curspeed,
        MultipleSwipeDir swipedir)
    {
        StartBoundJump(jumpHeight, jumpDistance, totalDistance, character.Transform.Position with { Y = startY }, isoutCtl, curspeed, swipedir);
        stats.powerJumperPickups++;
    }

    public void StartBoundJump(float jumpHeight, float jumpDistance, float totalDistance, Vector3 position, bool isoutCtl, float curspeed,
        MultipleSwipeDir swipedir)
    {
        boundJump.SetBoundJumpData(jumpHeight, jumpDistance, totalDistance, position, isoutCtl, curspeed, swipedir);
        ChangeState(boundJump);
    }

    public void PickupMineBound(float jumpHeight, float jumpDistance, float totalDistance, float startY, bool isoutCtl, float curspeed,
        MultipleSwipeDir swipedir, Transform? endpos)
    {
        StartMineBoundJump(jumpHeight, jumpDistance, totalDistance, character.Transform.Position with { Y = startY }, isoutCtl, curspeed, swipedir, endpos);
        stats.powerJumperPickups++;
    }

    public void StartMineBoundJump(float jumpHeight, float jumpDistance, float totalDistance, Vector3 position, bool isoutCtl, float curspeed,
        MultipleSwipeDir swipedir, Transform? endpos)
    {
        mineBoundJump.SetBoundJumpData(jumpHeight, jumpDistance, totalDistance, position, isoutCtl, curspeed, swipedir, endpos);
        ChangeState(mineBoundJump);
    }

    public void StartSwing(float height, float distance, Curve heightCurve, Clip clip, float speed, Curve speedCurve, Transform sling)
    {
        swing.SetSwingData(height, distance, heightCurve, clip, speed, speedCurve, sling);
        ChangeState(swing);
    }

    public void StartSpeedUp() => ChangeState(speedup);
    public void PickUpShark() => ChangeState(sharkRun);
    public void PickPufferFish() => ChangeState(pufferFishHit);
    public void PickupTransition() => ChangeState(traversingCity);

    public void OnStartWall(SwipeDir dir, Wall wall)
    {
        wallWalking.SetData(dir, wall.height, wall.bounds.Max.Z);
        ChangeState(wallWalking);
    }
}
