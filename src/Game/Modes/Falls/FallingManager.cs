namespace LarderLane;

/// <summary>
/// The triggers of the falls. The one at the entry also lets the runner fall: he stays where he is, and the world around him is lifted.
/// </summary>
public sealed class FallingManager : Component
{
    const float ChangeOfWorlds = 0.5f;
    const string Wind = "falling_wind";
    static readonly Vector3 lifted = new(0, 360, 0);

    public FallingManagerType managerType;

    /// <summary>The world above, down to the bottom of the shaft.</summary>
    public Transform? fallTransform;

    /// <summary>The fall lasts as many seconds as this goes into one.</summary>
    public float moveSpeed = 1;

    /// <summary>From this height of the world above on the runner gets ready to land.</summary>
    public float startFallingRollHeight = 230;

    /// <summary>What only stands there before the fall, and what only after it.</summary>
    public SceneObject? hidetrap;
    public SceneObject?[] hideObstacle = [];
    public readonly List<Collider> hideObstacleColliders = [];

    /// <summary>Where the exit leads.</summary>
    public CityTransitionType ToCityType;
    public Vector3 fallObjOriPostion;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static CharacterCamera characterCamera => CharacterCamera.Instance;
    static FallingRun falling => FallingRun.Instance;

    protected override void Awake()
    {
        if (fallTransform != null) fallObjOriPostion = fallTransform.LocalPosition;
        CheckHideObstacle(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag != Tags.Player || game.IsInFlypackMode) return;          // his landing lies beyond the falls
        if (managerType == FallingManagerType.BeforeFalling) Enter();
        else if (managerType == FallingManagerType.EndFalling) Leave();
    }

    void Enter()
    {
        falling.canController = false;
        falling.fallingCameraConfig = Get<FallingCameraConfig>();
        falling.fallingManager = this;
        FallingRun.DropPowerUps();
        game.ChangeState(falling);
    }

    void Leave()
    {
        if (fallTransform != null) fallTransform.LocalPosition = new(0, 0, fallObjOriPostion.Z);
        falling.End();
        game.SetTransitionCityOrder(ToCityType);
        game.ChangeState(TraversingCity.Instance);
        CheckHideObstacle(false);
    }

    public void StarFalling()
    {
        CheckHideObstacle(false);
        character.NotifyOnFallingStart();
        if (fallTransform != null) fallObjOriPostion = fallTransform.LocalPosition;
        game.isInFalling = true;
        AudioPlayer.Instance?.PlaySound(Wind, true);
        StartRoutine(Fall());
    }

    IEnumerator Fall()
    {
        bool isBelow = false, isLanding = false;
        for (float time = 0; time < 1;)
        {
            time += Time.Delta * moveSpeed;
            if (time > ChangeOfWorlds && !isBelow)
            {
                isBelow = game.forceChangeScreenBg = true;
                InitAssets.Instance.ChangeTo(Atlas.Temples, true);
                hidetrap?.SetActive(false);
                CheckHideObstacle(true);
            }
            characterCamera.UpdatePosition(character.Transform.Position, Quaternion.Identity, Time.Delta, false);
            if (fallTransform != null)
                fallTransform.LocalPosition = Vector3.Lerp(fallObjOriPostion, lifted with { Z = fallObjOriPostion.Z }, MathF.Min(time, 1));
            if (!isLanding && fallTransform?.LocalPosition.Y >= startFallingRollHeight)
            {
                isLanding = true;
                character.NotifyOnFallingEnd();
            }
            yield return null;
        }
        AudioPlayer.Instance?.StopSound(Wind);
        CharacterRendering.Instance.PlayXiaHuaEffect(true);
        characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
        falling.CanShake = game.isInFalling = false;
    }

    /// <summary>The world above comes back down for the next who passes here.</summary>
    public void ResetFallingPostion()
    {
        StopAllRoutines();
        AudioPlayer.Instance?.StopSound(Wind);
        game.isInFalling = false;
        if (fallTransform != null) fallTransform.LocalPosition = new(0, 0, fallObjOriPostion.Z);
        hidetrap?.SetActive(true);
        CheckHideObstacle(false);
    }

    void CheckHideObstacle(bool isShown)
    {
        foreach (var obstacle in hideObstacle)
        {
            if (obstacle == null)
            {
                GlobalInit.LogError("hideObstacle has null");
                continue;
            }
            obstacle.SetActive(isShown);
            hideObstacleColliders.Clear();
            foreach (var collider in obstacle.GetAllInChildren(hideObstacleColliders)) collider.Enabled = isShown;
        }
    }
}
