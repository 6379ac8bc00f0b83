namespace LarderLane;

/// <summary>What stands in the cities, on the graphics card: only that of home and of the city where somebody runs.</summary>
static class CityModels
{
    const float SecondsInSight = 10;

    static HashSet<CityProfile> near => field ??= [];

    /// <summary>Adds the models that are seen on an object and below it.</summary>
    public static void Note(SceneObject root, Dictionary<string, Model> into)
    {
        foreach (var renderer in root.GetAllInChildren<Renderer>())
            if ((renderer as MeshRenderer)?.Model is { } thing) into.TryAdd(thing.Name, thing);
            else if ((renderer as SkinnedRenderer)?.Model is { } body) into.TryAdd(body.Name, body);
    }

    /// <summary>Until the runner is there, what he will see has been read.</summary>
    public static void ReadAhead(CityProfile city)
    {
        if (!HasCard || city.Scene == "" || !near.Add(city)) return;
        if (city != Atlas.Home) Model.ReadAhead(Resources.In("Models/" + city.Models));         // with what its rides bring along
        Model.ReadAhead(TrackOf(city).Models.Values.ToArray());
    }

    /// <summary>Behind the menu: what stands at home, and what runners find and wear.</summary>
    public static void ReadAheadForRuns()
    {
        if (!HasCard) return;
        StartScenesCtl.Instance.LoadShark();                        // at the gate of his city it would cost a frame
        Note(GameNode.m_PoolParent.Object, TrackOf(Atlas.Home).Models);
        Note(Character.Instance.Object, TrackOf(Atlas.Home).Models);
        near.Remove(Atlas.Home);
        ReadAhead(Atlas.Home);
    }

    /// <summary>Puts away what the runner has left, once it is out of sight.</summary>
    public static void PutAwaySoon() => DelayInvoke.delayDo(static () =>
    {
        if (!HasCard || !Game.Instance.IsInGame.Value) return;      // the menu shows streets of all cities
        var (here, home) = (TrackController.Instance.currentTrack!, TrackOf(Atlas.Home));
        foreach (var city in Atlas.All)
        {
            if (city.Scene == "" || city == here.Profile || city == Atlas.Home) continue;
            near.Remove(city);
            if (city.Models != here.Profile?.Models)
                Model.PutAway("Models/" + city.Models, name => here.Models.ContainsKey(name) || home.Models.ContainsKey(name));
        }
        SpareMemory.GiveBack();
    }, SecondsInSight);

    static bool HasCard => World.Current.Options.HasWindow;
    static Track TrackOf(CityProfile city) => TrackController.Instance.trackDict[city.Scene];
}
