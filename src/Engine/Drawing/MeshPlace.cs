using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Where in a model file a mesh lies, just as it will lie in memory but for x, which glTF counts the other way.</summary>
sealed record MeshPlace(string File, int Vertices, int VertexCount, int Indices, int IndexCount, int? Pulls)
{
    public MeshContent Read()
    {
        using var file = System.IO.File.OpenHandle(File);
        var vertices = Read<Vertex>(Vertices, VertexCount);
        foreach (ref var vertex in vertices.AsSpan()) (vertex.Position.X, vertex.NormalX) = (-vertex.Position.X, (sbyte)-vertex.NormalX);
        return new(vertices, Read<ushort>(Indices, IndexCount), Pulls is { } at ? Read<Pull>(at, VertexCount) : null);

        T[] Read<T>(int offset, int count) where T : unmanaged
        {
            var all = GC.AllocateUninitializedArray<T>(count);
            var bytes = MemoryMarshal.AsBytes(all.AsSpan());
            if (RandomAccess.Read(file, bytes, offset) != bytes.Length) throw new InvalidDataException($"{File} is too short.");
            return all;
        }
    }
}
