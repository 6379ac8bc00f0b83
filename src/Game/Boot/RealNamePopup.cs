/*
 * Decides whether the player counts as visitor, minor or adult, and which of three panels to show.
 * Show works out the minutes left from the seconds played in MinorLimits and picks a panel by the
 * two stored values, registration and visit. OnClickSubmitId moves both out of their zero state
 * once Resolution and checkString accept the input; OnClickVisitorPlay sets visit alone.
 * OnClickClose relies on the minutes that Show has computed, so Show has to run first.
 */
namespace LarderLane;

/// <summary>
/// Registers players of mainland China by their identity number, of which only the age is kept. Visitors and minors play for a limited
/// time, and minors not at night.
/// </summary>
public sealed class RealNamePopup : UIBaseScreen
{
    const int Minor = 1, Adult = 2, Visitor = 1, Registered = -1, AdultAge = 18, FirstHour = 8, LastHour = 21;
    const float SecondsOfVisit = 3600;

    static readonly int[] weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

    /// <summary>
    /// registration holds 0, Minor or Adult; visit holds 0, Visitor or Registered. Zero in both
    /// means that the player has chosen nothing yet.
    /// </summary>
    static readonly Stored<int> registration = new("IsRealNameAdult"), visit = new("IsRealNameVisitor");

    public TextField nameInput = null!, idInput = null!;
    public SceneObject RealNamePanel = null!, VisitorPanel = null!, YoungTipPanel = null!;
    public Text YounTipText = null!, VisitorTipText = null!;
    public int visitorPlayRemiansMinutes = 90, youngPlayRemiansMinutes = 90;

    public override void Show()
    {
        base.Show();
        var data = GlobalData.Instance;
        int allowance = Time.Date.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? data.YoungHolidayPlayMinutes
            : data.YoungWorkingDaysPlayMinutes;
        // Seconds become whole minutes, rounded down: 119 seconds played count as 1 minute. Max
        // keeps an overdrawn allowance at 0.
        visitorPlayRemiansMinutes = Math.Max(0, data.VisitorAllPlayMinutes - (int)(MinorLimits.VisitorPlayed / 60));
        youngPlayRemiansMinutes = Math.Max(0, allowance - (int)(MinorLimits.MinorPlayed / 60));
        YounTipText.Value = $"您当前为未成年账号，享有{allowance}分钟游戏体验时间，剩余游戏时间：<color=#BA4B61FF>{youngPlayRemiansMinutes}分钟</color>";
        VisitorTipText.Value = $"您当前为游客账号，享有<color=#BA4B61FF>{visitorPlayRemiansMinutes}分钟</color>游戏体验时间。登记实名信息后，可深度体验游戏内容";
        // Registering sets visit to -1, so a former visitor no longer gets the visitor panel. For
        // an adult none of the branches applies.
        if (registration == 0 && visit == 0) ShowPanel(RealNamePanel);
        else if (visit == Visitor) ShowPanel(VisitorPanel);
        else if (registration == Minor) ShowPanel(YoungTipPanel);
    }

    void ShowPanel(SceneObject shown)
    {
        foreach (var panel in (ReadOnlySpan<SceneObject>)[RealNamePanel, VisitorPanel, YoungTipPanel]) panel.Active = panel == shown;
    }

    public void OnClickSubmitId()
    {
        string id = idInput.Value;
        // The empty name is turned down separately because checkString is true for it. Resolution
        // has to come before the parsing below, which needs digits at positions 6 to 9.
        if (nameInput.Value == "" || !Resolution(id) || !checkString(nameInput.Value)) return;
        // Month and day don't count: birth year 2000 gives 18 during all of 2018.
        int age = Time.UtcDate.Year - int.Parse(id.AsSpan(6, 4));
        MinorLimits.Age.Value = age;
        visit.Value = Registered;
        registration.Value = age >= AdultAge ? Adult : Minor;
        if (registration == Adult)
        {
            UIScreenController.Instance?.ClosePopup();
            return;
        }
        if (MinorLimits.MinorPlayed == 0) Game.Instance.YoungStartGameTime = Time.Now;
        MinorLimits.MinorSince.Value = MinorLimits.Today;
        ShowPanel(YoungTipPanel);
    }

    public void OnClickVisitorButton()
    {
        if (MinorLimits.VisitorPlayed < SecondsOfVisit) ShowPanel(VisitorPanel);
    }

    public void OnClickVisitorPlay()
    {
        // Checked again here because Show can open the visitor panel without OnClickVisitorButton.
        if (MinorLimits.VisitorPlayed >= SecondsOfVisit) return;
        if (visit == 0)
        {
            visit.Value = Visitor;
            MinorLimits.VisitorSince.Value = MinorLimits.Today;
        }
        if (MinorLimits.VisitorPlayed == 0) Game.Instance.VisitorStartGameTime = Time.Now;
        UIScreenController.Instance?.ClosePopup();
    }

    public void OnClickGoRealName() => ShowPanel(RealNamePanel);

    public override void OnBack() => OnClickClose();

    public void OnClickClose()
    {
        // Hour 21 still passes, so a minor may go on from 8:00 to 21:59. Outside these hours, or
        // with no minutes left, closing asks the program to quit.
        if (registration == Minor && (Time.Date.Hour is < FirstHour or > LastHour || youngPlayRemiansMinutes <= 0))
            World.Current.QuitRequested = true;
        else UIScreenController.Instance?.ClosePopup();
    }

    /// <summary>Whether an identity number ends in its check digit.</summary>
    public static bool Resolution(string id)
    {
        // The length is tested first because the slice and the indexes after it need 18
        // characters: 17 digits and the check character.
        bool isRight = id.Length == weights.Length + 1 && id.AsSpan(0, weights.Length).IndexOfAnyExceptInRange('0', '9') < 0
            && Judge(weights.Select((weight, i) => weight * (id[i] - '0')).Sum(), id[^1]);
        GlobalInit.Log(isRight ? "身份证合法，已经通过验证" : "身份证填写错误");
        return isRight;
    }

    /// <summary>
    /// The remainder picks the expected character: a sum of 189 leaves 2, so the last one must be
    /// X, in either case.
    /// </summary>
    public static bool Judge(int sum, char last) => "10X98765432"[sum % 11] == char.ToUpperInvariant(last);

    /// <summary>Whether a name has only common Chinese characters.</summary>
    public static bool checkString(string name) => name.All(isChinese);
    /// <summary>
    /// A single space or Latin letter is outside this range and fails the whole name in
    /// checkString.
    /// </summary>
    public static bool isChinese(char letter) => letter is >= '\u4E00' and <= '\u9FA5';
}
