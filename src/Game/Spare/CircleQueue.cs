/*
 * Keeps its elements in one array used as a ring: Push writes at tail, Pop takes from head, and
 * both indices wrap to 0 at the end. head equals tail when the queue is empty and also when it is
 * full, so size tells the two apart.
 */
namespace LarderLane;

/// <summary>A queue of fixed size that forgets its oldest element when it is full.</summary>
public sealed class CircleQueue<T>(int capacity)
{
    readonly T[] data = new T[capacity];
    int head, tail, size;

    public int Count => size;

    /// <summary>The i-th oldest element.</summary>
    public T this[int i] => data[(head + i) % data.Length];

    public T TailValue => size == 0 ? default! : data[PrevIndex(tail)];
    public T FrontValue => data[head];

    public void Push(T value)
    {
        data[tail] = value;
        tail = NextIndex(tail);
        // When full, the write has just replaced the oldest element, so head moves on with tail:
        // capacity 3 with 1, 2, 3 becomes 2, 3, 4 after pushing 4.
        if (size == data.Length) head = tail;
        else size++;
    }

    public T Pop() => Pop(out var value) ? value : default!;

    public bool Pop(out T value)
    {
        value = data[head];
        if (size == 0) return false;
        // Lets go of the element, and keeps free slots at default, which is what an empty queue's
        // Pop and FrontValue give.
        data[head] = default!;
        head = NextIndex(head);
        size--;
        return true;
    }

    public int NextIndex(int i) => i + 1 == data.Length ? 0 : i + 1;
    public int PrevIndex(int i) => i == 0 ? data.Length - 1 : i - 1;

    public override string ToString() => $"{GetType()}{{ {string.Join(", ", data)} }}";
}
