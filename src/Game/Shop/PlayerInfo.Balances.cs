/*
 * Keeps coins, gems, counts of consumables and the day's free upgrades and lottery views. Both
 * money setters go through ChangeBalance, which clamps, reports, stores and marks the data dirty;
 * the property raises its event only afterwards, so listeners read the new balance. Daily
 * allowances are refilled lazily inside the two CheckIf methods, so call those before reading or
 * using an allowance: the Use methods only count down.
 */
using static LarderLane.PropType;

namespace LarderLane;

/// <summary>Money and consumables.</summary>
public sealed partial class PlayerInfo
{
    const int FreeUpgradesADay = 3, FreeLotteryViewsADay = 2;

    readonly Dictionary<PropType, int> _upgradeAmounts = new() { [helmet] = 0, [headstart500] = 0, [headstart2000] = 0, [chest] = 0, [scorebooster] = 0 };
    readonly int _freeUpgradeInterval = 120;
    int _amountOfCoins, _amountOfKeys, _lotteryWatchViewRemainCount, _freeUpgradeCount;
    bool _hasDoubleCoins;
    DateTime _lastShowFreeUpgradeDate, _lastLotteryFreeViewDateTime, _lastShowHelmetPopupDate;

    /// <summary>What the next spending pays for, for the statistics. Set it before lowering a balance.</summary>
    public string curSpend_itemName = "";

    public int freeUpgradeCount => _freeUpgradeCount;

    public int amountOfCoins
    {
        get => _amountOfCoins;
        set
        {
            ChangeBalance(ref _amountOfCoins, value, "coin", "SpendCoins", XGlobal.GameSound.sfx_ui_coins);
            onCoinsChanged?.Invoke();
        }
    }

    /// <summary>Gems.</summary>
    public int amountOfKeys
    {
        get => _amountOfKeys;
        set
        {
            ChangeBalance(ref _amountOfKeys, value, "gem", "SpendGems", XGlobal.GameSound.sfx_ui_gems);
            onKeysChanged?.Invoke();
        }
    }

    public bool hasDoubleCoins { get => _hasDoubleCoins; set => Change(ref _hasDoubleCoins, value); }

    void ChangeBalance(ref int balance, int value, string currency, string spending, XGlobal.GameSound sound)
    {
        // A balance can't go below zero, and only what was really there is reported as spent: with
        // 30 coins, setting -20 stores 0 and reports 30.
        value = Math.Max(0, value);
        if (value < balance)
        {
            int spent = balance - value;
            LumoSdk.Instance.TrackEvent("Spend_virtual_currency", $"item_name,{curSpend_itemName},virtual_currency_name,{currency},value,{spent}");
            LumoSdk.Instance.UM_buy(spending, spent, 1);
        }
        else if (value > balance)
        {
            LumoSdk.Instance.TrackEvent("earn_virtual_currency", $"virtual_currency_name,{currency},value,{value - balance}");
            XAudioPlayer.Instance?.playSound(sound.ToString(), 1);
            NoteGain();
        }
        // Setting the same value skips both reports but still marks the data dirty, and the caller
        // still raises its event.
        balance = value;
        MarkDirty();
    }

    public void AddSaveGemToUnlock(int num) => amountOfKeys += num;

    // ---- consumables

    public int GetUpgradeAmount(PropType type) => _upgradeAmounts[type];

    public void IncreaseUpgradeAmount(PropType type, int amount)
    {
        // The keys of the dictionary decide what counts as a consumable. UseUpgrade comes through
        // here with -1, so listeners hear of both directions while NoteGain is called for gains
        // alone.
        if (!_upgradeAmounts.ContainsKey(type))
        {
            GlobalInit.Log("Trying to increase upgrade amount for a non-consumable");
            return;
        }
        _upgradeAmounts[type] += amount;
        MarkDirty();
        if (amount > 0) NoteGain();
        onPowerupAmountChanged?.Invoke();
    }

    public void UseUpgrade(PropType type)
    {
        if (_upgradeAmounts.ContainsKey(type)) IncreaseUpgradeAmount(type, -1);
    }

    /// <summary>
    /// Writes the count directly, with neither the dirty mark nor the event that
    /// IncreaseUpgradeAmount brings.
    /// </summary>
    public void SetUpgradeAmount(PropType type, int num) => _upgradeAmounts[type] = num;

    // ---- free upgrades and views of the day

    public bool CheckIfFreeUpgrade()
    {
        var now = Time.UtcDate;
        // The interval is in seconds and goes over in hours, 120 / 3600f or about 0.033. The float
        // divisor matters, as whole numbers would give 0.
        if (now.Date > EndOf(ref _lastShowFreeUpgradeDate, _freeUpgradeInterval / 3600f).Date)
        {
            _lastShowFreeUpgradeDate = now;
            _freeUpgradeCount = FreeUpgradesADay;
        }
        // The date doubles as the moment from which the next upgrade is free. A refill sets it to
        // now, so the first is ready at once; a use at 12:00:00 moves it to 12:02:00.
        return now >= _lastShowFreeUpgradeDate && freeUpgradeCount > 0;
    }

    public void UseFreeUpgrade()
    {
        _freeUpgradeCount--;
        _lastShowFreeUpgradeDate = Time.UtcDate.AddSeconds(_freeUpgradeInterval);
        MarkDirty();
    }

    public int LotteryViewsLeft => _lotteryWatchViewRemainCount;

    public bool CheckIfLotteryCanWatchFreeView()
    {
        var now = Time.UtcDate;
        if (now.Date > EndOf(ref _lastLotteryFreeViewDateTime, 0).Date)
        {
            _lastLotteryFreeViewDateTime = now;
            _lotteryWatchViewRemainCount = FreeLotteryViewsADay;
        }
        return _lotteryWatchViewRemainCount > 0;
    }

    public void UseLotteryWatchView()
    {
        _lotteryWatchViewRemainCount--;
        MarkDirty();
    }

    public bool CheckCanShowHelmetPopup() => GetUpgradeAmount(helmet) == 0 && _lastShowHelmetPopupDate.Date > Time.UtcDate.Date;
}
