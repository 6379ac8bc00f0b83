namespace LarderLane;

/// <summary>The steps of a walker, in order.</summary>
public sealed class PointList : Component
{
    const int BreakGroup = -1, None = -1;

    public Point[] wayPoints = [];
    public int currentPointId = None;

    public int CurrentId => currentPointId;
    public int Count => wayPoints.Length;
    public Point? this[int index] => index >= 0 && index < wayPoints.Length ? wayPoints[index] : null;
    public Point? CurrentPoint => this[currentPointId];

    /// <summary>Takes the steps from the objects below this one.</summary>
    protected override void Awake()
    {
        if (wayPoints.Length == 0) Reset();
    }

    public void Reset()
    {
        wayPoints = [.. Object.Children.Select(static child => child.Get<Point>()).OfType<Point>()];
        for (int i = 0; i < wayPoints.Length; i++) wayPoints[i].Object.Name = i.ToString("00");
    }

    public void Play() => currentPointId = 0;
    public int Next() => currentPointId = CalcNext();

    /// <summary>The step after the current one, -1 when there is none.</summary>
    public int CalcNext()
    {
        int i = currentPointId, count = wayPoints.Length;
        if (i < 0 || i >= count) return None;
        int group = wayPoints[i].group;
        if (group == 0) return i + 1 < count ? i + 1 : None;
        if ((group & 1) != 0) return Find(group, i + 1);
        do i = (i + 1) % count;
        while (wayPoints[i].group != group);
        return i;
    }

    /// <summary>Leaves whatever goes on for the chain that ends the way.</summary>
    public int OnBreak() => currentPointId = currentPointId < 0 ? None : Find(BreakGroup, currentPointId);

    /// <summary>Skips to the step behind the next wait. Without one nothing is skipped, and the answer is -1.</summary>
    public int WaitNext(PointsManager walker)
    {
        for (int i = Math.Max(0, currentPointId); i < wayPoints.Length; i++)
        {
            if (wayPoints[i] is not Point.Wait)
            {
                wayPoints[i].OnImility(walker);
                continue;
            }
            return i + 1 < wayPoints.Length ? currentPointId = i + 1 : None;
        }
        return None;
    }

    int Find(int group, int from)
    {
        for (int i = from; i < wayPoints.Length; i++)
            if (wayPoints[i].group == group) return i;
        return None;
    }
}
