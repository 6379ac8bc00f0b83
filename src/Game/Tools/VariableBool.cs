/*
 * Keeps a set of holders and raises OnChange only when it turns from empty to held or back, or
 * when FireOnChange is called.
 */
namespace LarderLane;

/// <summary>True while anybody holds it.</summary>
public sealed class VariableBool
{
    public delegate void OnChangeDelegate(bool value);

    /// <summary>
    /// A set, so a holder added twice counts once and a single Remove lets go of it.
    /// </summary>
    readonly HashSet<object> objects = [];
    bool value;

    public event OnChangeDelegate? OnChange;

    public bool Value => value;

    public void Add(object holder)
    {
        objects.Add(holder);
        Evaluate();
    }

    public void Remove(object holder)
    {
        objects.Remove(holder);
        Evaluate();
    }

    public void Clear()
    {
        objects.Clear();
        Evaluate();
    }

    public void FireOnChange() => OnChange?.Invoke(value);
    public void NotifyOnChange() => FireOnChange();

    void Evaluate()
    {
        bool held = objects.Count > 0;
        if (held == value) return;
        value = held;
        FireOnChange();
    }
}
