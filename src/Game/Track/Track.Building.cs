using System.Diagnostics;

namespace LarderLane;

/// <summary>A city comes bare into the world, and gets its pieces while the player is still in the menu.</summary>
partial class Track
{
    internal IStreet[] streets = [];
    readonly Queue<SceneObject> _planned = [];
    SlicedWork? _plan;

    public bool IsBuilt { get; private set; }

    /// <summary>What stands on its streets, by name.</summary>
    public Dictionary<string, Model> Models { get; } = [];

    /// <summary>Builds for about so many milliseconds.</summary>
    public void Build(double milliseconds)
    {
        long begin = Stopwatch.GetTimestamp();
        _plan ??= new(Plan);
        for (double left = milliseconds; left > 0 && !IsBuilt; left = milliseconds - Stopwatch.GetElapsedTime(begin).TotalMilliseconds)
        {
            if (_planned.TryDequeue(out var piece))
            {
                piece.SetParent(Object, false);
                CityModels.Note(piece, Models);
            }
            else if (!_plan.IsDone) _plan.Go(left);
            else
            {
                IsBuilt = true;
                city.Check();
            }
        }
    }

    /// <summary>Builds what is still missing, at once.</summary>
    public void Complete() => Build(double.PositiveInfinity);

    void Plan()
    {
        for (int i = 0; i < streets.Length; i++)
        {
            int order = i;
            foreach (var piece in streets[i].Pieces) _planned.Enqueue(piece.With(settings => settings.subscene = order).Build());
        }
    }

    protected override void OnDestroy() => _plan?.GiveUp();
}
