/*
 * Builds the surroundings of the cart ride between two distances of a stretch. Build chooses
 * between a walled tunnel and a bridge over a chasm, while Yard and Needle are called directly for
 * the open ground before the mine and the narrow passage. Tunnel and Needle both finish with
 * Gorge, which adds the rocks that are shown when walls and ceiling give way to a flight.
 * Lengthwise pieces are repeated from From up to To, so neighbouring ranges must share a border.
 */
namespace LarderLane;

/// <summary>The gold mine: tunnels, and bridges over a chasm.</summary>
sealed class MineSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float Wall = 37, Section = 60, Cliff = 38, Kerb = 35.5f, Stone = 0.8f, NicheDepth = 20;

    static readonly string[] things =
        ["mine_ore", "mine_planks", "mine_rails", "mine_bucket", "mine_drum", "mine_mushrooms", "mine_spikes", "mine_signpost", "mine_powder"];
    static readonly string[] gems = ["mine_gems_gold", "mine_gems_pink", "mine_gems_teal", "mine_mushrooms"];

    /// <summary>
    /// With the default no distance is large enough to be in the niche, so a tunnel has none unless
    /// one is asked for. Chasms do not look at it.
    /// </summary>
    public float NicheFrom { get; init; } = float.MaxValue;

    /// <summary>A bridge may be broken between two places.</summary>
    public void Build(Diggings diggings, float gapFrom = 0, float gapTo = 0)
    {
        // This relies on the order of the enum: Tunnel, Gems and Tools come before Bridge, and
        // whatever comes after it is built as a chasm. A new kind of tunnel must therefore be
        // declared before Bridge.
        if (diggings < Diggings.Bridge) Tunnel(diggings);
        else Chasm(diggings, gapFrom, gapTo);
    }

    /// <summary>In front of the mine, under the open sky.</summary>
    public void Yard()
    {
        Tiles(1, 0, 0, "mine_ground");
        for (int side = -1; side <= 1; side += 2)
        {
            Tiles(side, 0, 0.1f, "west_verge");             // hides the mine's own banks
            Row(side, 50, Stone, -2, "west_cliff", "west_cliff_tall");
        }
    }

    /// <summary>Rock leaves only the middle track free. It begins behind the mouth.</summary>
    public void Needle()
    {
        const float mouth = 46, wall = 16;
        Tiles(1, 0, 0, "mine_ground");
        Stretch.AddTall(Kit.Show("needle_mouth", new(0, 0, From), 0, false));
        // The walls begin behind the mouth. For a range from 220 to 626 they stand at 266, 326 and
        // so on to 566, six sections that end exactly at To; a length that is no multiple of 60
        // would let the last one stick out.
        for (float z = From + mouth; z < To - 1; z += Section)
        {
            for (int side = -1; side <= 1; side += 2) PutBeside(side, Chance.Next(2) == 0 ? "mine_wall_gems" : "mine_wall", wall, 0, z, Section, true, false);
            Stretch.Add(Kit.Show("needle_frame", new(0, 0, z + Section / 2), 0, false));
        }
        for (float z = From; z < To - 1; z += Section) Stretch.AddTall(Kit.Show("mine_ceiling", new(0, 0, z), 0, false));
        Gorge();
    }

    /// <summary>When walls and ceiling make way for a flight, the mine lies open between high rocks.</summary>
    void Gorge()
    {
        const float rock = 16, every = 120;
        for (int side = -1; side <= 1; side += 2)
            for (float z = From; z < To - 1; z += every)
            {
                var wall = Beside(side, Some("chasm_wall", "chasm_wall_b"), rock, 0, every, false, false);
                // Beside is not given a distance along the track, so it is added afterwards.
                wall.LocalPosition += new Vector3(0, 0, z);
                Stretch.AddForFlight(wall);
            }
    }

    void Tunnel(Diggings diggings)
    {
        Tiles(1, 0, 0, "mine_ground");
        // its mouth, for who comes from a bridge: the walls begin behind its rock
        Stretch.AddTall(Kit.Show("mine_exit", new(0, 0, From - 10), 0, false));
        string special = diggings switch { Diggings.Gems => "mine_wall_gems", Diggings.Tools => "mine_wall_tools", _ => "mine_wall_tunnel" };
        for (float z = From; z < To - 1; z += Section)
        {
            float right = IsNiche(z) ? Wall + NicheDepth : Wall;
            for (int side = -1; side <= 1; side += 2)
                PutBeside(side, Chance.Next(3) == 0 ? special : "mine_wall", side > 0 ? right : Wall, 0, z, Section, true, false);
            // Only the first section of the niche passes this test: with a niche from 420, the
            // section at 420 follows one outside, while 480 follows one inside.
            if (IsNiche(z) && !IsNiche(z - Section)) PutBeside(1, "mine_niche", Wall, 0, z);
            if (z > From) Stretch.AddTall(Kit.Show("mine_frame", new(0, 0, z), 0, false));
            Stretch.AddTall(Kit.Show("mine_ceiling", new(0, 0, z), 0, false));
            // Inside the niche the loop ends after the left side, which keeps the space on the
            // right free.
            for (int side = -1; side <= (IsNiche(z) ? 0 : 1); side += 2)
                PutBeside(side, Some(diggings == Diggings.Gems ? gems : things), Kerb, Stone, z + 22 + Chance.Next(16), 0, false, false);
        }
        Gorge();
    }

    /// <summary>The wall on the right steps back for a while.</summary>
    bool IsNiche(float z) => z >= NicheFrom && z < NicheFrom + 2 * Section;

    void Chasm(Diggings diggings, float gapFrom, float gapTo)
    {
        Tiles(1, 0, 0, "chasm_depth");
        // Equal places, such as the two zeros of the defaults, mean no hole.
        if (gapTo > gapFrom)
        {
            Trestle(From, gapFrom);
            Trestle(gapTo, To);
        }
        else Trestle(From, To);
        for (int side = -1; side <= 1; side += 2)
        {
            Row(side, Cliff, 0, -6, diggings == Diggings.Falls ? ["chasm_wall", "chasm_fall", "chasm_wall_b"] : ["chasm_wall", "chasm_wall_b"]);
            string[] works = diggings == Diggings.Pillars ? ["chasm_pillar_high", "chasm_hut", "chasm_pillar"]
                : ["chasm_pillar", "chasm_crane", "chasm_track"];
            // Each side draws its own start and steps, so the works do not stand in mirrored
            // pairs. They keep 90 clear before To.
            for (float z = From + 20 + Chance.Next(60); z < To - 90; z += 120 + Chance.Next(60))
                PutBeside(side, Some(works), Cliff, 0, z, 60, false, false);
        }
    }

    void Trestle(float from, float to)
    {
        const float tile = 240;
        // The number of bridge parts is rounded and their length adjusted to fit: 700 gives three
        // parts of about 233, and 228 gives a single one scaled to 0.95. Below half a tile the
        // rounding gives 0, and the minimum of 1 prevents a division by zero.
        float part = (to - from) / MathF.Max(1, MathF.Round((to - from) / tile));
        // The parts can have broken lengths, so the sum may end just short of the goal; the margin
        // of 1 keeps that from adding another part.
        for (float z = from; z < to - 1; z += part)
        {
            var bridge = Kit.Show("mine_trestle", new(0, 0, z), 0, false);
            bridge.LocalScale = new(1, 1, part / tile);
            Stretch.Add(bridge);
        }
    }
}
