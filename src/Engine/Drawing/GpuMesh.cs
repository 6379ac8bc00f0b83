/*
 * Uploads a mesh's corners, indices and optional pulls to the graphics card and records their
 * layout in one vertex array. Both Draw methods start by binding that array. Attributes from 4 on
 * read either pulls or per-instance vectors, so the plain Draw suits skinned meshes and the
 * instanced one the others.
 */
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>A mesh on the graphics card: one vertex array and 16-bit indices, the levels of detail one after the other.</summary>
sealed unsafe class GpuMesh
{
    readonly uint _array, _vertices, _indices, _skin;
    public readonly int VertexCount;
    readonly MeshData _data;

    public GpuMesh(MeshData data)
    {
        _data = data;
        VertexCount = data.Content.Vertices.Length;
        var (corners, places, pulls) = (data.Content.Vertices, data.Content.Indices, data.Content.Pulls);
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        // The array must be bound by now, because it remembers the index buffer that is bound
        // while it is current.
        fixed (ushort* p = places) _indices = Rlgl.LoadVertexBufferElement(p, places.Length * sizeof(ushort), false);
        fixed (Vertex* p = corners) _vertices = Rlgl.LoadVertexBuffer(p, corners.Length * sizeof(Vertex), false);
        Attribute(0, 3, Rlgl.FLOAT, false, 0);
        Attribute(1, 4, 0x1400, true, 12);               // GL_BYTE
        Attribute(2, 2, 0x1403, true, 16);               // GL_UNSIGNED_SHORT
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        if (pulls != null)
        {
            // Loading leaves this buffer bound, so the two attributes below read from it and not
            // from the corners.
            fixed (Pull* p = pulls) _skin = Rlgl.LoadVertexBuffer(p, pulls.Length * sizeof(Pull), false);
            Attribute(4, 4, Rlgl.UNSIGNED_BYTE, false, 0, sizeof(Pull));
            Attribute(5, 4, Rlgl.UNSIGNED_BYTE, true, 4, sizeof(Pull));
        }
        else InstanceBuffer<PieceInstance>.Enable(4, 4);
        Rlgl.DisableVertexArray();

        // The default stride is one whole corner: 12 bytes of position, then three attributes of 4
        // bytes, make 24.
        static void Attribute(uint index, int size, int type, bool normalized, int offset, int stride = 24)
        {
            Rlgl.SetVertexAttribute(index, size, type, normalized, stride, offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public void Unload()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
        if (_skin != 0) Rlgl.UnloadVertexBuffer(_skin);
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _data.Corners[0], null);
    }

    public void Draw(InstanceBuffer<PieceInstance> instances, int first, int count, int level = 0)
    {
        Rlgl.EnableVertexArray(_array);
        instances.Attach(4, 4, first);
        // With Corners [300, 120], level 1 starts at index 300 and draws 120.
        Rlgl.DrawVertexArrayElementsInstanced(_data.FirstCorner(level), _data.Corners[level], null, count);
    }
}
