/*
 * Keeps coins, gems, consumables, scores and the free upgrades and lottery views of the day. Coins
 * and gems both go through ChangeBalance, which floors, reports and stores the new balance before
 * the property raises its event. Power-up levels and the weekly score live in LocalDB instead, and
 * are reached from here. The daily allowances are refilled lazily by their Check methods, so call
 * those before the matching Use method.
 */
using static LarderLane.PropType;

namespace LarderLane;

/// <summary>Money, consumables and scores.</summary>
public sealed partial class PlayerInfo
{
    const int FreeUpgradesADay = 3, FreeLotteryViewsADay = 2;
    const int ScoreBoosterBonus = 5, HighestBooster = 150, HighestRawMultiplier = 30;
    const float HelmetCoolDown = 5;

    /// <summary>
    /// The keys define which types are consumables: IncreaseUpgradeAmount refuses others, and
    /// GetUpgradeAmount throws for a type that is not listed.
    /// </summary>
    readonly Dictionary<PropType, int> _upgradeAmounts = new() { [helmet] = 0, [headstart500] = 0, [headstart2000] = 0, [chest] = 0, [scorebooster] = 0 };
    /// <summary>
    /// Seconds to wait between two free upgrades.
    /// </summary>
    readonly int _freeUpgradeInterval = 120;
    int _amountOfCoins, _amountOfKeys, _highestScore, _weeklyHighestScore, _lotteryWatchViewRemainCount, _freeUpgradeCount;
    bool _hasDoubleCoins, _doubleScore;
    /// <summary>
    /// _lastShowFreeUpgradeDate has two roles: the moment of the day's refill, and after a use the
    /// moment from which the next free upgrade is allowed.
    /// </summary>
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

    /// <summary>
    /// Works on the field itself through ref, so the property must raise its event afterwards, when
    /// listeners can read the new balance.
    /// </summary>
    void ChangeBalance(ref int balance, int value, string currency, string spending, XGlobal.GameSound sound)
    {
        // Floored before the comparison, so the statistics report what was really taken: setting a
        // balance of 30 to -20 counts 30 as spent.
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
            // Without a sound player the gain still goes through, silently.
            XAudioPlayer.Instance?.playSound(sound.ToString(), 1);
        }
        // Assigned last, since the amounts above are worked out from the old balance.
        balance = value;
        MarkDirty();
    }

    public void AddSaveGemToUnlock(int num) => amountOfKeys += num;

    // ---- consumables

    public int GetUpgradeAmount(PropType type) => _upgradeAmounts[type];

    /// <summary>
    /// A negative amount lowers the stock and there is no floor at zero, so callers must check
    /// GetUpgradeAmount before spending.
    /// </summary>
    public void IncreaseUpgradeAmount(PropType type, int amount)
    {
        if (!_upgradeAmounts.ContainsKey(type))
        {
            GlobalInit.Log("Trying to increase upgrade amount for a non-consumable");
            return;
        }
        _upgradeAmounts[type] += amount;
        MarkDirty();
        onPowerupAmountChanged?.Invoke();
    }

    public void UseUpgrade(PropType type)
    {
        // The check skips other types quietly, without the log line IncreaseUpgradeAmount would
        // write.
        if (_upgradeAmounts.ContainsKey(type)) IncreaseUpgradeAmount(type, -1);
    }

    /// <summary>
    /// Writes the number directly, without marking the profile dirty or raising
    /// onPowerupAmountChanged. A type not yet listed is added and from then on counts as a
    /// consumable.
    /// </summary>
    public void SetUpgradeAmount(PropType type, int num) => _upgradeAmounts[type] = num;

    // ---- levels and times of power-ups; no character means the current one, a skin below 0 its last

    public int GetCurrentTier(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        return LocalDB.GetCharacterPropLevel(character, skin, powerup);
    }

    public void IncreasePowerupTier(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        // The level is kept in LocalDB per character, skin and power-up, not among the profile's
        // fields, so nothing is marked dirty here.
        LocalDB.UpdateCharacterPropLevel(character, skin, powerup, LocalDB.GetCharacterPropLevel(character, skin, powerup) + 1);
    }

    /// <summary>In seconds.</summary>
    public float GetPowerupDuration(PropType powerup, CharacterType character = CharacterType.None, int skin = -1)
    {
        (character, skin) = Chosen(character, skin);
        // These types take their time from the character's attributes in GlobalData; the others
        // take it from the stored prop level data of LocalDB.
        return powerup is flypack or supershoes or coinmagnet or doubleMultiplier or doubleCoins or addExp or addCoins or addScore
            ? GlobalData.Instance.GetAttaributrAddtionInfo(character, skin, powerup)
            : LocalDB.GetCharacterPropDuration(character, skin, powerup);
    }

    (CharacterType, int) Chosen(CharacterType character, int skin) =>
        (character == CharacterType.None ? (CharacterType)currentCharacter : character, skin < 0 ? currentThemeIndex : skin);

    /// <summary>
    /// A type without an upgrade row gives 0 rather than an error.
    /// </summary>
    public float GetPowerupSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var row) ? row.speed : 0;
    public float GetPowerupLandSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var row) ? row.landSpeed : 0;
    public float GetHelmCoolDown() => HelmetCoolDown;

    // ---- score

    public int scoreMultiplier
    {
        get
        {
            // The limit applies to the booster alone; the rest comes on top. A booster of 200 is
            // cut to 150, a lottery bonus of 10 and an active score booster make 165, and doubling
            // gives 330.
            int multiplier = Math.Clamp(XGlobal.playerScoreBooster, 1, HighestBooster) + (Game.Instance?.scoreLotteryAdd ?? 0);
            if (GameStats.Instance is { scoreBoosterActivated: true }) multiplier += ScoreBoosterBonus;
            return _doubleScore ? multiplier * 2 : multiplier;
        }
    }

    /// <summary>
    /// Follows the task set: -1 (none yet) and 0 both give 1, 4 gives 5, and 29 or more give 30.
    /// IsNewUser therefore holds until set 1 begins.
    /// </summary>
    public int rawMultiplier => Math.Clamp(_currentTaskSet + 1, 1, HighestRawMultiplier);
    public bool IsNewUser => rawMultiplier < 2;

    public bool doubleScore
    {
        get => _doubleScore;
        set
        {
            // Setting the same value again raises no event.
            if (_doubleScore == value) return;
            _doubleScore = value;
            onScoreMultiplierChanged?.Invoke();
        }
    }

    /// <summary>
    /// For changes to parts of the multiplier that live outside this class, such as
    /// XGlobal.playerScoreBooster, which raise no event here.
    /// </summary>
    public void TriggerOnScoreMultiplierChanged() => onScoreMultiplierChanged?.Invoke();

    public bool hasDoubleCoins { get => _hasDoubleCoins; set => Change(ref _hasDoubleCoins, value); }

    public int highestScore
    {
        get => _highestScore;
        // Assigning can only raise the record; SetHighestScore is the way to lower it.
        set => Change(ref _highestScore, Math.Max(_highestScore, value));
    }

    public void SetHighestScore(int score) => Change(ref _highestScore, score);
    public void ResetWeeklyHighestScore(int score) => Change(ref _weeklyHighestScore, score);

    /// <summary>The best score of the week that the account service counts.</summary>
    public int WeekhighestScore
    {
        get
        {
            // The first read in a new week clears the old score before returning it.
            if (LocalDB.IsNewWeek()) LocalDB.UpdateWeekHighScore(0);
            return LocalDB.GetWeekHighScore();
        }
        set
        {
            // Compares through the getter, so last week's score is cleared first and cannot block
            // a lower score of the new week.
            if (value > WeekhighestScore) LocalDB.UpdateWeekHighScore(value);
        }
    }

    // ---- free upgrades and views of the day

    public bool CheckIfFreeUpgrade()
    {
        var now = Time.UtcDate;
        // The first check on a later UTC day sets the count to 3, whatever was left, and moves the
        // date to now so that the test below passes at once.
        if (now.Date > _lastShowFreeUpgradeDate.Date)
        {
            _lastShowFreeUpgradeDate = now;
            _freeUpgradeCount = FreeUpgradesADay;
        }
        return now >= _lastShowFreeUpgradeDate && freeUpgradeCount > 0;
    }

    public void UseFreeUpgrade()
    {
        _freeUpgradeCount--;
        // Pushes the date ahead: after a use at 12:00:00, CheckIfFreeUpgrade says no until
        // 12:02:00.
        _lastShowFreeUpgradeDate = Time.UtcDate.AddSeconds(_freeUpgradeInterval);
        MarkDirty();
    }

    /// <summary>
    /// The plain count, without the daily refill; call CheckIfLotteryCanWatchFreeView first to
    /// bring it up to date.
    /// </summary>
    public int LotteryViewsLeft => _lotteryWatchViewRemainCount;

    public bool CheckIfLotteryCanWatchFreeView()
    {
        var now = Time.UtcDate;
        if (now.Date > _lastLotteryFreeViewDateTime.Date)
        {
            _lastLotteryFreeViewDateTime = now;
            _lotteryWatchViewRemainCount = FreeLotteryViewsADay;
        }
        return _lotteryWatchViewRemainCount > 0;
    }

    public void UseLotteryWatchView()
    {
        // Does not check for zero, so it may follow only a successful
        // CheckIfLotteryCanWatchFreeView.
        _lotteryWatchViewRemainCount--;
        MarkDirty();
    }

    public bool CheckCanShowHelmetPopup() => GetUpgradeAmount(helmet) == 0 && _lastShowHelmetPopupDate.Date > Time.UtcDate.Date;
}
