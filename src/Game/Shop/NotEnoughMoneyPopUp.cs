namespace LarderLane;

/// <summary>
/// Tells how much is missing, and how to get it: by a short video or in the shop. Who opens it says first what ran out, by the flags of
/// <see cref="XGlobal"/>, and afterwards how much, by <see cref="SetInfo"/>.
/// </summary>
public sealed class NotEnoughMoneyPopUp : UIBaseScreen
{
    public const int VideoCoins = 600, VideoGems = 5;

    public static NotEnoughMoneyPopUp? instance { get; private set; }
    public static NotEnoughMoneyPopUp? Instance => instance;

    public SceneObject lackCoinPanel = null!, lackGemPanel = null!, lackBuildPanel = null!;
    public Text? lackCoinTxt, lackGemTxt, lackBuildTxt;

    /// <summary>Where won gems fly to.</summary>
    public Transform flyTarget = null!;

    protected override void Awake() => instance ??= this;

    public override void Show()
    {
        base.Show();
        lackCoinPanel.Active = XGlobal.coinNotEnough;
        lackGemPanel.Active = XGlobal.gemNotEnough;
        lackBuildPanel.Active = XGlobal.buildNotEnough;
    }

    public void SetInfo(int missing)
    {
        string number = Text.Write(missing);
        Write(lackCoinTxt, "Text_NotCoin");
        Write(lackGemTxt, "Text_NotGems");
        Write(lackBuildTxt, "Text_NotDonuts");

        void Write(Text? label, string key)
        {
            if (label is { Object.IsActiveInHierarchy: true }) label.Get<LanguageLocal>()?.ReplaceText(key, number);
        }
    }

    /// <summary>To the shop: in the middle of a run to the small one, from the menus to the large one.</summary>
    public void OnClickBuy()
    {
        if (Game.Instance is { } game) game.isMainScreenPushShop = false;
        if (UIScreenController.Instance is not { } screens) return;
        screens.ClosePopup();
        if (screens.TopScreenName == nameof(UITypeName.IngameUI))
        {
            screens.PushPopup(nameof(UITypeName.SaveMeShop));
            return;
        }
        screens.ClosePopup();           // what could not be paid lies right behind
        MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Shop);
    }

    public override void OnBack() => OnClickClose();

    public void OnClickClose()
    {
        XGlobal.SetMissing(null);
        UIScreenController.Instance?.ClosePopup();
    }

    public void OnClickLackBuild()
    {
        UIScreenController.Instance?.ClosePopup();
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.CardOpenScreen));
    }

    public void OnClickVideoCoins()
    {
        NexoCloud.Instance.Statistics("Video_FreeVideo_Click");
        XGlobal.instance.ShowRewardAd(() =>
        {
            PlayerInfo.Instance.amountOfCoins += VideoCoins;
            Action landed = Purse.Await(new GoodsData(GoodsType.Money, GoodsId.Coin, VideoCoins));
            NexoCloud.Instance.Statistics("CoinGet_FreeVideo", VideoCoins);
            MsgFacade.sendMsg(MsgType.UpdateNums);
            var counter = UIScreenController.Instance?.GetTopUICoinTxt();
            UIScreenController.Instance?.ClosePopup();
            CoinsAnimation.Play(fly_type.Coin, Transform.Position, counter?.Transform.Position ?? Vector3.Zero, backUpdateNum: landed);
        });
    }

    public void OnClickVideoGems() => XGlobal.instance.ShowRewardAd(() =>
    {
        PlayerInfo.Instance.amountOfKeys += VideoGems;
        Action landed = Purse.Await(new GoodsData(GoodsType.Money, GoodsId.Gem, VideoGems));
        MsgFacade.sendMsg(MsgType.UpdateNums);
        CoinsAnimation.Play(fly_type.Gem, Transform.Position, flyTarget.Position, backUpdateNum: () =>
        {
            landed();
            if (isActive) UIScreenController.Instance?.ClosePopup();
        });
    });
}
