using Way = LarderLane.TheWayOfUnlockCharacter;

namespace LarderLane.Bench;

/// <summary>
/// Plays a year of the game between runs with its real tables and rules, as somebody would who pays nothing and watches no adverts.
/// Only the runs themselves are guessed.
/// </summary>
sealed partial class Balance(Balance.Habits habits)
{
    /// <summary>What a day of a player looks like.</summary>
    public sealed record Habits(string Name, int Sessions, int Runs, int SecondsOfRun, float TasksDone);

    public static readonly Habits[] Players = [new("now and then", 1, 4, 60, 0.5f), new("every day", 3, 10, 90, 0.8f),
        new("all the time", 6, 30, 120, 1)];

    const int Days = 365;
    const float CoinsASecond = 5, SecondsForBag = 90, SecondsForGem = 90, SecondsForChest = 580, BoxesARun = 0.8f;
    const int HighestReward = 60, BoxesThatUnlockInADay = 3;
    const int SecondsOfSession = 1200;

    const int Lives = 9;                                        // chance plays a part: the middle one counts

    static readonly Dictionary<string, LanguageKeyValueData> texts = LanguageManager.Load();
    readonly Dictionary<string, int> _reached = [];
    int _day;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GlobalData Tables => GlobalData.Instance;
    static int Level => XGlobal.instance.GetPlayerCurLevel();

    /// <summary>The day on which each thing was reached.</summary>
    public Dictionary<string, int> Play()
    {
        Begin();
        for (_day = 1; _day <= Days; _day++)
        {
            SignIn();
            for (int session = 0; session < habits.Sessions; session++)
            {
                for (int run = 0; run < Math.Max(1, habits.Runs / habits.Sessions); run++) Run();
                OpenBox(CardBagType.CardBagBuleSymbol);
                if (session < BoxesThatUnlockInADay && Chance(BoxesARun * habits.Runs / habits.Sessions)) OpenBox(CardBagType.BoxBagRare);
                Cook();
                TakeLevelRewards();
                Build();
                UnlockLooks();
            }
            DoTasks();
            for (int level = 10; level <= Math.Min(Level, HighestReward); level += 10) Note($"level {level}");
        }
        return _reached;
    }

    static void Begin()
    {
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        BoxBags.LoadFile();
        XGlobal.instance.ClaimGoodsReward([new(GoodsType.BuildIngredient, GoodsId.BuildIngredient, 5)]);
    }

    void Note(string what, bool holds = true)
    {
        if (holds) _reached.TryAdd(what, _day);
    }

    static bool Chance(float probability) => Rng.Value < probability;
    static int About(float amount) => (int)amount + (Chance(amount - (int)amount) ? 1 : 0);

    /// <summary>Tells how long it was.</summary>
    float Run()
    {
        float seconds = habits.SecondsOfRun * Rng.Range(0.4f, 1.6f);
        Player.amountOfCoins += (int)(seconds * CoinsASecond);
        Player.amountOfKeys += About(seconds / SecondsForGem);
        for (int bag = About(seconds / SecondsForBag); bag > 0; bag--) OpenBag(CardBagType.CardBag1);
        if (Chance(seconds / SecondsForChest))
        {
            RewardManager.AddRewardToUnlock(CelebrationRewardOrigin.Chest);
            RewardManager.PayoutAllRewards();
        }
        return seconds;
    }

    static void OpenBag(CardBagType type) => XGlobal.instance.ReceiveCardReward(XGlobal.instance.OpenCardBag(type, false));

    static void SignIn()
    {
        int day = LocalDB.GetDailyRewardContinuedays() % Tables.dailySignRewards.Count;
        LocalDB.UpdateDailyRewardToday(-1);
        LocalDB.UpdateDailyRewardContinuedays();
        foreach (var award in Tables.dailySignRewards[day].dailyLandingAwards)
            switch (award.type)
            {
                case DailyLandingRewardType.Coins: Player.amountOfCoins += award.Amount; break;
                case DailyLandingRewardType.Keys: Player.amountOfKeys += award.Amount; break;
                case DailyLandingRewardType.Ingredient: LocalDB.UpdateIngredientCount(award.ingredientType, award.Amount); break;
                case DailyLandingRewardType.CharacterSymbol: Collect(award.symbolType, award.Amount); break;
                case DailyLandingRewardType.BuildIngredient: LocalDB.UpdateBuildIngredientCount(award.Amount); break;
                case DailyLandingRewardType.EpicBoxKey: OpenBox(CardBagType.CardBagPurpleSymbol); break;
                case DailyLandingRewardType.LegendBoxKey: OpenBox(CardBagType.CardBagOrangeSymbol); break;
            }
    }

    void DoTasks()
    {
        for (int i = 0; i < Tables.oneDayTaskNum; i++)
        {
            var task = Tables.dailyTaskDataList[(_day * Tables.oneDayTaskNum + i) % Tables.dailyTaskDataList.Count];
            if (Chance(habits.TasksDone)) Claim(new(task.rewardType, task.rewardId, task.rewardCount));
        }
    }

    /// <summary>Keys are used at once.</summary>
    static void Claim(GoodsData goods)
    {
        if (goods.goodsType != GoodsType.BoxKey) XGlobal.instance.ClaimGoodsReward([goods]);
        else for (int i = 0; i < goods.goodsNum; i++) OpenBox(goods.goodsId == GoodsId.EpicBoxKey ? CardBagType.CardBagPurpleSymbol
            : CardBagType.CardBagOrangeSymbol);
    }

    static void OpenBox(CardBagType type)
    {
        for (int step = 0; step < BoxBags.boxBagDict[type].bagDatas.Length; step++)
        {
            if (XGlobal.instance.OpenSymbolBoxBag(type, step) is not { } found) continue;
            int amount = Rng.Range(found.getMin, found.getMax);
            switch (found.cardType)
            {
                case CardType.Coin: Player.amountOfCoins += amount; break;
                case CardType.Gem: Player.amountOfKeys += amount; break;
                case CardType.CharSymbol: Collect(found.characterSymbolType, amount); break;
                case CardType.BuildIngredient: LocalDB.UpdateBuildIngredientCount(amount); break;
            }
        }
    }

    static void Collect(SymbolType shard, int amount)
    {
        if (shard == SymbolType.Q_jianke) LocalDB.UpdateCharCollectNumnew(CharacterType.Quillo, 5, amount);
        else if (shard == SymbolType.B_dianwan) LocalDB.UpdateCharCollectNumnew(CharacterType.Bexel, 1, amount);
        else Player.CollectSymbol(shard, amount);
    }

    /// <summary>As many dishes as are ready while somebody is there.</summary>
    static void Cook()
    {
        for (float seconds = SecondsOfSession; seconds > 0 && CookOne() is > 0 and var wait;) seconds -= wait;
    }

    /// <summary>The best dish that the stock allows, on both plates. Tells how long it keeps the kitchen busy; 0 when nothing can be cooked.</summary>
    static float CookOne()
    {
        var dish = Tables.GetCanMakeDinnerFood().FindLast(static dish =>
            dish.priceNum <= Player.amountOfCoins
                && dish.foodIngredientList.TrueForAll(static part => LocalDB.GetIngredientCount(part.ingredientType) >= part.needCount));
        if (dish == null) return 0;
        foreach (var part in dish.foodIngredientList) LocalDB.UpdateIngredientCount(part.ingredientType, -part.needCount);
        Player.amountOfCoins -= dish.priceNum;
        LocalDB.UpdateCharacterExp(dish.addExp * 2);
        return dish.finishSecoinds / 2f;                        // two cards wait side by side
    }

    static void TakeLevelRewards()
    {
        int last = LocalDB.GetLastLevelRewardClaimedLevel();
        foreach (var reward in Tables.GetLevelRangeRewardList(last, Level, out _, findAll: true)) Claim(reward);
        LocalDB.UpdateLastLevelRewardClaimedLevel(Level);
    }

    // ---- cities

    static int LevelThatOpens(CityTransitionType city) => Atlas.Of(city)?.Unlock?.Invoke(Tables).unlockcharlevel ?? 0;

    /// <summary>One city after the other, all rooms alike, as far as money and material go. Tells how many steps that were.</summary>
    int Build()
    {
        int built = 0;
        foreach (var city in Tables.cityRoomPriceInfos)
        {
            if (city.roomPrices.Count == 0 || Level < LevelThatOpens(city.cityType) || StepsLeft(city) == 0) continue;
            while (NextRoom(city) is var room and > 0)
            {
                var price = city.roomPrices[room - 1].prices[Steps(city, room)];
                if (price.priceType == PriceType.buildIngredient) LocalDB.UpdateBuildIngredientCount(-price.priceNum);
                else Player.amountOfCoins -= price.priceNum;
                LocalDB.SetCityMapRoomInfo(city.cityType, room);
                LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpOneLevel(Level + 1));
                built++;
                Note("first room of " + texts[city.completReward.cityNameKey].English);
            }
            if (StepsLeft(city) > 0) break;
            Complete(city);
        }
        return built;
    }

    static int Steps(CityRoomPriceInfo city, int room) => LocalDB.GetCityMapRoomInfo(city.cityType, room);
    static int StepsLeft(CityRoomPriceInfo city) => city.roomPrices.Select((room, i) => room.prices.Count - Steps(city, i + 1)).Sum();

    /// <summary>The room with the fewest steps among those whose next one can be paid; 0 when there is none.</summary>
    static int NextRoom(CityRoomPriceInfo city) => Enumerable.Range(1, city.roomPrices.Count)
        .Where(room => Steps(city, room) < city.roomPrices[room - 1].prices.Count && CanPay(city.roomPrices[room - 1].prices[Steps(city, room)]))
        .OrderBy(room => Steps(city, room)).FirstOrDefault();

    static bool CanPay(RoomPriceInfo price) =>
        price.priceNum <= (price.priceType == PriceType.buildIngredient ? LocalDB.GetBuildIngredientCount() : Player.amountOfCoins);

    void Complete(CityRoomPriceInfo city)
    {
        var prize = city.completReward;
        Note($"**{texts[prize.cityNameKey].English} complete**");
        Player.CollectSymbol(prize.rewardSymbolType, prize.rewardSymbolNum);
        if (city.cityType is not (CityTransitionType.ForestCity_Enter or CityTransitionType.BangkOk_Enter))
            Own(prize.unlockCharacterType, prize.unlockCharThemIndex);
    }

    // ---- characters and looks

    void Own(CharacterType character, int skin)
    {
        if (skin == 0) LocalDB.UpdateCharacterUnlockedState(character, true);
        else Player.UnlockTheme(character, skin);
        Note(texts[$"Name_{character}{skin}"].English);
    }

    void UnlockLooks()
    {
        foreach (var row in Tables.characterThemeDataList)
            for (int skin = 1; skin <= row.themeDataList.Count; skin++)
            {
                if (Player.IsThemeUnlockedForCharacter(row.characterType, skin)
                    || Player.GetUnlockConditionInfo(row.characterType, skin) is not { } condition) continue;
                bool isOwned = condition.way switch
                {
                    Way.PlayerLevel => Level >= condition.num,
                    Way.vip => true,
                    Way.puzzle => LocalDB.GetCharCollectNumnew(row.characterType, skin) >= condition.num,
                    Way.Coin => Spend(condition.num, 0),
                    Way.Diamond => Spend(0, condition.num),
                    _ => false,
                };
                if (isOwned || BuyWithCards(row.themeDataList[skin - 1])) Own(row.characterType, skin);
            }
    }

    static bool BuyWithCards(ThemeData look)
    {
        var price = look.characterTraitSkillUpgradeInfos[0];
        if (LocalDB.GetSymbolCount(price.upgradeNeedSymbol.symbolType) < price.upgradeNeedSymbol.needCount || !Spend(price.upgradeCoin, 0))
            return false;
        LocalDB.UpdateSymbolCount(price.upgradeNeedSymbol.symbolType, -price.upgradeNeedSymbol.needCount);
        return true;
    }

    static bool Spend(int coins, int gems)
    {
        if (Player.amountOfCoins < coins || Player.amountOfKeys < gems) return false;
        Player.amountOfCoins -= coins;
        Player.amountOfKeys -= gems;
        return true;
    }

    /// <summary>Prints when each kind of player reaches what, as a table for docs/balance.md.</summary>
    public static void Report()
    {
        var results = new List<Dictionary<string, int>>();
        foreach (var player in Players)
        {
            var lives = Enumerable.Range(0, Lives).Select(seed => Live(player, seed)).ToList();
            results.Add(lives.SelectMany(static life => life.Keys).Distinct().ToDictionary(static what => what,
                what => lives.Select(life => life.GetValueOrDefault(what, Days + 1)).Order().ElementAt(Lives / 2)));
        }
        Console.WriteLine($"| day of | {string.Join(" | ", Players.Select(static player => player.Name))} |\n|---|{string.Concat(Players.Select(static _ => "---|"))}");
        foreach (string what in results.SelectMany(static result => result.Keys).Distinct().OrderBy(what => results[1].GetValueOrDefault(what, Days + 1)))
            Console.WriteLine($"| {what} | {string.Join(" | ", results.Select(result => result.GetValueOrDefault(what, Days + 1) is <= Days and var day ? day.ToString() : "-"))} |");
    }

    static Dictionary<string, int> Live(Habits player, int seed) => InNewGame(seed, new Balance(player).Play);

    static T InNewGame<T>(int seed, Func<T> play)
    {
        string folder = Directory.CreateTempSubdirectory("larder-lane-balance-").FullName;
        try
        {
            using var world = new World(new() { Content = typeof(XGlobal).Assembly, DataFolder = folder });
            Log.Silent.Value = true;
            Rng.Seed(seed);
            world.Add(new SceneObject("Interface") { Components = [new UIScreenController()] });
            return play();
        }
        finally { Directory.Delete(folder, true); }
    }
}
