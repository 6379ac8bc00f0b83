using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Room for a moment, which the system has back at once. Pools of arrays would hold tens of megabytes for good after the start.</summary>
unsafe readonly ref struct Scratch<T>(int length) where T : unmanaged
{
    readonly T* _start = (T*)NativeMemory.Alloc((nuint)length, (nuint)sizeof(T));
    readonly int _length = length;

    public Span<T> Span => new(_start, _length);
    public void Dispose() => NativeMemory.Free(_start);
}
