using System.Collections.Concurrent;

namespace LarderLane.Engine;

/// <summary>Which components want which per-frame calls. Only those that override a call are asked.</summary>
sealed class Callbacks
{
    [Flags]
    enum Wanted { None = 0, Fixed = 1, Update = 2, Late = 4, Start = 8 }

    static readonly ConcurrentDictionary<Type, Wanted> wanted = new();

    readonly List<Component?> _starting = [];
    readonly CallList _fixed = new(), _update = new(), _late = new();

    public void Add(Component component)
    {
        var calls = WantedBy(component.GetType());
        if (calls == Wanted.None) return;                   // colliders and the like: the most of all
        if (!component.Started) _starting.Add(component);
        if ((calls & Wanted.Fixed) != 0) _fixed.Add(component);
        if ((calls & Wanted.Update) != 0) _update.Add(component);
        if ((calls & Wanted.Late) != 0) _late.Add(component);
    }

    public void Remove(Component component)
    {
        var calls = WantedBy(component.GetType());
        if (calls == Wanted.None) return;
        if (!component.Started && _starting.LastIndexOf(component) is >= 0 and var at) _starting[at] = null;
        if ((calls & Wanted.Fixed) != 0) _fixed.Remove(component);
        if ((calls & Wanted.Update) != 0) _update.Remove(component);
        if ((calls & Wanted.Late) != 0) _late.Remove(component);
    }

    public void RunStarts(World world)
    {
        for (int i = 0; i < _starting.Count; i++)           // grows meanwhile
        {
            if (_starting[i] is not { } component) continue;
            _starting[i] = null;                            // a start may end in starting others at once
            component.Started = true;
            world.Guard(component, static c => c.Start());
        }
        _starting.Clear();
    }

    public void RunFixed(World world) => _fixed.Run(world, static c => c.FixedUpdate(), false);
    public void RunUpdates(World world) => _update.Run(world, static c => c.Update(), false);
    public void RunLate(World world) => _late.Run(world, static c => c.LateUpdate(), true);

    static Wanted WantedBy(Type type) => wanted.GetOrAdd(type, static type =>
        (Overrides(type, nameof(Component.FixedUpdate)) ? Wanted.Fixed : 0) |
        (Overrides(type, nameof(Component.Update)) ? Wanted.Update : 0) |
        (Overrides(type, nameof(Component.LateUpdate)) ? Wanted.Late : 0) |
        (Overrides(type, nameof(Component.Start)) ? Wanted.Start : 0));

    static bool Overrides(Type type, string name) =>
        type.GetMethod(name,
            System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Public,
                [])!.DeclaringType != typeof(Component);

    /// <summary>A list that may change while it is being run.</summary>
    sealed class CallList
    {
        readonly List<Component?> _items = [];
        bool _holes, _added;

        public void Add(Component component)
        {
            _items.Add(component);
            _added = true;
        }

        public void Remove(Component component)
        {
            int at = _items.LastIndexOf(component);
            if (at < 0) return;
            _items[at] = null;
            _holes = true;
        }

        public void Run(World world, Action<Component> call, bool ordered)
        {
            if (_holes) _items.RemoveAll(static c => c == null);
            _holes = false;
            if (ordered && _added) SortByOrder();
            _added = false;
            int count = _items.Count;
            for (int i = 0; i < count; i++)
                if (_items[i] is { Started: true } component) world.Guard(component, call);
        }

        /// <summary>An insertion sort: nearly sorted already, and equal numbers keep their order.</summary>
        void SortByOrder()
        {
            for (int i = 1; i < _items.Count; i++)
            {
                var item = _items[i];
                int at = i;
                while (at > 0 && _items[at - 1]!.Order > item!.Order) { _items[at] = _items[at - 1]; at--; }
                _items[at] = item;
            }
        }
    }
}
