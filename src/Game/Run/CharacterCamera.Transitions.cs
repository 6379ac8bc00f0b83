namespace LarderLane;

/// <summary>From one framing to the next.</summary>
partial class CharacterCamera
{
    /// <summary>Up to here a stair's first curve leads, then the second.</summary>
    const float MiddleOfStairs = 0.6f;
    const float FallingBlendSpeed = 2;

    public CameraFollowMode CurrentFollowMode = CameraFollowMode.TunnelTransition;
    public float TransitionTime, CurrentTransitionProgress;
    public float currentSpringProgress, currentTunnelProgress, currentCurvedRunwayProgress;
    public float InternalSubwayEnterCameraProgress, InternalSubwayExitCameraProgress;

    /// <summary>The camera's height when a spring jump began.</summary>
    public float StartPostionY;

    public Curve SubwayEnterStairCameraBlending = Curve.Ease(0, 1), SubwayExitStairCameraBlending = Curve.Ease(0, 1),
        SubwayPostStairCameraBlending = new(new Curve.Key(MiddleOfStairs, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
        SubwayCameraSpringBlending = Curve.Ease(0, 1),
        SubwaySpringDownCameraBlending = Curve.Ease(0, 1), SubwaySpringUpCameraBlending = Curve.Ease(0, 1), TunnelCameraBlending = Curve.Ease(0, 1);

    public float CurrentSpringProgress { set => currentSpringProgress = value; }
    public float CurrentTunnelProgress { set => currentTunnelProgress = value; }
    public float CurrentCurvedRunwayProgress { set => currentCurvedRunwayProgress = value; }
    public float SubwayEnterCameraProgress { set => InternalSubwayEnterCameraProgress = value; }
    public float SubwayExitCameraProgress { set => InternalSubwayExitCameraProgress = value; }

    // ---- starts

    public void SetCameraTransition(CameraFollowMode mode, float transitionTime)
    {
        var configs = currentCameraFollowPlayerConfig;
        Begin(mode, transitionTime);
        switch (mode)
        {
            case CameraFollowMode.SpringDown:
                EndCameraConfig.ApplyNewConfig(CurrentCameraConfig);
                StartCameraConfig.ApplyNewConfig(configs.NormalConfig);
                return;
            case CameraFollowMode.WallDown:
                StartCameraConfig.ApplyNewConfig(EndCameraConfig);
                EndCameraConfig.ApplyNewConfig(configs.NormalConfig);
                return;
        }
        var end = mode switch
        {
            CameraFollowMode.FlyUp => configs.FlyingConfig,
            CameraFollowMode.FlyDown or CameraFollowMode.StairDown or CameraFollowMode.StairUp or CameraFollowMode.SpeedDown or
                CameraFollowMode.SpeedChangeEnd => configs.NormalConfig,
            CameraFollowMode.SpringUp => configs.SpringConfig,
            CameraFollowMode.SpeedUp => configs.OverdriveConfig,
            CameraFollowMode.SpeedUpEndless => configs.SpeedUpEndless,
            CameraFollowMode.SpeedDownEndless => configs.SpeedDownEndless,
            CameraFollowMode.WallUp => configs.WallConfig,
            CameraFollowMode.FallingUpTunnel => configs.FallingTunnelConfig,
            CameraFollowMode.FallingUpTunnelEnd => configs.FallingTunnelEndConfig,
            CameraFollowMode.FallingStart => configs.FallingStartConfig,
            CameraFollowMode.FallingEnd => configs.FallingEndEndConfig,
            _ => null,
        };
        if (end != null) EndCameraConfig.ApplyNewConfig(end);
    }

    void Begin(CameraFollowMode mode, float transitionTime)
    {
        MaxCameraHeight = -1;
        TransitionTime = transitionTime;
        CurrentTransitionProgress = 0;
        CurrentFollowMode = mode;
        StartCameraConfig.ApplyNewConfig(CurrentCameraConfig);
    }

    public void SetCameraToTunnleTransition()
    {
        MaxCameraHeight = -1;
        CurrentFollowMode = CameraFollowMode.TunnelTransition;
        StartCameraConfig.ApplyNewConfig(CurrentCameraConfig);
        EndCameraConfig.ApplyNewConfig(currentCameraFollowPlayerConfig.TunnelCenterConfig);
    }

    public void SetCameraTimeLineEndToNormal(CameraConfig config)
    {
        Begin(CameraFollowMode.TimeLineToNormal, 1);
        StartCameraConfig.ApplyNewConfig(config);
        EndCameraConfig.ApplyNewConfig(currentCameraFollowPlayerConfig.FallingEndEndConfig);
    }

    public void ReplaceFallingStartConfig(CameraConfig config) => currentCameraFollowPlayerConfig.FallingStartConfig = config;

    // a speed zone without a framing of its own keeps the usual one
    public void SetSpeedUpEndlessCamera(CameraConfig config)
    {
        if (config.cameraFOV > 0) currentCameraFollowPlayerConfig.SpeedUpEndless = config;
    }

    public void SetSpeedDownEndlessCamera(CameraConfig config)
    {
        if (config.cameraFOV > 0) currentCameraFollowPlayerConfig.SpeedDownEndless = config;
    }

    // ---- steps

    void BlendBefore(float deltaTime)
    {
        switch (CurrentFollowMode)
        {
            case CameraFollowMode.FlyUp or CameraFollowMode.FlyDown or CameraFollowMode.SpeedUp or CameraFollowMode.SpeedDown or
                CameraFollowMode.WallUp or CameraFollowMode.WallDown or CameraFollowMode.TimeLineToNormal:
                TransitionUpdatePosition(deltaTime);
                break;
            case CameraFollowMode.SpeedUpEndless or CameraFollowMode.SpeedDownEndless:
                TransitionUpdatePosition((Game.Instance.speedConfig?.startCameraSpeed ?? 1) * deltaTime);
                break;
            case CameraFollowMode.SpeedChangeEnd:
                TransitionUpdatePosition((Game.Instance.speedConfig?.endCameraSpeed ?? 1) * deltaTime);
                break;
            case CameraFollowMode.FallingUpTunnel or CameraFollowMode.FallingUpTunnelEnd or CameraFollowMode.FallingEnd:
                TransitionUpdatePosition(FallingBlendSpeed * deltaTime);
                break;
            case CameraFollowMode.FallingStart:
                UpdateCurvedTransitionStep();
                break;
            case CameraFollowMode.TunnelTransition:
                UpdateTunnelTransitionStep();
                break;
            case CameraFollowMode.StairDown or CameraFollowMode.TransitionDown:
                UpdateStairTransitionStepDown();
                break;
            case CameraFollowMode.StairUp or CameraFollowMode.TransitionUp:
                UpdateStairTransitionStepUp();
                break;
            case CameraFollowMode.SpringUp:
                CurrentCameraConfig.Lerp(StartCameraConfig, EndCameraConfig, SubwaySpringUpCameraBlending.Evaluate(currentSpringProgress));
                break;
            case CameraFollowMode.SpringDown:
                CurrentCameraConfig.Lerp(EndCameraConfig, StartCameraConfig, SubwaySpringDownCameraBlending.Evaluate(MathF.Min(currentSpringProgress, 1)));
                break;
        }
    }

    void TransitionUpdatePosition(float step)
    {
        CurrentTransitionProgress += step / TransitionTime;
        CurrentCameraConfig.Lerp(StartCameraConfig, EndCameraConfig, CurrentTransitionProgress);
        if (CurrentTransitionProgress < 1) return;
        CurrentTransitionProgress = 0;
        switch (CurrentFollowMode)
        {
            case CameraFollowMode.FlyUp or CameraFollowMode.SpeedUp or CameraFollowMode.WallUp:
                CurrentFollowMode = CameraFollowMode.Flying;
                return;
            case CameraFollowMode.SpeedUpEndless or CameraFollowMode.SpeedDownEndless:
                GlobalInit.LogError("Implement camera position update state change");
                break;
        }
        CurrentFollowMode = CameraFollowMode.Normal;
    }

    void UpdateTunnelTransitionStep()
    {
        CurrentCameraConfig.Lerp(StartCameraConfig, EndCameraConfig, TunnelCameraBlending.Evaluate(currentTunnelProgress));
        if (currentTunnelProgress < 1) return;
        currentTunnelProgress = 0;
        Hold(StartCameraConfig);
    }

    void UpdateStairTransitionStepDown()
    {
        var stairs = SubwayStairCameraSettings;
        float p = InternalSubwayEnterCameraProgress;
        if (p <= MiddleOfStairs)
            BlendStairs(p, stairs.SubwayDownCenterCameraConfig, SubwayEnterStairCameraBlending, stairs.DescendLookAtYoffsetAC,
                stairs.DescendPositionYoffsetAC);
        else CurrentCameraConfig.Lerp(stairs.SubwayDownCenterCameraConfig, EndCameraConfig, SubwayPostStairCameraBlending.Evaluate(p));
        if (p < 1) return;
        InternalSubwayEnterCameraProgress = 0;
        Hold(EndCameraConfig);
    }

    void UpdateStairTransitionStepUp()
    {
        var stairs = SubwayStairCameraSettings;
        float p = InternalSubwayExitCameraProgress;
        if (p < MiddleOfStairs)
            BlendStairs(p, stairs.SubwayUpCenterCameraConfig, SubwayExitStairCameraBlending, stairs.AscendLookAtYoffsetAC,
                stairs.AscendPositionYoffsetAC);
        else CurrentCameraConfig.Lerp(stairs.SubwayUpCenterCameraConfig, EndCameraConfig, SubwayPostStairCameraBlending.Evaluate(MathF.Min(p, 1)));
        if (p < 1) return;
        InternalSubwayExitCameraProgress = 0;
        Hold(EndCameraConfig);
    }

    /// <summary>The heights follow curves of their own, so that the view clears the roof above the steps.</summary>
    void BlendStairs(float progress, CameraConfig centre, Curve blending, Curve lookHeight, Curve height)
    {
        float q = MathF.Min(progress / MiddleOfStairs, 1);
        CurrentCameraConfig.Lerp(StartCameraConfig, centre, blending.Evaluate(q));
        CurrentCameraConfig.LookAtOffset.Y = Maths.LerpUnclamped(StartCameraConfig.LookAtOffset.Y, centre.LookAtOffset.Y, lookHeight.Evaluate(q));
        CurrentCameraConfig.PositionOffset.Y = Maths.LerpUnclamped(StartCameraConfig.PositionOffset.Y, centre.PositionOffset.Y, height.Evaluate(q));
    }

    void Hold(CameraConfig config)
    {
        CurrentCameraConfig.ApplyNewConfig(config);
        CurrentFollowMode = CameraFollowMode.Normal;
    }

    /// <summary>In a spring jump the view climbs from where it was, and comes down no higher than its usual place.</summary>
    void LimitSpring(Vector3 followed)
    {
        switch (CurrentFollowMode)
        {
            case CameraFollowMode.SpringUp:
                float y = Maths.Lerp(StartPostionY, CurrentCameraState.Position.Y, SubwayCameraSpringBlending.Evaluate(currentSpringProgress));
                CurrentCameraState.Position.Y = y;
                if (currentSpringProgress < 1) return;
                currentSpringProgress = 0;
                StartPostionY = y;
                CurrentFollowMode = CameraFollowMode.SpringDown;
                break;
            case CameraFollowMode.SpringDown:
                float offset = CurrentCameraConfig.PositionOffset.Y;
                if (Transform.Position.Y - followed.Y >= offset) CurrentCameraState.Position.Y = followed.Y + offset;
                if (currentSpringProgress < 1) return;
                currentSpringProgress = 0;
                CurrentFollowMode = CameraFollowMode.Normal;
                break;
        }
    }
}
