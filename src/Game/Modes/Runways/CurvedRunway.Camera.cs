namespace LarderLane;

/// <summary>From node to node of a curved runway, or around something that stands beside it.</summary>
partial class CurvedRunway
{
    const float HeightAround = 33, ViewAround = 80, FocusReached = 0.9f, FocusSpeed = 1.5f, EaseIntoCircle = 1.5f;

    float nodechangeTime, cameraChangeTime, resetFocusCharTime, focusTownTime, beforeAroundCameraFov;
    int nodeFlag;
    bool isInAround, getBeforAroundFov;

    /// <summary>Where the circling camera stands, seen from the rider.</summary>
    Vector3 _aside;

    static Transform View => characterCamera.Transform;

    void EnterCamera()
    {
        nodechangeTime = cameraChangeTime = resetFocusCharTime = focusTownTime = beforeAroundCameraFov = 0;
        nodeFlag = 0;
        isInAround = getBeforAroundFov = false;
        characterCamera.BeginCurvedWay();
        characterCamera.BeginRide(spline!.Node(0).Y);
    }

    void ReachNode(CurvedCameraConfig piece, Vector3 place)
    {
        var nodes = piece.cameraChangeNodes;
        if (nodeIndex >= nodes.Count || nodes[nodeIndex].NodeTransformObj is not { } at || Vector3.Distance(at.Position, place) > Near) return;
        currentNodeConfig = nodes[nodeIndex++];
        nextNodeConfig = nodeIndex < nodes.Count ? nodes[nodeIndex] : null;
        if (nextNodeConfig is not { } next) return;
        nodechangeTime = 0;
        if (next is { CameraIsLocked: true, NodeLockedCameraTransformObj: { } locked, NodeTransformObj: { } node })
            next = next with { PositionOffset = locked.Position - node.Position };
        characterCamera.SetCurvedCameraTransition(next, 1);
    }

    /// <summary>After the last node the way to its framing goes on to its end.</summary>
    void Blend(CurvedCameraConfig piece)
    {
        if (currentNodeConfig.CameraEndAround && nodeFlag != nodeIndex)
        {
            isInAround = false;
            nodeFlag = nodeIndex;
            nodechangeTime = 0;
            characterCamera.SetCurvedStartEndCameraTransition(currentNodeConfig with { PositionOffset = _aside }, currentNodeConfig, 1);
        }
        else if (nodeIndex > 0 && !isInAround)
        {
            nodechangeTime = MathF.Min(1, nodechangeTime + Time.Delta * currentNodeConfig.cameraToNextSpeed * Pace(piece));
            characterCamera.CurrentCurvedRunwayProgress = nodechangeTime;
        }
    }

    static float Pace(CurvedCameraConfig piece) => piece.currentSpeed / CurvedCameraConfig.UsualSpeed;

    /// <param name="piece">What he rides on.</param>
    /// <param name="followed">Him, but on the runway, above which he may be when he comes jumping.</param>
    void Follow(CurvedCameraConfig piece, Vector3 followed)
    {
        if (currentNodeConfig.CameraChangeAroundSpeed || currentNodeConfig.CameraStartAround)
        {
            isInAround = true;
            if (!getBeforAroundFov)
            {
                (getBeforAroundFov, beforeAroundCameraFov) = (true, characterCamera.CurrentCameraState.FieldOfView);
                characterCamera.BeginCircle(followed);
            }
        }
        if (isInAround && currentNodeConfig.CameraAroundTransformObj is { } pivot) Circle(piece, pivot.Position, followed);
        else characterCamera.UpdateCurvedPosition(followed, Quaternion.Identity, Time.Delta, false, currentNodeConfig.CameraBelowChar, false);
    }

    void Circle(CurvedCameraConfig piece, Vector3 pivot, Vector3 rider)
    {
        cameraChangeTime += Time.Delta;
        float turn = currentNodeConfig.CameraAroundSpeed * charSpeed / charSpeedMax;
        if (!currentNodeConfig.CameraChangeAroundSpeed) turn *= MathF.Min(1, cameraChangeTime * EaseIntoCircle);
        if (piece.aroundDirection == CurvedCameraConfig.StartAroundDirection.Right) turn = -turn;
        var place = pivot + Vector3.Transform(View.Position - pivot, Maths.Euler(0, turn * Time.Delta * Pace(piece), 0));
        place.Y = Maths.Lerp(place.Y, rider.Y + HeightAround, cameraChangeTime);

        pivot.Y = rider.Y;
        var camera = characterCamera.Camera;
        float toRider;
        if (currentNodeConfig.CameraChangeFocusChar)
        {
            resetFocusCharTime += Time.Delta * FocusSpeed;
            toRider = resetFocusCharTime > FocusReached ? 1 : resetFocusCharTime;
            camera.FieldOfView = Maths.Lerp(ViewAround, beforeAroundCameraFov, resetFocusCharTime);
        }
        else
        {
            focusTownTime += Time.Delta;
            toRider = focusTownTime > FocusReached ? 0 : 1 - focusTownTime;
            camera.FieldOfView = Maths.Lerp(beforeAroundCameraFov, ViewAround, focusTownTime > FocusReached ? 1 : focusTownTime);
        }
        var focus = Vector3.Lerp(pivot, rider, toRider);
        View.Position = place;
        _aside = place - rider;
        characterCamera.UpdateCurvedWayAroundCamerPosition(focus, _aside, Quaternion.Identity, false);
    }
}
