using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A thing in the world: a name, a place, components and children. Built with object initialisers it is only a plan; it comes
/// alive, and its components awake, when it is added to the world or put below an object that is there.
/// </summary>
public class SceneObject
{
    internal readonly List<SceneObject> ChildList = [];
    internal readonly List<Component> ComponentList = [];
    bool _active = true;

    public SceneObject(string name = "", Transform? transform = null)
    {
        SlicedWork.Breathe();
        Name = name;
        Transform = transform ?? new Transform();
        Transform.Object = this;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public Transform Transform { get; private set; }
    public SceneObject? Parent { get; private set; }

    /// <summary>The scene that made this object and takes it away again; none for objects kept across scenes.</summary>
    public string? Scene { get; set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Whether the object is part of the world, not only a plan.</summary>
    public bool IsLive { get; private set; }
    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>The object's own switch; see <see cref="IsActiveInHierarchy"/> for whether it is really on.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            if (IsLive) SyncActive();
        }
    }

    public void SetActive(bool on) => Active = on;

    public Children Children { get => new(ChildList); init { foreach (var child in value) child.SetParent(this, false); } }
    public IReadOnlyList<Component> Components { get => ComponentList; init { foreach (var component in value) Add(component); } }

    // shorthands for initialisers and everyday code
    public Vector3 Position { get => Transform.Position; set => Transform.Position = value; }
    public Vector3 LocalPosition { get => Transform.LocalPosition; set => Transform.LocalPosition = value; }
    public Vector3 LocalAngles { get => Transform.LocalAngles; set => Transform.LocalAngles = value; }
    public Vector3 LocalScale { get => Transform.LocalScale; set => Transform.LocalScale = value; }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        ComponentList.Add(component);
        if (IsLive && IsActiveInHierarchy) World.Current.Wake([component]);
        return component;
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed) return;
        if (component.EnabledCalled)
        {
            component.EnabledCalled = false;
            World.Current.Callbacks.Remove(component);
            World.Current.Guard(component, static c => c.OnDisable());
        }
        component.IsDestroyed = true;
        if (component.Awoken)
        {
            World.Current.Routines.Stop(component);
            World.Current.Guard(component, static c => c.OnDestroy());
        }
        ComponentList.Remove(component);
    }

    // ---- look-ups

    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentList)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The first on this object or below it, depth first, inactive ones too.</summary>
    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in ChildList)
            if (child.GetInChildren<T>() is { } found) return found;
        return null;
    }

    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    public List<T> GetAllInChildren<T>(List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (var component in ComponentList)
            if (component is T found) into.Add(found);
        foreach (var child in ChildList) child.GetAllInChildren(into);
        return into;
    }

    /// <summary>The child at a path such as "Top/Mid/GroundR"; inactive ones too.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            SceneObject? next = null;
            foreach (var child in at.ChildList)
                if (path.AsSpan(part).SequenceEqual(child.Name)) { next = child; break; }
            if (next == null) return null;
            at = next;
        }
        return at;
    }

    /// <summary>The first object of that name at any depth below.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in ChildList)
        {
            if (child.Name == name) return child;
            if (child.FindDeep(name) is { } found) return found;
        }
        return null;
    }

    public string Path => Parent == null ? Name : Parent.Path + "/" + Name;

    /// <summary>Calls an operation by name, with the argument if it takes one, on every component that has it; false when none does.</summary>
    public bool Call(string operation, object? argument = null)
    {
        bool called = false;
        for (int i = 0; i < ComponentList.Count; i++) called |= Operations.Call(ComponentList[i], operation, argument);
        return called;
    }

    // ---- family

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? -1;
        set
        {
            if (Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            World.Current.HierarchyVersion++;
        }
    }

    public void SetFirst() => SiblingIndex = 0;
    public void SetLast() => SiblingIndex = int.MaxValue;

    List<SceneObject>? Siblings => Parent?.ChildList ?? (IsLive ? World.Current.RootList : null);

    /// <summary>Hangs the object below another one, or at the top of the world when there is none.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent) return;
        for (var at = parent; at != null; at = at.Parent)
            if (at == this) throw new InvalidOperationException($"{Name} can't hang below itself.");
        var (position, rotation, scale) = keepWorldPlace ? (Transform.Position, Transform.Rotation, Transform.Scale) : default;
        Siblings?.Remove(this);
        Parent = parent;
        if (parent != null) parent.ChildList.Add(this);
        else if (IsLive) World.Current.RootList.Add(this);
        Transform.MarkBelow();
        if (keepWorldPlace)
        {
            Transform.Position = position;
            Transform.Rotation = rotation;
            var outer = parent?.Transform.Scale ?? Vector3.One;
            Transform.LocalScale = new(Share(scale.X, outer.X), Share(scale.Y, outer.Y), Share(scale.Z, outer.Z));
        }
        if (World.Exists) World.Current.HierarchyVersion++;
        if (IsLive) SyncActive();
        else if (parent is { IsLive: true }) Enter();

        static float Share(float size, float outer) => outer == 0 ? 0 : size / outer;
    }

    public void SetLayer(int layer, bool withChildren = true)
    {
        Layer = layer;
        if (!withChildren) return;
        foreach (var child in ChildList) child.SetLayer(layer);
    }

    // ---- life

    /// <summary>Becomes part of the world: the plan comes alive.</summary>
    internal void Enter()
    {
        MarkLive(this);
        SyncActive();

        static void MarkLive(SceneObject at)
        {
            at.IsLive = true;
            foreach (var child in at.ChildList) MarkLive(child);
        }
    }

    /// <summary>Brings the object, its children and their components in line with the active switches above them.</summary>
    void SyncActive()
    {
        bool on = _active && (Parent == null || Parent.IsActiveInHierarchy);
        if (on == IsActiveInHierarchy) return;
        var world = World.Current;
        world.HierarchyVersion++;
        if (on)
        {
            var awakening = world.SpareLists.TryPop(out var spare) ? spare : [];        // waking may wake others
            Collect(this, awakening);
            world.Wake(awakening);
            awakening.Clear();
            world.SpareLists.Push(awakening);
        }
        else SwitchOff(this, world);

        static void Collect(SceneObject at, List<Component> into)
        {
            at.IsActiveInHierarchy = true;
            into.AddRange(at.ComponentList);
            foreach (var child in at.ChildList)
                if (child._active) Collect(child, into);
        }

        static void SwitchOff(SceneObject at, World world)
        {
            at.IsActiveInHierarchy = false;
            for (int i = 0; i < at.ComponentList.Count; i++)
            {
                var component = at.ComponentList[i];
                world.Routines.Stop(component);
                if (component.Awoken) component.SyncEnabled();
            }
            for (int i = 0; i < at.ChildList.Count; i++)
                if (at.ChildList[i].IsActiveInHierarchy) SwitchOff(at.ChildList[i], world);
        }
    }

    /// <summary>Takes the object and all below it out of the world at once. Doing it twice is harmless.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        if (IsLive) { _active = false; SyncActive(); }
        Siblings?.Remove(this);
        Parent = null;
        Bury(this);
        if (World.Exists) World.Current.HierarchyVersion++;

        static void Bury(SceneObject at)
        {
            if (at.IsDestroyed) return;
            at.IsDestroyed = true;
            while (at.ComponentList.Count > 0) at.Remove(at.ComponentList[^1]);
            foreach (var child in at.ChildList.ToArray()) Bury(child);
            at.IsLive = at.IsActiveInHierarchy = false;
        }
    }

    /// <summary>Destroys the object after some seconds of game time.</summary>
    public void Destroy(float delay) => World.Current.DestroyLater(this, delay);

    /// <summary>Takes no part in scene changes from now on.</summary>
    public void KeepAcrossScenes() => Scene = null;

    /// <summary>A copy with all authored fields; what pointed inside this object points inside the copy.</summary>
    public SceneObject Clone() => Cloner.Clone(this);

    public override string ToString() => Path;
}
