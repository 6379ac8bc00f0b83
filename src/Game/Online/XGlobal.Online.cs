namespace LarderLane;

// The hub's side of the account service.
public sealed partial class XGlobal
{
    /// <summary>The language was changed and the player's public record doesn't know yet.</summary>
    public static bool VornPlayerLanguageCodeIsChange;
    public static bool fbLoginState;

    /// <summary>The player's own record, none before he has logged in.</summary>
    public VornPlayer? myselfPlayer;

    /// <summary>The week's ranking, best first.</summary>
    public List<VornPlayer> highScoreRankDataList = [];

    public List<MailData> mailDataList = [];

    /// <summary>The latest gift from a friend.</summary>
    public FriendsGift? friendsgift;

    public void LoginVornCloud() { }                                    // [Later] logs in to the account
    public void RequestHighScoreRankList() { }

    public void RequestMailData() { }                                   // [Later] looks for new mail

    public void SetMySelfLanguageCode() { }                             // [Later] saves the language in the player's public record

    /// <summary>The year of the server, as soon as it is known.</summary>
    public string nowYear = "2019";

    /// <summary>Names the week of a ranking, such as "202607".</summary>
    public string GetWeekDate() => LocalDB.GetWeekTimes() is > 0 and var week ? $"{nowYear}{week:00}" : "201901";

    public void GetWeekStart_SetRankTag() { }                           // [Later] stores the server's week
    public void requestReturnGift(string notification) { }              // [Later] reads a friend's gift
    public void RequestMailData(Action<string>? answer) { }             // [Later] reads the mail

    /// <summary>The service's number of the chosen language; English when it has none.</summary>
    public int GetLocalLang() => countryLanguageToid.GetValueOrDefault(LanguageManager.instance?.CurrentLanguage ?? "", 4);
}
