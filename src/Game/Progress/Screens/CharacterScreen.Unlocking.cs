using static LarderLane.TheWayOfUnlockCharacter;

namespace LarderLane;

// What is known of the one who is shown, and how he joins the player.
public sealed partial class CharacterScreen
{
    public SceneObject maskGo = null!, Save = null!, TryPlayBtn = null!, selectBtn = null!, selectedBtn = null!, UnLockBtn = null!,
        ExchangeBtn = null!,
        LevelBtn = null!, PuzzleUnLockBtn = null!, BuyPanel = null!, CoinBuy = null!, GemBuy = null!, MoneyBuy = null!, collection_deer = null!,
        collection_diver = null!, collection_vampire = null!, puzzle_jianke = null!, puzzle_dianwan = null!;
    public Text abilitytext = null!, UnlockDescriptionText = null!, CollectionText = null!, LevelText = null!, PuzzleText = null!,
        PuzzleUnlockDescriptionText = null!, CoinText = null!, GemText = null!, MoneyText = null!;
    public EnoughCards enoughCards = null!;
    public int CurcharBillingId;

    UnlockCondition? Condition => PlayerInfo.Instance.GetUnlockConditionInfo(CurrentCharacterType, CurrentThemeIndex);
    bool IsOwned => PlayerInfo.Instance.IsThemeUnlockedForCharacter(CurrentCharacterType, CurrentThemeIndex);

    /// <summary>Brings someone onto the stage. If he has only waited for the player to be ready, he joins him now.</summary>
    public void InitCharacter(CharacterType character, int skin)
    {
        (CurrentCharacterType, CurrentThemeIndex) = (character, skin);
        _characterScreenManager.Show(character, skin);
        heads.Choose((int)character, false);
        UpdateCharacterState();
        SetCurrentCharacterNickName(character, skin);
        if (!IsOwned && Condition is { } waiting && JoinsNow(waiting)) Unlocking.Grant(character, skin);

        var player = PlayerInfo.Instance;
        bool isOwned = IsOwned, isChosen = player.currentCharacter == (int)character && player.currentThemeIndex == skin;
        maskGo.Active = !isOwned;
        var revive = player.GetAbilities(character, skin, CharacterAbility.AutoRevive);
        Save.Active = revive != null;
        if (revive != null) Write(abilitytext, revive.description, revive.value);
        foreach (var way in (ReadOnlySpan<SceneObject>)[TryPlayBtn, UnLockBtn, ExchangeBtn, LevelBtn, PuzzleUnLockBtn, BuyPanel])
            way.Active = false;
        selectedBtn.Active = isOwned && isChosen;
        selectBtn.Active = isOwned && !isChosen;
        if (!isOwned)
        {
            OfferTrial();
            if (Condition is { } condition) ShowWay(condition);
        }
        foreach (var cell in skillCell) cell.initSkillCelll();
        enoughCards.Show(character, skin);
        ShowRoster();
    }

    /// <summary>Cities, levels and puzzles unlock by themselves.</summary>
    bool JoinsNow(UnlockCondition condition)
    {
        switch (condition.way)
        {
            case >= CreateCity and <= CreateTheGreatWall when LocalDB.CityReward[CityOf(condition.way)]:
                GlobalInit.Log("按照建造自动解锁");
                return true;
            case PlayerLevel when XGlobal.instance.GetPlayerCurLevel() >= condition.num:
                GlobalInit.Log("按照等级自动解锁");
                return true;
            case puzzle when LocalDB.GetCharCollectNumnew(CurrentCharacterType, CurrentThemeIndex) >= condition.num:
                LocalDB.UpdateCharCollectNumnew(CurrentCharacterType, CurrentThemeIndex, -condition.num);
                GlobalInit.Log("按照碎片自动解锁");
                return true;
            default:
                return false;
        }
    }

    static CityTransitionType CityOf(TheWayOfUnlockCharacter way) => way switch
    {
        CreateWestWorld => CityTransitionType.WestCity_Enter,
        CreateWaterCity => CityTransitionType.WaterCity_Enter,
        CreateRuins => CityTransitionType.FallingCity_Enter,
        CreateTheGreatWall => CityTransitionType.WallCity_Enter,
        _ => CityTransitionType.MainCity_Enter,
    };

    void OfferTrial()
    {
        if (Campaigns.Guest is not { } pack || !pack.CheckTryRole()
            || UIModelController.GetCharByIdx(pack.GetTryRoleId()) != new Vector2((int)CurrentCharacterType, CurrentThemeIndex)) return;
        TryPlayBtn.Active = true;
        NexoCloud.Instance.Report("Video_CharVideo_Show");
    }

    void ShowWay(UnlockCondition condition)
    {
        switch (condition.way)
        {
            case <= Money:
                BuyPanel.Active = true;
                CoinBuy.Active = condition.way == TheWayOfUnlockCharacter.Coin;
                GemBuy.Active = condition.way == Diamond;
                MoneyBuy.Active = condition.way == Money;
                CoinText.SetNumber(condition.num);
                GemText.SetNumber(condition.num);
                if (condition.way != Money) break;
                CurcharBillingId = condition.num;
                var price = MoneyText.Get<BillingBtnitem>()!;
                price.BillingID = condition.num;
                price.InitShow();
                break;
            case <= Activity_deer:
                ExchangeBtn.Active = true;
                collection_deer.Active = condition.way == Activity_deer;
                collection_diver.Active = condition.way == Activity_diver;
                collection_vampire.Active = condition.way == Activity_vampire;
                CollectionText.Value = $"{LocalDB.CollectionItems[CollectionOf(condition.way)].Value}/{condition.num}";
                break;
            case <= CreateTheGreatWall:
                UnLockBtn.Active = true;
                Write(UnlockDescriptionText, condition.description);
                break;
            case PlayerLevel:
                LevelBtn.Active = true;
                LevelText.Value = $"{XGlobal.instance.GetPlayerCurLevel()}/{condition.num}";
                break;
            case puzzle:
                PuzzleUnLockBtn.Active = true;
                puzzle_jianke.Active = (CurrentCharacterType, CurrentThemeIndex) == (CharacterType.Quillo, 5);
                puzzle_dianwan.Active = (CurrentCharacterType, CurrentThemeIndex) == (CharacterType.Bexel, 1);
                PuzzleText.Value = $"{LocalDB.GetCharCollectNumnew(CurrentCharacterType, CurrentThemeIndex)}/{condition.num}";
                Write(PuzzleUnlockDescriptionText, condition.description);
                break;
        }
    }

    static int CollectionOf(TheWayOfUnlockCharacter way) => Activity_deer - way;

    static void Write(Text label, string key, object? value = null)
    {
        var binder = label.Get<LanguageLocal>()!;
        binder.languageKey = "";                        // filled in here, also after a change of language
        binder.ReplaceText(key, value?.ToString() ?? "");
    }

    // ---- the buttons

    /// <summary>Bought for coins, gems or money.</summary>
    public void OnClikUnLockCharacter()
    {
        if (Condition is not { } condition) return;
        if (condition.way == Money)
        {
            GlobalInit.Log("计费购买");
            XGlobal.instance.DoBilling(CurcharBillingId);
            return;
        }
        if (condition.way is not (TheWayOfUnlockCharacter.Coin or Diamond) || IsOwned) return;
        bool isForGems = condition.way == Diamond;
        GlobalInit.Log(isForGems ? "钻石购买" : "金币购买");
        if (!XGlobal.PayForCharacter(isForGems ? PriceType.gems : PriceType.coins, condition.num)) return;
        if (CurrentThemeIndex == 0) NexoCloud.Instance.RecordPoint(isForGems ? "GemCost_UnlockChar" : "CoinCost_UnlockChar", condition.num);
        Join();
    }

    /// <summary>Exchanged for what an event lets the player collect.</summary>
    public void OnClickUnCharacterByActivity()
    {
        if (Condition is not { way: >= Activity_vampire and <= Activity_deer } condition || IsOwned) return;
        var items = LocalDB.CollectionItems[CollectionOf(condition.way)];
        if (items.Value < condition.num)
        {
            GlobalInit.Log("收集物不足");
            UIScreenController.Instance?.PushPopup(nameof(UITypeName.ActivityPopUp));
            return;
        }
        items.Value -= condition.num;
        GlobalInit.Log("收集物解锁");
        Join();
    }

    void Join()
    {
        Unlocking.Grant(CurrentCharacterType, CurrentThemeIndex);
        Unlocking.Celebrate(CurrentCharacterType, CurrentThemeIndex);
        InitCharacter(CurrentCharacterType, CurrentThemeIndex);
    }

    /// <summary>The payment itself has given him to the player.</summary>
    void CelebratePurchase(int billingId)
    {
        var bought = XGlobal.SkinOf(billingId);
        if (bought is var (who, skin))
        {
            Unlocking.Celebrate(who, skin);
            InitCharacter(who, skin);
        }
        if (bought != null || billingId == XGlobal.XReadOnly.BuyBalckFriday) GainFocus();
    }
}
