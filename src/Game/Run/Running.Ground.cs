namespace LarderLane;

/// <summary>What the runner runs on: ground, station, train, stairs, tunnels.</summary>
partial class Running
{
    const float SecondsOfDust = 0.5f;

    public RunPositions currentRunPosition = RunPositions.ground;
    public bool inStair;
    public Vector3 tunnelStartPos;
    public float slopeOfTunnel = 1, tunnelTotalDistance = 300;

    /// <summary>Trains landed on with the helmet; each counts once while it is remembered.</summary>
    public readonly Queue<Collider> GrindedTrains = new();
    public int GrindedTrainsBufferSize = 5;
    Transform? lastLandTrain;

    public void UpdateGroundTag(Transform characterTransform)
    {
        if (MineCar.Instance.InMinCar && character.characterModel.mineCarLandEfect is { } dust)
        {
            dust.Play();
            AudioPlayer.Instance?.PlaySound("mine_landing", false);
            DelayInvoke.delayDo(() => dust.Stop(), SecondsOfDust, false);
        }
        if (Character.ColliderBelow(character.characterRoot.Position) is not { } below) return;
        switch (below.Object.Tag)
        {
            case Tags.Ground:
                currentRunPosition = RunPositions.ground;
                break;
            case Tags.Station:
                currentRunPosition = RunPositions.station;
                break;
            case Tags.HitTrain or Tags.HitSmallCar:
                currentRunPosition = RunPositions.train;
                LandedOnTrain(below);
                break;
            case Tags.HitMovingTrain or Tags.HitMovingSmallCar:
                currentRunPosition = RunPositions.movingTrain;
                LandedOnTrain(below);
                break;
        }
    }

    void LandedOnTrain(Collider train)
    {
        if (character.helmet.IsActive && !GrindedTrains.Contains(train))
        {
            if (GrindedTrains.Count > GrindedTrainsBufferSize) GrindedTrains.Dequeue();
            GrindedTrains.Enqueue(train);
            GameStats.Instance.grindedTrains++;
        }
        if (train.Transform == lastLandTrain) return;
        lastLandTrain = train.Transform;
        TasksManager.Instance.PlayerDidThis(MissionType.LandOnTrain);
    }

    void UpdateInAirRunPosition()
    {
        if (!characterController.IsGrounded) currentRunPosition = RunPositions.air;
    }

    void UpdateRunStateMeters()
    {
        var stats = GameStats.Instance;
        float way = game.currentSpeed * Time.Delta;
        if (currentRunPosition == RunPositions.air)
        {
            stats.metersFly += way;
            return;
        }
        switch (character.trackIndex)
        {
            case 0: stats.metersRunLeftTrack += way; break;
            case 1: stats.metersRunCenterTrack += way; break;
            case 2: stats.metersRunRightTrack += way; break;
        }
        switch (currentRunPosition)
        {
            case RunPositions.ground: stats.metersRunGround += way; break;
            case RunPositions.station: stats.metersRunStation += way; break;
            default: stats.metersRunTrain += way; break;
        }
    }

    // ---- tunnels and stairs

    public void StartTunnel(float tunnelLength)
    {
        tunnelStartPos = characterTransform.Position;
        tunnelTotalDistance = tunnelLength;
        characterCamera.SetCameraToTunnleTransition();
    }

    public void StartUpstair(float stairLength, float slopeOfTunnel) => StartStair(stairLength, slopeOfTunnel, CameraFollowMode.StairUp);
    public void StartDownstair(float stairLength, float slopeOfTunnel) => StartStair(stairLength, slopeOfTunnel, CameraFollowMode.StairDown);

    void StartStair(float length, float slope, CameraFollowMode mode)
    {
        inStair = true;
        slopeOfTunnel = slope;
        tunnelStartPos = character.Footing;
        tunnelTotalDistance = length;
        characterCamera.SetCameraTransition(mode, 1);
    }

    public void EndUpstair()
    {
        inStair = false;
        characterCamera.SetCameraTransition(CameraFollowMode.FallingUpTunnelEnd, 1);
    }

    public void EndDownstair()
    {
        inStair = false;
        character.lastGroundedY = characterTransform.Position.Y;
    }

    public float GetStairYAtZ(float z) => tunnelStartPos.Y + (z - tunnelStartPos.Z) * slopeOfTunnel;
}
