namespace LarderLane;

/// <summary>
/// Somebody to chase: the next player of the week's ranking, one after the other, and who has passed them all, or has no ranking, his own
/// best of the week.
/// </summary>
public sealed class QuilloHighScoreHandler : Component
{
    const string ShowState = "InGame_HighScore_Show", CloseState = "InGame_HighScore_Close", OvertakeState = "InGame_HighScore_Overtake",
        OvertakeFromOutside = "InGame_HighScore_Overtake_Show";
    const float SecondsOfOvertaking = 1;
    const int AvatarSize = 128;

    /// <summary>Whoever is passed within so many metres is no goal: with a high multiplier the box would only come and go.</summary>
    const int ShortestChase = 150;

    public StateAnimator anim = null!;
    public Text scoreTxt = null!;
    public Image? avatarImg;
    public SceneObject lastBestObj = null!, newBestObj = null!, nextRankObj = null!, passed = null!;
    public InterfaceParticles sparks = null!;

    /// <summary>What stands around the points that are missing: "2603 to go".</summary>
    string _before = "", _after = "";

    VornPlayer? targetPlayer;
    bool isShow, overtaked, isOvertaking;

    /// <summary>What the target still has ahead of the runner, or the runner's own score once he has passed it.</summary>
    int Reference => targetPlayer?.score ?? PlayerInfo.Instance.WeekhighestScore;

    protected override void Awake() => anim.Play(CloseState, 1);

    // It is switched off whenever something covers the run, and comes back as it was.
    protected override void OnEnable()
    {
        ReadWords();
        if (isOvertaking) StartRoutine(ShowLater());
        else if (isShow) anim.Play(ShowState, 1);
    }

    public void GameStartShow()
    {
        isShow = overtaked = isOvertaking = false;
        targetPlayer = null;
        Object.Active = true;
        UpdateTargetPlayer();
        Show();
    }

    /// <summary>The screen is shown, perhaps after a pause.</summary>
    public void InitShow()
    {
        if (!PlayerInfo.Instance.tutorialCompleted) return;
        Object.Active = true;
        if (Character.Instance is { z: <= 0 }) anim.Play(CloseState, 1);
    }

    void ReadWords()
    {
        string words = LanguageLocal.TextOf("Chase_ToGo");
        int number = words.IndexOf("{0}", StringComparison.Ordinal);
        (_before, _after) = (words[..number], words[(number + 3)..]);
    }

    public void Hide() => Object.Active = false;

    public void Close()
    {
        isShow = false;
        anim.Play(CloseState);
        scoreTxt.Object.Active = false;
    }

    // ---- whom to chase

    public void UpdateTargetPlayer()
    {
        if (targetPlayer is { } last) targetPlayer = Above(last.rankIdx, GameStats.Instance.score);
        else if (XGlobal.instance is { myselfPlayer: { } self, highScoreRankDataList: { Count: > 0 } ranking })
            targetPlayer = Above(ranking.Count, self.score);

        VornPlayer? Above(int place, int score) =>
            GetNextRankPlayer(place, score + ShortestChase * PlayerInfo.Instance.scoreMultiplier) ?? GetNextRankPlayer(place, score);
    }

    /// <summary>The next player up the ranking with more points.</summary>
    public VornPlayer? GetNextRankPlayer(int curRankIdx, int curScore)
    {
        var ranking = XGlobal.instance.highScoreRankDataList;
        if (curRankIdx - 2 >= ranking.Count) return null;
        for (int i = curRankIdx - 2; i >= 0; i--)
            if (ranking[i].score > curScore) return ranking[i];
        return null;
    }

    // ---- showing

    public void Show()
    {
        if (IsBusyWith(ShowState)) return;
        isShow = true;
        nextRankObj.Active = targetPlayer != null;
        lastBestObj.Active = targetPlayer == null && !overtaked;
        newBestObj.Active = targetPlayer == null && overtaked;
        anim.Play(ShowState);
        scoreTxt.Object.Active = true;
        passed.Active = false;
        ShowAvatar();
    }

    void ShowAvatar()
    {
        if (avatarImg == null) return;
        var own = GlobalData.Instance.GetCharacterHeadicon((CharacterType)PlayerInfo.Instance.currentCharacter);
        if (newBestObj.Active)
        {
            avatarImg.Sprite = own;
            return;
        }
        avatarImg.Sprite = GlobalData.Instance.GetCharacterHeadiconByRandom();
        string address = AvatarAddress;
        if (address != "") AsyncImageDownload.Instance.DownloadImage(address, (_, picture) =>
            avatarImg.Sprite = picture != null && address == AvatarAddress ? new Sprite(picture) : own, AvatarSize, AvatarSize);
    }

    string AvatarAddress => (targetPlayer ?? XGlobal.instance.myselfPlayer)?.avatarUrl ?? "";

    public void UpdateScore(int score)
    {
        if (score < Reference)
        {
            scoreTxt.SetNumber(Reference - score, _before, _after);
            return;
        }
        scoreTxt.SetNumber(score);
        if (!overtaked) Overtake();
    }

    public void Overtake()
    {
        if (isOvertaking || IsBusyWith(OvertakeState) || IsBusyWith(OvertakeFromOutside) || IsBusyWith(ShowState)) return;
        if (PlayerInfo.Instance.highestScore > 0)                      // in a first run the box stays where it is
        {
            scoreTxt.Object.Active = false;
            passed.Active = true;
            sparks.Play();
            AudioPlayer.Instance?.PlaySound("sfx_ui_star", true);
            anim.Play(anim.IsIn(ShowState) ? OvertakeState : OvertakeFromOutside);
        }
        UpdateTargetPlayer();
        overtaked = isShow = targetPlayer == null;
        isOvertaking = true;
        StartRoutine(ShowLater());
    }

    IEnumerator ShowLater()
    {
        yield return Wait.Seconds(SecondsOfOvertaking);
        isOvertaking = false;
        // high multipliers pass the next one, too, before he is shown
        if (targetPlayer?.score <= GameStats.Instance.score) UpdateTargetPlayer();
        overtaked = targetPlayer == null;
        Show();
    }

    bool IsBusyWith(string state) => anim.IsIn(state) && anim.CurrentState.NormalizedTime < 1;
}
