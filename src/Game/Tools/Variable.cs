/*
 * Wraps a value and raises OnChange when a different one is assigned.
 */
namespace LarderLane;

/// <summary>A value that tells when it changes.</summary>
public sealed class Variable<T>(T value = default!)
{
    T _value = value;

    public event Action<T>? OnChange;

    public T Value
    {
        get => _value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(_value, value)) return;
            _value = value;
            // The value is stored first, so a handler that reads Value sees the new one, and one
            // that assigns it again ends at the comparison above.
            OnChange?.Invoke(value);
        }
    }

    public static implicit operator T(Variable<T> variable) => variable._value;
    public override string? ToString() => _value?.ToString();
}
