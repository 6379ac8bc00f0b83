namespace LarderLane;

// Dots that say where something waits.
public sealed partial class MainScreen
{
    public SceneObject? trybtn, privateUrl;
    public Sprite? noOpenSprite, hasOpenSprite;
    public SceneObject? BoxRedPoint, ScreenArrowRedPoint, DaliyRedPoint, TaskRedPoint, ShopRedPoint, MailRedPoint, MenueRedPoint, PassRedPoint;
    public SceneObject? NewsBtn;

    public BuildGoal? goal;

    /// <summary>A character or skin can be unlocked.</summary>
    public bool IsHaveRedPointInCharModel;

    public void RefreshTryBtn()
    {
        trybtn?.SetActive(Campaigns.Guest?.CheckTryRole() == true);
        privateUrl?.SetActive(Opens.Features && !forceToNewScreen);
    }

    public void UpdateSaleBtnState() => SuperSaleBtn?.SetActive(true);

    void HideArrowDot() => ScreenArrowRedPoint?.SetActive(false);

    public void ShowAllRedPoint()
    {
        var player = PlayerInfo.Instance;
        BoxRedPoint?.SetActive(player.HasBox());
        ShowBoxes(player.HasBoxOpen());
        ScreenArrowRedPoint?.SetActive(!hasLookedAtCities.Exists);
        DaliyRedPoint?.SetActive(!LocalDB.TodayIsRewarded());
        TaskRedPoint?.SetActive(XGlobal.missionRewardNoGettedCount > 0);
        ShopRedPoint?.SetActive(ShopScreen.HasGifts);
        InitCharModelRepPointData();
        PassRedPoint?.SetActive(BattlePassSeason.Read(LocalDB.BattlePassData)?.HasRewards == true);
        ShowMail();
        ShowNews();
        MenueRedPoint?.SetActive(IsSeen(TaskRedPoint) || IsSeen(PassRedPoint) || IsSeen(DaliyRedPoint) || IsSeen(MailRedPoint));
    }

    /// <summary>While the player was in another window, a box may have become ready or a new day begun.</summary>
    void LookAgain()
    {
        if (hasFocus && !forceToNewScreen) ShowAllRedPoint();
    }

    /// <summary>Money also brings the next room nearer.</summary>
    public override void FreshCoin()
    {
        base.FreshCoin();
        goal?.Show();
    }

    static bool IsSeen(SceneObject? dot) => dot is { IsActiveInHierarchy: true };

    /// <summary>The box hops while one can be opened.</summary>
    void ShowBoxes(bool canOpen)
    {
        if (CardBoxBtn?.Find("icon_box") is not { } icon) return;
        icon.LocalScale = Vector3.One;
        if (icon.Get<Image>() is { } image) image.Sprite = canOpen ? hasOpenSprite : noOpenSprite;
        if (icon.Get<Breathes>() is { } hop) hop.Enabled = canOpen;
    }

    public void InitCharModelRepPointData()
    {
        IsHaveRedPointInCharModel = Opens.Features && LocalDB.IsHasAnyCharacterToUnlock();
        Bar?.CharacterRedPoint?.SetActive(IsHaveRedPointInCharModel);
        Bar?.CharacterYellow?.SetActive(IsHaveRedPointInCharModel);
    }

    /// <summary>The number counts all letters, but the dot is only there while one is unread.</summary>
    void ShowMail()
    {
        if (MailRedPoint == null) return;
        var mails = XGlobal.instance.mailDataList;
        bool hasNew = mails.Exists(static mail => !mail.IsHasRead());
        MailRedPoint.Active = hasNew;
        if (hasNew) MailRedPoint.Find("Text")?.Get<Text>()?.SetNumber(mails.Count);
    }

    public void ShowNews()
    {
        NewsBtn?.SetActive(XGlobal.instance.noticeDataList.Count > 0);
        NewsBtn?.Find("Dot")?.SetActive(NoticePopup.HasNews);
    }

    // ---- the city's rooms and the dinner table

    /// <summary>Whether the player has what the next step of any room costs, in the first city that is not finished.</summary>
    public static bool CheckDinnerMission1CanCook() => NextRoom() is ({ } price, var held) && held >= price.priceNum;

    /// <summary>The price of the room that the player can build soonest, and what he has of it. Of several the cheapest.</summary>
    public static (RoomPriceInfo? Price, int Held) NextRoom()
    {
        (RoomPriceInfo? Price, int Held) next = default;
        float most = -1;
        if (GlobalData.Instance.UnfinishedCity is not { } city) return next;
        for (int i = 0; i < city.roomPrices.Count; i++)
        {
            var steps = city.roomPrices[i].prices;
            int built = LocalDB.GetCityMapRoomInfo(city.cityType, i + 1);
            if (built >= steps.Count) continue;
            var price = steps[built];
            int held = MapPopUI.Held(price.priceType);
            if (held < 0) continue;
            float share = Math.Min(1, held / (float)price.priceNum);
            if (share < most || share == most && price.priceNum >= next.Price!.priceNum) continue;
            (next, most) = ((price, held), share);
        }
        return next;
    }

    public static int GetDinnerMission1Price() => DinnerMissionItem.DishOf(DinnerMissionController.LeftCard)?.priceNum ?? int.MaxValue;

    /// <summary>Whether a dinner mission has waited out its time.</summary>
    public static bool CheckAllMissionIsInWaiting()
    {
        foreach (string card in (ReadOnlySpan<string>)[DinnerMissionController.LeftCard, DinnerMissionController.RightCard])
            if (DinnerMissionItem.DishOf(card) is { } dish && DinnerMissionItem.SecondsLeft(card, dish) < 0) return true;
        return false;
    }
}
