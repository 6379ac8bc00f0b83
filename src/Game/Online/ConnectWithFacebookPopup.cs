namespace LarderLane;

/// <summary>Invites the player to log in to the social network. The first time brings a present, whichever way he came.</summary>
public sealed partial class ConnectWithFacebookPopup : UIBaseScreen
{
    public Button fb_login = null!;

    public override void Show()
    {
        base.Show();
        fb_login.Interactable = true;
        XGlobal.firstconnectwithfbLoginPopshow = true;
    }

    public void OnClose() => UIScreenController.Instance?.ClosePopup();
    public override void OnBack() => OnClose();

    public void OnFBBtn()
    {
        const string clicked = "Facebook_Login_Option_Click";
        fb_login.Interactable = false;
        NexoCloud.Instance.Report(clicked);
        XGlobal.instance.LoginFB(() =>
        {
            if (LumoSdk.Instance.IsLogin() && !LocalDB.IsGetFirstFBloginReward())
            {
                LocalDB.SetGetFirstFBloginReward();
                GetFBLoginReward();
            }
            if (isActive) OnClose();                    // the player may have left before the login ended
        });
    }

    /// <summary>The reward popup writes down at once that the player was given it.</summary>
    public void GetFBLoginReward() => TipManager.ShowTip(TipMode.ClaimReward, Gift, GoodsRewardPos.FbLoginReward, false);

    static List<GoodsData> Gift => [new(GoodsType.Money, GoodsId.Gem, 10), new(GoodsType.CardBag, GoodsId.CardBag2, 10)];
}
