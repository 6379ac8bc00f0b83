using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>
/// Data that changes every frame. Several views of one frame are written behind each other; three buffers take turns, so that
/// writing never waits for a frame that the graphics card still draws.
/// </summary>
sealed unsafe class InstanceBuffer<T> where T : unmanaged
{
    readonly uint[] _buffers = new uint[3];
    readonly int _capacity;
    int _turn, _used, _frame = -1;

    public InstanceBuffer(Gpu gpu, int capacity)
    {
        _capacity = capacity;
        for (int i = 0; i < _buffers.Length; i++)
        {
            uint buffer = _buffers[i] = Rlgl.LoadVertexBuffer(null, capacity * sizeof(T), true);
            gpu.OnClose(() => Rlgl.UnloadVertexBuffer(buffer));
        }
    }

    /// <summary>Writes items behind those of the same frame; answers where they begin. What finds no room is left out.</summary>
    public int Write(ReadOnlySpan<T> items, out int written)
    {
        if (_frame != Drawing.FramesDrawn)
        {
            _frame = Drawing.FramesDrawn;
            _turn = (_turn + 1) % _buffers.Length;
            _used = 0;
        }
        int first = _used;
        written = Math.Min(items.Length, _capacity - _used);
        _used += written;
        if (written > 0)
            fixed (T* p = items) Rlgl.UpdateVertexBuffer(_buffers[_turn], p, written * sizeof(T), first * sizeof(T));
        return first;
    }

    /// <summary>Points per-instance attributes (vec4 each) of the current vertex array at the items from a place on.</summary>
    public void Attach(uint attribute, int vectors, int first)
    {
        Rlgl.EnableVertexBuffer(_buffers[_turn]);
        for (uint i = 0; i < vectors; i++)
            Rlgl.SetVertexAttribute(attribute + i, 4, Rlgl.FLOAT, false, sizeof(T), first * sizeof(T) + (int)i * 16);
    }

    /// <summary>For vertices instead of instances.</summary>
    public void Bind() => Rlgl.EnableVertexBuffer(_buffers[_turn]);

    public static void Enable(uint attribute, int vectors)
    {
        for (uint i = 0; i < vectors; i++)
        {
            Rlgl.EnableVertexAttribute(attribute + i);
            Rlgl.SetVertexAttributeDivisor(attribute + i, 1);
        }
    }
}
