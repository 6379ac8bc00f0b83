namespace LarderLane;

/// <summary>
/// The battle pass: a season long, every metre of every run leads to further levels, each with a reward on two tracks.
/// </summary>
public sealed partial class BattlePassPopUp : UIBaseScreen, ISole<BattlePassPopUp>
{
    /// <summary>From one level to the next, in canvas units.</summary>
    public const float RowStep = 216;

    const float SecondsBetweenRequests = 30, SecondsToRunUp = 0.9f;
    const int RowsToRunUp = 3, PictureWidth = 1240, PictureHeight = 464;

    public static BattlePassPopUp? instance => ISole<BattlePassPopUp>.Instance;

    public LoopList scrollRect = null!;
    public Text seasonIndexText = null!, seasonRemainsText = null!, medalLevel = null!, toNextMedalMeter = null!;
    public Image seasonImg = null!;
    public Gauge medalSlider = null!;

    /// <summary>What is seen of a season, and what in its place while none is known.</summary>
    public List<SceneObject> season = [];
    public SceneObject waiting = null!;

    public int rewardAllNum;
    public DateTime endMedalTime;

    /// <summary>The season's end is known and counted down to.</summary>
    public bool getEndMedalTime;
    public List<BattlePassLevel> dataList = [];
    public bool hasShow;

    DateTime _overSince;
    double _nextRequest;
    int _hoursShown;
    bool _isAsking;

    /// <summary>The answer that is shown, or could not be.</summary>
    string? _read;
    Routine? _runUp;

    public override void Show()
    {
        if (hasShow) return;
        hasShow = true;
        base.Show();
        getEndMedalTime = false;
        ShowSeason(false);
        if (LocalDB.getAppStartServiceTime) ShowBattlePassDate(LocalDB.BattlePassData);
        else TipManager.ShowTip(TipMode.NetError);
    }

    public override void Hide()
    {
        hasShow = false;
        _runUp?.Stop();
        base.Hide();
    }

    public void OnClickClosePop() => OnBack();

    public void RefreshScrollRect() => scrollRect.Refresh();

    // ---- the season

    /// <summary>Shows a season as the account service describes it.</summary>
    public void ShowBattlePassDate(string? answer)
    {
        if (answer == null)
        {
            GlobalInit.LogError("Request BattlePass Data is Null!");
            return;
        }
        (dataList, _read) = ([], answer);
        scrollRect.Clear();
        if (BattlePassSeason.Read(answer) is not { } found)
        {
            ShowSeason(false);
            GlobalInit.LogError("Get Data failed");
            return;
        }
        if (found.Picture != "") StartRoutine(LoadImage(found.Picture));
        if (found.End is { } end)
        {
            if (!LocalDB.getAppStartServiceTime)
            {
                TipManager.ShowTip(TipMode.NetError);
                LocalDB.RequestTimeServer(0);
                _read = null;
                return;
            }
            (endMedalTime, getEndMedalTime, _hoursShown) = (end, true, -1);
        }
        if (found.Levels is { } levels) ShowLevels(levels);
        if (found.Name == null) return;
        if (found.Begin()) Renew();
        Write(seasonIndexText, "Text_GoMaedal", found.Name);
    }

    void Empty()
    {
        scrollRect.Clear();
        ShowSeason(false);
    }

    void ShowSeason(bool isKnown)
    {
        foreach (var part in season) part.Active = isKnown;
        waiting.Active = !isKnown;
    }

    void ShowLevels(List<BattlePassLevel> levels)
    {
        dataList = levels;
        rewardAllNum = levels.Count;
        ShowSeason(true);
        scrollRect.Count = rewardAllNum + 1;            // the first row is the head of both tracks
        scrollRect.Refill();
        int meter = PlayerInfo.Instance.BattlePassMeter, reached = levels.FindLastIndex(level => meter >= level.Distance);
        if (reached + 1 < levels.Count)
        {
            int from = reached < 0 ? 0 : levels[reached].Distance, to = levels[reached + 1].Distance;
            medalLevel.SetNumber(reached + 1);
            Write(toNextMedalMeter, "Text_Cond", Text.Write(to - meter));
            medalSlider.Show((meter - from) / (float)(to - from));
        }
        else
        {
            medalLevel.SetNumber(Math.Max(1, levels.Count));
            Write(toNextMedalMeter, "Text_Cond_Max");
            medalSlider.Show(1);
        }
        RunUpTo(Math.Max(0, reached));
    }

    /// <summary>The last rows before the player's own pass by.</summary>
    void RunUpTo(int row)
    {
        float way = Math.Min(row, RowsToRunUp) * RowStep, gone = 0;
        scrollRect.ScrollBy(row * RowStep - way);
        _runUp?.Stop();
        if (way > 0) _runUp = Tween.Value(0, way, SecondsToRunUp, place =>
        {
            scrollRect.ScrollBy(place - gone);
            gone = place;
        }, Easing.OutCubic, true, Object);
    }

    public IEnumerator LoadImage(string address)
    {
        AsyncImageDownload.Instance.DownloadImage(address, (_, picture) =>
        {
            if (picture == null || IsDestroyed) return;
            seasonImg.Sprite = new Sprite(picture);
            seasonImg.Object.Active = true;
        }, PictureWidth, PictureHeight);
        yield break;
    }

    // ---- its end

    protected override void Update()
    {
        if (!LocalDB.getAppStartServiceTime) return;
        if (!getEndMedalTime)
        {
            if (LocalDB.BattlePassData is { } data && data != _read) ShowBattlePassDate(data);
            else if (dataList.Count == 0) Ask();
            return;
        }
        var left = endMedalTime - LocalDB.GetServerNow();
        if (left <= TimeSpan.Zero && _overSince != endMedalTime)
        {
            _overSince = endMedalTime;
            RestBattlePassDate();
        }
        else if (left <= TimeSpan.Zero) Ask();
        int hours = Math.Max(0, (int)left.TotalHours);
        if (hours == _hoursShown) return;
        _hoursShown = hours;
        Write(seasonRemainsText, "Text_End", Text.Write(hours / 24), Text.Write(hours % 24));
    }

    /// <summary>Starts the season over and asks for the one that goes on now.</summary>
    public void RestBattlePassDate()
    {
        BattlePassSeason.StartOver(rewardAllNum);
        Renew();
    }

    void Renew()
    {
        _nextRequest = 0;
        Ask();
    }

    void Ask()
    {
        if (_isAsking || Time.RealNow < _nextRequest) return;
        _isAsking = true;
        _nextRequest = Time.RealNow + SecondsBetweenRequests;
        VornCloud.Instance.RequestBattlePassDataAES(answer =>
        {
            _isAsking = false;
            if (answer != "") LocalDB.BattlePassData = answer;
            if (!hasShow) return;
            if (answer == "") Empty();
            else ShowBattlePassDate(answer);
        });
    }

    static void Write(Text label, string key, string? value1 = null, string? value2 = null) =>
        label.Get<LanguageLocal>()!.ReplaceTextLanguage("", key, value1, value2);
}
