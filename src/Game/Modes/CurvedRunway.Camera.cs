/*
 * Moves the camera while CurvedRunway.cs carries the runner; both halves share charSpeed,
 * charSpeedMax, isInAround and isInHangTime. SetOut calls StartCamera once a ride, then Begin
 * calls FollowNodes each frame after RunTo, so that the camera sees the runner's new place.
 * FollowNodes passes a reached node, blends, announces a changed pose and ends in Circle or in the
 * plain curved follow. Nodes also act back on RunTo: they set the top speed, let a jump lift the
 * runner and turn him upright.
 */
namespace LarderLane;

/// <summary>The camera on a curved runway: it blends from node to node, or circles around a point.</summary>
partial class CurvedRunway
{
    const float CircleHeight = 33, WideView = 80, FocusReached = 0.9f;

    /// <summary>The next node to reach.</summary>
    public int nodeIndex;
    public CameraChangeNodeConfig currentNodeConfig = new();
    public CameraChangeNodeConfig? nextNodeConfig;

    /// <summary>
    /// The pose announced last; None at the start lets the first real pose count as a change.
    /// </summary>
    CurvedCameraConfig.NodeCharPose poseFlag;
    /// <summary>
    /// nodeFlag holds the nodeIndex at which the end of a circle was last handled. A
    /// beforeAroundCameraFov of 0 means that no view has been stored yet.
    /// </summary>
    float nodeFlag, nodechangeTime, cameraChangeTime, resetFocusCharTime, focusTownTime, beforeAroundCameraFov;
    bool isInAround, isInHangTime, haschangeSpeed;

    /// <summary>
    /// Needs at least one node, which Begin checks. Node 0 is current from the start, yet nodeIndex
    /// stays 0, so that it is still passed when the runner reaches it.
    /// </summary>
    void StartCamera(CurvedCameraConfig config)
    {
        nodeIndex = 0;
        nodeFlag = nodechangeTime = cameraChangeTime = resetFocusCharTime = focusTownTime = beforeAroundCameraFov = 0;
        isInAround = isInHangTime = haschangeSpeed = false;
        poseFlag = CurvedCameraConfig.NodeCharPose.None;
        currentNodeConfig = config.cameraChangeNodes[0];
        nextNodeConfig = null;
    }

    void FollowNodes(CurvedCameraConfig config, Vector3 place)
    {
        var nodes = config.cameraChangeNodes;
        // At most one node is passed per frame, and strictly in order: a node without a mark is
        // not passed and holds up those behind it.
        if (nodeIndex < nodes.Count && nodes[nodeIndex].NodeTransformObj is { } mark && Vector3.Distance(mark.Position, place) <= Reached)
            Pass(nodes);
        var node = currentNodeConfig;
        Blend(config, node);
        // Only the first node that asks for it changes the top speed in a ride; RunTo uses the new
        // value from the next frame on.
        if (node.ChangeCharMaxSpeed && !haschangeSpeed)
        {
            charSpeedMax = node.CharMaxSpeed;
            haschangeSpeed = true;
        }
        if (node.currentNodeCharPose != poseFlag) Announce(poseFlag = node.currentNodeCharPose);
        if (node.CameraChangeAroundSpeed || node.CameraStartAround)
        {
            isInAround = true;
            // Stored before Circle widens the view, and only once, so that the way back ends at
            // the view from before the circling.
            if (beforeAroundCameraFov == 0) beforeAroundCameraFov = characterCamera.Camera!.FieldOfView;
        }
        if (isInAround) Circle(config, node);
        else characterCamera.UpdateCurvedPosition(character.Transform.Position, Quaternion.Identity, Time.Delta, false, node.CameraBelowChar, false);
    }

    void Pass(List<CameraChangeNodeConfig> nodes)
    {
        // After this nodeIndex names the node ahead. With three nodes, passing node 0 leaves
        // nodeIndex 1 and node 1 as next; passing node 2 leaves no next, and Blend then holds on
        // to the current one.
        currentNodeConfig = nodes[nodeIndex++];
        nextNodeConfig = nodeIndex < nodes.Count ? nodes[nodeIndex] : null;
        if (nextNodeConfig is not { } next) return;
        nodechangeTime = 0;
        // For a locked camera the offset is measured from the node's mark to the fixed place, not
        // from the runner.
        characterCamera.SetCurvedCameraTransition(
            next is { CameraIsLocked: true, NodeLockedCameraTransformObj: { } fixedPlace, NodeTransformObj: { } mark }
                ? next.From(fixedPlace.Position - mark.Position) : next, 1);
    }

    void Blend(CurvedCameraConfig config, CameraChangeNodeConfig node)
    {
        // Runs once per passed node: passing node 3 makes nodeIndex 4, nodeFlag follows to 4, and
        // from the next frame on the branches below take over. It starts from the camera's present
        // offset to the runner, so that the view doesn't jump.
        if (node.CameraEndAround && nodeFlag != nodeIndex)
        {
            isInAround = false;
            nodeFlag = nodeIndex;
            characterCamera.SetCurvedStartEndCameraTransition(node.From(characterCamera.Transform.Position - character.Transform.Position), node, 1);
        }
        else if (nextNodeConfig == null || isInAround) characterCamera.SetCurvedCameraTransition(node, 1);
        else
        {
            // Progress from 0 to 1, scaled by the ride's top speed: with cameraToNextSpeed 0.5 and
            // currentSpeed 440 it grows by 0.5 * 2 = 1 a second.
            nodechangeTime = MathF.Min(nodechangeTime + Time.Delta * node.cameraToNextSpeed * (config.currentSpeed / UsualSpeed), 1);
            characterCamera.CurrentCurvedRunwayProgress = nodechangeTime;
        }
    }

    void Announce(CurvedCameraConfig.NodeCharPose pose)
    {
        // Stays set until the next StartCamera, so RunTo keeps the runner upright through later
        // poses as well.
        isInHangTime |= pose == CurvedCameraConfig.NodeCharPose.CurvedHangTime;
        (pose switch
        {
            CurvedCameraConfig.NodeCharPose.CurvedNormal => OnCurvedRunwayStart,
            CurvedCameraConfig.NodeCharPose.CurvedJump => OnCurvedRunwayJump,
            CurvedCameraConfig.NodeCharPose.CurvedFly => OnCurvedRunwayFly,
            CurvedCameraConfig.NodeCharPose.CurvedFlyToHang => OnCurvedRunwayFlyToHang,
            CurvedCameraConfig.NodeCharPose.CurvedHangTime => OnCurvedRunwayHangTime,
            CurvedCameraConfig.NodeCharPose.CurvedLanding => OnCurvedRunwayLanding,
            CurvedCameraConfig.NodeCharPose.CurvedRoll => OnCurvedRunwayRoll,
            CurvedCameraConfig.NodeCharPose.CurvedRollToRun => OnCurvedRunwayRollToRun,
            CurvedCameraConfig.NodeCharPose.CurvedSprint => OnCurvedRunwaySprint,
            _ => null,
        })?.Invoke();
    }

    /// <summary>Around a point of the node, which the view first turns to and later leaves for the runner again.</summary>
    void Circle(CurvedCameraConfig config, CameraChangeNodeConfig node)
    {
        if (node.CameraAroundTransformObj is not { } middle) return;
        cameraChangeTime += Time.Delta;
        // The circling keeps pace with the ride: at half the top speed the camera turns half as
        // fast.
        float turning = node.CameraAroundSpeed * (charSpeed / charSpeedMax);
        // A circle that starts here gathers speed: half of it after a third of a second, all of it
        // after two thirds.
        if (!node.CameraChangeAroundSpeed) turning = Maths.Lerp(0, turning, cameraChangeTime * 1.5f);
        if (config.aroundDirection == CurvedCameraConfig.StartAroundDirection.Right) turning = -turning;
        var turn = Maths.Euler(0, turning * Time.Delta * (config.currentSpeed / UsualSpeed), 0);

        var (camera, runner) = (characterCamera.Transform, character.Transform.Position);
        var place = middle.Position + Vector3.Transform(camera.Position - middle.Position, turn);
        // The share grows with time and is applied to the height already reached; from one second
        // on the camera keeps 33 above the runner.
        place.Y = Maths.Lerp(place.Y, runner.Y + CircleHeight, cameraChangeTime);
        camera.Position = place;

        // Taken at the runner's height, so that the focus only wanders sideways between him and
        // the middle.
        Vector3 pivot = middle.Position with { Y = runner.Y }, focus;
        float view;
        if (node.CameraChangeFocusChar)
        {
            resetFocusCharTime += Time.Delta * 1.5f;
            // Past 0.9 the focus snaps to its goal; at 1.5 a second that is after 0.6 seconds
            // here, and after 0.9 seconds in the other branch.
            focus = resetFocusCharTime > FocusReached ? runner : Maths.LerpUnclamped(pivot, runner, resetFocusCharTime);
            view = Maths.Lerp(WideView, beforeAroundCameraFov, resetFocusCharTime);
        }
        else
        {
            focusTownTime += Time.Delta;
            bool isReached = focusTownTime > FocusReached;
            focus = isReached ? pivot : Maths.LerpUnclamped(runner, pivot, focusTownTime);
            view = isReached ? WideView : Maths.Lerp(beforeAroundCameraFov, WideView, focusTownTime);
        }
        characterCamera.Camera!.FieldOfView = view;
        characterCamera.UpdateCurvedWayAroundCamerPosition(focus, place - runner, Quaternion.Identity, false);
    }
}
