using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// An upright capsule that walks: it slides along solids, climbs steps and slopes, and knows whether it stands on something. Writing
/// the transform puts it elsewhere without any of that.
/// </summary>
public sealed class MotionController : Collider
{
    const float Skin = 0.02f;               // the gap it keeps, so that it is never caught inside a wall
    const float LeastHold = 0.3f;
    const int MostTurns = 4;

    readonly List<Shape> _solids = [];
    Vector3 _center;
    float _radius = 0.5f, _height = 2;

    public Vector3 Center { get => _center; set { _center = value; Resized(); } }
    public float Radius { get => _radius; set { _radius = value; Resized(); } }
    public float Height { get => _height; set { _height = value; Resized(); } }

    /// <summary>The highest step that it climbs without a jump.</summary>
    public float StepOffset { get; set; } = 0.3f;

    /// <summary>The steepest slope, in degrees, that it walks up and stands on.</summary>
    public float SlopeLimit { get; set; } = 46;

    /// <summary>Whether the last move touched something below.</summary>
    public bool IsGrounded { get; private set; }

    /// <summary>Without it the controller meets nobody and walls let it through; floors still hold.</summary>
    public bool DetectCollisions { get; set; } = true;

    private protected override Shape Measure()
    {
        var scale = Transform.Scale;
        return Capsule(Transform.ToWorld(_center), Vector3.UnitY, scale.Y, MathF.Max(scale.X, scale.Z), _radius, _height);
    }

    /// <summary>Says that it has been put where it is: what lies between is not touched.</summary>
    public void Teleported() => Physics.Teleported(Object);

    public void Move(Vector3 by)
    {
        if (!IsOn) return;
        bool stood = IsGrounded && by.Y <= 0;
        IsGrounded = false;
        Remeasure();
        var body = Shape;
        var flat = by with { Y = 0 };
        // on a walkable slope down it stays on the ground instead of hopping
        float steepest = MathF.Tan(SlopeLimit * Maths.Radians), follow = stood ? flat.Length() * steepest : 0;
        FindSolids(body, by, flat.Length() * steepest, follow);
        PushOut(ref body);

        if (by.Y > 0) body.Center.Y += DetectCollisions ? by.Y * Free(body, Vector3.UnitY * by.Y, out _) : by.Y;
        if (flat != default) Walk(ref body, flat, by.Y <= 0);
        if (by.Y <= 0) Sink(ref body, -by.Y, follow);
        Transform.Position += body.Center - Shape.Center;
    }

    void FindSolids(in Shape body, Vector3 by, float climb, float follow)
    {
        var here = body.Bounds;
        var there = new Bounds(here.Min + by - new Vector3(0, follow, 0), here.Max + by + new Vector3(0, climb, 0));
        var slack = new Vector3(2 * Skin, 2 * Skin + StepOffset, 2 * Skin);
        var all = here.With(there);
        World.Current.Contacts.FindSolids(new(all.Min - slack, all.Max + slack), Body!, _solids);
    }

    /// <summary>
    /// Leaves what has grown or rolled into it. In what it is deeper than its radius, it may walk on, unless it sinks into the ground.
    /// </summary>
    void PushOut(ref Shape body)
    {
        foreach (var solid in _solids)
        {
            float apart = body.Distance(solid, out var normal);
            if (apart >= Skin / 2) continue;
            if (normal == default) Surface(ref body, solid);
            else if (DetectCollisions || normal.Y > 0.5f) body.Center += normal * (Skin - apart);
        }
    }

    /// <summary>Puts a body with its feet in a solid on top of that, when it is no more than a step up.</summary>
    void Surface(ref Shape body, in Shape solid)
    {
        var foot = new Shape { Center = body.Center - body.Y, Radius = body.Radius };
        if (foot.Distance(solid, out _) > 0) return;
        float climb = StepOffset + body.Radius;
        foot.Center.Y += climb;
        if (foot.Distance(solid, out _) < Skin) return;
        body.Center.Y += climb * (1 - foot.Cast(new(0, -climb, 0), solid, Skin, out _));
    }

    void Walk(ref Shape body, Vector3 flat, bool maySteps)
    {
        if (!DetectCollisions)
        {
            body.Center += flat;
            return;
        }
        var start = body;
        if (!Slide(ref body, flat) || !maySteps || StepOffset <= 0) return;
        // something stood in the way: is it low enough to step on?
        var high = start;
        high.Center.Y += StepOffset * Free(start, Vector3.UnitY * StepOffset, out _);
        Slide(ref high, flat);
        var drop = Vector3.UnitY * (start.Center.Y - high.Center.Y);
        float share = Free(high, drop, out var ground, out var solid);
        if (share >= 1 || !Holds(ground, solid)) return;
        high.Center += drop * share;
        if (Ahead(high) > Ahead(body) + Skin) body = high;

        float Ahead(in Shape at) => Vector3.Dot(at.Center - start.Center, flat) / flat.Length();
    }

    /// <summary>Goes a level way, up slopes and along walls; true when a wall took some of it.</summary>
    bool Slide(ref Shape body, Vector3 flat)
    {
        bool blocked = false;
        var way = flat;
        Vector3 firstWall = default;
        for (int turn = 0; turn < MostTurns && way.LengthSquared() > 1e-8f; turn++)
        {
            float share = Free(body, way, out var normal);
            body.Center += way * share;
            if (share >= 1) break;
            way *= 1 - share;
            if (IsWalkable(normal))
            {
                way.Y = -(way.X * normal.X + way.Z * normal.Z) / normal.Y;      // a slope doesn't slow it down
                continue;
            }
            blocked = true;
            var wall = normal with { Y = 0 };
            if (wall.LengthSquared() < 1e-6f) break;
            wall = Vector3.Normalize(wall);
            way.Y = MathF.Min(0, way.Y);
            way -= wall * Vector3.Dot(way, wall);
            if (firstWall != default && Vector3.Dot(way, firstWall) < 0) break;  // a corner
            firstWall = wall;
        }
        return blocked;
    }

    /// <summary>Goes down, off what is too steep to stand on.</summary>
    void Sink(ref Shape body, float depth, float follow)
    {
        var way = new Vector3(0, -depth - 2 * Skin, 0);                         // looks a little further than it goes
        for (int turn = 0; turn < MostTurns; turn++)
        {
            float share = Free(body, way, out var normal, out var solid);
            if (share >= 1)
            {
                body.Center += turn == 0 ? new(0, -depth, 0) : way;
                break;
            }
            body.Center += way * share;
            way *= 1 - share;
            way -= normal * Vector3.Dot(way, normal);
            IsGrounded = Holds(normal, solid) || way.Y > -1e-4f;                 // or it is wedged in
            if (IsGrounded) return;
        }
        if (follow <= 0) return;
        float down = Free(body, new(0, -follow, 0), out var slope, out var below);
        if (down >= 1 || !Holds(slope, below)) return;
        body.Center.Y -= follow * down;
        IsGrounded = true;
    }

    bool IsWalkable(Vector3 normal) => normal.Y >= MathF.Cos(SlopeLimit * Maths.Radians);

    /// <summary>Whether it can stand there: on a walkable slope, or on an edge, where the round foot alone makes the ground look steep.</summary>
    bool Holds(Vector3 normal, in Shape solid) =>
        IsWalkable(normal) || normal.Y > LeastHold && !IsFace(solid.X, normal) && !IsFace(solid.Y, normal) && !IsFace(solid.Z, normal);

    static bool IsFace(Vector3 axis, Vector3 normal) => MathF.Abs(Vector3.Dot(axis, normal)) > 0.999f * axis.Length();

    float Free(in Shape body, Vector3 way, out Vector3 normal) => Free(body, way, out normal, out _);

    /// <summary>The share of a way that is free, the surface that ends it, and whose that is.</summary>
    float Free(in Shape body, Vector3 way, out Vector3 normal, out Shape solid)
    {
        float least = 1;
        (normal, solid) = (default, default);
        foreach (var candidate in _solids)
            if (body.Cast(way, candidate, Skin, out var surface) is var share && share < least) (least, normal, solid) = (share, surface, candidate);
        return least;
    }
}
