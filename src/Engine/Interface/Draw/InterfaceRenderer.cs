using System.Numerics;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>Keeps the interface's quads on the graphics card and draws them layer by layer, normally in one call each.</summary>
sealed unsafe class InterfaceRenderer
{
    const int QuadsPerBuffer = 16384;   // 16-bit indices
    const int Turns = 3;                // the driver may still read the previous pictures' vertices
    const int Short = 0x1402;

    readonly record struct VertexBuffer(uint Array, uint Data);

    readonly Gpu _gpu;
    readonly Atlas _atlas;
    readonly List<VertexBuffer>[] _buffers = [[], [], []];
    readonly GpuProgram?[] _programs = new GpuProgram?[6];
    readonly uint _indices;
    GpuProgram _program = null!;
    int _turn;

    public InterfaceRenderer(Gpu gpu, Atlas atlas)
    {
        (_gpu, _atlas) = (gpu, atlas);
        var indices = new ushort[QuadsPerBuffer * 6];
        for (int q = 0, i = 0; q < QuadsPerBuffer; q++)
            foreach (int corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) indices[i++] = (ushort)(q * 4 + corner);
        Rlgl.EnableVertexArray(gpu.NoVertices);
        fixed (ushort* p = indices) _indices = Rlgl.LoadVertexBufferElement(p, indices.Length * 2, false);
        Rlgl.DisableVertexArray();
        gpu.OnClose(() => Rlgl.UnloadVertexBuffer(_indices));
    }

    public int Calls { get; set; }

    /// <summary>Sends new quads to the graphics card.</summary>
    public void Upload(QuadBuffer quads)
    {
        _program = Choose(quads);
        _turn = (_turn + 1) % Turns;
        var buffers = _buffers[_turn];
        for (int start = 0, i = 0; start < quads.Count; start += QuadsPerBuffer, i++)
        {
            if (i == buffers.Count) buffers.Add(NewBuffer());
            var part = quads.Vertices.Slice(start * 4, Math.Min(QuadsPerBuffer, quads.Count - start) * 4);
            fixed (void* p = part) Rlgl.UpdateVertexBuffer(buffers[i].Data, p, part.Length * sizeof(QuadBuffer.Vertex), 0);
        }
    }

    public void Draw(ReadOnlySpan<QuadBuffer.Command> commands, in PictureArea area)
    {
        Prepare(area);
        foreach (ref readonly var command in commands)
        {
            if (command.View != null)
            {
                Finish();
                Drawing.Painter.Draw(command.View, area, command.Cut);
                Stage.Reset(area);
                Prepare(area);
            }
            if (command.Texture != null)
            {
                Rlgl.ActiveTextureSlot(QuadBuffer.OwnTexture);
                Rlgl.EnableTexture(command.Texture.Id(_gpu));
            }
            for (int at = command.Start, end = at + command.Count; at < end;)
            {
                int buffer = at / QuadsPerBuffer, first = at % QuadsPerBuffer, count = Math.Min(end - at, QuadsPerBuffer - first);
                Rlgl.EnableVertexArray(_buffers[_turn][buffer].Array);
                Rlgl.DrawVertexArrayElements(first * 6, count * 6, null);
                Calls++;
                at += count;
            }
        }
        Finish();
    }

    static void Finish()
    {
        Rlgl.DisableVertexArray();
        Rlgl.ActiveTextureSlot(0);
    }

    void Prepare(in PictureArea area)
    {
        _program.Use();
        Rlgl.Viewport(0, 0, area.TargetWidth, area.TargetHeight);
        GpuProgram.Set(_program.Find("uTarget"), new Vector4(area.X, area.TargetHeight - area.Y - area.Height, area.TargetWidth, area.TargetHeight));
        for (int i = 0; i < _atlas.PageCount; i++)
        {
            Rlgl.ActiveTextureSlot(i);
            Rlgl.EnableTexture(_atlas.Texture(i));
        }
    }

    GpuProgram Choose(QuadBuffer quads)
    {
        int pages = quads.HighestPage == 0 ? 0 : quads.HighestPage == 1 ? 1 : 2;
        if (Array.IndexOf(_programs, null) is >= 0 and var missing) Program(missing);          // one a picture, while the game loads
        return Program(pages * 2 + (quads.HasPies ? 1 : 0));
    }

    GpuProgram Program(int kind) => _programs[kind] ??= new GpuProgram(_gpu, "interface",
        ["page0", "page1", "page2", "page3", "page4", "page5", "page6", "page7"], $"PAGES {1 << kind / 2}", $"PIES {kind % 2}");

    VertexBuffer NewBuffer()
    {
        uint array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint data = Rlgl.LoadVertexBuffer(null, QuadsPerBuffer * 4 * sizeof(QuadBuffer.Vertex), true);
        Attribute(0, 2, Rlgl.FLOAT, false, 0);
        Attribute(1, 2, Rlgl.FLOAT, false, 8);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, 16);
        Attribute(3, 4, Short, false, 20);
        Attribute(4, 4, Rlgl.UNSIGNED_BYTE, false, 28);
        Attribute(5, 4, Short, true, 32);
        Rlgl.EnableVertexBufferElement(_indices);
        Rlgl.DisableVertexArray();
        _gpu.OnClose(() =>
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(data);
        });
        return new(array, data);

        static void Attribute(uint location, int size, int type, bool normalized, int offset)
        {
            Rlgl.SetVertexAttribute(location, size, type, normalized, sizeof(QuadBuffer.Vertex), offset);
            Rlgl.EnableVertexAttribute(location);
        }
    }
}
