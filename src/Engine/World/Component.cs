namespace LarderLane.Engine;

/// <summary>
/// A behaviour of a scene object. Switching it off only ends its own <c>Start</c> and per-frame calls: its routines, contact
/// callbacks and app notices go on until its object is deactivated.
/// </summary>
public abstract class Component
{
    bool _enabled = true;
    internal bool Awoken, Started, EnabledCalled;

    public SceneObject Object { get; internal set; } = null!;
    public Transform Transform => Object.Transform;
    public bool IsDestroyed { get; internal set; }
    public string Name => Object.Name;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            if (Awoken && !IsDestroyed) SyncEnabled();
        }
    }

    public bool IsActiveAndEnabled => _enabled && !IsDestroyed && Object.IsActiveInHierarchy;

    /// <summary>Components with a lower number awake first within one scene, and run first in <c>LateUpdate</c>.</summary>
    protected internal virtual int Order => 0;

    protected internal virtual void Awake() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void Start() { }
    protected internal virtual void FixedUpdate() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }
    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }
    protected internal virtual void OnApplicationPause(bool paused) { }
    protected internal virtual void OnApplicationFocus(bool focused) { }
    protected internal virtual void OnApplicationQuit() { }

    public T? Get<T>() where T : class => Object.Get<T>();
    public T? GetInChildren<T>() where T : class => Object.GetInChildren<T>();
    public T? GetInParents<T>() where T : class => Object.GetInParents<T>();

    /// <summary>Starts a routine; its first step runs before this call returns.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.Current.Routines.Start(this, null, steps);

    /// <summary>Starts a routine that can be stopped by this name.</summary>
    public Routine StartRoutine(string name, IEnumerator steps) => World.Current.Routines.Start(this, name, steps);
    public void StopRoutine(string name) => World.Current.Routines.Stop(this, name);
    public void StopAllRoutines() => World.Current.Routines.Stop(this);

    public void Destroy() => Object?.Remove(this);

    /// <summary>Calls <see cref="OnEnable"/> or <see cref="OnDisable"/> when the state that they report has changed.</summary>
    internal void SyncEnabled()
    {
        bool on = _enabled && Object.IsActiveInHierarchy;
        if (on == EnabledCalled) return;
        EnabledCalled = on;
        var world = World.Current;
        if (on)
        {
            world.Guard(this, static c => c.OnEnable());
            if (EnabledCalled) world.Callbacks.Add(this);
        }
        else
        {
            world.Callbacks.Remove(this);
            world.Guard(this, static c => c.OnDisable());
        }
    }
}
