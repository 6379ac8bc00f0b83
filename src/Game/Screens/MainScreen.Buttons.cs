namespace LarderLane;

// What the buttons do, and which messages concern the menu.
public sealed partial class MainScreen
{
    /// <summary>The list of features is open.</summary>
    public bool MainBtn_Animator_state;

    public void TapStartOnClick()                                   // [Later] may offer to try a character first
    {
        if (IngameScreen.instance is { } screen) screen.initPower = false;
        Game.Instance.scoreLotteryAdd = 0;
        LumoSdk.Instance.TrackEvent("Main_GoBtn_Click", null);
        Count("Main_GoBtn_Click");
        Game.Instance.StartGame();
        Advance(6, 6, 7);
        Advance(8, 15, 16);
        if (!PlayerInfo.Instance.tutorialCompleted) CountOnce("ToStep_1_Go");
    }

    static void Open(UITypeName popup) => UIScreenController.Instance?.PushPopup(popup.ToString());

    public void OnSetting() => Open(UITypeName.SettingsPopup);
    public void OnDailyReward() => Open(UITypeName.DailyRewardsPopup);          // [Later] only with the server's time
    public void OnTask() => Open(UITypeName.TaskPopup);
    public void OnMail() => Open(UITypeName.MailPopup);                         // [Later] only with a network
    public void OnBox() => Open(UITypeName.CardOpenScreen);                     // [Later] counts
    public void OnSuperOffer() => Open(UITypeName.SuperOfferPopup);             // [Later] the offers

    public void handleMsg(MsgType type, object? body, Action? first, Action? second) { }    // [Later]
}
