namespace LarderLane;

/// <summary>
/// Builds what stands on both sides of a stretch, or of a part of it. It is drawn from the name of the piece, so it is the same every time.
/// The models face the left side of the street: those for the left are turned round.
/// </summary>
abstract class Roadside
{
    protected const float Narrowest = 30;
    const float UsualTile = 240;

    protected readonly Stretch Stretch;
    protected readonly StreetKit Kit;
    protected readonly Random Chance;
    protected readonly float From, To;

    readonly List<string> _recent = [];

    /// <summary>Where small things find no room, by side; 0 is both.</summary>
    readonly List<(int Side, float From, float To)> _taken = [];

    protected Roadside(Stretch stretch, float from = 0, float? to = null)
    {
        (Stretch, Kit, From, To) = (stretch, stretch.Kit, from, to ?? stretch.Length);
        int seed = 17;
        foreach (char letter in stretch.Name) seed = seed * 31 + letter;
        Chance = new Random(seed);
    }

    protected int SomeSide() => Chance.Next(2) * 2 - 1;
    protected string Some(params ReadOnlySpan<string> models) => models[Chance.Next(models.Length)];

    protected void Put(string model, Vector3 at, float turn = 0, bool casts = true, float size = 1) =>
        Stretch.Add(Kit.Show(model, at, turn, casts, size));

    /// <summary>
    /// Something beside the lanes that takes this much of the way. The sun comes from the left: shade from there would dull the lanes.
    /// </summary>
    protected SceneObject Beside(int side, string model, float x, float y, float room, bool isTall = false, bool casts = true)
    {
        var thing = Kit.ShowBeside(side, model, x, y, 0, room, casts && side > 0);
        if (isTall) Stretch.HideInFlight(thing);
        return thing;
    }

    protected void PutBeside(int side, string model, float x, float y, float z, float room = 0, bool isTall = false, bool casts = true)
    {
        var thing = Beside(side, model, x, y, room, isTall, casts);
        thing.LocalPosition += new Vector3(0, 0, z);
        Stretch.Add(thing);
    }

    /// <summary>The ground, or whatever else lies there without a gap.</summary>
    protected void Tiles(int side, float x, float y, params ReadOnlySpan<string> models) => Tiles(From, To, side, x, y, models);

    /// <summary>They are stretched a little until they fit.</summary>
    protected void Tiles(float from, float to, int side, float x, float y, params ReadOnlySpan<string> models)
    {
        float way = (to - from) / MathF.Max(1, MathF.Round((to - from) / UsualTile));
        for (float z = from; z < to - 1; z += way)
        {
            var tile = Kit.ShowBeside(side, Some(models), x, y, z, way, false);
            tile.LocalScale = new(1, 1, way / UsualTile);
            Stretch.Add(tile);
        }
    }

    /// <summary>One that fits and has not been seen for a while.</summary>
    protected string Pick(ReadOnlySpan<string> models, float room)
    {
        string name = Some(models);
        for (int tries = 0; WidthOf(name) > room || _recent.Contains(name); tries++)
        {
            name = Some(models);
            if (tries > 40) _recent.Clear();
        }
        _recent.Add(name);
        if (_recent.Count > Math.Min(4, models.Length - 1)) _recent.RemoveAt(0);
        return name;
    }

    /// <summary>
    /// Fills a side from end to end, in another order each time. Houses share out what room is left between them; rocks stand so close that
    /// they go into each other.
    /// </summary>
    protected void Row(int side, float x, float y, float gap, params ReadOnlySpan<string> models)
    {
        var names = new List<string>();
        float room = To - From, used = 0;
        while (used < room)
        {
            string name = Pick(models, float.MaxValue);
            float width = WidthOf(name) + gap;
            if (gap >= 0 && used + width > room) break;
            names.Add(name);
            used += width;
        }
        var row = new ShuffledRow();
        Stretch.Add(new("Row") { LocalPosition = new(0, 0, From), Components = [row] });
        gap += (room - used) / names.Count;
        for (int i = 0; i < names.Count; i++)
        {
            float back = 0.012f * (i % 8);                          // where overhangs touch, no two surfaces lie in one place
            row.Append(Beside(side, names[i], x + back, y - back, WidthOf(names[i])), gap, WidthOf(names[i]));
        }
    }

    protected void Take(int side, float from, float to) => _taken.Add((side, from, to));

    /// <summary>Small things in front of the houses, with a lamp at every second place or so.</summary>
    protected void Things(int side, float x, float y, string lamp, int lampEvery, params ReadOnlySpan<string> models)
    {
        const float every = 26, room = 8;
        int next = Chance.Next(models.Length), place = 0;
        for (float z = From + 14; z < To - room; z += every, place++)
        {
            string name = place % lampEvery == 0 ? lamp : models[next++ % models.Length];
            if (!_taken.Exists(taken => (taken.Side == side || taken.Side == 0) && taken.From < z + room && taken.To > z - room))
                PutBeside(side, name, x, y, z);
        }
    }

    /// <summary>The room a house takes in its row; the overhang of its roof may touch the next one.</summary>
    protected float WidthOf(string name) => Kit.Model(name) is { Bounds: var bounds } ? bounds.Min.Z + bounds.Max.Z : Narrowest;
}
