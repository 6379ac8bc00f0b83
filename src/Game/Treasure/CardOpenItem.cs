namespace LarderLane;

/// <summary>
/// A slot of the box screen. The first one has all the controls; the others only show what waits in them, as boxes move up.
/// </summary>
public sealed class CardOpenItem : Component
{
    public const int BoxPrice = 2000;
    const int SecondsToUnlock = 21600, RareKind = 1, CardsInBox = 3, VideosADay = 3, FirstBoxes = 4;

    internal static readonly Stored<int> VideosToday = new("NORMALBOXDAYTIMES");

    // ---- set by the template; what a slot doesn't have is none

    public int curCardIndex;
    public CardOpenScreen screen = null!;
    public PropView look = null!;
    public SceneObject has_box = null!, no_box = null!;
    public SceneObject? box_no_open, box_opening, box_open, box_openTutorial, video_obj, gem_obj, queued, key;
    public Text? waitTime;
    public PriceTag? gemCost;
    public LanguageLocal? locallanguage;

    BoxOpenState curBoxOpenstate;
    int boxGemPrice;

    static PlayerInfo Player => PlayerInfo.Instance;
    bool IsRare => Player.GetBoxType(curCardIndex) == RareKind;

    // ---- what is shown

    public void ShowUIItemState()
    {
        var state = curBoxOpenstate = Player.GetBoxState(curCardIndex);
        bool isGuided = !Opens.BoxClocks;
        no_box.Active = state == BoxOpenState.NO_Card;
        has_box.Active = state != BoxOpenState.NO_Card;
        look.Model = IsRare ? "box_gold" : "box_wood";
        box_openTutorial?.SetActive(isGuided && state == BoxOpenState.Has_Card_Unlock);
        box_no_open?.SetActive(!isGuided && state == BoxOpenState.Has_Card_Unlock);
        box_opening?.SetActive(!isGuided && state == BoxOpenState.Has_Card_CD);
        box_open?.SetActive(!isGuided && state == BoxOpenState.Has_Card_Open);
        key?.SetActive(state is BoxOpenState.Has_Card_CD or BoxOpenState.Has_Card_Open);
        gem_obj?.SetActive(!isGuided && state is BoxOpenState.Has_Card_Unlock or BoxOpenState.Has_Card_CD);
        video_obj?.SetActive(state == BoxOpenState.Has_Card_CD && CanHurryByVideo);
        queued?.SetActive(state == BoxOpenState.Has_Card_Auto);
        waitTime?.Object.Parent!.SetActive(state == BoxOpenState.Has_Card_CD);
        locallanguage?.ReplaceText("Box_screen_time", "6");
        if (has_box.Active) look.Play(state == BoxOpenState.Has_Card_Open ? "shake" : "idle", "idle");
        ShowPrice();
    }

    /// <summary>The first plain boxes can be opened for a video.</summary>
    bool CanHurryByVideo =>
        VideosToday < VideosADay && !IsRare && Player.GetFirstBoxTimes() < FirstBoxes && LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);

    protected override void Update()
    {
        if (curBoxOpenstate != BoxOpenState.Has_Card_CD) return;
        float left = SecondsLeft;
        if (left < 0)
        {
            Player.CheckVipOpenBoxAuto();               // the next box goes on from where this one ended
            screen.InitAllCardItem();
            return;
        }
        if (waitTime != null) CountdownLabel.Write(waitTime, left);
        ShowPrice();
    }

    static float SecondsLeft => (float)(Player.LastOpenCardDate - Time.UtcDate).TotalSeconds;

    void ShowPrice()
    {
        int aGem = screen.oneGemSeconds;
        int price = aGem == 0 ? 0 : curBoxOpenstate == BoxOpenState.Has_Card_CD ? (int)(SecondsLeft / aGem) + 1 : SecondsToUnlock / aGem;
        if (price == boxGemPrice) return;
        boxGemPrice = price;
        gemCost?.Show(PriceType.gems, price);
    }

    // ---- opening

    public void OnClickOpenCard()
    {
        if (!Opens.BoxClocks)
        {
            LocalDB.AdvanceFunnel(21, 21, 22);
            screen.CloseTurtorial();
            GuidedPath.Did(Deed.OpenedBox);
            Open();
            return;
        }
        Player.SetBoxState(curCardIndex, BoxOpenState.Has_Card_CD);
        Player.ResetLastOpenCardDate(SecondsToUnlock / 3600f);
        if (curCardIndex < screen.cardOpenItems.Count - 1 && Player.GetBoxState(curCardIndex + 1) == BoxOpenState.Has_Card_Unlock)
            Player.SetBoxState(curCardIndex + 1, BoxOpenState.Has_Card_Auto);
        screen.InitAllCardItem();
    }

    public void OnClickOpenCardBtn()
    {
        if (curBoxOpenstate == BoxOpenState.Has_Card_Open) Open();
    }

    void Open()
    {
        var box = IsRare ? CardBagType.BoxBagRare : CardBagType.BoxBagNormal;
        if (curBoxOpenstate == BoxOpenState.Has_Card_CD) Player.LastOpenCardDate = Time.UtcDate.AddMinutes(-1);
        Player.SetBoxState(curCardIndex, BoxOpenState.NO_Card);
        GlobalInit.Instance.OpenBoxPop(box, CardsInBox);
        screen.InitAllCardItem();
    }

    public void OnClickOpenByGem()
    {
        int price = boxGemPrice;
        XGlobal.instance.DoBuy(PriceType.gems, price, () =>
        {
            NexoCloud.Instance.Report("GemCost_BoxTime", price);
            Open();
        }, static () =>
        {
            for (int i = 0; i < 2; i++) UIScreenController.Instance?.ClosePopup();
            MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Shop);
        });
    }

    public void OnClickOpenByVideo()
    {
        if (GlobalInit.Instance.ShowNoNetWorkGetPopup()) XGlobal.instance.ShowRewardAd(() =>
        {
            VideosToday.Value++;
            Open();
        });
    }

    public void OnClickBuyBox()
    {
        if (Player.IsBoxFull()) return;
        XGlobal.instance.DoBuy(PriceType.coins, BoxPrice, () =>
        {
            NexoCloud.Instance.Report("CoinCost_Box", BoxPrice);
            Player.AddBox(RareKind);
            screen.InitAllCardItem();
        }, null);
    }
}
