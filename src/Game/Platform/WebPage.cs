namespace LarderLane;

/// <summary>The pages that the menus lead to. Their addresses are settings.</summary>
static class WebPage
{
    public static bool HasPrivacy => GameSettings.Current.privacyPage != "";

    /// <summary>Without servers there is no page, because there is nothing to tell but this one sentence.</summary>
    public static void OpenPrivacy()
    {
        string address = GameSettings.Current.privacyPage;
        if (address == "") TipManager.ShowTip(TipMode.Privacy);
        else Browser.Open(address);
    }

    /// <summary>What holds for children, and who vouches for it; where no such page is set, the general one says it too.</summary>
    public static void OpenChildPrivacy()
    {
        if (GameSettings.Current.childPrivacyPage is { Length: > 0 } address) Browser.Open(address);
        else OpenPrivacy();
    }
}
