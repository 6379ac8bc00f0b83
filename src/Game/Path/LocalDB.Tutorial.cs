namespace LarderLane;

// The tutorial's step, which opens the game's features one by one, and the funnel's step, which only counts how far people get.
public static partial class LocalDB
{
    public static readonly Stored<int> FunnelStep = new("TutorialStepTrack");
    static readonly Stored<string> dayOfEnd = new("NewTodayPlayer");
    static readonly Stored<int> slingGuide = new("Isfirstguideslingrun"), dayOfRarePiece = new("layEpiece", -1);

    static readonly string[] funnel =
    [
        "TuStep_0_1_Age_Into", "TuStep_0_2_Age_Ok", "TuStep_0_3_Start_Main", "TuStep_0_4_Start_Play", "TuStep_0_5_Start_Login",
        "TuStep_0_6_GameMain_Into", "TuStep_0_7_GameMain_Go", "TuStep_0_8_GameEnd_Into", "TuStep_0_9_GameEnd_Claim",
        "TuStep_1_1_GameMain2_Into", "TuStep_1_2_GameMain_Build", "TuStep_1_3_Gamebuild_Into", "TuStep_1_4_Gamebuild_Coin",
        "TuStep_1_5_Gamebuild_Main", "TuStep_1_6_GameMain3_Into", "TuStep_1_7_GameMain2_Go", "TuStep_1_8_GameEnd2_Getbox_Into",
        "TuStep_1_9_GameEnd2_Claim", "TuStep_2_1_GameMain4_Into", "TuStep_2_2_GameMain_Box_Claim", "TuStep_2_3_GameBox_Into",
        "TuStep_2_4_GameBox_Open", "TuStep_2_5_GameRankbox_Into", "TuStep_2_6_GameRankbox_Open", "TuStep_2_7_GameRankbox_Reward",
        "TuStep_2_8_GameRankbox_Continue", "TuStep_2_9_GameBox2_Into", "TuStep_3_1_GameBox_Main", "TuStep_3_2_GameMain5_Into",
        "TuStep_3_3_GameMain_Role", "TuStep_3_4_RoleUpgrade_Into", "TuStep_3_5_RoleUpgrade_Claim", "TuStep_3_6_RoleDisplay_Into",
        "TuStep_3_7_RoleDisplay_Continue", "TuStep_3_8_RoleUpgrade2_Into", "TuStep_3_9_RoleUpgrade_Close", "TuStep_4_1_RoleMain_Into",
    ];

    public static int GetTutorialStep() => PlayerPrefsSelfSelf.GetInt("TutorialStep");

    public static void UpdateTutorialStep(int step)
    {
        if (step == (int)TutorialStep.FirstDay) SetNewTodayPlayer();
        PlayerPrefsSelfSelf.SetInt("TutorialStep", step);
    }

    public static bool IsTutorialCompelete() => TutorialStep.Now >= TutorialStep.Complete;
    public static bool IsTutorialHaveShop() => true;

    /// <summary>Stores the funnel's step and reports it.</summary>
    public static void TrackTutorialStep(int step)
    {
        FunnelStep.Value = step;
        if (step >= 1 && step <= funnel.Length) NexoCloud.Instance.Statistics("", "", funnel[step - 1], 0, 0, null);
    }

    /// <summary>Goes on in the funnel when the player stands between two of its steps, both included.</summary>
    public static void AdvanceFunnel(int from, int until, int to)
    {
        int now = FunnelStep;
        if (now >= from && now <= until) TrackTutorialStep(to);
    }

    public static void TrackUmengFirstEvent(string key)
    {
        if (PlayerPrefsSelfSelf.GetInt(key, -1) < 0) PlayerPrefsSelfSelf.SetInt(key, 1);
    }

    /// <summary>Remembers the day on which the tutorial was finished; later calls change nothing.</summary>
    public static void SetNewTodayPlayer()
    {
        if (dayOfEnd == "") dayOfEnd.Value = YearThenDay();
    }

    public static bool IsNewTodayPlayer() => TutorialStep.Now < TutorialStep.FirstDay || dayOfEnd == YearThenDay();

    public static bool IsfirstGuideSlingRun() => !slingGuide.Exists;
    public static void SetfirstGuideSlingRun() => slingGuide.Value = 0;
    public static bool IsFirstInBoss() => false;

    /// <summary>Whether the track has laid its once-a-day piece today.</summary>
    public static bool IslayEtoday() => dayOfRarePiece == Today;
    public static void SetlayEtoday() => dayOfRarePiece.Value = Today;
}
