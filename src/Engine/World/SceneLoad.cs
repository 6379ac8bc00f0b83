namespace LarderLane.Engine;

/// <summary>A scene on its way into the world. Progress climbs to 0.9 and waits there until activation is allowed.</summary>
public sealed class SceneLoad
{
    readonly IEnumerator<SceneObject>? _parts;
    readonly List<SceneObject> _roots = [];

    internal SceneLoad(string name, IEnumerable<SceneObject>? parts)
    {
        Name = name;
        _parts = parts?.GetEnumerator();
        if (_parts != null) return;
        Failed = IsBuilt = IsDone = true;
        Log.Error($"There is no scene \"{name}\".");
    }

    public string Name { get; }
    public bool AllowActivation { get; set; }
    public bool IsDone { get; private set; }

    /// <summary>The scene could not be built; what came before the fault is there.</summary>
    public bool Failed { get; private set; }

    internal bool IsBuilt { get; private set; }

    public float Progress => IsDone ? 1 : IsBuilt ? 0.9f : Math.Min(0.85f, 0.1f * _roots.Count);

    internal void BuildNext()
    {
        try
        {
            if (_parts!.MoveNext()) _roots.Add(_parts.Current);
            else IsBuilt = true;
        }
        catch (Exception exception)
        {
            Failed = IsBuilt = true;
            World.Current.Report(exception, null);
        }
    }

    internal void Activate()
    {
        foreach (var root in _roots)
        {
            root.Scene = Name;
            World.Current.Add(root);
        }
        IsDone = true;
    }
}
