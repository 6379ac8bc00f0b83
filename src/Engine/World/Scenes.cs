/*
 * Builds pending loads in the order of their requests, from one time budget per Step, and drops
 * each once it is done.
 */
using System.Diagnostics;

namespace LarderLane.Engine;

/// <summary>Loads scenes beside each other, a little in every frame.</summary>
public sealed class Scenes
{
    const double MillisecondsPerFrame = 8;

    readonly List<SceneLoad> _loading = [];

    public SceneLoad Load(string name, bool activate = true)
    {
        var load = new SceneLoad(name, Resources.SceneParts(name)) { AllowActivation = activate };
        _loading.Add(load);
        return load;
    }

    internal void Step()
    {
        long begin = Stopwatch.GetTimestamp();
        double milliseconds = World.Current.TimeToLoad(MillisecondsPerFrame);
        // By index, since activation can wake components that call Load and so lengthen the list.
        for (int i = 0; i < _loading.Count; i++)
        {
            // The clock is read between parts, so a slow part can overrun the budget.
            var load = _loading[i];
            while (!load.IsBuilt && Stopwatch.GetElapsedTime(begin).TotalMilliseconds < milliseconds) load.BuildNext();
            if (load is { IsBuilt: true, AllowActivation: true }) load.Activate();
        }
        _loading.RemoveAll(static l => l.IsDone);
    }
}
