using System.Text.RegularExpressions;

namespace LarderLane.Tour;

/// <summary>Writes down what the player gets and spends, and finds what can't be: numbers below zero, gains that nobody has announced.</summary>
sealed partial class Ledger
{
    const int LooksRemembered = 24, StepsToAnnounce = 15;

    /// <summary>How the keys begin that keep the week and the copies of rankings, and those that only count.</summary>
    static readonly string[] fromService = ["week", "Cache", "Collect_", "TutorialStepTrack", "TRACKEVENT"];

    readonly record struct Gain(string Currency, int Amount, int Frame, int Step)
    {
        /// <summary>Who skips a bag's cards doesn't see what is on them.</summary>
        public bool IsCard { get; } =
            UIScreenController.Instance?.GetCurrentPopupName() is nameof(UITypeName.OpenCardPopup) or nameof(UITypeName.OpenCard);

        /// <summary>An event gives as often as somebody pays with what he has collected.</summary>
        public bool IsBought { get; } = UIScreenController.Instance?.GetCurrentPopupName() == nameof(UITypeName.ActivityPopUp);
    }

    readonly Dictionary<string, long> _earned = [], _spent = [];

    /// <summary>Of this step, of the last steps before the game was closed, and those of which nothing on the screen has told yet.</summary>
    readonly List<Gain> _gains = [], _silent = [];
    List<Gain> _beforeEnd = [], _recent = [];
    readonly Dictionary<string, int> _numbers = [];
    int _step, _version = -1, _stepsUncounted;

    /// <summary>The numbers that stood on the screen lately.</summary>
    readonly Queue<HashSet<int>> _seen = [];
    Dictionary<string, string> _stored = [];
    readonly List<string> _found = [];

    /// <summary>Changes with everything that is worth something.</summary>
    public long Wealth => _earned.Values.Sum() + _spent.Values.Sum() + LocalDB.GetCharacterExp() + LocalDB.GetBuildIngredientCount()
        + Enum.GetValues<SymbolType>().Sum(LocalDB.GetSymbolCount) + Enum.GetValues<IngredientType>().Sum(LocalDB.GetIngredientCount);

    /// <summary>Listens to the game's statistics.</summary>
    public void Hear(string name, string? details)
    {
        if (name is not ("earn_virtual_currency" or "Spend_virtual_currency")) return;
        string[] words = details!.Split(',');
        string currency = words[Array.IndexOf(words, "virtual_currency_name") + 1];
        int amount = int.Parse(words[^1]);
        var book = name.StartsWith('e') ? _earned : _spent;
        book[currency] = book.GetValueOrDefault(currency) + amount;
        if (book == _earned && amount > 1) _gains.Add(new(currency, amount, Time.Frame, _step));
    }

    /// <summary>What is wrong after a step of the player.</summary>
    public List<string> Check()
    {
        Look();
        List<string> faults = [.. _found];
        _found.Clear();
        if (Storage.Version != _version) CheckStored(faults);
        faults.AddRange(Log.Recent.Where(static line => Trouble().IsMatch(line)));
        foreach (var gain in _gains)
        {
            // a bag's cards come in one moment, and may be alike
            if (!gain.IsBought && _gains.Exists(other => Same(other, gain) && other.Frame > gain.Frame)) faults.Add($"{gain.Amount} {gain.Currency}s came twice");
            if (_beforeEnd.RemoveAll(other => Same(other, gain)) > 0) faults.Add($"{gain.Amount} {gain.Currency}s came again after a new start");
        }
        _silent.AddRange(_gains);
        _recent = [.. _recent.Where(gain => gain.Step >= _step - 1), .. _gains];
        _silent.RemoveAll(gain => gain.IsCard || _seen.Any(look => look.Contains(gain.Amount)));
        faults.AddRange(_silent.Where(IsOld).Select(static gain => $"Nobody has announced {gain.Amount} {gain.Currency}s"));
        _silent.RemoveAll(IsOld);
        _beforeEnd.RemoveAll(IsOld);
        bool isCounted = (Purse.Coins, Purse.Gems) == (PlayerInfo.Instance.amountOfCoins, PlayerInfo.Instance.amountOfKeys);
        _stepsUncounted = isCounted ? 0 : _stepsUncounted + 1;
        if (_stepsUncounted == StepsToAnnounce) faults.Add("The counters still wait for money that flies nowhere");
        _step++;
        _gains.Clear();
        return faults;
    }

    bool IsOld(Gain gain) => gain.Step <= _step - StepsToAnnounce;
    static bool Same(Gain one, Gain other) => (one.Currency, one.Amount) == (other.Currency, other.Amount);

    /// <summary>Stored numbers use -1 for "none".</summary>
    void CheckStored(List<string> faults)
    {
        _version = Storage.Version;
        foreach (string key in Storage.Keys)
        {
            int value = Storage.GetInt(key);
            if (value < -1 && _numbers.GetValueOrDefault(key) >= -1) faults.Add($"{key} has fallen to {value}");
            _numbers[key] = value;
        }
    }

    /// <summary>Reads everything on the screen.</summary>
    public void Look()
    {
        var numbers = new HashSet<int>();
        if (_seen.Count == LooksRemembered) _seen.Dequeue();
        _seen.Enqueue(numbers);
        foreach (var root in World.Current.Roots) Read(root);
        // whoever gets many things has to drag the last ones into view
        if (TipManager.instance?.claimRewardTip is { IsShown: true } reward)
            for (int i = 0; reward.GetCurGoodsDataListData(i) is { } line; i++) numbers.Add(line.goodsNum);

        void Read(SceneObject at)
        {
            if (!at.IsActiveInHierarchy) return;
            if (at.Get<Text>() is { Value: { Length: > 0 } said })
            {
                if (Nonsense().IsMatch(said)) _found.Add($"{at.Path} says \"{said}\"");
                foreach (Match number in Numbers().Matches(said))
                    if (int.TryParse(Grouping().Replace(number.Value, ""), out int value)) numbers.Add(value);
            }
            foreach (var child in at.Children) Read(child);
        }
    }

    /// <summary>Much that the game calls an error is talk.</summary>
    [GeneratedRegex("^error:.*(Exception|Catched|NULL|can't|could not|unreadable|damaged|missing|There is no)")]
    private static partial Regex Trouble();

    /// <summary>Each language groups digits in its own way.</summary>
    [GeneratedRegex(@"\d{1,3}(\D\d{3})+(?!\d)|\d+")]
    private static partial Regex Numbers();

    [GeneratedRegex(@"\D")]
    private static partial Regex Grouping();

    /// <summary>Numbers below zero, and what a text shows when its value is missing.</summary>
    [GeneratedRegex(@"(?<![\w\d.:)])-\d|NaN|\{\d\}|∞")]
    private static partial Regex Nonsense();

    // ---- what outlives the program

    public void Remember() => _stored = Stored();

    /// <summary>Compares what the game has found again with what was there.</summary>
    public void Compare()
    {
        (_beforeEnd, _recent) = (_recent, []);
        _silent.Clear();
        ReadSkills();
        var now = Stored();
        foreach (var (key, value) in _stored)
            if (now.GetValueOrDefault(key) != value)
                _found.Add($"{key} was {value} and is {now.GetValueOrDefault(key) ?? "nothing"} after a new start");
        _stored = [];
    }

    /// <summary>The levels that a look brings with it are stored whenever somebody asks for them.</summary>
    static void ReadSkills()
    {
        foreach (var (character, skins) in PlayerInfo.Instance.AllUnLockCharacters)
            foreach (int skin in skins)
                foreach (var skill in Enum.GetValues<AttributeType>()) LocalDB.SkillLevel(character, skin, skill);
    }

    /// <summary>
    /// What the service said last is not among it: after a kill it says that again. Neither is the first level of an owned look, which is
    /// written whenever his card is shown.
    /// </summary>
    static Dictionary<string, string> Stored()
    {
        var stored = Storage.Keys.Where(static key => !fromService.Any(key.StartsWith) && !(key.StartsWith("CharacterUpgradeNum") && Storage.GetInt(key) == 1))
            .ToDictionary(static key => key,
            static key => $"{Storage.GetInt(key)} {Storage.GetFloat(key)} {Storage.GetText(key)}");
        stored["coins"] = $"{PlayerInfo.Instance.amountOfCoins}";
        stored["gems"] = $"{PlayerInfo.Instance.amountOfKeys}";
        return stored;
    }

    public override string ToString() =>
        string.Join(", ", _earned.Keys.Select(name => $"{name}s +{_earned[name]} -{_spent.GetValueOrDefault(name)}"));
}
