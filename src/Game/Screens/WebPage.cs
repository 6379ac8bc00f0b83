namespace LarderLane;

/// <summary>The pages that the menus lead to. Their addresses are settings.</summary>
static class WebPage
{
    /// <summary>Without servers there is no page, because there is nothing to tell but this one sentence.</summary>
    public static void OpenPrivacy()
    {
        string address = GameSettings.Current.privacyPage;
        if (address == "") TipManager.ShowTip(TipMode.Normal, LanguageLocal.TextOf("Set_PrivacyLocal"));
        else Browser.Open(address);
    }
}
