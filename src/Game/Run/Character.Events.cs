namespace LarderLane;

/// <summary>What the runner tells others.</summary>
partial class Character
{
    public delegate void OnCriticalHitDelegate(CriticalHitType type);
    public delegate void OnPassedObstacleDelegate(ObstacleType type);
    public delegate void OnStumbleDelegate(StumbleType stumbleType, StumbleHorizontalHit horizontalHit,
        StumbleVerticalHit verticalHit, string colliderName);
    public delegate void OnTutorialMoveBackToCheckPointDelegate(float duration);
    public delegate void OnHandleWaterBoardDelegate(int x);

    public event OnCriticalHitDelegate? OnCriticalHit;
    public event OnPassedObstacleDelegate? OnPassedObstacle;
    public event OnStumbleDelegate? OnStumble;
    public event OnTutorialMoveBackToCheckPointDelegate? OnTutorialMoveBackToCheckPoint;
    public event OnHandleWaterBoardDelegate? OnHandleWaterBoard;

    public event Action? OnBackRun, OnRollGuard;
    public event Action? OnJumpOverTrain, OnJumpOverSmallCar;
    public event Action? OnHitByTrain, OnFallIntoWater, OnJumpIfHitByTrain, OnHitByFire;
    public event Action? OnTutorialStartFromCheckPoint;
    public event Action? OnSpeedUpEndlessStart, OnSpeedUpEndlessStartStop, OnSpeedUpEndlessEnd, OnMineCarSpeedUpEndlessStart;
    public event Action? OnFallingStart, OnFallingEnd, OnFallingTunnelStart, OnFallingTunnelEnd, OnFallingStumble, OnFallingRunStateEnd;

    /// <summary>The knock of a puffer fish looks like a lane change but moves nobody.</summary>
    public void PufferHitChnageTrack(OnChangeTrackDirection direction) => NotifyOnChangeTrack(direction);
    public void NotifyOnCriticalHit(CriticalHitType type) => OnCriticalHit?.Invoke(type);
    public void NotifyOnStumble(StumbleType type, StumbleHorizontalHit horizontalHit, StumbleVerticalHit verticalHit, string colliderName) =>
        OnStumble?.Invoke(type, horizontalHit, verticalHit, colliderName);
    public void NotifyOnTutorialMoveBackToCheckPoint(float duration) => OnTutorialMoveBackToCheckPoint?.Invoke(duration);
    public void HandleWaterBoard() => OnHandleWaterBoard?.Invoke(trackIndexTarget);

    public void NotifyOnJumpOverTrain() => OnJumpOverTrain?.Invoke();
    public void NotifyOnJumpOverSmallCar() => OnJumpOverSmallCar?.Invoke();
    public void NotifyOnHitByTrain() => OnHitByTrain?.Invoke();
    public void NotifyOnFallIntoWater() => OnFallIntoWater?.Invoke();
    public void NotifyOnJumpIfHitByTrain() => OnJumpIfHitByTrain?.Invoke();
    public void NotifyOnTutorialStartFromCheckPoint() => OnTutorialStartFromCheckPoint?.Invoke();
    public void NotifyOnMineCarSpeedUpStart() => OnMineCarSpeedUpEndlessStart?.Invoke();
    public void NotifyOnSpeedupEndlessStartStop() => OnSpeedUpEndlessStartStop?.Invoke();
    public void NotifyOnFallingStart() => OnFallingStart?.Invoke();
    public void NotifyOnFallingEnd() => OnFallingEnd?.Invoke();
    public void NotifyOnFallingTunnerlStart() => OnFallingTunnelStart?.Invoke();
    public void NotifyOnFallingTunnerlEnd() => OnFallingTunnelEnd?.Invoke();
    public void NotifyFallingStumble() => OnFallingStumble?.Invoke();
    public void NotifyOnFallingRunStateEnd() => OnFallingRunStateEnd?.Invoke();

    public void NotifyOnSpeedupEndlessStart(bool speedUp)
    {
        ShowSpeedLine(true);
        if (speedUp && !MineCar.Instance.InMinCar) OnSpeedUpEndlessStart?.Invoke();
    }

    public void NotifyOnSpeedupEndlessEnd(bool speedUp)
    {
        ShowSpeedLine(false);
        OnSpeedUpEndlessEnd?.Invoke();
    }

    /// <summary>The speed lines around the view.</summary>
    public void ShowSpeedLine(bool show) => characterCamera.speedUpEndlessParticle?.Show(show);

    public void showSpacePlane(bool visual) => SpacePlane?.SetActive(visual);
    public void showChar(bool visual) { }
    public void KillSwitchOn() => game.WillDie();
}
