namespace LarderLane;

/// <summary>
/// The camera of the run. The current way of moving calls <see cref="UpdatePosition"/> every frame with the point to follow; how it
/// gets from one framing to the next stands in <c>CharacterCamera.Transitions.cs</c>. Between the runs it holds the menu's view.
/// </summary>
public sealed partial class CharacterCamera : Component, ISole<CharacterCamera>
{
    const float TabletView = 71, NoCameraView = 72, MenuView = 40;

    /// <summary>None outside the run scene.</summary>
    public static CharacterCamera Instance => RunCast.Of<CharacterCamera>();

    // ---- set by the scene

    public CameraFollowPlayerConfig currentCameraFollowPlayerConfig = new();
    public SubwayCameraSettings SubwayStairCameraSettings = new();
    public CameraShakeController CameraShakeController = null!;
    public CameraWobbleController CameraWobbleController = null!;
    public CameraBreath? CameraBreath;
    public ParticleSystem? fastgoEffect, speedUpEndlessParticle;

    /// <summary>Seconds in which the view follows sideways and in height.</summary>
    public float XFactor = 0.05f, YFactor = 0.1f;

    /// <summary>Share of the way to the wanted field of view in a second.</summary>
    public float FOVBlendSpeed = 5;

    // ---- the view

    public CameraConfig CurrentCameraConfig = new(), StartCameraConfig = new(), EndCameraConfig = new();
    public CameraState CurrentCameraState, topMenuCameraState, topMenuCameraParentState;
    public bool SmoothCameraHorizontalMovement;

    /// <summary>The followed height is cut here; below 0 it is not.</summary>
    public float MaxCameraHeight = -1;
    public float previousCharacterPosX, previousCharacterPosY;

    float valueSpeedX, valueSpeedY;

    /// <summary>How far the view is still above or below what it follows, and the share of it that goes in a second.</summary>
    float _above;
    const float SettlingSpeed = 7;

    Camera _camera = null!;
    ClipPlayer? _anim;

    public Camera Camera => _camera ??= Get<Camera>()!;
    public ClipPlayer? Animation => _anim ??= Object.Parent?.Get<ClipPlayer>();
    public CameraFollowPlayerConfig CurrentCameraFollowPlayerConfig => currentCameraFollowPlayerConfig;

    protected override void Start()
    {
        Audio.Listener = Transform;
        topMenuCameraState = new CameraState(Camera);
        topMenuCameraParentState = new CameraState(Transform.Parent);
        speedUpEndlessParticle?.Object.SetActive(false);
    }

    // ---- following

    public void UpdatePosition(Vector3 position, Quaternion rotation, float deltaTime, bool allowHeightBlending)
    {
        if (CurrentFollowMode is not (CameraFollowMode.TopMenu or CameraFollowMode.Fighting or CameraFollowMode.FinishLine or CameraFollowMode.Overdrive))
        {
            BlendBefore(deltaTime);
            NormalUpdatePosition(position, rotation, CurrentCameraConfig.cameraFOV, deltaTime, allowHeightBlending, false, false);
            LimitSpring(position);
        }
        Apply();
    }

    /// <summary>For whoever doesn't run: he lies where he fell, or is taken back to a checkpoint.</summary>
    public void FollowBody() => UpdatePosition(Character.Instance.Footing, Quaternion.Identity, Time.Delta, true);

    void Apply()
    {
        CurrentCameraState.ApplyToCamera(Camera);
        Breathe();
    }

    void Breathe()
    {
        if (Game.Instance.characterState != null) CameraBreath?.Breathe(Camera, Time.Delta);
    }

    public void NormalUpdatePosition(Vector3 position, Quaternion rotation, float fov, float deltaTime, bool allowHeightBlending,
        bool curve_camerbelow_char, bool islockedCamera)
    {
        var up = UpOf(rotation);
        var config = CurrentCameraConfig;
        _above *= allowHeightBlending ? 0 : MathF.Exp(-SettlingSpeed * deltaTime);
        float y = allowHeightBlending ? Follow(previousCharacterPosY, position.Y, ref valueSpeedY, YFactor, deltaTime) : position.Y + _above;
        if (MaxCameraHeight >= 0) y = MathF.Min(MaxCameraHeight, y);
        float x = position.X < 0 ? MathF.Max(config.CameraClamp.X, position.X) : MathF.Min(config.CameraClamp.Y, position.X);
        if (SmoothCameraHorizontalMovement) x = Follow(previousCharacterPosX, x, ref valueSpeedX, XFactor, deltaTime);
        previousCharacterPosX = x;
        previousCharacterPosY = y;

        var followed = new Vector3(x, y, position.Z);
        CurrentCameraState.Position = followed + Vector3.Transform(config.PositionOffset, rotation) +
            CameraShakeController.UpdateShakeController() + CameraShakeController.UpdateFallingShakeController();
        LookAt(followed, rotation, curve_camerbelow_char ? Transform.Up : up);
        CurrentCameraState.FieldOfView = Maths.Lerp(CurrentCameraState.FieldOfView, ViewFor(fov), FOVBlendSpeed * deltaTime);
    }

    /// <summary>Jumps don't lift the view, rides do: who begins one in a jump is caught up with by and by.</summary>
    public void BeginRide(float height) => _above = previousCharacterPosY - height;

    static float Follow(float from, float to, ref float speed, float seconds, float deltaTime)
    {
        float followed = Maths.SmoothDamp(from, to, ref speed, seconds, deltaTime);
        return float.IsNaN(followed) ? to : followed;
    }

    void LookAt(Vector3 followed, Quaternion rotation, Vector3 up)
    {
        var look = rotation * Maths.Euler(CameraWobbleController.UpdateWobbleController());
        var point = followed + Vector3.Transform(CurrentCameraConfig.LookAtOffset, look);
        CurrentCameraState.Rotation = Maths.LookRotation(point - CurrentCameraState.Position, up);
    }

    static Vector3 UpOf(Quaternion rotation) => Vector3.Normalize(Vector3.Cross(Vector3.Transform(Vector3.UnitZ, rotation), Vector3.UnitX));

    /// <summary>The picture keeps its width: the narrower it is, the wider the vertical view.</summary>
    float ViewFor(float fov)
    {
        float aspect = Camera?.Aspect ?? 0;
        return aspect == 0 || XGlobal.IsPad(aspect) ? TabletView : fov / aspect;
    }

    // ---- starts and ends

    public void StartRun(Vector3 position, Quaternion rotation)
    {
        CameraBreath?.Rest();
        Reset(position, rotation, false);
    }

    public void Reset(Vector3 position, Quaternion rotation, bool resetPos)
    {
        CurrentFollowMode = CameraFollowMode.Normal;                // a leap that a gate has ended would keep the view where it began
        previousCharacterPosX = position.X;
        previousCharacterPosY = position.Y;
        InternalSubwayEnterCameraProgress = InternalSubwayExitCameraProgress = 0;
        currentSpringProgress = CurrentTransitionProgress = currentTunnelProgress = 0;
        TransitionTime = 1;
        MaxCameraHeight = -1;
        SmoothCameraHorizontalMovement = true;
        SetCameraToNormal();
        if (resetPos)
        {
            Transform.Position = position + CurrentCameraConfig.PositionOffset;
            Transform.LookAt(position + CurrentCameraConfig.LookAtOffset);
            float aspect = Camera.Aspect;
            Camera.FieldOfView = XGlobal.curDeviceType == DeviceType.iPad ? TabletView : aspect == 0 ? NoCameraView
                : CurrentCameraConfig.cameraFOV / aspect;
        }
        CurrentCameraState = new CameraState(Camera);
        UpdatePosition(position, rotation, 1, true);
    }

    public void Revive() => MaxCameraHeight = -1;
    public void SetCameraToNormal() => CurrentCameraConfig.ApplyNewConfig(currentCameraFollowPlayerConfig.NormalConfig);

    public void SetCameraToTopMenu()
    {
        Animation?.Stop();
        MaxCameraHeight = -1;
        CurrentFollowMode = CameraFollowMode.TopMenu;
        if (Transform.Parent is { } parent) topMenuCameraParentState.ApplyToObject(parent);
        topMenuCameraState.ApplyToCamera(Camera);
        CurrentCameraState = new CameraState(Camera);
        Camera.FieldOfView = MenuView / Camera.Aspect;
    }

    public void SetMaxCameraHeight(float height) => MaxCameraHeight = height;
    public void SetStartPositionY(float y) => StartPostionY = y;

    /// <summary>Some screens hide the run behind them.</summary>
    public void SetCharCamView(bool show) => Camera.Enabled = show;
}
