namespace LarderLane;

/// <summary>Builds the cities behind the menu, the one where the next run starts first.</summary>
partial class TrackController
{
    const double BuildMilliseconds = 5;

    /// <summary>Without it each city is built when a run needs it, which saves tests time.</summary>
    internal static bool BuildsAhead = true;

    /// <summary>What is made stays. Put away in small lots it delays no frame, while all at once would halt the first run.</summary>
    const long BytesToPutAway = 1 << 20;

    long _putAway;
    bool _isPutAway;

    void BuildCities()
    {
        if (!BuildsAhead || !LoadScene.finished || _isPutAway) return;
        var next = NextToBuild();
        if (next != null && GC.GetTotalAllocatedBytes() - _putAway < BytesToPutAway) next.Build(World.Current.TimeToLoad(BuildMilliseconds));
        else
        {
            GC.Collect(1);
            _putAway = GC.GetTotalAllocatedBytes();
            if (!(_isPutAway = next == null)) return;
            CityModels.ReadAheadForRuns();
            SpareMemory.GiveBack();
        }
    }

    Track? NextToBuild()
    {
        if (TrackOfOrder(StartScenesCtl.Instance.m_startScene) is { IsBuilt: false } first) return first;
        foreach (var track in trackDict.Values)
            if (!track.IsBuilt) return track;
        return null;
    }

    /// <summary>For those who want to see all pieces now.</summary>
    public void CompleteCities()
    {
        foreach (var track in trackDict.Values) track.Complete();
    }
}
