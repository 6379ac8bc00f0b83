namespace LarderLane;

/// <summary>
/// Plays the cut-scenes in which the runner climbs onto the roofs and comes down again. A double acts before other cameras while the run
/// waits; then it goes on where he has got to.
/// </summary>
public sealed class TimeLineController : Component, ISole<TimeLineController>
{
    const float SecondsToSprint = 2, SecondsToSprintEnd = 4.2f;

    public static TimeLineController? instance => ISole<TimeLineController>.Instance;

    /// <summary>The runner is up on the roofs.</summary>
    public static bool IsInRoof;

    public TimeLinePlayer Quillo_UpRoof = null!, Bexel_UpRoof = null!, Tamsy_UpRoof = null!,
        Quillo_DownRoof = null!, Bexel_DownRoof = null!, Tamsy_DownRoof = null!;

    /// <summary>Doubles and cameras; active only while a scene plays.</summary>
    public SceneObject otherCamera = null!;

    /// <summary>A cut-scene has just ended, and the runner has not touched ground yet.</summary>
    public bool isTimeLineEnd;
    public TimeLineType curLineType;

    TimeLinePlayer? _playing;
    Routine? _sprint, _sprintEnd;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static TimeLineCharacter doubles => TimeLineCharacter.instance!;

    protected override void Awake() => otherCamera.SetActive(false);
    protected override void Start() => game.OnIntroRun += Rehearse;

    /// <summary>Before the run, so that nothing has to be read or woken up when a scene begins.</summary>
    void Rehearse()
    {
        CharacterRendering.Instance.changeCharModel?.LearnRides();
        var runner = CharacterRendering.Instance.characterAnimation;
        foreach (var type in (ReadOnlySpan<TimeLineType>)[TimeLineType.UpRoof, TimeLineType.DownRoof])
            SceneOf(type, PlayerInfo.Instance.currentCharacter)?.Learn(runner);
        otherCamera.SetActive(true);
        ChangeTimeLineCharacterSkin();
        otherCamera.SetActive(false);
    }

    TimeLinePlayer? SceneOf(TimeLineType type, int who) => (type, who) switch
    {
        (TimeLineType.UpRoof, 0) => Quillo_UpRoof,
        (TimeLineType.UpRoof, 1) => Bexel_UpRoof,
        (TimeLineType.UpRoof, 2) => Tamsy_UpRoof,
        (TimeLineType.DownRoof, 0) => Quillo_DownRoof,
        (TimeLineType.DownRoof, 1) => Bexel_DownRoof,
        (TimeLineType.DownRoof, 2) => Tamsy_DownRoof,
        _ => null,
    };

    /// <param name="lineType">Up or down.</param>
    /// <param name="curSoundType">What the runner shouts.</param>
    /// <param name="from">Where on the track the scene was written to begin; where the runner is when nobody says.</param>
    public void OnDirectorPlay(TimeLineType lineType, SprintAudioType curSoundType, float? from = null)
    {
        if (game.isDead || !game.IsInRunningMode || _playing != null) return;
        curLineType = lineType;
        otherCamera.Position = character.Transform.Position;
        otherCamera.SetActive(true);
        ChangeTimeLineCharacterSkin();
        _playing = SceneOf(lineType, PlayerInfo.Instance.currentCharacter);
        if (_playing != null)
        {
            character.StandStill();
            var lane = TrackController.Instance.GetPosition(TrackController.Instance.GetTrackX(character.trackIndexTarget), from ?? character.z);
            TimeLineCamera.instance!.StandBeside(lane);
            _playing.Play(lane, character.Transform.Position);
            CheckTimeLineAudioSound(curSoundType);
        }
        IsInRoof = lineType == TimeLineType.UpRoof;
    }

    public void CheckTimeLineAudioSound(SprintAudioType type)
    {
        if (CharacterRendering.Instance.souceNames?.SprintOf(type) is { } shout) AudioPlayer.Instance?.PlayCharModelSound(shout, true);
    }

    public void ChangeTimeLineCharacterSkin()
    {
        doubles.Dress(PlayerInfo.Instance.currentCharacter, PlayerInfo.Instance.currentThemeIndex);
        TimeLineCamera.instance!.SetCM_V0Value();
    }

    /// <summary>The run ends in the middle of a scene.</summary>
    public void Abandon()
    {
        _playing?.Stop();
        isTimeLineEnd = false;
    }

    /// <summary>Hands the view over to the cut-scene, and back to the run.</summary>
    public void SetOtherCamera(bool isOpen)
    {
        otherCamera.SetActive(isOpen);
        if (curLineType == TimeLineType.UpRoof) PlaySpeedEffect(isOpen);
        if (!isOpen && TrackController.Instance.GetCurrentCity()?.order == 0) TraversingCity.LetItSnow();
        CharacterCamera.Instance.Camera.Enabled = !isOpen;
        if (!isOpen && doubles.Of(PlayerInfo.Instance.currentCharacter) is { } actor)
        {
            character.Transform.Position = actor.Position;
            character.z = actor.Position.Z;
            _playing = null;
        }
        game.running.Pause = isOpen;
        isTimeLineEnd = !isOpen;
        if (!isOpen) Game.Handoutctl = false;
    }

    // ---- the double's sprint on the roofs

    public void PlaySpeedEffect(bool isplay)
    {
        _sprint?.Stop();
        _sprintEnd?.Stop();
        if (isplay)
        {
            _sprint = DelayInvoke.delayDo(SetSpeedupEndlessActive, SecondsToSprint, true);
            _sprintEnd = DelayInvoke.delayDo(SetSpeedupEndlessDeactive, SecondsToSprintEnd, true);
        }
        else SetSpeedupEndlessDeactive();
    }

    public void SetSpeedupEndlessActive()
    {
        StopRoutine(nameof(StopChangeAlpha));
        doubles.speedEffect!.Object.SetActive(true);
        foreach (var part in doubles.speedUpEndlessParticles)
            if (!part.IsPlaying) part.Play();
        StartRoutine(StartChangeAlpha());
    }

    public void SetSpeedupEndlessDeactive()
    {
        foreach (var part in doubles.speedUpEndlessParticles)
            if (part.IsPlaying) part.Stop();
        doubles.speedEffect?.Object.SetActive(false);
    }

    public void StartSpeedUpEndlessStop() => StartRoutine(nameof(StopChangeAlpha), StopChangeAlpha());

    IEnumerator StartChangeAlpha()
    {
        for (float t = 0; t < 1; t += Time.Delta)
        {
            doubles.ShowSpeed(t);
            yield return null;
        }
    }

    IEnumerator StopChangeAlpha()
    {
        for (float t = 0; t < 1; t += Time.Delta)
        {
            doubles.ShowSpeed(1 - t);
            yield return null;
        }
        SetSpeedupEndlessDeactive();
    }
}
