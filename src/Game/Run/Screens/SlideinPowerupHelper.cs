namespace LarderLane;

/// <summary>
/// The panel that offers a head start in the first seconds of a run: a flight for nothing, and to experienced players also a sprint
/// that is worth half their best score.
/// </summary>
public sealed class SlideinPowerupHelper : Component, ISole<SlideinPowerupHelper>
{
    const float SecondsOpen = 5, SecondsToLeave = 1;
    const int ExperiencedLevel = 5, ExperiencedScore = 30000;

    static readonly Scoped<int> curShowIdx = new();

    public static SlideinPowerupHelper? instance => ISole<SlideinPowerupHelper>.Instance;
    public static SlideinPowerupHelper? Instance => instance;

    /// <summary>0: one button for the flight; 1: flight and sprint.</summary>
    public static int CurShowIdx { get => curShowIdx.Value; set => curShowIdx.Value = value; }
    public static event Action? OnScoreBoostActivated { add => scoreBoost.Value += value; remove => scoreBoost.Value -= value; }
    static readonly Scoped<Action?> scoreBoost = new();

    public SlideinPowerupButton[] powerupButtons = [];

    /// <summary>What a press takes from the player's stock, by button; the panel's own offers take nothing.</summary>
    public List<PropType> types = [PropType.none];
    public int _currentHeadstartGear;
    public bool _hasInited, IsOpen, StartHidePowerups;
    public float starthidePowerStayTime;

    static Game game => Game.Instance;
    SlideinPowerupButton First => powerupButtons[0];

    /// <summary>Also while it slides away.</summary>
    public bool IsShown => First.Object.Active;

    protected override void Start()
    {
        InitHelper();
        Flypack.Instance.OnStart += HidePowerups;                   // a jetpack on the street is head start enough
        if (UIScreenController.Instance is { } screens) screens.OnPopupShown += () => ScreenDidChange(screens.GetCurrentPopupName());
    }

    public void InitHelper()
    {
        if (_hasInited) return;
        _hasInited = true;
        for (int i = 0; i < powerupButtons.Length; i++) powerupButtons[i].InitSlideinButton(this, i, types.ElementAtOrDefault(i), default);
    }

    public void ShowPowerups()
    {
        InitHelper();
        foreach (var _ in powerupButtons) InitSlideinPowerUp();
        game.OnGameEnded -= OnGameEnded;
        game.OnGameEnded += OnGameEnded;
        starthidePowerStayTime = 0;
        StartHidePowerups = true;
        if (CurShowIdx == 0) First.timecountBg?.Object.SetActive(true);
    }

    public void ShowPowerup(int index) => InitSlideinPowerUp();

    /// <summary>A sprint is worth something only to those who have run far before.</summary>
    internal static bool IsExperienced =>
        XGlobal.instance.GetPlayerCurLevel() >= ExperiencedLevel && PlayerInfo.Instance.highestScore >= ExperiencedScore;

    public void InitSlideinPowerUp()
    {
        CurShowIdx = XGlobal.HeadFlyTagConfig != 0 && IsExperienced ? 1 : 0;
        PlayPowerUpBtn(1, true);
    }

    /// <param name="speed">1 opens the panel, anything else closes it.</param>
    /// <param name="free">The flight costs nothing.</param>
    public void PlayPowerUpBtn(float speed, bool free = false)
    {
        bool opens = speed == 1;
        if (IsOpen == opens) return;
        IsOpen = opens;
        if (opens)
        {
            First.InitShow(free);
            First.Object.Active = true;
            First.Panel?.Play("Base Layer.UIpowerUpHelp");
            First.Show();
        }
        else
        {
            First.Panel?.Play("Base Layer.uipowerupHelp_exit");
            First.Hide();
            StartRoutine(Leave());
        }
    }

    IEnumerator Leave()
    {
        yield return Wait.Seconds(SecondsToLeave);
        if (!IsOpen) ForeceExit();
    }

    public void ForeceExit()
    {
        First.CloseAllShow();
        First.Object.Active = false;
    }

    public void HidePowerups()
    {
        HidePowerups(false);
        First.timecountBg?.Object.SetActive(false);
    }

    public void HidePowerups(bool instant)
    {
        game.OnGameEnded -= OnGameEnded;
        First.SetOtherBtnInterable(false);
        PlayPowerUpBtn(-1);
    }

    public void HidePowerup(bool instant, int index)
    {
        InitHelper();
        powerupButtons[index].Hide();
    }

    public void OnGameEnded() => HidePowerups();

    public void ScreenDidChange(string screen)
    {
        if (screen == nameof(UITypeName.SaveMePopup)) HidePowerups();
    }

    protected override void Update()
    {
        if (!StartHidePowerups) return;
        if (starthidePowerStayTime >= SecondsOpen)
        {
            starthidePowerStayTime = 0;
            StartHidePowerups = false;
            HidePowerups();
        }
        if (First.timecountBg is { } ring) ring.FillAmount = 1 - starthidePowerStayTime / SecondsOpen;
        starthidePowerStayTime += Time.Delta;
    }

    /// <summary>Uses a head start from the player's stock.</summary>
    public void SlideinPowerupClicked(int index)
    {
        if (game.isPaused) return;
        var (type, player) = (types[index], PlayerInfo.Instance);
        if (type == PropType.none) return;
        bool owned = player.GetUpgradeAmount(type) > 0;
        if (type == PropType.scorebooster)
        {
            GameStats.Instance.scoreBoosterActivated = true;
            TasksManager.Instance.PlayerDidThis(MissionType.ScoreBooster);
            scoreBoost.Value?.Invoke();
            HidePowerup(false, index);
        }
        else if (type == PropType.headstart2000)
        {
            _currentHeadstartGear++;
            if (owned)
            {
                HidePowerup(false, index);
                game.Megaheadstart();
            }
        }
        if (owned) player.UseUpgrade(type);
    }

    /// <summary>What a sprint is worth: half the best score, in thousands or millions.</summary>
    public static string SprintWorth()
    {
        int best = PlayerInfo.Instance.highestScore;
        return best < 2_000_000 ? $"+{best / 2000}k" : best < 2_000_000_000 ? $"+{best / 2_000_000}m" : "999m";
    }
}
