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
    public struct Command { public int Start, Count; public Texture? Texture; public Camera? View; public ClipArea? Cut; }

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
    public void Add(Camera view, ClipArea? cut) => _commands.Add(new() { Start = Count, View = view, Cut = cut });

    /// <summary>
    /// Adds the rectangle (x, y, w, h), moved by m, showing a part of a page. A share below 1 is a pie.
    /// </summary>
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
        const short end = 32767;
        short pie = (short)(Maths.Clamp01(share) * end);
        HasPies |= pie < end;
        ref var v = ref _vertices[Count++ * 4];
        Set(ref v, ax, ay, r.U0, r.V0, top, r.Page, clip, grey, -end, -end, pie);
        Set(ref Unsafe.Add(ref v, 1), ax + dx, ay + dy, r.U0, r.V1, bottom, r.Page, clip, grey, -end, end, pie);
        Set(ref Unsafe.Add(ref v, 2), ax + rx + dx, ay + ry + dy, r.U1, r.V1, bottom, r.Page, clip, grey, end, end, pie);
        Set(ref Unsafe.Add(ref v, 3), ax + rx, ay + ry, r.U1, r.V0, top, r.Page, clip, grey, end, -end, pie);
    }

    /// <summary>
    /// Cuts the quads from one on into strips of at most a width, so that they can be bent, and hands out their corners. Clip areas only
    /// hold their upper and lower edges from now on.
    /// </summary>
    public Span<Vertex> CutToStrips(int first, float width)
    {
        var whole = _vertices.AsSpan(first * 4, (Count - first) * 4).ToArray();
        bool isOneCall = CollectionsMarshal.AsSpan(_commands)[^1].Start <= first;       // else calls would have to move
        int before = Count;
        Count = first;
        for (int at = 0; at < whole.Length; at += 4)
        {
            ref var left = ref whole[at];
            ref var right = ref whole[at + 3];
            int strips = isOneCall ? Math.Max(1, (int)MathF.Ceiling(MathF.Abs(right.X - left.X) / width)) : 1;
            if ((Count + strips) * 4 > _vertices.Length) Array.Resize(ref _vertices, (Count + strips) * 8);
            for (int i = 0; i < strips; i++)
            {
                float from = (float)i / strips, to = (i + 1f) / strips;
                var strip = _vertices.AsSpan(Count++ * 4, 4);
                strip[0] = Between(left, right, from);
                strip[1] = Between(whole[at + 1], whole[at + 2], from);
                strip[2] = Between(whole[at + 1], whole[at + 2], to);
                strip[3] = Between(left, right, to);
            }
        }
        CollectionsMarshal.AsSpan(_commands)[^1].Count += Count - before;
        return _vertices.AsSpan(first * 4, (Count - first) * 4);

        static Vertex Between(in Vertex a, in Vertex b, float share) => a with
        {
            X = Maths.Lerp(a.X, b.X, share),
            Y = Maths.Lerp(a.Y, b.Y, share),
            U = Maths.Lerp(a.U, b.U, share),
            V = Maths.Lerp(a.V, b.V, share),
            PieX = (short)Maths.Lerp(a.PieX, b.PieX, share),
            PieY = (short)Maths.Lerp(a.PieY, b.PieY, share),
            ClipLeft = short.MinValue,
            ClipRight = short.MaxValue,
        };
    }

    void SwitchTo(Texture texture)
    {
        ref var command = ref CollectionsMarshal.AsSpan(_commands)[^1];
        if (command.Texture == null) command.Texture = texture;
        else if (command.Texture != texture) _commands.Add(new() { Start = Count, Texture = texture });
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Set(ref Vertex v, float x, float y, float u, float t, uint color, byte page, in ClipArea clip, bool grey,
        short px, short py, short share)
    {
        v.X = x; v.Y = y; v.U = u; v.V = t; v.Color = color;
        v.ClipLeft = clip.Left; v.ClipTop = clip.Top; v.ClipRight = clip.Right; v.ClipBottom = clip.Bottom;
        v.Page = page; v.ClipRadius = clip.Radius; v.ClipSoftness = clip.Softness; v.Grey = grey ? (byte)255 : (byte)0;
        v.PieX = px; v.PieY = py; v.PieShare = share;
    }
}
