namespace LarderLane;

// What happens once in each start.
public static partial class LocalDB
{
    static bool hasInit;

    /// <summary>Loads the mirrored values and begins a new day when there is one. Only the first call does anything.</summary>
    public static void Init()
    {
        if (hasInit) return;
        hasInit = true;
        LoadAudioSet();
        BeginDay();
        countryCode = GameSettings.Current.country is { Length: > 0 } chosen ? chosen.ToUpperInvariant() : storedCountry;
        LanguageCode = GetLocalLanguage();
        uniqueCloudUid = storedCloudUid;
        serverTime = storedServerTime;
        RequestTimeServer(1);
        isFBUser = storedFBUser;
        string invented = InventName();
        UpdatePlayerChangedName(storedName.Exists ? storedName : invented);
        Save();
    }

    static void BeginDay()
    {
        var last = loginDate.Value;
        loginDay = last == default || nextLoginDay > 7 ? 1 : nextLoginDay;
        hasLoginReward = last.Date < Time.Date.Date;

        CheckNewDay();
        if (!isNewDay) return;
        PopUpCheckOut.offers.Value = 0;
        SpecialOfferPopup.CampaignShown.Value = false;
        UpdateDailyStartTracked(false);
        gemCookings.Value = 0;
    }
}
