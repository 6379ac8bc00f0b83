/*
 * Lays out the stretches of the canal city, with the ways from it to the lagoon and home. The
 * chains in Pieces set out what lies in the lanes, while a Vista chooses what stands beside them,
 * which Furnish leaves to CanalSides. IntoTheLagoon and RoadHome make their own Stretch and call
 * CanalSides themselves with Vista.Street, because the canal scenery covers only a part of their
 * length. Guarded adds the hazards to a stretch with a treasure.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the canal city's streets, quays and piers.</summary>
sealed class Quays : Street<Vista>
{
    /// <summary>
    /// Each piece with a FloatingBoard also calls KeepMiddle ("Floating Home", "Long Way Round",
    /// "Acqua Alta"); Furnish does not do it here, as it does in Lagoon. A CoinArc shares the
    /// distance of its jump bar, but over a hole it sits 8 further on, as in "Campanile" with 390
    /// and 398. In "Following Wind" each CoinsAcross starts in the lane where the coins before it
    /// ended: Middle to Left at 220, Left to Middle at 320, Middle to Right at 370. Between its
    /// masks at 80 and its ramp at 600 there is nothing to dodge.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Vista.Masks, Vista.Canal, Vista.Campanile, Vista.Pier, Vista.Church, Vista.Gondolas),
        IntoTheLagoon(),
        RoadHome(),

        // ---- breakfast by the water

        Easy("First Gondola", Vista.Gondolas)
            .Coins(Middle, 20, 7).JumpBarrier(Middle, 160).CoinArc(Middle, 160).RollBar(Left, 150).Car(Right, 150)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).JumpBarrier(Right, 310).RollBar(Middle, 330),

        Easy("Goose Step", Vista.Canal)
            .Goose(Middle, 130).Goose(Middle, 190).Goose(Middle, 250).Coins(Left, 45, 6).RollBar(Left, 170).Bush(Right, 130)
            .Ramp(Right, 220, 2).RampCoins(Right, 220).RoofCoins(Right, 270, 6).Pot(Left, 270).Pot(Left, 295).JumpBarrier(Left, 360)
            .RollBar(Middle, 380),

        Easy("Wet Feet", Vista.Pier)
            .Hole(Left, 130).Coins(Middle, 40, 7).JumpBarrier(Right, 140).RollBar(Middle, 170)
            .Ramp(Middle, 270, 2).RampCoins(Middle, 270).RoofCoins(Middle, 320, 6).Hole(Right, 300).Car(Left, 310),

        Easy("Water Bus", Vista.Bridge)
            .StoppingTrain(Left, 220, 2).Coins(Right, 45, 6).JumpBarrier(Right, 160).CoinArc(Right, 160).Mask(Middle, 130).Pot(Middle, 200)
            .Pot(Middle, 225).RollBar(Middle, 290).Ramp(Right, 280, 1).RampCoins(Right, 280).RoofCoins(Right, 330, 4).Hole(Middle, 400),

        Easy("Carnival Morning", Vista.Masks)
            .Mask(Left, 110).Coins(Middle, 30, 6).JumpBarrier(Middle, 150).CoinArc(Middle, 150).Bush(Right, 120)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).Mask(Middle, 270).RollBar(Right, 290).Goose(Middle, 370),

        // ---- high tide

        Usual("Floating Home", Vista.Pier).KeepMiddle()
            .RollBar(Left, 70).JumpBarrier(Right, 80).Coins(Middle, 50, 4).FloatingBoard(Middle, 120, 1).Train(Left, 140, 2).RollBar(Right, 200)
            .RollBar(Middle, 210).Late().Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).Goose(Left, 330).JumpBarrier(Middle, 390),

        Usual("Flower Pots", Vista.Church)
            .Pot(Left, 60).Pot(Left, 90).Coins(Left, 50, 5).Train(Middle, 60, 2).JumpBarrier(Right, 80).Hole(Left, 190).RollBar(Right, 200)
            .Ramp(Middle, 240, 3).RampCoins(Middle, 240).RoofCoins(Middle, 290, 9).JumpBarrier(Right, 320).CoinArc(Right, 320).Car(Left, 330),

        Usual("Crocodile Tears", Vista.Canal)
            .Crocodile(Middle, 130).RollBar(Left, 80).Coins(Left, 50, 5).JumpBarrier(Right, 80).Mask(Right, 190).JumpBarrier(Left, 200)
            .CoinArc(Left, 200)
            .RollBar(Middle, 200).Late().Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Crocodile(Left, 350).RollBar(Middle, 340),

        Usual("Campanile", Vista.Campanile).KeepMiddle()
            .Ramp(Left, 50, 2).RampCoins(Left, 50).RoofCoins(Left, 100, 6).Train(Middle, 110, 2).RollBar(Right, 90).JumpBarrier(Right, 200)
            .CoinArc(Right, 200)
            .Coins(Middle, 290, 4).JumpBarrier(Middle, 370).Mask(Right, 330).Hole(Left, 390).CoinArc(Left, 398),

        Usual("Vaporetto", Vista.Gondolas).KeepMiddle()
            .RollBar(Middle, 80).Late().StoppingTrain(Middle, 190, 2).JumpBarrier(Left, 70).CoinArc(Left, 70).RollBar(Right, 80)
            .Coins(Right, 120, 5).Goose(Left, 190)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).RollBar(Right, 260).Mask(Right, 390),

        Usual("Bridge of Buns", Vista.Bridge)
            .RollBar(Left, 60).Mask(Middle, 70).JumpBarrier(Right, 70).CoinArc(Right, 70).Ramp(Right, 170, 3).RampCoins(Right, 170)
            .RoofCoins(Right, 220, 9).Hole(Middle, 180).Goose(Left, 200).JumpBarrier(Middle, 290).RollBar(Left, 320).Car(Middle, 390)
            .JumpBarrier(Left, 390).Late(),

        Usual("Loose Barrels", Vista.Boatyard)
            .Barrel(Middle, 60).Barrel(Middle, 85).Barrel(Middle, 110).Coins(Middle, 50, 5).Car(Left, 80).Train(Right, 70, 2).JumpBarrier(Left, 190)
            .RollBar(Middle, 200).Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 6).Hole(Middle, 320).Crocodile(Right, 320),

        Usual("Masked Ball", Vista.Masks).KeepMiddle()
            .Mask(Left, 60).JumpBarrier(Middle, 70).CoinArc(Middle, 70)
            .RollBar(Right, 70).Late().Mask(Middle, 170).RollBar(Left, 180).Coins(Left, 150, 5)
            .Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Mask(Left, 300).Goose(Middle, 340),

        // ---- rough water

        Usual("Long Way Round", Vista.Pier).From(3000).KeepMiddle()
            .FloatingBoard(Left, 60, 3).JumpBarrier(Middle, 80).RollBar(Right, 90).Crocodile(Middle, 190).Coins(Right, 130, 4).JumpBarrier(Right, 230)
            .Ramp(Middle, 310, 1).RampCoins(Middle, 310).RollBar(Right, 340).Car(Left, 400).JumpBarrier(Right, 420).Late(),

        Usual("Goose Chase", Vista.Canal).From(3000)
            .Goose(Left, 80).Goose(Middle, 130).RollBar(Right, 80).Coins(Right, 50, 5).JumpBarrier(Right, 190).CoinArc(Right, 190).Hole(Left, 190)
            .Ramp(Middle, 260, 2).RampCoins(Middle, 260).RoofCoins(Middle, 310, 6).Goose(Right, 310).RollBar(Left, 320).JumpBarrier(Left, 410),

        Long("Following Wind", Vista.Gondolas).From(3000).Often()
            .Mask(Left, 80).Mask(Right, 80).Coins(Middle, 40, 8)
            .Sprint(210, 260).CoinsAcross(Middle, Left, 220).Coins(Left, 275, 3).CoinsAcross(Left, Middle, 320).CoinsAcross(Middle, Right, 370)
            .Coins(Right, 420, 8)
            .Goose(Middle, 630).Ramp(Right, 600, 2).RampCoins(Right, 600).RoofCoins(Right, 650, 5).JumpBarrier(Left, 630),

        Usual("Two Buses", Vista.Bridge).From(5000).KeepMiddle()
            .MovingTrain(Left, 110, 2).MovingTrain(Right, 220, 2).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Middle, 190)
            .Coins(Middle, 160, 5)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).Hole(Left, 330).RollBar(Right, 380),

        Usual("Sinking Feeling", Vista.Boatyard).From(5000)
            .Hole(Left, 70).Hole(Middle, 70).Coins(Right, 45, 7)
            .JumpBarrier(Left, 210).CoinArc(Left, 210).Train(Middle, 190, 1).Crocodile(Right, 240)
            .Ramp(Right, 310, 2).RampCoins(Right, 310).RoofCoins(Right, 360, 5).Hole(Left, 340).RollBar(Middle, 350),

        Usual("Procession", Vista.Church).From(BeyondBeginners)
            .Mask(Left, 60).JumpBarrier(Middle, 60).RollBar(Right, 60).JumpBarrier(Left, 200).Mask(Middle, 200).Coins(Left, 230, 4)
            .Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 5).RollBar(Middle, 340)
            .Mask(Right, 340).JumpBarrier(Right, 450).RollBar(Middle, 450).Late(),

        Usual("Acqua Alta", Vista.Pier).From(InFullStride).KeepMiddle()
            .JumpBarrier(Left, 60).CoinArc(Left, 60).Hole(Right, 60).FloatingBoard(Middle, 120, 1).Crocodile(Left, 210).RollBar(Right, 210)
            .Coins(Right, 180, 5).Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).Hole(Left, 340).JumpBarrier(Middle, 390),
    ];

    /// <summary>
    /// The coins at 390 point to Right, the lane left free by the two masks at 400. The second
    /// group fills all lanes: a ramp at 540 on the left, and a hole and a goose at 560. The arc
    /// over the hole sits at 568, by the same 8 as in Pieces.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Mask(Left, 400).Mask(Middle, 400).Coins(Right, 390, 6).Goose(Right, 560).Hole(Middle, 560).CoinArc(Middle, 568)
        .Ramp(Left, 540, 2).RampCoins(Left, 540).RoofCoins(Left, 590, 6).RollBar(Right, 700);

    /// <summary>
    /// The static builders below cannot read this property and name StreetKit.Canal themselves, so
    /// a change of kit has to be made there too.
    /// </summary>
    protected override StreetKit Kit => StreetKit.Canal;
    /// <summary>
    /// No range is passed, unlike in the two static builders, whose canal scenery has to stop
    /// early.
    /// </summary>
    protected override void Furnish(Stretch stretch, Vista vista) => new CanalSides(stretch).Build(vista);

    /// <summary>The end of the quay. While the shark leaps the water is free.</summary>
    static Stretch IntoTheLagoon()
    {
        // One number fixes three things: where the canal scenery stops, where the lagoon scenery
        // starts and where the tow begins. Were they to differ, the shark would pull along the
        // quay, or the runner would reach the water without it.
        const float quay = 300;
        // It starts in the city, so it carries the canal kit, although more than two thirds of its
        // 960 are lagoon.
        var stretch = new Stretch(StreetKit.Canal, "Into the Lagoon", 960).As(TrackPieceType.SubsceneTransition);
        new CanalSides(stretch, 0, quay).Build(Vista.Street);
        // Only a start is passed, so the end is left to Roadside. Isles never takes the branch
        // with the sails, so both sides get a row of islands.
        new LagoonSides(stretch, quay).Build(Waters.Isles);
        // The three bars at 90 close every lane, so the runner must jump or roll, but well before
        // the tow at 300. After that the chain adds only coins. Their line crosses from Middle at
        // 740 and goes on in Left at 795; if one of these lanes changes, the other must follow or
        // the line breaks.
        return stretch.TowBegins(quay).JumpBarrier(Left, 90).RollBar(Middle, 90).RollBar(Right, 90).Coins(Middle, 60, 14)
            .Coins(Middle, 660, 4).CoinsAcross(Middle, Left, 740).Coins(Left, 795, 6);
    }

    static Stretch RoadHome()
    {
        var stretch = Stretch.RoadHome(StreetKit.Canal, "canal_gate");
        // The scenery ends at LastHouse, which leaves the rest of the road to what
        // Stretch.RoadHome has set up. Build works on the stretch it was given, so the stretch
        // itself is returned.
        new CanalSides(stretch, 0, Stretch.LastHouse).Build(Vista.Street);
        return stretch;
    }
}
