using static LarderLane.DinnerScreen;

namespace LarderLane;

/// <summary>
/// A plate of the dinner table. A dish cooks under the cover by the clock; then the cover opens, and the dish can be dragged into a mouth.
/// The plate keeps what it holds in the store, so it goes on while the table is closed and after a restart.
/// </summary>
public abstract class ServingPlate : Component
{
    /// <summary>The animator shows one thing more than there are states: a dish is being served.</summary>
    const int Serving = 5;
    const float SecondsToServe = 0.8f, SecondsToClear = 0.5f;

    /// <summary>The cover, and the hand that shows where the dish goes.</summary>
    public StateAnimator? plateAnim, eatTipAnim;

    /// <summary>How to be ready at once; shown while the plate cooks.</summary>
    public SceneObject? eatBtn;

    /// <summary>Leads from the empty plate to the recipe book.</summary>
    public SceneObject? orderBtn;
    public Image? foodImg;
    public FoodDragHandler? foodDragger;
    public ServedDish? dish;
    public Text? cookingTime;
    public PriceTag? speedupPrice;

    /// <summary>Gems to finish cooking now.</summary>
    public int SpeedupCooking = 2;
    int _usualSpeedup;

    public int totalCookSeconds;
    public float remainCookSeconds;
    public OrderStatusType orderFoodType;

    /// <summary>What waits to open or to clear the plate. Only the latest may come true.</summary>
    Routine? _next;

    /// <summary>A dish is on its way to the plate, whatever opens or closes over the table meanwhile.</summary>
    Routine? _serving;

    protected abstract bool IsGold { get; }
    public abstract PlateState State { get; set; }

    public Food? Dish => Kitchen.DishOn(IsGold);
    public bool HoldsMeal => HoldsMealAt(State);
    static bool HoldsMealAt(PlateState state) => state is PlateState.CookFinish or PlateState.Open;
    protected static DinnerScreen? Table => instace;

    protected override void Awake() => _usualSpeedup = SpeedupCooking;

    // ---- states

    public virtual void UpdateUIState(PlateState state, bool skipToLast)
    {
        _next?.Stop();
        if (plateAnim != null) plateAnim.Enabled = true;
        foodDragger?.UpdateDragReady(state == PlateState.Open);
        eatBtn?.SetActive(state == PlateState.Cooking);
        orderBtn?.SetActive(state == PlateState.None && _serving == null);
        if (state != PlateState.Close) dish?.Show(HoldsMealAt(state) ? Dish : null);
        SetPlateState(state, skipToLast);
        if (state == PlateState.Open)
        {
            if (IsGold) LocalDB.UpdatePlateOpened_Glod(true);
            else LocalDB.UpdatePlateOpened(true);
        }
        if (state == PlateState.Cooking && State != PlateState.Cooking) SpeedupCooking = _usualSpeedup;
        speedupPrice?.Show(PriceType.gems, SpeedupCooking);
        State = state;
        ShowHint();
        DinnerMissionController.instance?.CheckItemGuidShow(true);
        if (state == PlateState.Close) _next = DelayInvoke.delayDo(Clear, SecondsToClear, true);
        if (state != PlateState.CookFinish) return;
        if (!skipToLast) dish?.surprise?.Play();
        _next = DelayInvoke.delayDo(OnOpenPlate, plateAnim?.CurrentState.Length ?? 0, true);
    }

    public void SetPlateState(PlateState state, bool skipToLast)
    {
        plateAnim?.SetInteger("State", (int)state);
        plateAnim?.Update(0);
        if (skipToLast && plateAnim?.CurrentState is { } shown)
        {
            plateAnim.Play(shown.Name, 1);
            plateAnim.Update(0);
        }
    }

    /// <summary>A hand shows how to feed, on one plate at a time, until somebody does it.</summary>
    void ShowHint() => eatTipAnim?.Object.SetActive(
        State == PlateState.Open && !XGlobal.otherFoodFeed && (!IsGold || curPlateState != PlateState.Open));

    /// <summary>The meal is over; also at once, when nobody looks any more.</summary>
    public void Clear()
    {
        if (State == PlateState.Close) UpdateUIState(PlateState.None, false);
    }

    /// <summary>Finds out from the store what the plate holds, and says whether that is news. Nothing is shown of it yet but the dish.</summary>
    public virtual bool CheckData()
    {
        if (_serving != null || State == PlateState.CookFinish || Dish is not { } dish) return false;
        if (foodImg != null) foodImg.Sprite = dish.sprite;
        var before = State;
        State = Stored(before, IsGold);
        if (State == PlateState.Cooking) (totalCookSeconds, remainCookSeconds) = (dish.finishSecoinds, SecondsLeft(dish, IsGold));
        if (State == PlateState.Cooking && before != PlateState.Cooking) SpeedupCooking = _usualSpeedup;
        return State != before;
    }

    /// <summary>What a plate is doing by the store. A cover that opens just now goes on, and an empty plate tells nothing new.</summary>
    public static PlateState Stored(PlateState now, bool gold)
    {
        if (now == PlateState.CookFinish || Kitchen.DishOn(gold) is not { } dish) return now;
        if (gold ? LocalDB.GetPlateOpend_Glod() : LocalDB.GetPlateOpend()) return PlateState.Open;
        return SecondsLeft(dish, gold) > 0 ? PlateState.Cooking : PlateState.CookFinish;
    }

    static long SecondsLeft(Food dish, bool gold) =>
        dish.finishSecoinds - LocalDB.GetCurTimeSeconds() + (gold ? LocalDB.GetCookFoodStartTime_Glod() : LocalDB.GetCookFoodStartTime());

    /// <summary>Something was ordered or became ready while a popup lay over the table.</summary>
    public void CatchUp()
    {
        if (CheckData()) UpdateUIState(State, false);
    }

    // ---- cooking

    public void StartCooking()
    {
        if (HoldsMeal || Dish is not { } dish) return;
        remainCookSeconds = totalCookSeconds = dish.finishSecoinds;
        UpdateUIState(PlateState.Cooking, false);
    }

    protected override void Update()
    {
        ShowHint();
        if (State != PlateState.Cooking) return;
        if (remainCookSeconds > 0) remainCookSeconds -= Time.RealDelta;
        if (cookingTime != null) CountdownLabel.Write(cookingTime, remainCookSeconds);
        if (remainCookSeconds > 0) return;
        SpeedupCooking = 0;
        XAudioPlayer.Instance.playSound("sfx_ui_timer_done");
        FinishCooking();
    }

    public virtual void FinishCooking()
    {
        UpdateUIState(PlateState.CookFinish, false);
        MsgFacade.sendMsg(MsgType.DinnerCookFinished, IsGold);
    }

    /// <summary>A dish comes straight from the kitchen, however long it would cook.</summary>
    public virtual void FinishDinnerMission()
    {
        _next?.Stop();
        orderBtn?.SetActive(false);
        if (foodImg != null) foodImg.Sprite = Dish?.sprite;
        plateAnim?.SetInteger("State", Serving);
        plateAnim?.Update(0);
        _serving?.Stop();
        _serving = DelayInvoke.delayDo(() =>
        {
            _serving = null;
            CheckData();
            FinishCooking();
        }, SecondsToServe, true);
    }

    /// <summary>The cover is off: a look at the dish, and everybody knows what the guest thinks of it.</summary>
    public virtual void OnOpenPlate()
    {
        if (State != PlateState.CookFinish) return;
        OpenOrderStatus();
        UpdateUIState(PlateState.Open, false);
    }

    public void ReadyEat() => UpdateUIState(PlateState.Open, false);

    // ---- paying for time

    public virtual void OnGemFinish() => FinishForGems(SpeedupCooking, "CookingFast", null);

    protected void FinishForGems(int price, string item, Action? then)
    {
        if (State != PlateState.Cooking) return;
        PlayerInfo.Instance.curSpend_itemName = item;
        XGlobal.instance.DoBuy(PriceType.gems, Math.Max(0, price), () =>
        {
            FinishCooking();
            then?.Invoke();
        }, null);
    }

    /// <summary>A video that ends too late gives nothing.</summary>
    public void OnVideoFinish()
    {
        if (State != PlateState.Cooking) return;
        string place = IsGold ? "Video_GoldPlate" : "Video_NormalPlate";
        LumoSdk.Instance.TrackEvent(place + "_Click");
        if (!LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) return;
        XGlobal.instance.ShowRewardAd(() =>
        {
            if (State == PlateState.Cooking)
            {
                FinishCooking();
                LocalDB.UpdateaddShowToGetRemoteConfig(
                    IsGold ? RemoteConfigVideoAndBilling.Video_GoldPlate_Enable : RemoteConfigVideoAndBilling.Video_NormalPlate_Enable);
            }
            LumoSdk.Instance.TrackEvent(place + "_Success");
        });
    }

    // ---- eating

    static CharEatingCtl? Guest => CharEatingManager.instance?.curEatCtrl;

    public void OpenOrderStatus()
    {
        orderFoodType = Rng.Range(0, 100) < 50 ? OrderStatusType.OrderBad : OrderStatusType.OrderGood;
        Guest?.PlayerNextStep(true, orderFoodType);
    }

    /// <summary>Favourites and horrors are known; anything else depends on the mood in which the guest saw it first.</summary>
    public void EatStart()
    {
        if (Dish is not { } dish) return;
        var guest = (CharacterType)PlayerInfo.Instance.currentCharacter;
        Guest?.PlayerNextStep(GlobalData.Instance.GetFoodLikeType(guest, dish.type)?.eatStatusType ?? (orderFoodType, Rng.Range(0, 100)) switch
        {
            (OrderStatusType.OrderBad, <= 32) => EatStatusType.TasteBad,
            (OrderStatusType.OrderBad, <= 65) => EatStatusType.TasteChewBad,
            (OrderStatusType.OrderBad, _) => EatStatusType.TasteVeryBad,
            (_, <= 32) => EatStatusType.TasteGood,
            (_, <= 65) => EatStatusType.TasteChewGood,
            _ => EatStatusType.TasteVeryGood,
        });
    }

    public virtual void EatSuccess()
    {
        var dish = Dish;                                // forgotten with the first bite
        UpdateUIState(PlateState.Close, false);
        if (IsGold) LocalDB.FoodEated_Glod();
        else LocalDB.FoodEated();
        Guest?.PlayerEatingEnd();
        if (dish != null) Table?.Celebrate(dish, foodImg?.Transform.Position ?? default);
    }

    public void EatFailed() => Guest?.PlayReset();

    /// <summary>Cards of a friend fly from the dish into the bag.</summary>
    public void PlayGetSymbolRewardEffect(SymbolType card)
    {
        if (foodImg == null || Table?.BagPostion is not { } bag) return;
        var icon = card == SymbolType.None ? fly_type.Q_Tovin : XGlobal.ConvertEnumType<fly_type>(card.ToString());
        CoinsAnimation.Play(icon, foodImg.Transform.Position, bag.Position);
    }
}
