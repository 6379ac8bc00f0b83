namespace LarderLane;

/// <summary>The running event: what the player has found for it on the road, and what he gets for that.</summary>
public sealed partial class ActivityScreen : UIBaseScreen, ISole<ActivityScreen>
{
    const float SecondsOfTip = 2;

    static readonly Stored<int> lastVisit = new("FirstIntoActivity");

    public static ActivityScreen? instance => ISole<ActivityScreen>.Instance;

    /// <summary>While an event runs, and while there is none.</summary>
    public SceneObject openPanel = null!, unOpenPanel = null!;
    public LanguageLocal title = null!;
    public CampaignClock activityTimeTxt = null!;
    public Gauge activityTimeSlider = null!;
    public CountingLabel collectionAmount = null!;
    public Image activityBg = null!, collectionIcon = null!;
    public SceneObject notEnoughTip = null!;

    /// <summary>What flies through the scenery of each kind.</summary>
    public List<InterfaceParticles> weather = [];

    /// <summary>Who wears the event's look.</summary>
    public PropView figure = null!;

    /// <summary>The places for goods. The first one is on the stage.</summary>
    public List<ActivityItem> activityItems = [];
    public List<CollectionGoodPrice> collectionGoodPrice = [];

    /// <summary>The kind that is shown; -1 for none.</summary>
    public int collectionId = -1;

    CollectionManage.Pack? _event;
    List<CollectionManage.Good> _goods = [];
    Routine? _tip;

    // ---- coming and going

    public override void Show()
    {
        NexoCloud.Instance.Statistics("Click_Show", 1);
        base.Show();
        notEnoughTip.Active = false;
        lastVisit.Value = Time.UtcDate.DayOfYear;
        DelayInvoke.delayDo(MainButtomButtonCtrl.Unlock, 0.4f, true);
        CheckCampaignBtnShow();
    }

    /// <summary>A new look was celebrated in front of it, with the same figure.</summary>
    public override void GainFocus()
    {
        base.GainFocus();
        CheckCampaignBtnShow();
    }

    public override void Hide()
    {
        base.Hide();
        MainScreen.instance?.activebtn?.CheckShow();
    }

    public void OnClickClose() => UIScreenController.Instance?.ClosePopup();

    // ---- the event

    /// <summary>Shows the event that runs, if there is one.</summary>
    public void CheckCampaignBtnShow()
    {
        _event = Campaigns.Event;
        openPanel.Active = _event != null;
        unOpenPanel.Active = _event == null;
        collectionId = _event?.cgId ?? -1;
        activityTimeTxt.Follow(_event, RestActivityDate, activityTimeSlider);
        if (_event == null)
        {
            var words = unOpenPanel.Find("Text")!.Get<LanguageLocal>()!;
            words.ReplaceText(words.languageKey = LocalDB.HasNetwork ? "Event_None" : "Tip_NetError", "");
            return;
        }
        var kind = CollectionKind.All[collectionId];
        title.ReplaceText(title.languageKey = kind.Title, "");
        (collectionIcon.Sprite, activityBg.Sprite) = (kind.Icon, kind.Scenery);
        if (_event.Picture != "") LoadImage(_event.Picture);
        for (int i = 0; i < weather.Count; i++) weather[i].Object.Active = i == collectionId;
        _goods = _event.goods.FindAll(IsKnown);
        RefreshActivityItemInfo();
        UpdateTopNum();
        var look = _goods.Select(static good => ActivityItem.LookOf(good.id)).FirstOrDefault(static look => look != null);
        figure.Object.Active = look != null;
        if (look != null) UIModelController.Instance?.ShowUnLockChar(look.characterType, look.characterThemIndex, figure);
    }

    /// <summary>An event may bring a picture of its own; until it is here, that of its kind is seen.</summary>
    public void LoadImage(string address)
    {
        var shown = _event;
        AsyncImageDownload.Instance.DownloadImage(address, (_, picture) =>
        {
            if (picture != null && _event == shown) activityBg.Sprite = new(picture);
        }, (int)EventScenery.Width, (int)EventScenery.Height);
    }

    /// <summary>What has no price or is unknown to this version of the game is left out.</summary>
    bool IsKnown(CollectionManage.Good good)
    {
        if (GetGoodCollectionPrice(good.id) > 0 && GlobalData.Instance.GetGoodsDataById(good.id, good.number).goodsNum > 0) return true;
        GlobalInit.LogError($"The event offers goods {good.id}, which nobody can have.");
        return false;
    }

    public void RefreshActivityItemInfo()
    {
        for (int i = 0; i < activityItems.Count; i++)
        {
            activityItems[i].Object.Active = i < _goods.Count;
            if (i < _goods.Count) activityItems[i].SetActivityItemInfo(_goods[i], collectionId);
        }
    }

    public int GetGoodCollectionPrice(int goodId) => collectionGoodPrice.Find(row => row.goodId == goodId).price;
    public string? GetGoodCollectionLanguageKey(int goodId) => collectionGoodPrice.Find(row => row.goodId == goodId).goodLanguageKey;

    public void UpdateTopNum()
    {
        FreshCoin();
        if (collectionId >= 0) collectionAmount.Show(LocalDB.CollectionItems[collectionId]);
    }

    public void ShowNotEnoughTip()
    {
        _tip?.Stop();
        notEnoughTip.Active = false;
        notEnoughTip.Active = true;
        _tip = StartRoutine(DelayInvoke.startIgnoreTimeScale(() => notEnoughTip.Active = false, SecondsOfTip));
    }

    /// <summary>It is over: the rest of the items goes, and perhaps the next event comes.</summary>
    public void RestActivityDate()
    {
        Campaigns.ClearItems();
        CheckCampaignBtnShow();
        Campaigns.Renew(() =>
        {
            if (hasFocus) CheckCampaignBtnShow();
        });
    }
}
