namespace LarderLane;

/// <summary>
/// Towed over the water by a shark: it leaps out in front of the runner, pulls him along the lanes, and throws him ashore in the end.
/// What the shark does stands in <see cref="SharkController"/>.
/// </summary>
public sealed class SharkRun : Ride<SharkRun>
{
    const float StartSpeed = 160, HeadToFeet = 10, SecondsOfSplash = 1, Surface = -10, Depth = -60, Ashore = 0.5f, LetGo = 0.12f, LastHop = 5;

    /// <summary>Who was in the air when the shark came sinks to the water, in so much time at most.</summary>
    const float SinkSpeed = 40, SecondsToSink = 0.8f;

    // ---- the rope

    public LineRenderer? sharkLineRenderer;

    /// <summary>Its parts between the runner and the shark.</summary>
    public int lineVertex = 30;

    /// <summary>How it gets to the shark's side, and what lifts it while the shark leaps.</summary>
    public Curve lineCurve = Curve.Linear(), lineCurve_Y = Curve.Linear(0, 0);
    public float endMaxY = 10, sag;
    public bool useYcurve;

    /// <summary>The line draws the rope; until the end of the shark's leap it is thrown.</summary>
    public bool canReplaceRope;
    public Transform? lineTransform;

    /// <summary>At the shark, or where the rope goes into the water.</summary>
    public Vector3? RopeEnd => lineTransform?.Position is { } far ? far with { Y = MathF.Max(0, far.Y) } : null;

    // ---- the tow

    /// <summary>How far ahead the shark swims.</summary>
    public float MaxSharkCharDistance = 180;
    public Transform? sharkTransform;

    /// <summary>The runner's first clip of the tow is playing; his last one is this long.</summary>
    public bool isInStart;
    public float sharkExitAlltime;

    /// <summary>The end of the tow was touched; the runner glides ashore; the shark leaps for the last time.</summary>
    public bool isInEnd, exitToCity, sharkExit;
    public float EndZ;

    /// <summary>The next tow begins with the leap, and does not go on after a crash.</summary>
    public bool isNewStart = true;

    /// <summary>How far the camera has come from the feet to the head, and back; and the shark from the depth.</summary>
    public float factor, factor_normal, factor_ToRun;

    public event Action? OnSharkRunStart, OnSharkStartExit, OnSharkExit, OnSharkRunStop;

    public void NotifySharkRunStart() => OnSharkRunStart?.Invoke();
    public void NotifySharkStartExit() => OnSharkStartExit?.Invoke();
    public void NotifySharkExit() => OnSharkExit?.Invoke();
    public void NotifySharkRunStop() => OnSharkRunStop?.Invoke();

    static SharkController? shark => SharkController.Instance;
    static ParticleSystem? Spray => character.characterModel?.sharkWaterParticle.FirstOrDefault();

    public override bool PauseActiveModifiers => false;
    public override bool OutlivesDeath => true;
    protected override bool IgnoresSwipes => isInStart || exitToCity;

    public SharkRun() => characterChangeTrackLength = 30;

    protected override void Start() => character.OnLanding += UpdateGroundTag;

    public void SetEndSharkZ(float z) => EndZ = z;
    public void SetSharkLineTransform(Transform end) => lineTransform = end;

    // ---- the mode

    public override IEnumerator Begin()
    {
        sharkTransform = shark?.sharkRunAni?.Transform;
        sharkLineRenderer?.Object.SetActive(true);
        isInStart = false;
        if (isNewStart) StartAnew();
        isNewStart = false;
        while (isActive)
        {
            Tow();
            yield return null;
        }
        if (exitToCity)
        {
            float startZ = character.z, height = character.Transform.Position.Y, way = 0;
            MakeWaves(false);
            for (float ratio = 0; ratio < sharkExitAlltime - LetGo;)
            {
                float before = way;
                ratio += Time.Delta * (shark is { changeExitAniSpeed: true } slow ? slow.exitSpeed : 1);
                way = Maths.Clamp01(ratio / (sharkExitAlltime - LetGo));
                height = sharkExit ? Maths.Lerp(height, Ashore, (way - before) / (1 - before)) : MathF.Max(0, height - SinkSpeed * Time.Delta);
                Glide(ratio, way, startZ, height);
                yield return null;
            }
            exitToCity = false;
        }
        MakeWaves(false);
        character.ResetCanBackRunTime();
        NotifySharkRunStop();
        game.ChangeState(Running.Instance);
        character.ThrowUp(LastHop);
    }

    void StartAnew()
    {
        isInEnd = exitToCity = sharkExit = useYcurve = canReplaceRope = false;
        factor = factor_normal = factor_ToRun = 0;
        character.superShoesJump = null;
        character.verticalSpeed = -MathF.Max(SinkSpeed, character.Transform.Position.Y / SecondsToSink);
        NotifySharkRunStart();
    }

    void Tow()
    {
        float pace = shark?.AniSpeed ?? 1;
        game.currentSpeed = isInStart || isInEnd ? pace * StartSpeed : game.currentLevelSpeed;
        CharacterRendering.Instance.CtlCharacterShadow(false);
        game.LayTrackChunks();
        game.UpdateMeters();
        game.HandleControls();
        if (!isInStart) character.ApplyGravity();
        character.MoveForward();
        character.CheckInAirJump();
        DrawLine();
        if (isInStart) Follow(factor += Time.Delta * pace);
        else
        {
            Follow(1 - (factor_normal += Time.Delta * pace));
            MakeWaves(characterController.IsGrounded);
        }
        if (!isInEnd) return;
        isInEnd = false;
        if (shark != null) shark.EndShark();
        else isActive = false;
    }

    void Glide(float ratio, float way, float startZ, float height)
    {
        game.LayTrackChunks();
        game.UpdateMeters();
        MakeWaves(!sharkExit);
        character.z = Maths.Lerp(startZ, EndZ, way);
        character.Transform.Position = trackController.GetPosition(character.x, character.z) with { Y = height };
        Follow(ratio);
        DrawLine();
    }

    /// <summary>The camera goes with the feet, or with the head while the clip moves him: 0 to 1.</summary>
    static void Follow(float toHead)
    {
        var feet = character.Transform.Position;
        var head = (character.characterModel?.headJoint?.Position ?? feet) - new Vector3(0, HeadToFeet, 0);
        characterCamera.UpdatePosition(Maths.Lerp(feet, head, toHead), Quaternion.Identity, Time.Delta, false);
    }

    internal static void MakeWaves(bool on)
    {
        string? sound = shark?.sharkRunAudioClip?.Name;
        if (on)
        {
            AudioPlayer.instance?.PlaySound(sound, false);
            if (Spray is { IsPlaying: false } spray) spray.Play();
            return;
        }
        if (sound != null) AudioPlayer.instance?.StopSound(sound);
        if (Spray is { IsPlaying: true } last) last.Stop();
    }

    void DrawLine()
    {
        if (sharkTransform == null) return;
        if (!canReplaceRope)
        {
            sharkTransform.LocalPosition = Vector3.Zero;
            return;
        }
        DrawLineRendener();
    }

    void DrawLineRendener()
    {
        var place = character.Transform.Position;
        factor_ToRun += Time.Delta;
        sharkTransform!.Position = new(0, Maths.Lerp(Depth, Surface, factor_ToRun),
            Maths.Lerp(sharkTransform.Position.Z, place.Z + MaxSharkCharDistance, Time.Delta));
        LayRope(lineVertex + 2);
        if (sharkLineRenderer is not { } line) return;
        if (isActive) line.Enabled = true;
        if (!useYcurve) return;
        for (int i = 2; i < line.Count; i++) line[i] += new Vector3(0, endMaxY * lineCurve_Y.Evaluate(i / (float)lineVertex), 0);
    }

    /// <summary>From the runner's hands to the shark; others draw it too while the tow stands still.</summary>
    internal void LayRope(int points)
    {
        if (character.characterModel is { sharkLine_L: { } left, sharkLine_R: { } right }) LayRope(points, left.Position, right.Position);
    }

    internal void LayRope(int points, Vector3 left, Vector3 right)
    {
        if (sharkLineRenderer is { } line && RopeEnd is { } far)
            TowRope.Lay(line, points, lineVertex, (left, right), far, lineCurve, sag);
    }

    // ---- what happens to him

    protected override void Steer(SwipeDir swipeDir)
    {
        switch (swipeDir)
        {
            case SwipeDir.Up: character.Jump(); break;
            case SwipeDir.Down: character.Roll(); break;
            default: base.Steer(swipeDir); break;
        }
    }

    public override void HandleCriticalHit(bool isShake)
    {
        if (isShake) characterCamera.CameraShakeController.Shake();
        game.WillDie();
        CharacterRendering.Instance.StopSpeedUpEffectWhenDie();
    }

    void UpdateGroundTag(Transform runner)
    {
        if (isActive && Character.ColliderBelow(runner.Position + Vector3.UnitY)?.Object.Tag == Tags.Ground) StartRoutine(PlayLandingWater());
    }

    static IEnumerator PlayLandingWater()
    {
        if (character.characterModel is not { sharkWaterParticle: [_, var splash, ..] }) yield break;
        splash.Play();
        yield return Wait.Seconds(SecondsOfSplash);
        splash.Stop();
    }

    // ---- the end

    public override void Abandon() => SharkRunStop();

    /// <summary>The run is over, wherever the tow was.</summary>
    public void SharkRunStop()
    {
        if (!isActive && !exitToCity && isNewStart) return;
        isActive = isInStart = isInEnd = exitToCity = false;
        EndZ = 0;
        MakeWaves(false);
        shark?.ResetSharkState();
        End();
    }

    /// <summary>The shark has gone.</summary>
    public void End()
    {
        isNewStart = true;
        useYcurve = canReplaceRope = false;
        sharkLineRenderer?.Object.SetActive(false);
        CharacterRendering.Instance.ShowTowGear(false, false);
        CharacterRendering.Instance.CtlCharacterShadow(true);
    }
}
