namespace LarderLane;

/// <summary>The boards and rails of a curved runway, made along its way.</summary>
sealed class RunwayDeck(Spline way, RunwayPaint paint)
{
    const float Board = 6, Thickness = 1.2f, RailHeight = 2.6f, RailWidth = 1.4f, Narrow = 10, Wide = 31;
    const float BetweenPosts = 54, LeastPost = 5, PostWidth = 2, PostStripe = 8, Gate = 34, Upright = 0.6f;

    /// <summary>Overhead the boards are in the shade, so they shine a little by themselves.</summary>
    const uint Bright = 0xC0FFFFFF;

    readonly List<Vertex> _vertices = [];
    readonly List<int> _indices = [];

    /// <param name="until">The end of the boards on the way.</param>
    /// <param name="opening">Over this distance the deck narrows from all lanes to one.</param>
    public MeshData Make(float until, float opening)
    {
        int boards = (int)MathF.Ceiling(until / Board);
        for (int i = 0; i < boards; i++)
        {
            var (near, far) = (Edge(i), Edge(i + 1));
            var top = i % 8 == 0 ? paint.Stripe : i % 2 == 0 ? paint.Deck : paint.DeckOther;
            Slab(near, far, -1, 1, -Thickness, 0, top, paint.Below);
            var rail = i / 2 % 2 == 0 ? paint.Rail : paint.RailOther;
            Slab(near, far, -1, -1 + RailWidth / near.Half, 0, RailHeight, rail, rail);
            Slab(near, far, 1 - RailWidth / near.Half, 1, 0, RailHeight, rail, rail);
        }
        for (float gone = opening; gone < until; gone += BetweenPosts) Hold(way.PositionAt(gone / way.Length), way.RotationAt(gone / way.Length));
        return new([.. _vertices], [.. _indices]);

        Section Edge(int board)
        {
            float gone = MathF.Min(board * Board, until), share = gone / way.Length;
            return new(way.PositionAt(share), way.RotationAt(share), Maths.Lerp(Wide, Narrow, Maths.SmoothStep(0, 1, gone / opening)));
        }
    }

    /// <summary>A post below the boards, or a gate from which they hang. Nothing can hold them from the side.</summary>
    void Hold(Vector3 place, Quaternion turn)
    {
        float up = Vector3.Transform(Vector3.UnitY, turn).Y, top = place.Y - up * Thickness;
        if (up > Upright && top > LeastPost) Post(place with { Y = 0 }, place with { Y = top });
        if (up > -Upright) return;
        Vector3 left = new(-Gate, 0, place.Z), right = new(Gate, 0, place.Z), height = new(0, top + PostWidth, 0);
        Post(left, left + height);
        Post(right, right + height);
        Post(left + height, right + height);
    }

    void Post(Vector3 from, Vector3 to)
    {
        var turn = Maths.LookRotation(to - from, Vector3.UnitZ);
        float length = Vector3.Distance(from, to);
        for (float gone = 0; gone < length; gone += PostStripe)
        {
            var paintOf = (int)(gone / PostStripe) % 2 == 0 ? paint.Rail : paint.RailOther;
            Section near = new(Vector3.Lerp(from, to, gone / length), turn, 1),
                far = near with { Middle = Vector3.Lerp(from, to, MathF.Min(1, (gone + PostStripe) / length)) };
            Slab(near, far, -PostWidth / 2, PostWidth / 2, -PostWidth / 2, PostWidth / 2, paintOf, paintOf);
        }
    }

    readonly record struct Section(Vector3 Middle, Quaternion Turn, float Half)
    {
        /// <param name="side">From -1 at the left edge to 1 at the right one.</param>
        /// <param name="height">Above the boards.</param>
        public Vector3 At(float side, float height) => Middle + Vector3.Transform(new(side * Half, height, 0), Turn);
    }

    /// <summary>A piece of a long bar: all but its ends.</summary>
    void Slab(in Section near, in Section far, float left, float right, float bottom, float top, Vector2 paintAbove, Vector2 paintBelow)
    {
        Side(near.At(left, top), far.At(left, top), far.At(right, top), near.At(right, top), paintAbove);
        Side(near.At(right, bottom), far.At(right, bottom), far.At(left, bottom), near.At(left, bottom), paintBelow);
        Side(near.At(left, bottom), far.At(left, bottom), far.At(left, top), near.At(left, top), paintBelow);
        Side(near.At(right, top), far.At(right, top), far.At(right, bottom), near.At(right, bottom), paintBelow);
    }

    void Side(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector2 colour)
    {
        int first = _vertices.Count;
        var normal = Vector3.Cross(b - a, c - a);
        foreach (var corner in (ReadOnlySpan<Vector3>)[a, b, c, d]) _vertices.Add(new(corner, normal, colour) { Color = Bright });
        foreach (int i in (ReadOnlySpan<int>)[0, 2, 1, 0, 3, 2]) _indices.Add(first + i);
    }
}
