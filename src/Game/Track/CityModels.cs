namespace LarderLane;

/// <summary>What stands in the cities, on the graphics card: only that of home and of the city where somebody runs.</summary>
static class CityModels
{
    const float SecondsInSight = 10;

    static HashSet<string> near => field ??= [];

    /// <summary>Until the runner is there, what he will see has been read.</summary>
    public static void ReadAhead(CityProfile city)
    {
        if (World.Current.Options.HasWindow && city.Models != "" && near.Add(city.Models)) Model.ReadAhead(Resources.In("Models/" + city.Models));
    }

    /// <summary>Puts away what the runner has left, once it is out of sight.</summary>
    public static void PutAwaySoon() => DelayInvoke.delayDo(static () =>
    {
        if (!Game.Instance.IsInGame.Value) return;                  // the menu shows streets of all cities
        string here = Atlas.Of((CityTransitionType)TrackController.Instance.currentTrack!.City.order)?.Models ?? "";
        foreach (string folder in Atlas.All.Select(static city => city.Models).Distinct())
        {
            if (folder == "" || folder == here || folder == Atlas.Home.Models) continue;
            near.Remove(folder);
            Model.PutAway("Models/" + folder);
        }
        SpareMemory.GiveBack();
    }, SecondsInSight);
}
