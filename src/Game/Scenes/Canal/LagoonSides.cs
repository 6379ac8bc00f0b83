/*
 * Dresses both sides of a lagoon stretch between From and To. Build lays the ground once, then
 * gives each side its water, its far view and the small things near the lanes, and last either a
 * row of islands and ruins or the boats from Sails.
 */
namespace LarderLane;

/// <summary>The lagoon: open water with islands, ruins and lighthouses on both sides.</summary>
sealed class LagoonSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float Row1 = 43, Buoys = 36;

    static readonly string[] isles = ["isle_chapel", "isle_pines", "stilt_aqua", "stilt_gold", "light_berry", "light_teal"];
    static readonly string[] ruins = ["ruin_aqueduct", "ruin_colonnade", "ruin_mask", "ruin_temple", "ruin_tower"];
    static readonly string[] things = ["rocks", "reeds", "lilies", "ring_float", "reeds", "rocks"];
    static readonly string[] sails = ["sail_gold", "sail_rose"];

    public void Build(Waters waters)
    {
        Tiles(1, 0, 0, waters == Waters.Open ? "ground_swell" : "ground_lagoon");
        for (int side = -1; side <= 1; side += 2)
        {
            Tiles(side, 0, 0, "water_side");
            Tiles(side, 0, 0, "lagoon_far");
            Things(side, Buoys, 0, "fairway_posts", 3, things);
            // && binds before ||: Regatta gets sails on side 1 and the mixed row on the other,
            // while Open gets sails on both.
            if (waters == Waters.Regatta && side > 0 || waters == Waters.Open) Sails(side);
            else Row(side, Row1, 0, 26, waters switch
            {
                Waters.Ruins => ruins,
                Waters.Isles => isles,
                _ => [.. isles, .. ruins]
            });
        }
        if (waters == Waters.Lighthouses) Stretch.AddTall(Kit.Show("lagoon_gate", new(0, 0, (From + To) / 2)));
    }

    void Sails(int side)
    {
        for (float z = From + 30; z < To - 20; z += 64 + Chance.Next(30))
            PutBeside(side, Some(sails), 56 + Chance.Next(60), 0, z);
        // The two sides count from opposite ends: on open water from 0 to 600 the shoals lie at
        // 150 and 450.
        Stretch.Shoal(new(side * 42, 0, side > 0 ? From + 150 : To - 150));
    }
}
