namespace LarderLane.Engine;

/// <summary>All running routines, stepped once a frame in the order in which they were started.</summary>
public sealed class Routines
{
    readonly List<Routine> _all = [];

    internal Routine Start(Component? host, string? name, IEnumerator steps)
    {
        var routine = new Routine(host, name, steps);
        if (host != null && (host.IsDestroyed || !host.Object.IsActiveInHierarchy))
        {
            Log.Write($"A routine of the inactive {host.GetType().Name} on {host.Object} was not started.");
            routine.Stop();
            return routine;
        }
        _all.Add(routine);
        routine.Step();
        return routine;
    }

    internal void Stop(Component host)
    {
        foreach (var routine in _all)
            if (routine.Host == host) routine.Stop();
    }

    internal void Stop(Component host, string name)
    {
        foreach (var routine in _all)
            if (routine.Host == host && routine.Name == name) routine.Stop();
    }

    internal void Step()
    {
        int running = _all.Count;                       // those started meanwhile have had their first step
        for (int i = 0; i < running; i++) _all[i].Step();
        _all.RemoveAll(static r => r.IsFinished);
    }
}
