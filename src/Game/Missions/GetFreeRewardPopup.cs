/*
 * Shows the reward that FreeRewardManager holds and hands it over at a press. Show copies the
 * offer into popupData and ShowRewardPanel lights the one icon that fits. GetBtnOnClick then pays,
 * lets the icon fly, calls back and closes, in that order, while CloseBtnOnClick leaves without
 * paying. The icons switched on by ShowRewardPanel are also read later, to choose the sound and
 * the flight, and Hide clears the offer.
 */
using static LarderLane.RewardType;

namespace LarderLane;

/// <summary>Hands over a single reward: pays it when it is taken, or only shows what has been paid.</summary>
public sealed partial class GetFreeRewardPopup : UIBaseScreen
{
    public SceneObject coinIcon = null!, keyIcon = null!, headstartIcon = null!, scoreboosterIcon = null!, dovrakIcon = null!, klemoIcon = null!;
    public SceneObject itemParent = null!, powerParent = null!, powerTip = null!, closeBtn = null!;
    public Text amountOfItemLbl = null!, amountOfPowerLbl = null!;
    public bool isRewardShowing;
    public FreeRewardPopupData? popupData;

    public override void Show()
    {
        base.Show();
        isRewardShowing = true;
        popupData = FreeRewardManager.Instance.GetRewardPopupData();
        closeBtn.Active = popupData is { useCloseBtn: true };
        if (popupData != null) ShowRewardPanel(popupData);
    }

    void ShowRewardPanel(FreeRewardPopupData reward)
    {
        var type = reward.rewardType;
        // Leans on the order of RewardType: whatever stands after klemoSymbol has no icon here,
        // and the panel stays as it was.
        if (type is notset or > klemoSymbol) return;
        // Items use the power panel with its tip and label; money uses the other panel.
        bool isItem = type is headstart2000 or scorebooster or dovrakSymbol or klemoSymbol;
        itemParent.Active = !isItem;
        powerParent.Active = powerTip.Active = isItem;
        coinIcon.Active = type is coins or viewcoins or doublecoins;
        keyIcon.Active = type is keys or viewkeys;
        headstartIcon.Active = type == headstart2000;
        scoreboosterIcon.Active = type == scorebooster;
        dovrakIcon.Active = type == dovrakSymbol;
        klemoIcon.Active = type == klemoSymbol;
        (isItem ? amountOfPowerLbl : amountOfItemLbl).SetNumber(reward.num, "X");
    }

    public void GetBtnOnClick()
    {
        // Show sets the flag and Hide drops it, so a press on a hidden popup does nothing.
        if (!isRewardShowing) return;
        if (popupData is { } reward)
        {
            // Pay adds to the player's amounts. A reward paid beforehand only rings, and only if
            // it is money.
            if (reward.payReward) Pay(reward);
            else if (itemParent.Active) TreasureStage.RingMoney(keyIcon.Active ? CardType.Gem : CardType.Coin);
            LetFly(reward);
            reward.getCallback?.Invoke();
        }
        UIScreenController.Instance?.ClosePopup();
    }

    static void Pay(FreeRewardPopupData reward)
    {
        var player = PlayerInfo.Instance;
        if (reward.startGame) UIScreenController.isGetBtnPressed = true;
        switch (reward.rewardType)
        {
            case coins or viewcoins: player.amountOfCoins += reward.num; break;
            case keys or viewkeys: player.amountOfKeys += reward.num; break;
            // Boosters are added only while CheckNetwork answers true; coins and gems do not ask.
            case headstart2000 when UIScreenController.CheckNetwork(): player.IncreaseUpgradeAmount(PropType.headstart2000, reward.num); break;
            case scorebooster when UIScreenController.CheckNetwork(): player.IncreaseUpgradeAmount(PropType.scorebooster, reward.num); break;
        }
    }

    void LetFly(FreeRewardPopupData reward)
    {
        // Only money flies, as the counters at the top show coins and gems.
        if (!itemParent.Active || UIScreenController.Instance is not { } screens) return;
        var (thing, id, icon, counter) = keyIcon.Active ? (fly_type.Gem, GoodsId.Gem, keyIcon, screens.GetTopUIGemTxt())
            : (fly_type.Coin, GoodsId.Coin, coinIcon, screens.GetTopUICoinTxt());
        // Purse.Await is called only when there is a counter to fly to. It gets the reward's full
        // number: for 5 gems, goods of 5 gems.
        if (counter != null)
            CoinsAnimation.Play(thing, icon.Position, counter.Transform.Position,
                backUpdateNum: Purse.Await(new GoodsData(GoodsType.Money, id, reward.num)));
    }

    public void CloseBtnOnClick()
    {
        if (!isRewardShowing) return;
        // The cross gives up the reward: neither Pay nor getCallback runs, but a run that was
        // waiting still starts.
        if (popupData is { startGame: true }) Game.Instance.StartGame();
        UIScreenController.Instance?.ClosePopup();
    }

    /// <summary>Escape means the cross; where there is none, the reward is taken.</summary>
    public override void OnBack()
    {
        if (closeBtn.Active) CloseBtnOnClick();
        else GetBtnOnClick();
    }

    public override void Hide()
    {
        isRewardShowing = false;
        popupData = null;
        base.Hide();
    }
}
