/*
 * Turns an offer of a free reward into one FreeRewardPopupData and opens GetFreeRewardPopup. Each
 * SetFreeRewardType overload translates its own source (a reward type, a sign-in award or a wheel
 * prize) and passes the result to Offer. The popup fetches it through GetRewardPopupData when it
 * is shown. There is room for one offer, so a later one replaces the earlier.
 */
using static LarderLane.RewardType;

namespace LarderLane;

/// <summary>Prepares a single free reward and opens the popup that hands it over.</summary>
public sealed class FreeRewardManager : Component
{
    public static FreeRewardManager? _instance;
    public FreeRewardPopupData? _popupData;

    public static FreeRewardManager Instance => _instance ??= Kept.Make<FreeRewardManager>("FreeRewardManager");

    public FreeRewardPopupData? GetRewardPopupData() => _popupData;

    /// <summary>The usual amount.</summary>
    public void SetFreeRewardType(RewardType type, Action? taken)
    {
        // Views are not money here: viewcoins and viewkeys get no cross, so Escape takes the
        // reward. A run's booster gets the cross, and closing with it starts the run.
        bool isMoney = type is coins or keys, isForRun = type is headstart2000 or scorebooster;
        int amount = type switch
        {
            coins or viewcoins => UIPosScalesAndNGUIAtlas.Instance.freeViewCoinReward,
            keys or viewkeys => UIPosScalesAndNGUIAtlas.Instance.freeViewGemReward,
            doublecoins => GameStats.Instance.coins,
            _ => isForRun ? 1 : 0,
        };
        // Describe has no text for doublecoins, so it is described as coins: 120 gives "120 Coins
        // Reward".
        Offer(new()
        {
            rewardType = type, num = amount, popupDescription = isForRun ? $"1 {type} Reward" : Describe(type == doublecoins ? coins : type, amount),
            getCallback = taken, payReward = true, showAd = isMoney, startGame = isForRun, useCloseBtn = isMoney || isForRun,
        });
    }

    public void SetFreeRewardType(RewardType type, int amount, Action? taken)
    {
        // These are the kinds for which Describe has no text.
        if (type is doublecoins or dovrakSymbol or klemoSymbol or notset) amount = 0;
        Offer(new() { rewardType = type, num = amount, popupDescription = Describe(type, amount), getCallback = taken, payReward = true });
    }

    public void SetFreeRewardType(DailyLandingAward award, Action? taken)
    {
        // Any kind but Keys is offered as coins, with the award's own number.
        var type = award.type == DailyLandingRewardType.Keys ? keys : coins;
        Offer(new()
        {
            rewardType = type, num = award.Amount, popupDescription = " " + Describe(type, award.Amount), getCallback = taken, payReward = true,
        });
    }

    /// <summary>The wheel has paid its prize already.</summary>
    public void SetFreeRewardType(WheelReward prize, Action? taken)
    {
        var (type, things) = prize.type switch
        {
            WheelRewardType.Coin => (coins, "Coins"),
            WheelRewardType.Key => (keys, "Gems"),
            WheelRewardType.Scorebooster => (scorebooster, "Scoreboosters"),
            WheelRewardType.Headstart => (headstart2000, "Headstarts"),
            WheelRewardType.DovrakSymbol => (dovrakSymbol, "Symbols Of Dovrak"),
            _ => (klemoSymbol, "Symbols Of Klemo"),
        };
        // payReward stays false, so the popup shows the prize and adds nothing to the player's
        // purse.
        Offer(new() { rewardType = type, num = prize.count, popupDescription = $"{prize.count} {things} Reward", getCallback = taken });
    }

    static string Describe(RewardType type, int amount) => type switch
    {
        coins or viewcoins => $"{amount} Coins Reward",
        keys or viewkeys => $"{amount} Gems Reward",
        headstart2000 or scorebooster => $"{amount} {type}s Reward",
        _ => "",
    };

    void Offer(FreeRewardPopupData reward)
    {
        // Must be set before the push, because the popup reads it in Show.
        _popupData = reward;
        UIScreenController.Instance?.PushPopup(nameof(GetFreeRewardPopup));
    }
}
