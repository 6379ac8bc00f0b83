/*
 * Lays out the stretches of the floating market. It is the only street of its city, so Pieces
 * holds a road home but, unlike the canal streets, no passage to a second street. A chain in
 * Pieces fills the lanes of a stretch, and the Wharf named with it stands for the scenery, which
 * Furnish has WharfSides build. Guarded puts hazards on a stretch with a treasure, and RoadHome
 * makes and dresses its own stretch without Furnish.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the way through the floating market.</summary>
sealed class Stilts : Street<Wharf>
{
    /// <summary>
    /// Late takes no lane or distance and directly follows a jump or roll bar wherever it is used,
    /// so keep the two together when a chain is reordered. The three pieces with a FloatingBoard
    /// ("Plank by Plank", "Lily Pond", "High Water") call KeepMiddle too. "River Breeze" draws one
    /// line of coins from Right at 220 over Middle at 325 to Left at 425, the lane of its ramp at
    /// 610, with no obstacle from 90 until then. The pieces of the lunch hour all carry From; those
    /// above them do not.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Wharf.Gate, Wharf.Boats, Wharf.Spires, Wharf.Homes, Wharf.Gardens, Wharf.Hall, Wharf.Boats),
        RoadHome(),

        // ---- breakfast

        Easy("Rice Porridge")
            .Coins(Left, 20, 7).JumpBarrier(Left, 160).CoinArc(Left, 160).RollBar(Right, 150).Jars(Middle, 130).Coins(Middle, 150, 4)
            .Ramp(Middle, 260, 2).RampCoins(Middle, 260).RoofCoins(Middle, 310, 6).Car(Left, 300).JumpBarrier(Right, 320),

        Easy("First Boats", Wharf.Boats)
            .Car(Right, 130).RollBar(Left, 150).JumpBarrier(Middle, 150).Ring(Middle, 150).Coins(Left, 40, 9)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).Elephant(Middle, 330).Block(Right, 300).RollBar(Right, 380),

        Easy("Little Trunk", Wharf.Gardens)
            .Elephant(Middle, 150).Coins(Left, 30, 7).JumpBarrier(Left, 170).CoinArc(Left, 170).Bush(Right, 140)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).RollBar(Left, 300).JumpBarrier(Middle, 340),

        Easy("Slow Bus", Wharf.Homes).KeepMiddle()
            .MovingTrain(Left, 110, 4, 0.2f).Coins(Right, 45, 6).Baskets(Right, 160).Baskets(Right, 185).RollBar(Middle, 160).JumpBarrier(Right, 260)
            .CoinArc(Right, 260).Ramp(Middle, 280, 2).RampCoins(Middle, 280).RoofCoins(Middle, 330, 6).RollBar(Right, 390),

        Easy("Noodle Queue", Wharf.Stalls).KeepMiddle()
            .Kitchen(Middle, 120).Coins(Right, 60, 8).JumpBarrier(Left, 130).RollBar(Right, 210)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).Grill(Right, 310).JumpBarrier(Middle, 310),

        // ---- the market is open

        Usual("Mango Season", Wharf.Stalls)
            .Grill(Left, 70).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Kitchen(Right, 70).Baskets(Left, 150).Coins(Left, 170, 4)
            .RollBar(Middle, 200).Car(Right, 190)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).Elephant(Right, 340).JumpBarrier(Middle, 330),

        Usual("Mahout's Nap", Wharf.Gardens).KeepMiddle()
            .Elephant(Left, 100).RollBar(Middle, 80).Coins(Middle, 50, 5).JumpBarrier(Right, 90).Elephant(Right, 210).Train(Middle, 170, 1)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).RollBar(Middle, 300).JumpBarrier(Right, 320).Guardian(Middle, 400)
            .RollBar(Right, 410).Late(),

        Usual("Plank by Plank", Wharf.Boats).KeepMiddle()
            .JumpBarrier(Left, 70).CoinArc(Left, 70).RollBar(Middle, 80).FloatingBoard(Right, 90, 1).Kitchen(Middle, 180).RollBar(Left, 190)
            .Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 6).JumpBarrier(Middle, 300).Elephant(Right, 380)
            .RollBar(Middle, 390).Late(),

        Usual("Taxi Rank", Wharf.Homes)
            .Car(Left, 70).Car(Middle, 70).RollBar(Right, 80).Coins(Right, 50, 5).MovingTrain(Left, 210, 2).JumpBarrier(Middle, 200).Ring(Middle, 200)
            .Ramp(Right, 210, 2).RampCoins(Right, 210).RoofCoins(Right, 260, 6).Baskets(Middle, 300).RollBar(Middle, 390).JumpBarrier(Left, 390),

        Usual("Golden Guardians", Wharf.Spires).KeepMiddle()
            .Guardian(Left, 70).Coins(Middle, 50, 5).RollBar(Right, 90)
            .RollBar(Middle, 90).Late().Guardian(Middle, 180).JumpBarrier(Left, 200).CoinArc(Left, 200)
            .Guardian(Right, 290).Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 6).RollBar(Middle, 320).Elephant(Right, 390)
            .JumpBarrier(Middle, 400).Late(),

        Usual("Leaky Pier", Wharf.Canal)
            .Hole(Left, 70).JumpBarrier(Middle, 80).RollBar(Right, 80).Coins(Right, 50, 5).Hole(Middle, 190).JumpBarrier(Left, 200)
            .CoinArc(Left, 200).RollBar(Right, 200).Late()
            .Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Elephant(Left, 330).RollBar(Middle, 320),

        Usual("Lantern Makers", Wharf.Lanterns)
            .RollBar(Left, 60).RollBar(Middle, 60).Coins(Middle, 30, 5).Car(Right, 70).Jars(Middle, 140).Jars(Left, 150).Coins(Left, 170, 4)
            .JumpBarrier(Right, 160).StoppingTrain(Right, 240, 1).JumpBarrier(Middle, 210)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).RollBar(Middle, 330).JumpBarrier(Right, 390)
            .RollBar(Middle, 400).Late(),

        Usual("Sweet and Sour", Wharf.Hall)
            .JumpBarrier(Left, 70).Kitchen(Middle, 70).RollBar(Right, 80).Coins(Right, 50, 5).Ramp(Middle, 170, 3).RampCoins(Middle, 170)
            .RoofCoins(Middle, 220, 9).Elephant(Left, 230).JumpBarrier(Right, 210).CoinArc(Right, 210).RollBar(Right, 330).JumpBarrier(Left, 360),

        Usual("Lily Pond", Wharf.Gardens).KeepMiddle()
            .Bush(Left, 70).FloatingBoard(Middle, 70, 2).JumpBarrier(Right, 90).CoinArc(Right, 90).RollBar(Left, 180).Jars(Right, 210)
            .Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 350, 5).JumpBarrier(Middle, 360).RollBar(Right, 350),

        // ---- the lunch hour

        Usual("Rush at the Grill", Wharf.Stalls).From(3000)
            .Grill(Left, 70).JumpBarrier(Middle, 60).RollBar(Right, 70).Coins(Right, 40, 5).JumpBarrier(Left, 160).CoinArc(Left, 160)
            .Kitchen(Right, 170)
            .Baskets(Middle, 150).Ramp(Middle, 250, 2).RampCoins(Middle, 250).RoofCoins(Middle, 300, 6).Elephant(Left, 300).RollBar(Right, 280)
            .JumpBarrier(Right, 380),

        Usual("Elephant Parade", Wharf.Spires).From(3000)
            .Elephant(Middle, 90).RollBar(Right, 90).Late().Elephant(Middle, 150).Elephant(Middle, 210).Elephant(Middle, 270)
            .JumpBarrier(Left, 80).CoinArc(Left, 80).Coins(Right, 50, 7).Guardian(Left, 220).RollBar(Right, 230)
            .Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 5).Baskets(Right, 310).Baskets(Right, 335).JumpBarrier(Right, 410),

        Long("River Breeze", Wharf.Boats).From(3000).Often()
            .JumpBarrier(Left, 80).Kitchen(Middle, 80).RollBar(Right, 90).Coins(Right, 60, 5)
            .Sprint(210, 260).Coins(Right, 220, 3).CoinsAcross(Right, Middle, 270).Coins(Middle, 325, 3).CoinsAcross(Middle, Left, 370)
            .Coins(Left, 425, 8)
            .Elephant(Middle, 620).Ramp(Left, 610, 1).RampCoins(Left, 610).JumpBarrier(Right, 620),

        Usual("Two Bridges", Wharf.Canal).From(5000).KeepMiddle()
            .MovingTrain(Right, 110, 2).Hole(Left, 60).RollBar(Middle, 70).Coins(Middle, 40, 5).JumpBarrier(Middle, 200)
            .CoinArc(Middle, 200)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).Hole(Middle, 290).RollBar(Right, 310).Elephant(Right, 400),

        Usual("Night Kitchens", Wharf.Lanterns).From(5000)
            .RollBar(Left, 60).JumpBarrier(Middle, 60).CoinArc(Middle, 60).Coins(Right, 40, 5).Grill(Right, 190).StoppingTrain(Middle, 240, 1)
            .RollBar(Left, 200).Coins(Left, 170, 5)
            .Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 350, 5).RollBar(Right, 320).Elephant(Right, 430)
            .JumpBarrier(Middle, 440).Late(),

        Usual("Festival of Lights", Wharf.Lanterns).From(BeyondBeginners)
            .Grill(Left, 70).Kitchen(Right, 70).Coins(Middle, 45, 7).MovingTrain(Middle, 240, 3).JumpBarrier(Left, 210).CoinArc(Left, 210)
            .RollBar(Right, 220).Ramp(Left, 320, 1).RampCoins(Left, 320).RoofCoins(Left, 370, 3).Elephant(Right, 390),

        Usual("High Water", Wharf.Boats).From(InFullStride).KeepMiddle()
            .Hole(Left, 50).Hole(Right, 50).RollBar(Middle, 60).Coins(Middle, 30, 5).FloatingBoard(Left, 140, 1).Elephant(Middle, 190)
            .JumpBarrier(Right, 160).CoinArc(Right, 160).RollBar(Right, 270).Ramp(Middle, 310, 1).RampCoins(Middle, 310).RollBar(Right, 360)
            .JumpBarrier(Left, 400),
    ];

    /// <summary>
    /// Builds on the stretch it is given, from 380 onwards. The coins there lead into Right, where
    /// a roll bar at 410 can be passed underneath, while a guardian stands in Middle at 400 and an
    /// elephant in Left at 420. The second group favours Right again: its ramp at 550 comes before
    /// the guardian at 570 and the jump bar at 590, and the roof coins start 50 after the ramp, at
    /// 600. A last roll bar waits in Middle at 710.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Guardian(Middle, 400).Elephant(Left, 420).RollBar(Right, 410).Coins(Right, 380, 5).Guardian(Left, 570).JumpBarrier(Middle, 590)
        .Ramp(Right, 550, 2).RampCoins(Right, 550).RoofCoins(Right, 600, 6).RollBar(Middle, 710);

    /// <summary>
    /// RoadHome is static and cannot read this property, so it names the same kit itself. Change
    /// both, or the last stretch will be made from another kit than the rest.
    /// </summary>
    protected override StreetKit Kit => StreetKit.FloatingMarket;
    /// <summary>
    /// The wharf is handed on unchanged, and no range is passed with the stretch. A new Wharf value
    /// therefore needs a look at WharfSides.Build, since nothing is chosen here.
    /// </summary>
    protected override void Furnish(Stretch stretch, Wharf wharf) => new WharfSides(stretch).Build(wharf);

    /// <summary>
    /// Dresses its stretch by hand because the houses must stop at a given distance, and Furnish
    /// has no way to pass one. It appears in Pieces once, next to the festive stretches.
    /// </summary>
    static Stretch RoadHome()
    {
        // This has to come first: it makes the stretch, with the market's own gate, that
        // WharfSides then works on.
        var stretch = Stretch.RoadHome(StreetKit.FloatingMarket, "market_gate");
        // Scenery runs from 0 to LastHouse, the same bound as in the canal city's RoadHome, so
        // what lies beyond it is left to Stretch.RoadHome. Homes is fixed here, whereas the other
        // pieces get their wharf through Furnish.
        new WharfSides(stretch, 0, Stretch.LastHouse).Build(Wharf.Homes);
        return stretch;
    }
}
