namespace LarderLane;

/// <summary>From the touch on the box to the sum of all it held.</summary>
partial class OpenSymbolCardPopUp
{
    const int GuidedBuildIngredients = 3;
    const float SumHeight = 60, TurnsAt = 0.6f;

    public void PlayCardBagAnim(OpenCardPopup.CardBagState state, bool skipToLastFrame, bool startAtFirstFrame, bool enable) =>
        OpenCardPopup.PlayBox(Stage.Animator, canspeedupAnimatorlist, state, skipToLastFrame, startAtFirstFrame, enable);

    public void OnCardBagShowComplete()
    {
        FastBtn.Active = openCardBtn.Active = true;
        openArea.Show();
        PlayCardBagAnim(OpenCardPopup.CardBagState.TipOpen, false, false, true);
    }

    /// <summary>The lid is open: light comes before the card.</summary>
    public void OnCardStackStartShow() => Stage.Announce(_quality);

    public void StartOpenCardBag()
    {
        if (isInMoveCard || openIndex > _firstStep) return;
        PlayCardBagAnim(OpenCardPopup.CardBagState.Open, false, true, true);
        openCardBtn.Active = false;
        openArea.Hide();
        XAudioPlayer.Instance.playSound("box_into");
        StartRoutine(RevealCard(false));
    }

    // ---- a card

    /// <summary>Draws and hands out at once; what follows only shows it.</summary>
    IEnumerator RevealCard(bool isFast)
    {
        isInMoveCard = true;
        if (!isFast && cardTransform.Active) yield return PutAway();
        (curSymbolType, curRewardNum) = (SymbolType.None, 0);
        cardTransform.Active = false;
        UpdateNums();
        Panels.Show(null);
        if (openIndex + 1 > openCount)
        {
            isInMoveCard = false;
            yield break;
        }
        bool isDrawn = Draw();
        var item = isDrawn && openIndex <= openSymbolCardItems.Count ? openSymbolCardItems[openIndex - 1].Object : null;
        item?.SetActive(isFast);
        ShowCount(!isFast);
        if (isDrawn && !isFast)
        {
            _pace = 1;
            Place(0);
            cardTransform.Active = hurryArea.Active = true;
            for (float way = 0; way < 1;)
            {
                yield return null;
                float before = way;
                way += Time.Delta * cardMoveSpeed * _pace;
                if (before < TurnsAt && way >= TurnsAt) TreasureStage.Flip();
                Place(way);
            }
            TreasureStage.Ring(curCardType);
            item?.SetActive(true);
            UpdateNums();
            if (curCardType == CardType.CharSymbol)
                for (float way = 0; way < 1; way += Time.Delta * cardMoveSpeed * _pace) yield return null;
        }
        hurryArea.Active = false;
        FastBtn.Active = !isFast && openIndex < openCount;
        GetNextBtn.Active = !isFast;
        var next = GetNextBtn.GetInChildren<LanguageLocal>()!;
        next.ReplaceText(next.languageKey = openIndex < openCount ? "Box_NextCard" : "Level_Next", "");
        isInMoveCard = false;
    }

    bool Draw()
    {
        int step = openIndex++;
        Remember();
        if (XGlobal.instance.OpenSymbolBoxBag(curCardBagType, step) is not { } entry) return false;
        curCardType = entry.cardType;
        curSymbolType = entry.characterSymbolType;
        curRewardNum = curCardType == CardType.BuildIngredient && !Opens.Building ? GuidedBuildIngredients
            : Rng.Range(entry.getMin, entry.getMax + 1);
        if (curCardType == CardType.CharSymbol && curSymbolType == SymbolType.None) GlobalInit.LogError("SymbolType is Null !!!");
        Grant(curCardType, curSymbolType, curRewardNum);
        bool isFromSlot = curCardBagType is CardBagType.BoxBagNormal or CardBagType.BoxBagRare;
        if (curCardType == CardType.Coin) NexoCloud.Instance.Report(isFromSlot ? "CoinGet_BoxLineup" : "CoinGet_chip", curRewardNum);
        LocalDB.UpdateCardBagCount(curCardBagType, -1, true);
        TreasureStage.Hush();
        PlayerInfo.Instance.Save();
        Print();
        if (step < openSymbolCardItems.Count) openSymbolCardItems[step].ShowCardItem(curCardType, curSymbolType, curRewardNum);
        return true;
    }

    public static void Grant(CardType kind, SymbolType shard, int amount)
    {
        switch (kind)
        {
            case CardType.Gem: PlayerInfo.Instance.amountOfKeys += amount; break;
            case CardType.Coin: PlayerInfo.Instance.amountOfCoins += amount; break;
            case CardType.CharSymbol when shard == SymbolType.B_dianwan: LocalDB.UpdateCharCollectNumnew(CharacterType.Bexel, 1, amount); break;
            case CardType.CharSymbol when shard == SymbolType.Q_jianke: LocalDB.UpdateCharCollectNumnew(CharacterType.Quillo, 5, amount); break;
            case CardType.CharSymbol when shard != SymbolType.None: PlayerInfo.Instance.CollectSymbol(shard, amount); break;
            case CardType.BuildIngredient: LocalDB.UpdateBuildIngredientCount(amount); break;
            case CardType.HeadSprint: LocalDB.UpdateHeadSprintCount(amount); break;
            case CardType.HeadMultiple: LocalDB.UpdateHeadMultipleCount(amount); break;
            case CardType.HeadCoinToBag: LocalDB.UpdateCoinToBagCount(amount); break;
        }
    }

    /// <summary>The big card, and the light that says how rare it is.</summary>
    void Print()
    {
        var card = new Card { type = curCardType, characterSymbolType = curSymbolType, rewardNum = curRewardNum };
        var (thing, tone) = CardStackItem.LookOf(card);
        Body.Print(thing, tone, card.quality);
        _quality = card.quality;
        Panels.Show(curCardType);
        rewardNum.SetNumber(curRewardNum, "x");
        if (curCardType != CardType.CharSymbol) return;
        WriteName(symbolCharNickName.Get<LanguageLocal>()!, curSymbolType);
    }

    /// <summary>Of two looks a box gives pieces of a puzzle instead of cards.</summary>
    public static void WriteName(LanguageLocal label, SymbolType shard) => label.ReplaceText(label.languageKey = shard switch
    {
        SymbolType.Q_jianke => "CharChange_1",
        SymbolType.B_dianwan => "CharChange_2",
        _ => GlobalData.Instance.GetCharacterSymbolData(shard)?.LanguageKey_Title ?? "",
    }, "");

    /// <summary>Puts the big card on its way out of the box: it turns its front to the eye on the last third.</summary>
    void Place(float way)
    {
        const float nearer = -320;
        float share = cardMoveCurve.Evaluate(Maths.Clamp01(way)), size = Maths.LerpUnclamped(CtlCardMove.X, CtlCardMove.Y, share);
        cardTransform.LocalPosition = new(0, Maths.LerpUnclamped(CtlCardMove.Z, CtlCardMove.W, share), nearer * Maths.Clamp01(share * 1.6f - 0.5f));
        cardTransform.LocalScale = new(size);
        Body.Turned = Maths.Clamp01((way - 0.5f) / 0.5f);
        bool isSeen = way > 0.9f;
        Panels.Object.Active = rewardNum.Object.Active = isSeen;
    }

    /// <summary>The big card flies to the small ones above it.</summary>
    IEnumerator PutAway()
    {
        const float seconds = 0.15f;
        Panels.Object.Active = rewardNum.Object.Active = GetNextBtn.Active = false;
        var from = cardTransform.LocalPosition;
        for (float time = 0; cardTransform.Active && time < seconds; time += Time.Delta)
        {
            float share = time / seconds;
            cardTransform.LocalPosition = Maths.Lerp(from, itemRow.LocalPosition, share * share);
            cardTransform.LocalScale = new(Maths.Lerp(1, 0.2f, share));
            yield return null;
        }
        cardTransform.Active = false;
    }

    // ---- hurrying

    public void OnHurry()
    {
        _pace = OpenCardPopup.HurriedSpeed;
        foreach (var animator in canspeedupAnimatorlist) animator.Speed = _pace;
    }

    public void OnClickGetNextCard()
    {
        LocalDB.AdvanceFunnel(6, 23, 24);
        if (isInMoveCard) return;
        isInMoveCard = true;
        UpdateNums();
        if (openIndex < openCount)
        {
            PlayCardBagAnim(OpenCardPopup.CardBagState.KeepOpen, false, true, true);
            StartRoutine(RevealCard(false));
            return;
        }
        StartRoutine(PutAway());
        FastBtn.Active = false;
        ShowCount(false);
        OpenCardPopup.EndHurry(canspeedupAnimatorlist);
        PlayCardBagAnim(OpenCardPopup.CardBagState.Close, false, false, true);
        StartRoutine(DelayInvoke.startIgnoreTimeScale(ShowSum, SecondsToSum));
    }

    public void FastGetReward()
    {
        LocalDB.AdvanceFunnel(6, 23, 24);
        if (isInMoveCard) return;
        foreach (var thing in (ReadOnlySpan<SceneObject>)[FastBtn, openCardBtn, GetNextBtn]) thing.Active = false;
        openArea.Hide();
        for (int left = openCount - openIndex; left > 0; left--) StartRoutine(RevealCard(true));
        OpenCardPopup.EndHurry(canspeedupAnimatorlist);
        PlayCardBagAnim(OpenCardPopup.CardBagState.Close, false, false, true);
        isInMoveCard = true;
        openIndex = openCount;
        ShowCount(false);
        UpdateNums();
        StartRoutine(DelayInvoke.startIgnoreTimeScale(() =>
        {
            Stage.Events.CloseBoxLoop();
            ShowSum();
        }, SecondsToFastSum));
    }

    /// <summary>Everything that the box has given, side by side.</summary>
    void ShowSum()
    {
        LocalDB.AdvanceFunnel(6, 24, 25);
        Panels.Object.Active = rewardNum.Object.Active = false;
        cardTransform.Active = GetNextBtn.Active = FastBtn.Active = false;
        Stage.Animator.Object.Active = false;
        Stage.Announce(null);
        Stage.LightFrom(SumHeight);
        Tween.Move(itemRow, new(0, SumHeight, 0), 0.45f, Easing.OutBack, true);
        Tween.Scale(itemRow, new(1.15f), 0.45f, Easing.OutBack, true);
        XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_character_prop_levelup));
        rewardSumPanel.Active = CloseBtn.Active = true;
        doubleBtn.Active = LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);
    }

    /// <summary>Once a box, for a video.</summary>
    public void GetDoubleReward() => XGlobal.instance.ShowRewardAd(() =>
    {
        doubleBtn.Active = false;
        for (int i = 0; i < openCount && i < openSymbolCardItems.Count; i++)
            if (openSymbolCardItems[i].Object.Active) openSymbolCardItems[i].ResetSymbolSliderValue(2);
        UpdateNums();
    });
}
