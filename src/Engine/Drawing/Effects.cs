using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>The particles, ribbons and blob shadows of one view: one call for each kind.</summary>
sealed unsafe class Effects
{
    const int MaxQuads = 8192, MaxBlobs = 1024, MaxPoints = 8192;

    public record struct Knot(Vector3 Place, float Width, Color Color);

    struct Quad { public Vector4 Position, Color, Shape; }

    [StructLayout(LayoutKind.Sequential)]
    struct RibbonPoint { public Vector3 Position; public uint Color; public float Across; }

    /// <summary>Instances of a square with three vec4 each.</summary>
    sealed class Squares
    {
        readonly Quad[] _items;
        readonly InstanceBuffer<Quad> _buffer;
        readonly uint _array = Rlgl.LoadVertexArray();
        public int Count;

        public Squares(Gpu gpu, int capacity)
        {
            _items = new Quad[capacity];
            _buffer = new(gpu, capacity * 2);
            Rlgl.EnableVertexArray(_array);
            InstanceBuffer<Quad>.Enable(0, 3);
            Rlgl.DisableVertexArray();
            gpu.OnClose(() => Rlgl.UnloadVertexArray(_array));
        }

        public void Add(in Quad quad)
        {
            if (Count < _items.Length) _items[Count++] = quad;
        }

        public int Draw()
        {
            if (Count == 0) return 0;
            int first = _buffer.Write(_items.AsSpan(0, Count), out int count);
            Rlgl.EnableVertexArray(_array);
            _buffer.Attach(0, 3, first);
            Rlgl.DrawVertexArrayInstanced(0, 6, count);
            return 1;
        }
    }

    readonly Squares _blobs, _particles;
    readonly RibbonPoint[] _points = new RibbonPoint[MaxPoints];
    readonly InstanceBuffer<RibbonPoint> _ribbons;
    readonly uint _ribbonArray = Rlgl.LoadVertexArray();
    readonly GpuProgram _quadProgram, _ribbonProgram;
    int _pointCount;

    public Effects(Gpu gpu)
    {
        _blobs = new(gpu, MaxBlobs);
        _particles = new(gpu, MaxQuads);
        _ribbons = new(gpu, MaxPoints * 2);
        _quadProgram = new(gpu, "quad", []);
        _ribbonProgram = new(gpu, "ribbon", []);
        gpu.OnClose(() => Rlgl.UnloadVertexArray(_ribbonArray));
    }

    // ---- the view that is being drawn

    public Vector3 Eye { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public float BlobStrength { get; private set; }

    public void Begin(Transform camera, float blobStrength)
    {
        (Eye, Right, Up, BlobStrength) = (camera.Position, camera.Right, camera.Up, blobStrength);
        _blobs.Count = _particles.Count = _pointCount = 0;
    }

    /// <param name="added">Share of the colour that is added to what is behind it, like light, instead of covering it.</param>
    public void AddParticle(Vector3 at, float size, Vector4 color, ParticleShape shape, float radians = 0, float stretch = 1, float added = 0) =>
        _particles.Add(new Quad { Position = new(at, size), Color = color, Shape = new(radians, (int)shape, Math.Clamp(added, 0, 1), stretch) });

    public void AddBlob(Vector3 at, float size, Vector4 color) =>
        _blobs.Add(new Quad { Position = new(at, size), Color = color with { W = color.W * BlobStrength }, Shape = new(0, (int)ParticleShape.Soft, 2, 1) });

    /// <summary>
    /// A particle drawn out along its way. What flies past the eye spreads from the point it comes from, and what comes straight at it is
    /// only a dot. Right before the eye it would be a beam across the picture, so it is gone by then.
    /// </summary>
    public void AddStreak(Vector3 at, Vector3 velocity, float size, Vector4 color, float stretch, float added)
    {
        const float gone = 5, whole = 20;
        Vector3 ray = at - Eye, ahead = Vector3.Cross(Right, Up);
        float depth = Vector3.Dot(ray, ahead);
        if (depth < gone) return;
        var way = velocity * depth - ray * Vector3.Dot(velocity, ahead);
        float most = velocity.Length() * ray.Length(), seen = most > 0 ? Vector3.Cross(velocity, ray).Length() / most : 1;
        color.W *= MathF.Min(1, (depth - gone) / (whole - gone));
        AddParticle(at, size, color, ParticleShape.Streak, MathF.Atan2(Vector3.Dot(way, Up), Vector3.Dot(way, Right)), MathF.Max(1, stretch * seen), added);
    }

    /// <summary>A band through some knots that turns its flat side to the eye.</summary>
    public void AddRibbon(ReadOnlySpan<Knot> knots)
    {
        if (knots.Length < 2 || _pointCount + (knots.Length - 1) * 6 > MaxPoints) return;
        RibbonPoint left = default, right = default;
        for (int i = 0; i < knots.Length; i++)
        {
            ref readonly var knot = ref knots[i];
            var along = knots[Math.Min(i + 1, knots.Length - 1)].Place - knots[Math.Max(i - 1, 0)].Place;
            var side = Vector3.Cross(along, Eye - knot.Place);
            side = side.LengthSquared() > 1e-9f ? Vector3.Normalize(side) * knot.Width / 2 : Vector3.Zero;
            uint color = knot.Color.Packed;
            RibbonPoint nextLeft = new() { Position = knot.Place - side, Color = color, Across = -1 },
                nextRight = new() { Position = knot.Place + side, Color = color, Across = 1 };
            if (i > 0)
            {
                ReadOnlySpan<RibbonPoint> corners = [left, right, nextLeft, nextLeft, right, nextRight];
                corners.CopyTo(_points.AsSpan(_pointCount));
                _pointCount += 6;
            }
            (left, right) = (nextLeft, nextRight);
        }
    }

    /// <summary>Draws all; answers the number of calls. Colours are premultiplied, so light and smoke mix in one call.</summary>
    public int Draw(in FrameValues frame)
    {
        _quadProgram.Use(frame);
        int calls = _blobs.Draw() + _particles.Draw();
        if (_pointCount > 0) calls += DrawRibbons(frame);
        return calls;
    }

    int DrawRibbons(in FrameValues frame)
    {
        _ribbonProgram.Use(frame);
        int first = _ribbons.Write(_points.AsSpan(0, _pointCount), out int count);
        Rlgl.EnableVertexArray(_ribbonArray);
        _ribbons.Bind();
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(RibbonPoint), 0);
        Rlgl.SetVertexAttribute(1, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(RibbonPoint), 12);
        Rlgl.SetVertexAttribute(2, 1, Rlgl.FLOAT, false, sizeof(RibbonPoint), 16);
        for (uint i = 0; i < 3; i++) Rlgl.EnableVertexAttribute(i);
        Rlgl.DrawVertexArray(first, count);
        return 1;
    }
}
