namespace LarderLane;

/// <summary>
/// A zone of the tutorial's track. When the runner leaves it, it can show an arrow, stop the game until the player has made the
/// gesture asked for, or end the tutorial.
/// </summary>
public sealed class Tutorial : Component
{
    const float ArrowDistance = 20, ArrowWay = 5, ArrowScroll = -0.035f;

    /// <summary>Show an arrow, turned by this angle, that takes this many seconds for its way.</summary>
    public bool displayMesh;
    public float meshDir, time = 1;

    /// <summary>Stop the game until this gesture comes.</summary>
    public bool needPause;
    public SwipeDir needSwipeDir = SwipeDir.None;

    /// <summary>Who has left this lane before being asked knows how, and runs on.</summary>
    public int? blockedLane;

    /// <summary>Gives the gestures back to the player after that one, or takes them from him here.</summary>
    public bool nextCanCtl, needOutCtl;
    public bool allowHelmet, endTutorial, IsWallWalkTutorial;

    SceneObject? _mesh;
    Routine? showMeshCoroutine;

    static bool IsDone(bool wall) => wall ? PlayerInfo.Instance.tutorialWallWalkCompleted : PlayerInfo.Instance.tutorialCompleted;

    SceneObject? Mesh => _mesh ??= Camera.Main?.Object.Find("Arrow");

    protected override void Update()
    {
        if (IsDone(IsWallWalkTutorial) && !endTutorial) Enabled = false;       // a bag of cards counts as the end, too
    }

    protected override void OnTriggerExit(Collider other)
    {
        var character = Character.Instance;
        if (other.Name != "Character" || character.stopColliding || !Enabled) return;
        bool knowsHow = blockedLane is { } lane && character.trackIndexTarget != lane;
        if (displayMesh && !knowsHow)
        {
            showMeshCoroutine?.Stop();
            showMeshCoroutine = StartRoutine(ShowMesh());
        }
        Helmet.Instance.isAllowed = allowHelmet;
        if (endTutorial) Complete();
        if (knowsHow) Game.Handoutctl = !nextCanCtl;
        else if (needPause)
        {
            Game.Instance.TriggerPause(true);
            Time.Scale = 0;
            Game.InTutorialPause = Game.Handoutctl = true;
            Game.tutorialSwipeDir = SwipeDir.None;
            StartRoutine(CheckHandSwipe());
        }
        if (needOutCtl) Game.Handoutctl = true;
    }

    void Complete()
    {
        var player = PlayerInfo.Instance;
        if (IsWallWalkTutorial) player.tutorialWallWalkCompleted = true;
        else
        {
            Die.FirstFreeRun.Value = 1;
            XGlobal.AllowBonusTrack = true;
            TrackController.Instance.IsRunningOnTutorialTrack = false;
            player.tutorialCompleted = true;
            GuidedPath.Did(Deed.LearnedToRun);
        }
        TipManager.ShowTip(TipMode.WallWalkNewTip);
    }

    IEnumerator CheckHandSwipe()
    {
        while (Game.tutorialSwipeDir != needSwipeDir)
        {
            if (!Game.InTutorialPause) yield break;                 // the run was left meanwhile
            yield return null;
        }
        showMeshCoroutine?.Stop();
        Mesh?.SetActive(false);
        IngameScreen.instance?.lesson.Hide();
        XAudioPlayer.Instance.playSound("sfx_ui_ding");
        Game.Instance.characterState?.HandleSwipe(needSwipeDir, true);
        Game.tutorialSwipeDir = SwipeDir.None;
        yield return null;
        Game.InTutorialPause = false;
        Game.Instance.TriggerPause(false);
        Time.Scale = 1;
        if (nextCanCtl) Game.Handoutctl = false;
    }

    IEnumerator ShowMesh()
    {
        if (Mesh is not { } arrow) yield break;
        var turn = Maths.Euler(0, 0, meshDir) * Maths.Euler(0, 180, 0);
        var middle = new Vector3(0, 0, ArrowDistance);
        var up = Vector3.Transform(Vector3.UnitY, turn) * ArrowWay;
        arrow.Transform.LocalRotation = turn;
        arrow.SetActive(true);
        if (needPause) IngameScreen.instance?.lesson.Show(needSwipeDir);
        do yield return needPause ? myTween.RealtimeTo(time, 0, 1, Move) : myTween.To(time, Move);
        while (needPause);
        arrow.SetActive(false);

        void Move(float t)
        {
            arrow.LocalPosition = Game.Instance.IsInGame ? Maths.Lerp(middle - up, middle + up, t) : new(1000, 1000, 0);
            if (arrow.Get<Renderer>() is { } renderer) renderer.Material.TextureOffset = new(0, ArrowScroll * t);
        }
    }
}
