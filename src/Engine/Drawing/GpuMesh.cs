using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>A mesh on the graphics card: one vertex array, one interleaved buffer, 16-bit indices.</summary>
sealed unsafe class GpuMesh
{
    public readonly Gpu Gpu;
    readonly uint _array;
    readonly int _indexCount;

    public GpuMesh(Gpu gpu, MeshData data)
    {
        Gpu = gpu;
        _indexCount = data.Indices.Length;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        uint vertices, indices;
        fixed (Vertex* p = data.Vertices) vertices = Rlgl.LoadVertexBuffer(p, data.Vertices.Length * sizeof(Vertex), false);
        fixed (ushort* p = data.Indices) indices = Rlgl.LoadVertexBufferElement(p, data.Indices.Length * sizeof(ushort), false);
        Attribute(0, 3, Rlgl.FLOAT, false, 0);
        Attribute(1, 4, 0x8D9F, true, 12);               // GL_INT_2_10_10_10_REV
        Attribute(2, 2, 0x1403, true, 16);               // GL_UNSIGNED_SHORT
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        if (data.Skinned)
        {
            Attribute(4, 4, Rlgl.UNSIGNED_BYTE, false, 24);
            Attribute(5, 4, Rlgl.UNSIGNED_BYTE, true, 28);
        }
        else InstanceBuffer<PieceInstance>.Enable(4, 4);
        Rlgl.DisableVertexArray();
        gpu.OnClose(() =>
        {
            Rlgl.UnloadVertexArray(_array);
            Rlgl.UnloadVertexBuffer(vertices);
            Rlgl.UnloadVertexBuffer(indices);
        });

        static void Attribute(uint index, int size, int type, bool normalized, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, type, normalized, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _indexCount, null);
    }

    public void Draw(InstanceBuffer<PieceInstance> instances, int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        instances.Attach(4, 4, first);
        Rlgl.DrawVertexArrayElementsInstanced(0, _indexCount, null, count);
    }
}
