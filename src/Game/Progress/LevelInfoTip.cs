namespace LarderLane;

/// <summary>The road of levels and what each of them brings. It opens from the level in the bar at the top.</summary>
public sealed class LevelInfoTip : Tip
{
    /// <summary>Below the first milestone.</summary>
    const float Beginning = 100;

    /// <summary>How far below its place the view begins to move.</summary>
    const float RunUp = 0.2f;

    public static readonly Stored<bool> Claimed = new("NEWGETLEVELREWARD");
    static readonly Stored<bool> hasShownClaim = new("TutorialStepLevelInfo");

    public ScrollView levelScrollRect = null!;
    public Image levelExpSlider = null!, tutrialMask = null!;

    /// <summary>Highest first; the last one is level 2, to which new players are led.</summary>
    public int[] hasRewardLevels
    {
        get => field ??= [.. GlobalData.Instance.levelRewardDataList.Select(static reward => reward.levelIdx).OrderDescending()];
        init;
    }

    public List<SceneObject> levelInfoItemObjs = [];

    /// <summary>It has opened by itself, because a level was reached.</summary>
    public bool isUnlockNewScrern;

    static int PlayerLevel => XGlobal.instance.GetPlayerCurLevel();
    static string? TopScreen => UIScreenController.Instance?.TopScreenName;

    /// <summary>A reward of this level waits to be claimed.</summary>
    public static bool IsOpen(int level) =>
        PlayerLevel >= level && LocalDB.GetLastLevelRewardClaimedLevel() < level && !Claimed[level] && UnlockTip.CheckLevelReward(level) != null;

    public static bool HasOpen => GlobalData.Instance.levelRewardDataList.Exists(static reward => IsOpen(reward.levelIdx));

    /// <summary>Marks everything that waits as claimed, and tells what it is.</summary>
    public static List<GoodsData> ClaimAll()
    {
        var data = GlobalData.Instance;
        int[] open = [.. data.levelRewardDataList.Select(static reward => reward.levelIdx).Where(IsOpen)];
        foreach (int level in open) Claimed[level].Value = true;
        LocalDB.UpdateLastLevelRewardClaimedLevel(PlayerLevel);
        return [.. open.SelectMany(data.GetLevelRewardList)];
    }

    /// <summary>From the bar at the top, where nothing else goes on.</summary>
    public static void Open()
    {
        if (TopScreen is nameof(UITypeName.GameoverUI) or nameof(UITypeName.IngameUI) || !Opens.LevelRoad) return;
        TipManager.ShowTip(TipMode.LevelInfo, false, PlayerLevel, PlayerLevel);
    }

    public override void Appear(TipContent content)
    {
        Show((bool)content.First!, (int)content.Second!, (int)content.Third!, false);
        content.Action?.Invoke();
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        Hide();
        action?.Invoke();
    }

    public void Show(bool isLevelUp, int previousLevel, int currentLevel, bool unused)
    {
        isUnlockNewScrern = isLevelUp;
        if (levelInfoItemObjs.Count == 0) LevelRoad.Lay(this);
        Object.Active = true;
        tutrialMask.Object.Active = false;
        MainButtomButtonCtrl.instance?.HideTutorialByStep(TutorialStepType.CloseLevelInfo);
        StartRoutine(InitAllLevelInfoItem());
    }

    public void Hide()
    {
        if (tutrialMask is { Object.Active: true }) HideTutrialMask();
        Object.Show(false);
        if (TopScreen == nameof(UITypeName.IngameUI))
        {
            Time.Scale = 1;
            Game.Instance?.TriggerPause(false);
        }
        if (TopScreen == nameof(UITypeName.FrontUI)) MainScreen.instance?.LevelTipHideShowBanner();
    }

    public override void OnBack() => OnClose();

    public void OnClose()
    {
        if (MainScreen.instance is { } menu) menu.needHideToturialTip = false;
        Action? then = TopScreen switch
        {
            nameof(UITypeName.FrontUI) => MainScreen.instance!.DelayShowToturialTip,
            nameof(UITypeName.DinnerScreen) when isUnlockNewScrern => MainButtomButtonCtrl.GoHome,
            nameof(UITypeName.DinnerScreen) => static () => DinnerScreen.instace?.RefreshDinnerMissionInfo(),
            nameof(UITypeName.CharacterScreen) => static () => CharacterScreen.instance?.RefreshCharacterLevelHelper(),
            _ => null,
        };
        TipManager.CloseTip(TipMode.LevelInfo, null, then);
    }

    /// <summary>After a claim: others may be over, and the mark in the bar above goes.</summary>
    public void Refresh()
    {
        foreach (var row in levelInfoItemObjs) row.Get<LevelInfoFoodItem>()!.ScrollCellIndex(row.Get<LevelInfoFoodItem>()!.curIndex);
        UIScreenController.Instance?.RefreshTopUICoinGemNum();
    }

    public void HideTutrialMask()
    {
        GuidedPath.StopPointing();
        tutrialMask.Object.Active = false;
    }

    SceneObject Claim => levelInfoItemObjs[^1].Get<LevelInfoFoodItem>()!.getRewardBtn;

    // ---- where the player stands

    IEnumerator InitAllLevelInfoItem()
    {
        yield return Wait.RealSeconds(0.1f);                // the rows have their heights then
        float[] heights = [.. levelInfoItemObjs.Select(static row => ((RectTransform)row.Transform).Height)];
        var (bar, view) = Place(PlayerLevel, LocalDB.GetCharacterExp(), heights);
        if (bar is { } filled) levelExpSlider.FillAmount = filled;
        yield return StartRoutine(MoveToCharLevelPostion(view));
    }

    /// <summary>How much of the road is done, if that changes, and the place of the view; 1 is the top for both.</summary>
    public (float? Bar, float View) Place(int level, int experience, float[] heights)
    {
        if (level < 2) return (null, 0);
        if (level >= hasRewardLevels[0]) return (1, 1);
        float all = heights.Sum() + Beginning;
        int reached = Array.FindIndex(hasRewardLevels, listed => level >= listed), next = reached - 1;
        int from = XGlobal.instance.CalcExpAllLevl(hasRewardLevels[reached]), to = XGlobal.instance.CalcExpAllLevl(hasRewardLevels[next]);
        float start = Above(next), bar = start + (Above(next - 1) - start) * (experience - from) / (to - from);
        return (bar, level == 2 ? 0 : Claimed[hasRewardLevels[reached]] ? start : Above(reached));

        float Above(int row) => 1 - heights.Take(row + 1).Sum() / all;
    }

    IEnumerator MoveToCharLevelPostion(float place)
    {
        bool isLesson = PlayerLevel == 2 && IsOpen(2) && TutorialStep.Now > TutorialStep.Building && !hasShownClaim;
        tutrialMask.Object.Active = isLesson;
        if (isLesson) hasShownClaim.Value = true;
        for (float time = 0; time < 1; time += Time.UnscaledDelta)
        {
            levelScrollRect.VerticalPosition = Maths.Lerp(Maths.Clamp01(place - RunUp), place, Easing.OutCubic(time));
            yield return null;
        }
        levelScrollRect.VerticalPosition = place;
        if (isLesson) GuidedPath.PointAt(Claim);
    }
}
