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
        SpawnUpgradeManager.Instance.Restart();
        for (float metres = 10; metres < 50000; metres += 40)
        {
            place.Transform.Position = new(0, 0, metres * perMetre);
            List<SceneObject> shown = [];
            place.PerformRandomizer(shown);
            if (shown is [var one]) found.Add((metres, Enum.Parse<PropType>(one.Name)));
        }
        Assert.True(found[0].Metres > 250);
        Assert.All(found.Zip(found.Skip(1)), static pair => Assert.True(pair.Second.Metres - pair.First.Metres > 300));
        foreach (var kind in found.GroupBy(static one => one.Type))
            Assert.All(kind.Zip(kind.Skip(1)), pair => Assert.True(pair.Second.Metres - pair.First.Metres > Upgrades.upgrades[kind.Key].minMeters));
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
        for (int box = 0; box < 4; box++) PlayerInfo.Instance.AddBox(0);
        place.GetObject();
        Assert.Null(place.entity);
        PlayerInfo.Instance.SetBoxState(2, BoxOpenState.NO_Card);
        place.GetObject();
        Assert.NotNull(place.entity);
    }
}
