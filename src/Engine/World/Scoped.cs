namespace LarderLane.Engine;

/// <summary>
/// A slot for process-wide state. It returns to its initial value when a <see cref="World"/> ends, so that every world
/// starts as a fresh process would.
/// </summary>
public sealed class Scoped<T> : Scoped
{
    readonly Func<T> _initial;
    T _value = default!;
    bool _ready;

    public Scoped() : this(() => default!) { }
    public Scoped(T initial) : this(() => initial) { }

    /// <summary>For values that are objects: made anew for every world, on first use.</summary>
    public Scoped(Func<T> initial)
    {
        _initial = initial;
        Register(this);
    }

    public T Value
    {
        get
        {
            if (!_ready) Value = _initial();
            return _value;
        }
        set
        {
            _value = value;
            _ready = true;
        }
    }

    internal override void Reset()
    {
        _value = default!;
        _ready = false;
    }

    public override object? Boxed { get => Value; set => Value = (T)value!; }
    public override string? ToString() => Value?.ToString();
}

public abstract class Scoped
{
    static readonly List<Scoped> all = [];

    internal abstract void Reset();

    /// <summary>The value for tools that do not know its type.</summary>
    public abstract object? Boxed { get; set; }

    private protected static void Register(Scoped slot)
    {
        lock (all) all.Add(slot);
    }

    internal static void ResetAll()
    {
        Statics.Reset();
        lock (all)
            foreach (var slot in all) slot.Reset();
    }
}
