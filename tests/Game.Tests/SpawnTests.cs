/*
 * Tests what chance puts on the street: power-ups, boxes and the gates of a crossroads. Each test
 * starts a run on the bare test street, adds the component that does the placing to its world and
 * calls it directly instead of running past it. The outcomes are gathered and then compared with
 * the rules for distance, room or level.
 */
namespace LarderLane.Tests;

public class SpawnTests
{
    /// <summary>Fifty kilometres with a place for a power-up every forty metres.</summary>
    [Fact]
    public void Power_ups_lie_apart_and_never_where_the_street_forbids_them()
    {
        using var run = new TestRun();
        var street = run.Run.trackController.currentTrack!.city.subScenes[0];
        street.allowCoinMagnet = street.allowSuperJump = true;      // and no flights
        // One object for each kind, named after its type, so that the name of the object shown can
        // be turned back into the type.
        var place = new SpawnUpgrade
        {
            candidates = PowerUpKind.OnTrack.ToDictionary(static kind => kind.Type, static kind => new SceneObject(kind.Type.ToString())
            {
                Components = [new TrackObject()],
            }),
        };
        run.Game.World.Add(new SceneObject("Place") { Components = [place], Children = [.. place.candidates.Values] });
        float perMetre = run.Run.distancePerMeter;
        var found = new List<(float Metres, PropType Type)>();
        // Comes before the first draw, since the distances are measured over the whole series.
        SpawnUpgradeManager.Instance.Restart();
        for (float metres = 10; metres < 50000; metres += 40)
        {
            // The same place is moved along instead of building over a thousand of them; metres
            // become track units here.
            place.Transform.Position = new(0, 0, metres * perMetre);
            List<SceneObject> shown = [];
            place.PerformRandomizer(shown);
            // An empty list means that the place stayed empty, and only a single object counts as
            // a find.
            if (shown is [var one]) found.Add((metres, Enum.Parse<PropType>(one.Name)));
        }
        Assert.True(found[0].Metres > 250);
        // Each find is paired with the one after it. Places are 40 metres apart, so more than 300
        // means at least 320. The first find can't come before 290, the first place beyond 250.
        Assert.All(found.Zip(found.Skip(1)), static pair => Assert.True(pair.Second.Metres - pair.First.Metres > 300));
        foreach (var kind in found.GroupBy(static one => one.Type))
            Assert.All(kind.Zip(kind.Skip(1)), pair => Assert.True(pair.Second.Metres - pair.First.Metres > Upgrades.upgrades[kind.Key].minMeters));
        // Every kind that this street allows must have turned up, or its distance rule would have
        // passed without a single pair to judge.
        Assert.Equal(PowerUpKind.OnTrack.Except([PowerUpKind.Jetpack, PowerUpKind.CardBag]),
            PowerUpKind.OnTrack.Where(kind => found.Exists(one => one.Type == kind.Type)));
    }

    [Fact]
    public void A_box_lies_there_only_for_those_who_have_room_for_it()
    {
        using var run = new TestRun();
        run.Seconds(GlobalData.Instance.FoodBasketShowTime);
        var place = new GetPoolEntity { curType = PickUPEntityType.pickup_basket };
        run.Game.World.Add(new SceneObject("Place") { Components = [place] });
        // Four boxes leave no room. The same place gives nothing now and something once box 2 is
        // set to NO_Card, so the room alone makes the difference.
        for (int box = 0; box < 4; box++) PlayerInfo.Instance.AddBox(0);
        place.GetObject();
        Assert.Null(place.entity);
        PlayerInfo.Instance.SetBoxState(2, BoxOpenState.NO_Card);
        place.GetObject();
        Assert.NotNull(place.entity);
    }

    /// <summary>A closed city's gate comes as soon as the one before it has been opened.</summary>
    [Theory]
    [InlineData(1, "BangkOk_Enter 37%, ForestCity_Enter 38%, closed WestCity_Enter 25%")]
    [InlineData(8, "BangkOk_Enter 30%, ForestCity_Enter 30%, WestCity_Enter 20%, closed WaterCity_Enter 20%")]
    [InlineData(19, "BangkOk_Enter 25%, ForestCity_Enter 25%, WaterCity_Enter 17%, WestCity_Enter 17%, closed FallingCity_Enter 17%")]
    [InlineData(34, "BangkOk_Enter 25%, FallingCity_Enter 17%, ForestCity_Enter 25%, WaterCity_Enter 17%, WestCity_Enter 17%")]
    public void Each_crossroads_leads_to_the_cities_of_the_players_level(int level, string expected)
    {
        const int times = 200000;
        using var run = new TestRun();
        // The level is not set directly but follows from the experience that all levels up to it
        // need together.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(level));
        var gates = new RandomizerOneWarpGate { ThreeToOne = new("Closed") };
        gates.Gates = [.. Atlas.All.Where(static city => city.Gate != "").Select(static city => new RandomizerOneWarpGate.Gate(city, new("Open"), new("Closed")))];
        run.Game.World.Add(new SceneObject("Crossroads") { Components = [gates], Children = [gates.ThreeToOne, .. gates.Gates.Select(static gate => gate.Open!)] });
        List<string> ways = [];
        for (int i = 0; i < times; i++)
        {
            gates.PerformRandomizer([]);
            // When the closed way is shown, the city is read from the closed gates, otherwise from
            // the open ones. Single fails if a draw shows no gate or two.
            ways.Add(gates.ThreeToOne.Active ? "closed " + gates.Gates.Single(static gate => gate.Closed!.Active).City.Type
                : gates.Gates.Single(static gate => gate.Open!.Active).City.Type.ToString());
        }
        // Shares are rounded to whole percents: 60000 of 200000 draws read 30%. The closed way
        // sorts last because false comes before true; the others go by name.
        Assert.Equal(expected, string.Join(", ", ways.GroupBy(static way => way).OrderBy(static way => way.Key.StartsWith("closed")).ThenBy(static way => way.Key)
            .Select(static way => $"{way.Key} {100.0 * way.Count() / times:0}%")));
        // WestCity may not come three times running in the same form, open or closed. The range
        // begins at 2 so that two earlier draws exist.
        Assert.DoesNotContain(Enumerable.Range(2, times - 2), i => ways[i].EndsWith("WestCity_Enter") && ways[i] == ways[i - 1] && ways[i] == ways[i - 2]);
    }
}
