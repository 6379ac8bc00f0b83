/*
 * Compares the loaded tables with the enums, icons, texts and rules that the game's code depends
 * on, without playing. The rows come from GlobalData and from static tables, which have to be read
 * by their LoadFile before they are used. One test counts rows, one walks through all objects by
 * reflection to find names that lead nowhere, and one checks numbers. A new enum value or row is
 * therefore judged here without a new test, while the fixed counts have to be adjusted by hand.
 */
using System.Reflection;

namespace LarderLane.Tests;

/// <summary>Every table of the game is complete, and everything that it names exists.</summary>
public sealed class TablesTests
{
    [Fact]
    public void Everything_that_has_a_name_has_a_row()
    {
        using var game = GameWorld.Empty();
        var tables = GlobalData.Instance;
        // Ingredients must stand in the order of the enum, since they are compared unsorted. The
        // dishes and symbols below are sorted first and may stand in any order. A missing row
        // fails and so does a double one.
        Assert.Equal(Enum.GetValues<IngredientType>().Where(static t => t != IngredientType.None),
            tables.ingredientList.Select(static row => row.type));
        Assert.Equal(Enum.GetValues<FoodType>().Where(static t => t != FoodType.None), tables.foodList.Select(static row => row.type).Order());
        Assert.Equal(Enum.GetValues<SymbolType>().Where(static t => t != SymbolType.None), tables.symbolList.Select(static row => row.type).Order());
        Assert.Equal([10, 7, 6], tables.characterDataList.Select(row => tables.GetCharacterThemeDataCount(row.type)));
        // Sixteen values in a row, beginning with VideoBag, without a gap.
        Assert.Equal(Enumerable.Range((int)CardBagType.VideoBag, 16), tables.cardBagList.Select(static row => (int)row.type).Order());
        Assert.Equal((20, 20, 15, 60),
            (tables.dailyTaskDataList.Count, tables.achievementDataList.Count, tables.dailySignRewards.Count,
                tables.levelRewardDataList[^1].levelIdx));

        // Has to come before the checks below, which read what is loaded here.
        Assert.True(Upgrades.LoadFile() && Characters.LoadFile() && CharacterThemes.LoadFile() && BoxBags.LoadFile() && DailyLandingAwards.LoadFile());
        Assert.All(Upgrades.upgrades.Values, static row => Assert.Equal(11, row.durations.Count));
        // Compared in order, so the characters must stand in the same sequence in both tables.
        Assert.Equal(tables.characterThemeDataList.Select(static row => row.themeDataList.Count),
            Characters.characterOrder.Select(static who => CharacterThemes.characterCustomThemes[who].Count));
        Assert.Equal(5, BoxBags.boxBagDict.Count);
        // An unknown country falls back to the icon named map.
        Assert.Equal(("JP", "map"), (tables.GetCountryIcon("JP")?.Name, tables.GetCountryIcon("NONE")?.Name));
    }

    /// <summary>Walks through all rows: icons exist, texts exist in every language.</summary>
    [Fact]
    public void Rows_name_only_icons_and_texts_that_exist()
    {
        using var game = GameWorld.Empty();
        var texts = LanguageManager.Load();
        // Faults are gathered and not thrown, so that one run names all of them.
        var faults = new List<string>();
        foreach (var (key, row) in texts)
            foreach (var language in Enum.GetValues<LaguageType>())
                if (string.IsNullOrWhiteSpace(row[language])) faults.Add($"{key} has no {language} text");
        Visit(GlobalData.Instance, "");
        Assert.Empty(faults);

        // Goes into collections by index and into the game's own classes by their public fields;
        // null, numbers and enums end the walk. The path grows on the way, for example
        // ".foodList[3].icon", and tells where a fault lies. Nothing remembers what was visited,
        // so rows must not refer back to each other in a circle.
        void Visit(object? value, string path)
        {
            // A string is a sequence of characters too and must not be taken for a list of rows.
            if (value is IEnumerable rows and not string)
            {
                int i = 0;
                foreach (object? row in rows) Visit(row, $"{path}[{i++}]");
            }
            else if (value?.GetType() is { IsClass: true } type && type.Namespace == nameof(LarderLane) && value is not string)
                foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
                {
                    string at = $"{path}.{field.Name}";
                    if (field.GetValue(value) is not string text) Visit(field.GetValue(value), at);
                    else if (field.Name == "icon" ? text != "" && Icons.Get(text) == null : IsTextKey(field.Name) && text != "" && !texts.ContainsKey(text))
                        faults.Add($"{at}: there is no {text}");
                }
        }

        // A new field for a text key is checked only if its name contains "Key" with a capital K
        // or is exactly "description".
        static bool IsTextKey(string field) => field.Contains("Key") || field == "description";
    }

    /// <summary>Rules that the code relies on.</summary>
    [Fact]
    public void Tables_keep_the_rules_of_the_game()
    {
        using var game = GameWorld.Empty();
        var tables = GlobalData.Instance;
        BoxBags.LoadFile();

        // the search for something to cook ends at the first locked dish
        Assert.Equal(tables.foodList.Select(static dish => dish.unlockNum).Order(), tables.foodList.Select(static dish => dish.unlockNum));
        foreach (var dish in tables.foodList)
        {
            Assert.InRange(dish.foodIngredientList.Count, 1, 4);
            Assert.True(dish.Body != null, $"{dish.name} can't stand on a table");
            // A dish with an unlockNum of 0 is treated like 1, so it may use the ingredients of
            // level 1.
            Assert.All(dish.foodIngredientList,
                part => Assert.True(tables.GetIngredientData(part.ingredientType)!.unlockLevel <= Math.Max(1, dish.unlockNum),
                    $"{dish.name} needs {part.ingredientType} too early"));
        }

        // a kind that is in both lists would count for the achievements only
        Assert.Empty(tables.dailyTaskDataList.Select(static row => row.type).Intersect(tables.achievementDataList.Select(static row => row.type)));
        // The last row has a fixed meaning, so new achievements must be put in before it.
        Assert.Equal(MissionType.ReachTaskSet, tables.achievementDataList[^1].type);

        // whatever the level, every draw finds something
        Assert.All(tables.cardBagList, static bag => Assert.True(bag.cardList.Sum(static card => card.percentNum) > 0, bag.name));
        // Only entries open at level 1 or below are added up. They stay open at higher levels, so
        // a sum above zero for the lowest level is enough for all.
        foreach (var (type, box) in BoxBags.boxBagDict)
            Assert.All(box.bagDatas,
                step => Assert.True(step.bags.Where(static entry => entry.getLevel <= 1).Sum(static entry => entry.percentNum) > 0, type.ToString()));

        // the map has five rooms of four steps everywhere, and every look has a way to it
        Assert.All(tables.cityRoomPriceInfos.Where(static city => city.cityType != CityTransitionType.None_Enter),
            static city => Assert.Equal([4, 4, 4, 4, 4], city.roomPrices.Select(static room => room.prices.Count)));
        // Each look needs a condition to unlock it and ten steps for its skill.
        Assert.All(tables.characterThemeDataList.SelectMany(static row => row.themeDataList), static skin =>
        {
            Assert.NotEmpty(skin.TheUnlockCondition);
            Assert.Equal(10, skin.characterTraitSkillUpgradeInfos.Count);
        });
    }
}
