namespace LarderLane;

/// <summary>
/// Lays out what stands in the lanes anew each time: lanes change places, and where one had to jump one may have to roll. So one piece
/// of track is as good as twelve. Where a run begins, many of these places are still free.
/// </summary>
public sealed class LaneOrder : Randomizer
{
    /// <summary>Which lane goes where. The first two also suit pieces on which something leads from one lane into the next.</summary>
    static readonly int[][] orders = [[0, 1, 2], [2, 1, 0], [1, 0, 2], [1, 2, 0], [0, 2, 1], [2, 0, 1]];

    /// <summary>How many of the places are free at the start, from where on only late ones are, and from where on none is.</summary>
    const float FreeAtStart = 0.9f, FreeUntil = 5000, LateFrom = 7000;

    /// <summary>Neighbours have to stay neighbours.</summary>
    public bool KeepsNeighbours;

    /// <summary>Places with a first obstacle, a second one, or none.</summary>
    public List<RandomizerOne> Seconds = [];

    /// <summary>Those of them that are free until experienced runners come.</summary>
    public List<RandomizerOne> Late = [];

    /// <summary>The layout that always comes; -1 for chance.</summary>
    public int Always = -1;

    (Vector3 Place, Vector3 Angles)[] _written = [];
    int _last;

    int Orders => KeepsNeighbours ? 2 : orders.Length;

    /// <summary>In how many ways the piece can be laid.</summary>
    public int Layouts => Orders * (Seconds.Count > 0 ? 2 : 1);

    protected override void Awake()
    {
        base.Awake();
        _written = [.. Object.Children.Select(static thing => (thing.LocalPosition, thing.LocalAngles))];
    }

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        _last = Always >= 0 ? Always : (_last + Rng.Range(1, Layouts)) % Layouts;          // never the same twice running
        int[] order = orders[_last % Orders];
        float z = Always >= 0 ? float.MaxValue : Object.Transform.Position.Z, free = FreeAtStart * (1 - z / FreeUntil);
        foreach (var place in Seconds) place.GetIndex = Rng.Value < free || z < LateFrom && Late.Contains(place) ? 2 : _last / Orders;
        for (int i = Object.Children.Count - 1; i >= 0; i--)
        {
            var (thing, (place, angles)) = (Object.Children[i], _written[i]);
            int lane = (int)MathF.Round(place.X / Track.LaneWidth) + 1;
            thing.LocalPosition = thing.LocalPosition with { X = place.X + Track.LaneWidth * (order[lane] - lane) };
            if (KeepsNeighbours && angles.Y != 0) thing.LocalAngles = angles with { Y = order[0] == 0 ? angles.Y : -angles.Y };
            objectsToVisit.Add(thing);
        }
    }
}
