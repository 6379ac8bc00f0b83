namespace LarderLane;

/// <summary>
/// The cards of one drawn reward: a single one for money, else one for each piece. The stack's own clip brings it out of the bag; later
/// the same stack is a cell of the list in which all can be looked at again.
/// </summary>
public sealed class CardStackItem : Component
{
    public const int StacksInPool = 10;
    const int CardsInPool = 50;
    const string ShowState = "Show", ScrollState = "Scroll";

    // ---- set by the template

    public OpenCardPopup cardPopup = null!;
    public StateAnimator stackAnim = null!;
    public SceneObject originCardItem = null!, cardItemPanel = null!;
    public Text cardItemNumTxt = null!, unlockTip = null!;
    public LanguageLocal title = null!;
    public float moveLeftTime = 0.5f;
    public Vector2 stopedPos = new(0, 100), cardItemOffsetPos = new(1, -1);
    public Vector3 stopedAngle;
    public int maxOffsetCardItemCount = 5;

    Card cardData = null!;
    int idx, curShowCardItemIdx;
    bool showComplete, _opensSomething;
    Action? showCompleteAction;
    List<CardItem> cardItemList = [];
    float? currentAnimPosition;

    public Card Card => cardData;
    bool IsLast => idx + 1 == cardPopup.CardStackCount;

    /// <summary>How far its cards have been turned to their fronts.</summary>
    public float Turned
    {
        get => cardItemList.Count > 0 ? cardItemList[0].Body.Turned : 0;
        set
        {
            foreach (var card in cardItemList) card.Body.Turned = value;
        }
    }

    /// <summary>Enough for a pack of ten, before anybody taps.</summary>
    public void FillPools()
    {
        ObjectManager.Instance.InitPool(XGlobal.XReadOnly.CARD_STACK_POOL_NAME, Object, StacksInPool, PoolInflationType.INCREMENT);
        ObjectManager.Instance.InitPool(XGlobal.XReadOnly.CARD_ITEM_POOL_NAME, originCardItem, CardsInPool, PoolInflationType.INCREMENT);
    }

    public void UpdateData(Card card, int index)
    {
        stackAnim.Enabled = false;
        (cardData, idx, curShowCardItemIdx, currentAnimPosition) = (card, index, 0, null);
        Object.Active = false;
        RecycleCardItems();
        originCardItem.Active = false;
        var (thing, tone) = LookOf(card);
        for (int i = 0; i < (card.IsMoney ? 1 : card.rewardNum); i++)
        {
            var made = ObjectManager.Instance.GetObjectFromPool(XGlobal.XReadOnly.CARD_ITEM_POOL_NAME, originCardItem, false, CardsInPool)!;
            var item = made.Get<CardItem>()!;
            cardItemList.Add(item);
            made.SetParent(cardItemPanel, false);
            (made.LocalPosition, made.LocalScale, made.LocalAngles) = (Vector3.Zero, Vector3.One, Vector3.Zero);
            item.UpdateData(this, i);
            item.Body.Print(thing, tone, card.quality);
        }
        Turned = 0;
        cardItemNumTxt.Value = "";
        title.Object.Active = false;
        title.ReplaceText(title.languageKey = card.NameKey, "");
        unlockTip.Object.Parent!.Active = false;
        _opensSomething = Opens.Everything
            && (card.type == CardType.Ingredient ? LocalDB.IsHasFoodToCook(card) : LocalDB.IsHasCharacterToUnlocked(card));
        var hint = unlockTip.Get<LanguageLocal>()!;
        hint.ReplaceText(hint.languageKey = card.type == CardType.Ingredient ? "Card_Cook" : "Card_Unlock", "");
    }

    public static (Sprite? Thing, Tone Tone) LookOf(Card card)
    {
        var goods = XGlobal.ToGoods(card);
        var thing = card.type switch
        {
            CardType.Gem => GlobalData.Instance.cardRewardGemSprite,
            CardType.Coin => GlobalData.Instance.cardRewardCoinSprite,
            _ => XGlobal.GetGoodsSprite(goods.goodsType, goods.goodsId),
        };
        return (thing, GoodsCell.ToneOf(goods));
    }

    // ---- coming out of the bag

    public void StartShow(Action completed)
    {
        showComplete = false;
        showCompleteAction = completed;
        Object.Active = true;
        stackAnim.Speed = 1;
        stackAnim.Enabled = true;
        stackAnim.Play(ShowState);                              // it has perhaps come out of another bag before
        cardPopup.AddToHurry(stackAnim);
        if (IsLast) StartRoutine(DelayInvoke.start(() => stackAnim.Enabled = currentAnimPosition != null, 1));
    }

    public void OnTurn() => TreasureStage.Flip();

    /// <summary>The clip asks for this when the front can be seen.</summary>
    public void OnReadyShowNextCardStack()
    {
        ShowCount(cardData.IsMoney ? cardData.rewardNum : curShowCardItemIdx + 1);
        if (cardData.IsMoney || cardData.rewardNum < 2) CardItemShowComplete();
        else if (cardData.rewardNum == 2) StartRoutine(DelayInvoke.start(CardItemShowComplete, 0.2f));
        TreasureStage.Ring(cardData.type);
    }

    /// <summary>Lets the other cards of the stack follow the first.</summary>
    public void OnReadyShowCardItems()
    {
        if (cardData.IsMoney)
        {
            ShowCount(cardData.rewardNum);
            return;
        }
        if (cardData.rewardNum < 2) return;
        ShowCount(++curShowCardItemIdx);
        if (curShowCardItemIdx < cardItemList.Count) cardItemList[curShowCardItemIdx].StartShow();
        if (curShowCardItemIdx >= cardItemList.Count - cardPopup.cardStackShowCompleteAtCardItemCoutLeft) CardItemShowComplete();
    }

    public void OnMoveLastCardStackLeft() => cardPopup.MoveCardStackLeft(idx - 1);

    public void CardItemShowComplete()
    {
        showComplete = true;
        var action = showCompleteAction;
        showCompleteAction = null;
        action?.Invoke();
    }

    void ShowCount(int count)
    {
        cardItemNumTxt.SetNumber(count, "X ");
        title.Object.Active = true;
        unlockTip.Object.Parent!.Active = _opensSomething;
    }

    // ---- going aside

    public void MoveToLeft(bool tweens)
    {
        stackAnim.Enabled = false;
        var target = cardPopup.leftCardStackPos;
        if (tweens)
        {
            Tween.MoveTo(Object, target.Position, moveLeftTime, Easing.OutCubic);
            Tween.Scale(Object, target.LocalScale, moveLeftTime, Easing.OutCubic);
        }
        else (Object.Position, Object.LocalScale) = (target.Position, target.LocalScale);
        Tween.Rotate(Object, target.LocalAngles, moveLeftTime * 0.1f / cardPopup.skipSpeed);
    }

    /// <summary>Few stacks stand side by side: one glance shows them all.</summary>
    public void StandInRow(int count)
    {
        const float seconds = 0.35f, width = 704, height = 130;
        stackAnim.Enabled = false;
        Object.Active = true;
        Tween.Move(Object, new((idx - (count - 1) / 2f) * width / count, height, 0), seconds, Easing.OutCubic);
        Tween.Scale(Object, new(count == 2 ? 0.84f : 0.66f), seconds, Easing.OutCubic);
        Tween.Rotate(Object, default, seconds);
    }

    /// <summary>Everything at its final place at once.</summary>
    public void SkipShow()
    {
        stackAnim.Enabled = false;
        Object.Active = true;
        showCompleteAction = null;
        Turned = 1;
        ShowCount(cardData.rewardNum);
        if (IsLast) (Object.LocalPosition, Object.LocalScale, Object.LocalAngles) = (new(stopedPos, 0), Vector3.One, stopedAngle);
        else MoveToLeft(false);
        foreach (var card in cardItemList) card.SkipShow();
    }

    /// <summary>The cards below one of the stack look out a little.</summary>
    public void SetCardItemOffsetPos(int top)
    {
        for (int i = 0; i < top; i++)
            ((RectTransform)cardItemList[i].Transform).AnchoredPosition =
                cardItemList[i].GetCardStopedPos() + cardItemOffsetPos * Math.Min(maxOffsetCardItemCount, top - i);
    }

    public SceneObject RecycleCardItems()
    {
        foreach (var card in cardItemList) ObjectManager.Instance.ReturnObjectToPool(card.Object);
        cardItemList = [];
        return Object;
    }

    // ---- a cell of the list

    /// <summary>Shows the moment of the scroll clip that belongs to a place: 0.5 is the chosen one's.</summary>
    public void UpdatePosition(float position)
    {
        currentAnimPosition = position;
        if (!Object.IsActiveInHierarchy) return;
        stackAnim.Enabled = true;
        stackAnim.Play(ScrollState, position);
        stackAnim.Speed = 0;
    }

    protected override void OnEnable()
    {
        if (showComplete && currentAnimPosition is { } position) UpdatePosition(position);
    }
}
