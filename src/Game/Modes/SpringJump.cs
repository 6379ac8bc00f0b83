namespace LarderLane;

/// <summary>The high jump off a spring: one long arc with coins, and now and then a power-up where it ends.</summary>
public sealed class SpringJump : Ride<SpringJump>
{
    /// <summary>A pickup that may wait at the end of the jump: the child of the reward box, and whose weight it has.</summary>
    public readonly record struct pickupWeight(string pickupName, PropType type);

    const float BoxAhead = 20, BoxBehind = 100, BoxDepth = -200, ViewOnLeap = 14, AboveRoofs = 45, Step = 18, Sunk = 2;

    public float jumpHeight = 95, jumpDistance = 800;
    public Curve jumpCurve = ObliqueMotion.Arc;

    /// <summary>Shares of the way: in which the height blends in, and from which the runner hangs in the air.</summary>
    public float fadeInPosition = 0.1f, hangtimePosition = 0.5f;

    /// <summary>The arc has this many parts; rows of coins stand between the first and the last of these.</summary>
    public int rows = 5, startRowPosition = 1, endRowPosition = 1;
    public SceneObject? mysteryBoxPrefab;
    public pickupWeight[] weightList = [];

    public PropType powerType;
    public bool willShowPickup = true, reachedHangtime;
    public IPickup[] pickupPropList = [], weightedList = [];
    public JumpCoinsManager? coinsManager;

    public Action? OnStart, OnHangtime, OnStop;

    Routine? _cleaning;
    bool _glides;

    public bool WillShowPickup { get => willShowPickup; set => willShowPickup = value; }
    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyHangtime() => OnHangtime?.Invoke();
    public void NotifyOnStop() => OnStop?.Invoke();

    protected override void Start()
    {
        coinsManager = JumpCoinsManager.Instance;
        game.OnStageMenuSequence += HandleOnStageMenu;
        if (mysteryBoxPrefab == null) return;
        mysteryBoxPrefab = World.Current.Instantiate(mysteryBoxPrefab);
        mysteryBoxPrefab.Position = new(0, BoxDepth, 0);
        pickupPropList = [.. mysteryBoxPrefab.GetAllInChildren<IPickup>()];
        weightedList = [.. weightList.SelectMany(entry => pickupPropList.Where(pickup => pickup.Name == entry.pickupName)
            .SelectMany(pickup => Enumerable.Repeat(pickup, Upgrades.upgrades[entry.type].spawnProbability)))];
        mysteryBoxPrefab.SetActive(false);
    }

    void HandleOnStageMenu()
    {
        _cleaning?.Stop();                                          // it waits for a place that the next run reaches too
        mysteryBoxPrefab?.SetActive(false);
    }

    public override IEnumerator Begin()
    {
        var start = character.Transform.Position;
        float endZ = start.Z + jumpDistance, speed = game.currentSpeed;
        Leap(start.Z, endZ);
        for (bool lands = false; !lands && character.z < endZ;)
        {
            var place = MoveAhead(speed);
            float t = (character.z - start.Z) / jumpDistance;
            place.Y += jumpCurve.Evaluate(t) * jumpHeight;
            if (t <= fadeInPosition) place.Y = Maths.Lerp(start.Y, place.Y, t / fadeInPosition);
            if (t > hangtimePosition && !reachedHangtime)
            {
                OnHangtime?.Invoke();
                reachedHangtime = true;
            }
            lands = t > hangtimePosition && MeetsRoof(ref place, endZ);
            characterCamera.currentSpringProgress = t;
            Place(place);
            yield return null;
        }
        EndSpring();
    }

    /// <summary>
    /// His way down may end in a tram. He stays as high as its roof then until he is there, or until it is no longer before him; then the leap
    /// is over.
    /// </summary>
    bool MeetsRoof(ref Vector3 place, float endZ)
    {
        float now = character.Transform.Position.Y, roof = RoofAhead(place, endZ);
        bool glides = roof > place.Y && now > roof - Sunk;
        if (!glides && !_glides) return false;
        (_glides, place.Y) = (glides, glides ? roof : now);
        return !glides || RoofAt(place) == roof;
    }

    /// <summary>The highest roof between here and there.</summary>
    static float RoofAhead(Vector3 place, float endZ)
    {
        float highest = 0;
        if (place.Y < AboveRoofs)
            for (float z = place.Z; z < endZ; z += Step) highest = MathF.Max(highest, RoofAt(place with { Z = z }));
        return highest;
    }

    static float RoofAt(Vector3 place) =>
        Character.Below(place with { Y = AboveRoofs }) is { Collider.Tag: Tags.HitTrain or Tags.HitMovingTrain } roof ? roof.Point.Y : 0;

    void Leap(float z, float endZ)
    {
        isActive = true;
        reachedHangtime = _glides = false;
        character.characterModel.HideBlobShadow();
        character.inAirJump = character.IsGrounded.Value = false;
        GameStats.Instance.pickedUpPowerups++;
        LeaveGround();
        characterController.DetectCollisions = false;
        OnStart?.Invoke();
        characterCamera.CameraBreath?.Push(ViewOnLeap);
        for (int i = startRowPosition + 1; i < endRowPosition; i++)
            coinsManager?.placeRow(z + jumpDistance / rows * i, jumpCurve.Evaluate((float)i / rows) * jumpHeight);
        if (willShowPickup && mysteryBoxPrefab != null) ShowBox(mysteryBoxPrefab, endZ);
        _cleaning?.Stop();
        _cleaning = StartRoutine(HideBoxBehind(endZ + BoxBehind));
        characterCamera.SetCameraTransition(CameraFollowMode.SpringUp, 1);
        characterCamera.StartPostionY = characterCamera.Transform.Position.Y;
    }

    void ShowBox(SceneObject box, float endZ)
    {
        box.Position = new((Rng.Range(0, 3) - 1) * Track.LaneWidth, jumpCurve.Evaluate(1) * jumpHeight, endZ + BoxAhead);
        box.SetActive(true);
        int drawn = Rng.Range(0, weightedList.Length);
        var chosen = drawn < weightedList.Length ? weightedList[drawn] : null;
        if (chosen == null)
        {
            GlobalInit.LogError($"Generate SpringJump pickup prop ERROR,  randomNum: {drawn}, len: {weightedList.Length}");
            GlobalInit.LogError("randomedObj is Null? True");
            chosen = pickupPropList.FirstOrDefault();
        }
        foreach (var pickup in pickupPropList) pickup.Deactivate();
        chosen?.Activate();
    }

    IEnumerator HideBoxBehind(float z)
    {
        while (character.z < z) yield return null;
        mysteryBoxPrefab?.SetActive(false);
        foreach (var pickup in pickupPropList) pickup.Object.SetActive(true);
    }

    public void Stop()
    {
        isActive = reachedHangtime = false;
        characterController.DetectCollisions = true;
        OnStop?.Invoke();
    }

    protected override void BreakOff() => Stop();

    public void EndSpring()
    {
        Stop();
        Running.Instance.transitionFromPogostick = true;
        (character.verticalSpeed, character.isJumping, character.isFalling) = (0, false, true);       // so that the touch-down is one
        BackToGround();
    }

    protected override void Steer(SwipeDir swipeDir)
    {
        if (swipeDir == SwipeDir.Down)
        {
            EndSpring();
            character.Roll();
        }
        else base.Steer(swipeDir);
    }
}
