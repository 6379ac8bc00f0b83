namespace LarderLane;

/// <summary>From the tap on the bag to the last card.</summary>
partial class OpenCardPopup
{
    public const float HurriedSpeed = 3;

    /// <summary>The sound of bags takes a run-up before they land; as a share of the clip.</summary>
    const float BeforeFall = -0.25f;

    readonly List<CardStackItem> cardStackList = [];
    readonly List<StateAnimator> canspeedupAnimatorlist = [];
    int curShowStackItemIdx;
    bool _isRevealed;
    double _lastSkip;

    /// <summary>Read by the card stacks.</summary>
    public float skipSpeed { get; private set; } = 1;
    public int cardStackShowCompleteAtCardItemCoutLeft = 4;

    public int CardStackCount => cardStackList.Count;
    public List<CardStackItem> GetCardStackItemList() => cardStackList;

    /// <summary>The bag has landed and waits for a tap.</summary>
    public void OnCardBagShowComplete()
    {
        dragOpenArea.Show();
        startOpenBtn.Active = true;
        PlayCardBagAnim(CardBagState.TipOpen, false, false, true);
    }

    public void PlayCardBagAnim(CardBagState state, bool skipToLastFrame, bool startAtFirstFrame, bool setAnimEnable) =>
        PlayBox(cardBagAnim, canspeedupAnimatorlist, state, skipToLastFrame, startAtFirstFrame, setAnimEnable, BeforeFall);

    /// <summary>Bags and boxes move alike.</summary>
    public static void PlayBox(StateAnimator box, List<StateAnimator> hurried, CardBagState state, bool skipToLastFrame, bool startAtFirstFrame,
        bool enable, float beforeFall = 0)
    {
        box.Enabled = enable;
        if (state == CardBagState.Show)
        {
            box.Object.Active = false;
            box.Object.Active = true;
        }
        box.SetInteger("State", (int)state);
        float start = 0;
        if (state == CardBagState.Show)
        {
            box.Play(nameof(CardBagState.Show), start = beforeFall);
            box.Update(0);
        }
        if (skipToLastFrame)
        {
            box.Update(0);
            box.Play(box.CurrentState.Name, 1);
            box.Update(0);
            box.Enabled = false;
        }
        else if (startAtFirstFrame)
        {
            box.Update(0);
            if (state is CardBagState.Open or CardBagState.KeepOpen) hurried.Add(box);
            box.Play(box.CurrentState.Name, start);
        }
    }

    /// <summary>Whoever leaves meanwhile isn't followed by what should have come.</summary>
    void After(float seconds, Action action) => StartRoutine(DelayInvoke.start(action, seconds));

    // ---- opening

    public void OnStartOpen() => StartOpenCardBag();

    /// <summary>Takes every owned bag of this kind and size, and hands out what is in them before anything is shown.</summary>
    public void StartOpenCardBag()
    {
        if (cardBagOpening) return;
        curReadyCardBagCount = Math.Max(1, Owned);
        GlobalInit.LogError("Open Card Bag Count :: " + curReadyCardBagCount);
        LocalDB.UpdateCardBagCount(Bag.Kind, -curReadyCardBagCount, !IsPack);
        startOpenBtn.Active = false;
        dragOpenArea.Hide();
        cardBagOpening = true;
        _isRevealed = false;
        curShowStackItemIdx = 0;
        tapSkipObj.Active = openingMaskBtn.Active = true;
        BagRequest.Clear();
        GuidedPath.Did(Deed.OpenedBag);       // stored together with what the bag holds
        var (gems, coins) = DrawCards();
        PlayCardBagAnim(CardBagState.Open, false, true, true);
        XAudioPlayer.Instance.playSound("box_into");
        Report(gems, coins);
        ChooseButtons();
    }

    (int Gems, int Coins) DrawCards()
    {
        int gems = 0, coins = 0, promised = Bag.Size >= PackSize ? Rng.Range(0, Bag.Size) : -1;
        for (int i = 0; i < Bag.Size * curReadyCardBagCount; i++)
        {
            var card = XGlobal.instance.OpenCardBag(Bag.Kind, i == promised);
            if (card == null) continue;
            XGlobal.instance.ReceiveCardReward(card);
            if (card.type == CardType.Gem) gems += card.rewardNum;
            if (card.type == CardType.Coin) coins += card.rewardNum;
            var stack = ObjectManager.Instance.GetObjectFromPool(XGlobal.XReadOnly.CARD_STACK_POOL_NAME, originCardStackItem, false,
                CardStackItem.StacksInPool)!;
            stack.SetParent(cardStackPanel, false);
            (stack.LocalScale, stack.LocalAngles) = (Vector3.One, Vector3.Zero);
            ((RectTransform)stack.Transform).AnchoredPosition = new(0, -1000);
            var item = stack.Get<CardStackItem>()!;
            cardStackList.Add(item);
            item.UpdateData(card, cardStackList.Count - 1);
        }
        TreasureStage.Hush();
        PlayerInfo.Instance.Save();
        return (gems, coins);
    }

    void RecycleStacks()
    {
        foreach (var stack in cardStackList) ObjectManager.Instance.ReturnObjectToPool(stack.RecycleCardItems());
        cardStackList.Clear();
    }

    void Report(int gems, int coins)
    {
        string from = Bag.Kind == CardBagType.VideoBag ? "shop" : "game";
        if (coins > 0) NexoCloud.Instance.Statistics($"CoinGet_{from}_Card", coins);
        if (gems > 0) NexoCloud.Instance.Statistics($"GemGet_{from}_Card", gems);
    }

    // ---- one stack after the other

    /// <summary>Lets the next stack come out of the bag.</summary>
    public void OnCardStackStartShow()
    {
        if (curShowStackItemIdx >= CardStackCount)
        {
            SetOpenCompleteState();
            return;
        }
        var stack = cardStackList[curShowStackItemIdx];
        Stage.Announce(stack.Card.quality);
        stack.StartShow(() =>
        {
            curShowStackItemIdx++;
            if (curShowStackItemIdx < CardStackCount) PlayCardBagAnim(CardBagState.KeepOpen, false, true, true);
            else SetOpenCompleteState();
        });
        if (curShowStackItemIdx < CardStackCount - 1) return;
        tapSkipObj.Active = false;
        After(1, SetOpenCompleteState);
    }

    /// <summary>Makes room for the stack behind this one.</summary>
    public void MoveCardStackLeft(int index)
    {
        if (index >= CardStackCount) SetOpenCompleteState();
        else if (index >= 0)
        {
            cardStackList[index].MoveToLeft(true);
            if (index > 0) After(cardStackList[index].moveLeftTime / 2, () => Put(index - 1));
        }

        void Put(int away)
        {
            if (cardBagOpening && away < CardStackCount) cardStackList[away].Object.Active = false;
        }
    }

    /// <summary>A click hurries the present stack, one more shows everything; also when the next stack has just begun.</summary>
    public void OnSkipOpen()
    {
        const double secondsOfDoubleClick = 0.6;
        bool isAgain = Time.RealNow - _lastSkip < secondsOfDoubleClick;
        _lastSkip = Time.RealNow;
        if (isAgain || skipSpeed == HurriedSpeed)
        {
            for (; curShowStackItemIdx < CardStackCount; curShowStackItemIdx++) cardStackList[curShowStackItemIdx].SkipShow();
            SetOpenCompleteState();
            return;
        }
        skipSpeed = HurriedSpeed;
        foreach (var animator in canspeedupAnimatorlist) animator.Speed = HurriedSpeed;
    }

    public void AddToHurry(StateAnimator animator) => canspeedupAnimatorlist.Add(animator);

    public void EndHurry()
    {
        EndHurry(canspeedupAnimatorlist);
        skipSpeed = 1;
    }

    public static void EndHurry(List<StateAnimator> hurried)
    {
        foreach (var animator in hurried) animator.Speed = 1;
        hurried.Clear();
    }

    // ---- the end

    /// <summary>The empty bag goes, and the cards can be looked at again. The last stack says so twice.</summary>
    void SetOpenCompleteState()
    {
        if (_isRevealed) return;
        _isRevealed = true;
        tapSkipObj.Active = openingMaskBtn.Active = false;
        EndHurry();
        PlayCardBagAnim(CardBagState.Close, false, false, true);
        UpdateNums();
        After(1, () =>
        {
            draggableCardStackPanel.Show();
            BtnGroup.Object.Active = true;
            ShowPlus();
            btnGameoverClose.Active = btnOverCloseShow;
            BtnGroup.Play(ButtonsShow);
            After(1, () => cardBagOpening = false);
        });
    }
}
