/*
 * Checks the small helpers on their own: delayed calls, text conversion, number and time formats,
 * collections, the pickup pool, the word filter and fault reports. Each test opens a GameWorld for
 * itself, and the using declaration disposes it at the end, also when an assertion fails. Most
 * expectations sit in tuples or small tables, so one assertion covers several edge cases.
 */
namespace LarderLane.Tests;

/// <summary>The small tools that everything else is built with.</summary>
public class ToolTests
{
    [Fact]
    public void Delayed_calls_keep_their_clock_and_outlive_their_scene()
    {
        using var game = GameWorld.Empty();
        string fired = "";
        // A delay of 0 runs inside the call itself: the text is checked before the game makes a
        // single step.
        DelayInvoke.delayDo(() => fired += "now ", 0);
        Assert.Equal("now ", fired);

        // With the scale at 0 the game clock stands still, so after 2.1 seconds only the call with
        // true as its third argument has come due. The "game" call still has its full 2 seconds to
        // wait and fires in the second run, once the scale is 1 again.
        Time.Scale = 0;
        DelayInvoke.delayDo(() => fired += "game ", 2);
        DelayInvoke.delayDo(() => fired += "real ", 2, true);
        // This call would be due after 1 second, well inside the first run, so its absence shows
        // that stopCoroutine accepts what delayDo returns.
        DelayInvoke.stopCoroutine(DelayInvoke.delayDo(() => fired += "never ", 1, true));
        game.Run(2.1f);
        Assert.Equal("now real ", fired);
        Time.Scale = 1;
        game.Run(2.1f);
        Assert.Equal("now real game ", fired);
    }

    [Fact]
    public void Texts_of_lists_and_maps_read_back_and_skip_what_is_broken()
    {
        using var game = GameWorld.Empty();
        Assert.Equal("Quillo,True,Tamsy,False",
            Globals.convertEnumBoolDictionaryToString(new Dictionary<CharacterType, bool>
            {
                [CharacterType.Quillo] = true, [CharacterType.Tamsy] = false
            }));
        // A hyphen follows the key, commas part the numbers and semicolons the entries. A key with
        // an empty array is left out altogether.
        Assert.Equal("Quillo-0,1,3;Bexel-0",
            Globals.convertEnumIntArrayDictionaryToString(new Dictionary<CharacterType, int[]>
            {
                [CharacterType.Quillo] = [0, 1, 3], [CharacterType.Tamsy] = [], [CharacterType.Bexel] = [0]
            }));
        // Names are matched by case and a number is not taken for a name. A bad value costs only
        // its own pair, and a last key without a value is dropped.
        foreach (var (text, read) in new[]
        {
            ("quillo,True", ""), ("Quillo,True,Bexel", "Quillo True"), ("Quillo,yes,Bexel,False", "Bexel False"), ("0,True", ""), ("", "")
        })
            Assert.Equal(read, string.Join(';', Globals.convertStringToEnumBoolDictionary<CharacterType>(text).Select(e => $"{e.Key} {e.Value}")));
        // An unreadable or missing number becomes 0, but a second hyphen discards the entry, and
        // so does a negative number. The entries after it are still read.
        foreach (var (text, read) in new[]
        {
            ("Quillo-0,x,3", "Quillo 0 0 3"), ("Quillo-", "Quillo 0"), ("Quillo-1-2", ""), ("Quillo-0,-1;Bexel-2", "Bexel 2")
        })
            Assert.Equal(read,
                string.Join(';',
                    Globals.convertStringToEnumIntArrayDictionary<CharacterType>(text).Select(e => $"{e.Key} {string.Join(' ', e.Value)}")));
        // For a repeated key the last value wins, and the d without a partner is dropped.
        Assert.Equal("c", Assert.Single(Globals.convertStringToStringStringDictionary("a,b,a,c,d")).Value);
        var date = new DateTime(2021, 3, 15, 17, 4, 5);
        Assert.Equal(("03/15/2021 17:04:05", date, DateTime.MinValue),
            (Utils.DateTimeToString(date), Utils.StringToDateTime("03/15/2021 17:04:05", default),
                Utils.StringToDateTime("soon", DateTime.MinValue)));
    }

    [Fact]
    public void Small_answers()
    {
        using var game = GameWorld.Empty();
        // The key is the expected text, so each must be different: a second entry with the same
        // key would silently replace the first and its check. The values hold limits such as 100
        // hours that do not wrap into days, 60 minutes that do not become an hour, 90061 seconds
        // that lose their last second, and a ceiling that takes -2.1 away from zero to -3.
        var answers = new Dictionary<string, object>
        {
            ["00:00:59"] = Tools.convertToHourTime(59999), ["100:00:00"] = Tools.convertToHourTime(360000000), ["00:01:50"] = Tools.convertToMinuteTime(1500),
            ["00:01:00"] = Tools.convertToMinuteTime(1010), ["60:00:00"] = Tools.convertToMinuteTime(3600000),
            ["1d 1h 1m"] = Tools.convertSecondToDHMTime(90061),
            ["0"] = Tools.convertDateTimeToSecond("2021-13-01"), ["3"] = Utility.NumberOfDigits(-305), ["1"] = Utility.CompareVersions("1.2.10", "1.2.9"),
            ["-3"] = MathXX.CeilBig(-2.1f), ["-1"] = MathXX.GetSymbol(0), ["0.5"] = pMath.Bell(0.25f),
            ["True"] = DeviceInfo.IsLowPerformance(4 - 1, "ARM rev 5 (v8)", 1024),
            ["False"] = DeviceInfo.IsLowPerformance(2, "ARM rev 6 (v8)", 1024),
        };
        Assert.All(answers, answer => Assert.Equal(answer.Key, string.Format("{0}", answer.Value)));

        var queue = new CircleQueue<float>(5);
        // Seven values in five places push out 1 and 2, so index 0 is 3. The tuple below is
        // evaluated from left to right: the index is read before the two Pops, and Count after
        // them.
        for (int i = 1; i <= 7; i++) queue.Push(i);
        Assert.Equal((3f, 7f, 3f, 4f, 3), (queue[0], queue.TailValue, queue.Pop(), queue.Pop(), queue.Count));

        string changes = "";
        var held = new VariableBool();
        held.OnChange += on => changes += on ? "+" : "-";
        // Holders are counted once by name. The second "a" changes nothing, so removing "a" and
        // then "b" switches it off, and OnChange fires only at the three real changes.
        held.Add("a"); held.Add("b"); held.Add("a"); held.Remove("a"); held.Remove("b"); held.Add("a");
        Assert.Equal("+-+", changes);
    }

    [Fact]
    public void Pickups_go_round_in_their_pool()
    {
        using var game = GameWorld.Empty();
        var pool = new EffectManager();
        var first = game.World.Add(new SceneObject("coin"));
        pool.Cache(first);
        // Caching the same object twice must store it once, or the pool would hand it to two
        // users.
        pool.Cache(first);
        Assert.False(first.Active);
        Assert.Same(first, pool.Get("coin", true));
        Assert.Equal((true, 10000f), (first.Active, first.Position.X));
        Assert.Null(pool.Get("coin"));                          // it was there only once
        pool.CacheAll();
        Assert.False(first.Active);
        first.Destroy();
        Assert.Null(pool.Get("coin"));
    }

    [Fact]
    public void Unwanted_words_are_masked_while_somebody_types()
    {
        using var game = GameWorld.InMenu();
        // An empty entry masks nothing, the star in "a*" is an ordinary character, and case is
        // ignored. Each mask is as long as its word.
        GlobalInit.Instance.SentiWords = ["", "a*", "rude"];
        var field = new TextField();
        game.World.Add(Ui.Box("Name", 0, 0, 300, 50).With(field, new SentiWords()));
        game.Step(2);
        field.Value = "RUDE a* Rude";
        Assert.Equal("**** ** ****", field.Value);
    }

    [Fact]
    public void A_fault_in_every_frame_is_reported_once()
    {
        // without an account nothing else is stored
        using var game = GameWorld.InMenu(prepare: () => ServiceStandIn.Current.Instead = path => path.EndsWith("myid") ? """{"status":0}""" : null);
        game.World.Add(new SceneObject("Broken") { Components = [new Broken()] });
        game.World.Run(1);
        // The component throws in each of the 60 frames of that second. All 60 land in Faults, but
        // only one request goes out.
        Assert.Equal((1, 60), (ServiceStandIn.Current.Count("/Gameappdata/hcommit"), game.Faults.Count));
    }

    sealed class Broken : Component
    {
        protected override void Update() => throw new InvalidOperationException("again");
    }
}
