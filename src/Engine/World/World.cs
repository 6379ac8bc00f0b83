namespace LarderLane.Engine;

/// <summary>
/// Everything that lives: objects, clocks, input and services. It runs without a window, sound or real time when stepped by hand.
/// A process holds one at a time.
/// </summary>
public sealed class World : IDisposable
{
    const float LongestFrame = 0.1f, LongestPhysicsStep = 0.02f;

    static World? current;

    internal readonly List<SceneObject> RootList = [];
    internal readonly Callbacks Callbacks = new();
    readonly List<(SceneObject Object, double When)> _dying = [];

    public World(WorldOptions? options = null)
    {
        if (current != null) throw new InvalidOperationException("A process holds one world at a time.");
        Scoped.ResetAll();
        current = this;
        Options = options ?? new WorldOptions();
        if (Options.Content is not { } content) return;
        Statics.Watch(content);
        Resources.Register(content);
    }

    public static World Current => current ?? throw new InvalidOperationException("There is no world.");
    public static bool Exists => current != null;

    public WorldOptions Options { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;
    public Routines Routines { get; } = new();
    public Contacts Contacts { get; } = new();
    public Animations Animations { get; } = new();
    public InterfaceSystem Interface { get; } = new();
    public Scenes Scenes { get; } = new();
    public Mixer Sounds { get; } = new();

    /// <summary>True from the moment the program begins to close: accessors that make their object on demand make none then.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Set by the game to ask the program to close after this frame.</summary>
    public bool QuitRequested { get; set; }

    /// <summary>Changes whenever an object enters, leaves, moves in the tree or is switched.</summary>
    public int HierarchyVersion { get; internal set; }

    /// <summary>Raised on the main thread for every exception that a callback or routine let escape.</summary>
    public event Action<Exception>? UnhandledException;

    /// <summary>
    /// Raised by <see cref="Dispose"/>, so also after a killed game: threads and sockets that are left would hold on to this world.
    /// </summary>
    public event Action? Ended;

    /// <summary>Puts an object at the top of the world. Its components have awoken when this returns.</summary>
    public SceneObject Add(SceneObject root)
    {
        if (root.IsLive) return root;
        RootList.Add(root);
        HierarchyVersion++;
        root.Enter();
        return root;
    }

    /// <summary>A living copy of a planned or living object.</summary>
    public SceneObject Instantiate(SceneObject original, SceneObject? parent = null, bool keepWorldPlace = false)
    {
        var copy = original.Clone();
        if (parent != null) copy.SetParent(parent, keepWorldPlace);
        else Add(copy);
        return copy;
    }

    /// <summary>The first component of a type in the world; inactive ones only when asked for.</summary>
    public T? Find<T>(bool inactiveToo = false) where T : class
    {
        foreach (var root in RootList)
            if (Search(root) is { } found) return found;
        return null;

        T? Search(SceneObject at)
        {
            if (!at.IsActiveInHierarchy && !inactiveToo) return null;
            if (at.Get<T>() is { } own) return own;
            foreach (var child in at.ChildList)
                if (Search(child) is { } found) return found;
            return null;
        }
    }

    /// <summary>The first active object with a name or a path from the top.</summary>
    public SceneObject? FindObject(string nameOrPath)
    {
        int slash = nameOrPath.IndexOf('/');
        foreach (var root in RootList)
        {
            if (!root.IsActiveInHierarchy) continue;
            if (slash < 0 ? root.Name == nameOrPath : nameOrPath.AsSpan(0, slash).SequenceEqual(root.Name) && root.Find(nameOrPath[(slash + 1)..]) != null)
                return slash < 0 ? root : root.Find(nameOrPath[(slash + 1)..]);
            if (slash < 0 && Search(root) is { } found) return found;
        }
        return null;

        SceneObject? Search(SceneObject at)
        {
            foreach (var child in at.ChildList)
            {
                if (!child.IsActiveInHierarchy) continue;
                if (child.Name == nameOrPath) return child;
                if (Search(child) is { } found) return found;
            }
            return null;
        }
    }

    /// <summary>One frame of the given real length, in the one order on which everything relies.</summary>
    public void Step(float seconds)
    {
        var clocks = Time.All;
        clocks.Real += clocks.RealDelta = seconds;
        clocks.UnscaledDelta = Math.Min(seconds, LongestFrame);
        clocks.Unscaled += clocks.UnscaledDelta;
        clocks.Smooth += (clocks.UnscaledDelta - clocks.Smooth) * 0.1f;
        clocks.Frame++;
        float gameSeconds = Time.IsHalted ? 0 : clocks.UnscaledDelta * clocks.Scale;

        Input.Step();
        RunMessages();
        if (gameSeconds > 0)
        {
            int steps = Math.Max(1, (int)MathF.Ceiling(gameSeconds / LongestPhysicsStep - 1e-4f));
            clocks.Delta = clocks.Fixed = gameSeconds / steps;
            for (int i = 0; i < steps; i++)
            {
                clocks.Now += clocks.Fixed;
                Callbacks.RunFixed(this);
                Contacts.Step();
            }
        }
        clocks.Delta = gameSeconds;
        Callbacks.RunStarts(this);
        Interface.HandleInput();
        Callbacks.RunUpdates(this);
        Routines.Step();
        DestroyDue();
        Scenes.Step();
        Animations.Sample(gameSeconds);
        Callbacks.RunLate(this);
        Animations.ShowNew();
        Sounds.Step(clocks.UnscaledDelta);
        Interface.Layout();
    }

    /// <summary>Steps through some seconds at 60 frames a second.</summary>
    public void Run(float seconds)
    {
        for (int frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) Step(1 / 60f);
    }

    /// <summary>Steps until something holds; false when it did not within the given time.</summary>
    public bool RunUntil(Func<bool> condition, float seconds = 30)
    {
        for (int frames = (int)MathF.Round(seconds * 60); frames > 0 && !condition(); frames--) Step(1 / 60f);
        return condition();
    }

    /// <summary>How many milliseconds of a frame may pass with loading, where they should be no more than these.</summary>
    public double TimeToLoad(double milliseconds) => Options.InRealTime ? milliseconds : double.PositiveInfinity;

    // ---- work handed over by other threads

    readonly System.Collections.Concurrent.ConcurrentQueue<Action> _messages = new();

    /// <summary>Runs an action on the main thread at the beginning of the next frame. Any thread may call this.</summary>
    public void Post(Action action) => _messages.Enqueue(action);

    void RunMessages()
    {
        for (int count = _messages.Count; count > 0 && _messages.TryDequeue(out var action); count--)
        {
            try { action(); }
            catch (Exception exception) { Report(exception, null); }
        }
    }

    // ---- notices of the app

    public void NotifyPause(bool paused) => NotifyAll(c => c.OnApplicationPause(paused));
    public void NotifyFocus(bool focused) => NotifyAll(c => c.OnApplicationFocus(focused));

    void NotifyAll(Action<Component> notice)
    {
        foreach (var root in RootList.ToArray())
            foreach (var component in root.GetAllInChildren<Component>())
                if (component is { Awoken: true, IsDestroyed: false } && component.Object.IsActiveInHierarchy) Guard(component, notice);
    }

    /// <summary>Closes properly: a notice to all, then everything is disabled and destroyed.</summary>
    public void Quit()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        NotifyAll(static c => c.OnApplicationQuit());
        while (RootList.Count > 0) RootList[^1].Destroy();
        Storage.Commit();
    }

    /// <summary>Ends the world as it stands; without <see cref="Quit"/> first this is what a killed process leaves behind.</summary>
    public void Dispose()
    {
        if (current != this) return;
        IsQuitting = true;
        Ended?.Invoke();
        Storage.WaitForDisk();
        SpareFiles.WaitForDisk();
        Drawing.Close();
        Scoped.ResetAll();
        current = null;
    }

    // ---- inner workings

    /// <summary>For lists of what awakens, used again.</summary>
    internal readonly Stack<List<Component>> SpareLists = new();

    internal void Wake(List<Component> awakening)
    {
        // a stable sort: the hierarchy's order holds among equals
        foreach (var component in awakening.TrueForAll(static c => c.Order == 0) ? awakening : [.. awakening.OrderBy(static c => c.Order)])
        {
            if (component.IsDestroyed || !component.Object.IsActiveInHierarchy) continue;
            if (!component.Awoken)
            {
                component.Awoken = true;
                (component as ISole)?.Enter();
                Guard(component, static c => c.Awake());
            }
            if (!component.IsDestroyed) component.SyncEnabled();
        }
    }

    internal void Guard(Component component, Action<Component> call)
    {
        try { call(component); }
        catch (Exception exception) { Report(exception, component); }
    }

    public void Report(Exception exception, Component? where)
    {
        Log.Error(exception, where == null ? "a message" : $"{where.GetType().Name} on {where.Object?.Name}");
        try { UnhandledException?.Invoke(exception); }
        catch (Exception another) { Log.Error(another, "telling of an exception"); }
    }

    internal void DestroyLater(SceneObject condemned, float delay) => _dying.Add((condemned, Time.All.Now + delay));

    void DestroyDue()
    {
        for (int i = _dying.Count - 1; i >= 0; i--)
        {
            if (_dying[i].When > Time.All.Now) continue;
            var due = _dying[i].Object;
            _dying.RemoveAt(i);
            due.Destroy();
        }
    }
}
