namespace LarderLane;

/// <summary>For some days the player can run as someone whom he hasn't got, for a video a run. Ten of them, and he stays.</summary>
public sealed partial class Trypopup : UIBaseScreen
{
    const int VideosToKeep = 10;
    const float SecondsBetweenLooks = 30;

    static readonly Stored<int> watched = new("timesForUnlock");

    /// <summary>What somebody costs who can be tried.</summary>
    public readonly record struct TryCharacterUnlockCondition(int characterId, int needNum, wayforunlock goodsId);

    public List<TryCharacterUnlockCondition> tryCharacterUnlockList = [];
    public CharacterType trycharacter;
    public int tryindex, curid, timesForUnlock = VideosToKeep;
    public string trytimesdescription = "Try_Times";
    public SceneObject Save = null!, buyButton = null!;
    public Text activityTimeTxt = null!, abilitytext = null!, trytext = null!, characterName = null!;
    public Gauge progress = null!;
    public PriceTag price = null!;
    public EnoughCards enoughCards = null!;

    double _nextLook;

    /// <summary>He stays the same while this is open.</summary>
    CollectionManage.Pack? Pack;

    public override void Show()
    {
        base.Show();
        Pack = Campaigns.Guest;
        curid = Pack?.GetTryRoleId() ?? 0;
        var who = UIModelController.GetCharByIdx(curid);
        (trycharacter, tryindex) = ((CharacterType)who.X, (int)who.Y);
        UIModelController.Instance?.ShowUnLockChar(trycharacter, tryindex, UITypeName.TryPopup);
        initall();
        ShowTime();
        if (LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) NexoCloud.Instance.Report("Video_TryVideo_Show");
    }

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance?.SeeOffUnLockChar();
    }

    protected override void Update()
    {
        if (Time.RealNow >= _nextLook) ShowTime();
    }

    void ShowTime()
    {
        _nextLook = Time.RealNow + SecondsBetweenLooks;
        int hours = Pack is { } pack ? (int)Campaigns.TimeLeft(pack).TotalHours : 0;
        activityTimeTxt.Value = Measures.DaysAndHours(hours == 0 ? 1 : hours);
    }

    public void initall()
    {
        characterName.Value = GlobalData.Instance.GetNickName(trycharacter, tryindex) ?? "";
        var revive = PlayerInfo.Instance.GetAbilities(trycharacter, tryindex, CharacterAbility.AutoRevive);
        Save.Active = revive != null;
        if (revive != null) abilitytext.Get<LanguageLocal>()!.ReplaceText(revive.description, revive.value.ToString());
        buyButton.Active = PriceNow != null && tryindex > 0;
        if (PriceNow is { } shown) price.Show(MoneyOf(shown), shown.needNum);
        enoughCards.Show(trycharacter, tryindex);
        timesForUnlock = VideosToKeep - (Pack is { } pack ? watched[pack.cgId].Value : 0);
        trytext.Get<LanguageLocal>()!.ReplaceText(trytimesdescription, timesForUnlock.ToString());
        progress.Show(VideosToKeep - timesForUnlock, VideosToKeep);
    }

    TryCharacterUnlockCondition? PriceNow =>
        tryCharacterUnlockList.FindIndex(row => row.characterId == curid) is >= 0 and var i ? tryCharacterUnlockList[i] : null;
    static PriceType MoneyOf(TryCharacterUnlockCondition row) => row.goodsId == wayforunlock.gem ? PriceType.gems : PriceType.coins;

    public void OnTryPlay()
    {
        NexoCloud.Instance.Report("Video_TryVideo_Click");
        XGlobal.instance.ShowRewardAd(() =>
        {
            if (PopUpCheckOut.isCheckOutTryPop) PopUpCheckOut.canPopUpTry += 2;
            OnClose();
            if (Pack is not { } pack) return;
            int times = ++watched[pack.cgId].Value;
            if (times == VideosToKeep) Keep();
            else Game.StartTrial(trycharacter, tryindex);
        });
    }

    public void OnClickBuy()
    {
        if (tryindex == 0 || PriceNow is not { } row) return;
        if (PlayerInfo.Instance.IsThemeUnlockedForCharacter(trycharacter, tryindex))
        {
            GlobalInit.Log("该皮肤已经解锁过了！");
            return;
        }
        if (!XGlobal.PayForCharacter(MoneyOf(row), row.needNum)) return;
        OnClose();
        Keep();
    }

    void Keep()
    {
        Unlocking.Grant(trycharacter, tryindex);
        Unlocking.Celebrate(trycharacter, tryindex);
    }

    public override void OnBack() => OnClose();

    public void OnClose()
    {
        UIScreenController.Instance?.ClosePopup();
        PopUpCheckOut.isCheckOutTryPop = false;
    }
}
