using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>
/// Collects the quads of the whole interface. Clip areas with round corners and soft edges, pie-shaped fills, added light and the atlas
/// page travel with the vertices, so none of them interrupts a drawing call.
/// </summary>
sealed unsafe class QuadBuffer
{
    [StructLayout(LayoutKind.Sequential)]
    public struct Vertex
    {
        public float X, Y, U, V;
        public uint Color;                              // premultiplied; alpha 0 adds light
        public short ClipLeft, ClipTop, ClipRight, ClipBottom;
        public byte Page, ClipRadius, ClipSoftness, Grey;
        public short PieX, PieY, PieShare, Spare;       // place in the quad (-1..1) and share of the full circle
    }

    /// <summary>Quads that can be drawn in one call, at most one texture besides the atlas, and a camera's view below them.</summary>
    public struct Command { public int Start, Count; public Texture? Texture; public Camera? View; }

    public const byte OwnTexture = 7;

    Vertex[] _vertices = new Vertex[4096];
    readonly List<Command> _commands = [];

    public int Count { get; private set; }
    public int HighestPage { get; private set; }
    public bool HasPies { get; private set; }
    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, Count * 4);
    public ReadOnlySpan<Command> Commands => CollectionsMarshal.AsSpan(_commands);
    public int CommandCount => _commands.Count;

    public void Clear()
    {
        Count = HighestPage = 0;
        HasPies = false;
        _commands.Clear();
    }

    public void BeginLayer() => _commands.Add(new() { Start = Count });
    public void Add(Camera view) => _commands.Add(new() { Start = Count, View = view });

    /// <summary>Adds the rectangle (x, y, w, h), moved by m, showing a part of a page. A share below 1 is a pie, below 0 one that runs backwards.</summary>
    public void Add(in Matrix3x2 m, float x, float y, float w, float h, in Region r, uint top, uint bottom, in ClipArea clip, bool grey,
        float share = 1, Texture? texture = null)
    {
        float ax = x * m.M11 + y * m.M21 + m.M31, ay = x * m.M12 + y * m.M22 + m.M32;
        float rx = w * m.M11, ry = w * m.M12, dx = h * m.M21, dy = h * m.M22;
        if (Math.Max(ax, ax + rx + dx) <= clip.Left && Math.Max(ax + rx, ax + dx) <= clip.Left
            || Math.Min(ax, ax + rx + dx) >= clip.Right && Math.Min(ax + rx, ax + dx) >= clip.Right
            || Math.Max(ay, ay + ry + dy) <= clip.Top && Math.Max(ay + ry, ay + dy) <= clip.Top
            || Math.Min(ay, ay + ry + dy) >= clip.Bottom && Math.Min(ay + ry, ay + dy) >= clip.Bottom) return;
        if ((Count + 1) * 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        if (texture != null) SwitchTo(texture);
        CollectionsMarshal.AsSpan(_commands)[^1].Count++;
        HighestPage = Math.Max(HighestPage, r.Page);
        short turn = (short)(share < 0 ? -32767 : 32767), pie = (short)(Math.Clamp(MathF.Abs(share), 0, 1) * 32767);
        HasPies |= pie < 32767;
        ref var v = ref _vertices[Count++ * 4];
        Set(ref v, ax, ay, r.U0, r.V0, top, r.Page, clip, grey, (short)-turn, -32767, pie);
        Set(ref Unsafe.Add(ref v, 1), ax + dx, ay + dy, r.U0, r.V1, bottom, r.Page, clip, grey, (short)-turn, 32767, pie);
        Set(ref Unsafe.Add(ref v, 2), ax + rx + dx, ay + ry + dy, r.U1, r.V1, bottom, r.Page, clip, grey, turn, 32767, pie);
        Set(ref Unsafe.Add(ref v, 3), ax + rx, ay + ry, r.U1, r.V0, top, r.Page, clip, grey, turn, -32767, pie);
    }

    void SwitchTo(Texture texture)
    {
        ref var command = ref CollectionsMarshal.AsSpan(_commands)[^1];
        if (command.Texture == null) command.Texture = texture;
        else if (command.Texture != texture) _commands.Add(new() { Start = Count, Texture = texture });
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Set(ref Vertex v, float x, float y, float u, float t, uint color, byte page, in ClipArea clip, bool grey, short px, short py, short share)
    {
        v.X = x; v.Y = y; v.U = u; v.V = t; v.Color = color;
        v.ClipLeft = clip.Left; v.ClipTop = clip.Top; v.ClipRight = clip.Right; v.ClipBottom = clip.Bottom;
        v.Page = page; v.ClipRadius = clip.Radius; v.ClipSoftness = clip.Softness; v.Grey = grey ? (byte)255 : (byte)0;
        v.PieX = px; v.PieY = py; v.PieShare = share;
    }
}
