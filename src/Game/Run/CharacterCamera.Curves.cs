namespace LarderLane;

/// <summary>The camera on the curved runway, from one of its nodes to the next.</summary>
partial class CharacterCamera
{
    const float EndOfRunway = 0.98f;

    /// <summary>Nodes turn the camera's way sharply; the view rounds these corners off.</summary>
    const float CornerSpeed = 7;
    readonly CameraConfig _seen = new();

    public void BeginCurvedWay()
    {
        currentCurvedRunwayProgress = 0;
        StartCameraConfig.ApplyNewConfig(CurrentCameraConfig);
        _seen.ApplyNewConfig(CurrentCameraConfig);
    }

    /// <summary>Up to now the view has lagged a little behind him sideways; it catches up by and by.</summary>
    public void BeginCircle(Vector3 rider)
    {
        _seen.LookAtOffset.X += Follow(previousCharacterPosX, rider.X, ref valueSpeedX, XFactor, Time.Delta) - rider.X;
        valueSpeedX = 0;
    }

    public void SetCurvedCameraTransition(CameraChangeNodeConfig nextConfig, float transitionTime)
    {
        BeginCurve(transitionTime, true);
        StartCameraConfig.ApplyNewConfig(CurrentCameraConfig);
        Take(EndCameraConfig, nextConfig);
    }

    public void SetCurvedStartEndCameraTransition(CameraChangeNodeConfig currentConfig, CameraChangeNodeConfig nextConfig, float transitionTime)
    {
        BeginCurve(transitionTime, false);
        Take(StartCameraConfig, currentConfig);
        Take(EndCameraConfig, nextConfig);
        currentCurvedRunwayProgress = 0;
        _seen.PositionOffset = currentConfig.PositionOffset;
    }

    void BeginCurve(float transitionTime, bool smooth)
    {
        SmoothCameraHorizontalMovement = smooth;
        MaxCameraHeight = -1;
        TransitionTime = transitionTime;
        CurrentTransitionProgress = 0;
    }

    static void Take(CameraConfig config, CameraChangeNodeConfig node) =>
        config.ApplyCurvedNewConfig(node.LookAtOffset, node.PositionOffset, node.cameraFOV, node.CameraClamp);

    public void UpdateCurvedTransitionStep()
    {
        CurrentCameraConfig.Lerp(StartCameraConfig, EndCameraConfig, currentCurvedRunwayProgress);
        if (currentCurvedRunwayProgress < EndOfRunway) return;
        currentCurvedRunwayProgress = 0;
        Hold(EndCameraConfig);
    }

    public void UpdateCurvedPosition(Vector3 position, Quaternion rotation, float deltaTime, bool allowHeightBlending,
        bool curve_x_change, bool camerisLocked)
    {
        UpdateCurvedTransitionStep();
        var exact = RoundCorners(deltaTime);
        NormalUpdatePosition(position, rotation, _seen.cameraFOV, deltaTime, allowHeightBlending, curve_x_change, camerisLocked);
        CurrentCameraConfig = exact;
        Apply();
    }

    /// <returns>The framing without it, which has to be put back.</returns>
    CameraConfig RoundCorners(float deltaTime)
    {
        var exact = CurrentCameraConfig;
        _seen.Lerp(_seen, exact, 1 - MathF.Exp(-CornerSpeed * deltaTime));
        CurrentCameraConfig = _seen;
        return exact;
    }

    /// <summary>An orbit around the runner.</summary>
    public void UpdateCurvedWayAroundCamerPosition(Vector3 position, Vector3 postionOffset, Quaternion rotation, bool applyRota)
    {
        CurrentCameraState.Position = position + Vector3.Transform(postionOffset, rotation) + CameraShakeController.UpdateShakeController();
        CameraWobbleController.UpdateWobbleController();
        var exact = RoundCorners(Time.Delta);
        LookAt(position, rotation, UpOf(rotation));
        CurrentCameraConfig = exact;
        CurrentCameraState.FieldOfView = Camera.FieldOfView;
        Transform.Rotation = CurrentCameraState.Rotation;
        Breathe();
    }
}
