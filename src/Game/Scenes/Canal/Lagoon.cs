/*
 * Lays out the stretches a runner meets on the lagoon. Pieces lists them as chains that put coins,
 * obstacles and trains at a lane and a distance; Furnish dresses a stretch through LagoonSides,
 * and Guarded adds hazards to one that holds a treasure. BackToTheQuay makes its own Stretch,
 * because it needs the scenery of the lagoon and of the canal, one behind the other. Its
 * counterpart, IntoTheLagoon, belongs to Quays, and Canals passes both streets to the same city.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the lagoon. The shark swims in the middle, so nothing big lies there.</summary>
sealed class Lagoon : Street<Waters>
{
    /// <summary>
    /// Each read runs the builders again. Calls need not follow the distance: "Ferry Times" places
    /// its train at 170 before its coins at 40. Trains and ramps stand in Left or Right throughout,
    /// which leaves Middle to the shark; keep it so. RoofCoins start 50 past their ramp, as in
    /// "Morning Swim" with 240 and 290, so move both together. Easy pieces have no obstacle before
    /// 110, and the storm pieces all carry From.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Waters.Regatta, Waters.Isles, Waters.Ruins, Waters.Open, Waters.Mixed),
        BackToTheQuay(),

        // ---- a smooth surface

        Easy("Morning Swim", Waters.Isles)
            .Coins(Left, 45, 7).Buoy(Right, 120).Fish(Middle, 120).Wave(Left, 190).JumpBarrier(Middle, 230).CoinArc(Middle, 230)
            .Ramp(Right, 240, 1).RampCoins(Right, 240).RoofCoins(Right, 290, 4).RollBar(Left, 310).Wave(Middle, 350).Buoy(Left, 410),

        Easy("Eight Arms", Waters.Open)
            .Coins(Left, 20, 6).Crossing(150).Coins(Middle, 190, 4).Fish(Middle, 180)
            .Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).Wave(Left, 230).Block(Middle, 320).RollBar(Left, 380),

        Easy("Ferry Times", Waters.Lighthouses)
            .MovingTrain(Left, 170, 2, 0.5f).Coins(Right, 40, 7).RollBar(Right, 170).JumpBarrier(Middle, 160)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 6).Buoy(Left, 300).Bush(Middle, 340),

        Easy("Sunken Temple", Waters.Ruins)
            .Bush(Left, 110).JumpBarrier(Right, 120).CoinArc(Right, 120).RollBar(Middle, 130).Coins(Middle, 100, 5).Train(Right, 200, 1)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).JumpBarrier(Middle, 290).Car(Right, 340),

        // ---- waves

        Usual("Bell Buoys", Waters.Mixed)
            .Buoy(Left, 70).Buoy(Right, 70).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Coins(Left, 130, 5).JumpBarrier(Left, 230)
            .Train(Right, 160, 2).RollBar(Middle, 200).Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).Crocodile(Right, 370)
            .JumpBarrier(Middle, 350),

        Usual("Taxi!", Waters.Isles)
            .MovingTrain(Right, 140, 2).Car(Left, 70).RollBar(Middle, 80).Coins(Middle, 50, 5).JumpBarrier(Left, 180).CoinArc(Left, 180)
            .JumpBarrier(Middle, 210).Ramp(Left, 270, 1).RampCoins(Left, 270).Car(Right, 300).RollBar(Middle, 330).RollBar(Right, 400),

        Usual("Old Stones", Waters.Ruins)
            .RollBar(Left, 70).JumpBarrier(Middle, 70).Coins(Right, 45, 7).RollBar(Right, 80).Late().Crocodile(Left, 220).Train(Right, 200, 1)
            .Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 6).Buoy(Left, 340).Block(Middle, 340).RollBar(Middle, 430),

        Usual("Regatta Day", Waters.Regatta)
            .Crossing(100).Coins(Middle, 130, 4).Fish(Left, 130).JumpBarrier(Left, 190).CoinArc(Left, 190)
            .RollBar(Right, 210).Late().RollBar(Middle, 220)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).JumpBarrier(Middle, 330).Buoy(Right, 350),

        Usual("Between the Lights", Waters.Lighthouses)
            .JumpBarrier(Left, 70).CoinArc(Left, 70).Buoy(Middle, 80).Coins(Right, 40, 6)
            .RollBar(Right, 80).Late().Train(Right, 160, 1).RollBar(Left, 210)
            .JumpBarrier(Middle, 220).Ramp(Right, 250, 3).RampCoins(Right, 250).RoofCoins(Right, 300, 9).Crocodile(Left, 320).RollBar(Middle, 360),

        Usual("Salt and Foam", Waters.Open)
            .Bush(Middle, 70).Car(Left, 80).JumpBarrier(Right, 90).CoinArc(Right, 90).StoppingTrain(Right, 230, 1).RollBar(Middle, 190)
            .Coins(Middle, 160, 5).Wave(Left, 180).Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 350, 5).JumpBarrier(Middle, 370),

        Usual("Net Profit", Waters.Mixed)
            .RollBar(Left, 60).Buoy(Right, 70).Block(Middle, 70).Coins(Left, 90, 5).JumpBarrier(Middle, 220).CoinArc(Middle, 220)
            .Crocodile(Right, 230).Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).RollBar(Middle, 360).JumpBarrier(Left, 380),

        Usual("Island Hopping", Waters.Isles)
            .Ramp(Left, 50, 2).RampCoins(Left, 50).RoofCoins(Left, 100, 6).JumpBarrier(Middle, 90).RollBar(Right, 100).Crossing(290)
            .Coins(Middle, 320, 4).Car(Left, 380).RollBar(Right, 390).JumpBarrier(Middle, 410),

        Usual("Puffed Up", Waters.Open)
            .JumpBarrier(Left, 60).CoinArc(Left, 60).RollBar(Right, 60).Puffer(Right, 110).Coins(Left, 140, 5).RollBar(Left, 240).Buoy(Right, 240)
            .RollBar(Middle, 240).Late().Puffer(Left, 300).MovingTrain(Right, 390, 1).Ramp(Left, 400, 1).RampCoins(Left, 400).RollBar(Middle, 400),

        Usual("Flying Fish", Waters.Regatta)
            .RollBar(Left, 60).JumpBarrier(Middle, 70).Fish(Left, 110).Fish(Middle, 120).Coins(Right, 130, 6)
            .RollBar(Right, 120).Late().Puffer(Left, 150)
            .MovingTrain(Left, 270, 2).Ramp(Right, 270, 2).RampCoins(Right, 270).RoofCoins(Right, 320, 6).JumpBarrier(Middle, 310)
            .CoinArc(Middle, 310).RollBar(Middle, 410),

        // ---- storm

        Usual("Ferry Race", Waters.Regatta).From(3000)
            .MovingTrain(Left, 110, 2).MovingTrain(Right, 210, 2).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Middle, 180)
            .Coins(Middle, 150, 5).Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 5).JumpBarrier(Middle, 320).Buoy(Right, 380)
            .RollBar(Middle, 395).Late(),

        Usual("Snappers", Waters.Ruins).From(3000)
            .Crocodile(Left, 90).RollBar(Middle, 70).JumpBarrier(Right, 80).Crocodile(Right, 190).JumpBarrier(Middle, 170).CoinArc(Middle, 170)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 6).Block(Middle, 300).Crocodile(Left, 340),

        Usual("Long Legs", Waters.Open).From(5000)
            .Crossing(60).Buoy(Left, 200).RollBar(Middle, 200).JumpBarrier(Right, 200).CoinArc(Right, 200).Crossing(310)
            .Ramp(Left, 360, 1).RampCoins(Left, 360).RollBar(Right, 430).JumpBarrier(Middle, 440).Late(),

        Usual("Reef", Waters.Mixed).From(BeyondBeginners)
            .Buoy(Left, 60).JumpBarrier(Middle, 60).RollBar(Right, 60).JumpBarrier(Left, 200).CoinArc(Left, 200).Coins(Middle, 170, 6).Buoy(Right, 200)
            .RollBar(Middle, 210).Late().Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 6).Crocodile(Left, 350)
            .JumpBarrier(Middle, 350),
    ];

    /// <summary>
    /// Extends the stretch it is given instead of making one, and adds nothing before 400. Left,
    /// Right and Middle are taken at 400, 410 and 420; then come the ramp, the roll bar and the
    /// wave at 560, 570 and 580, with the ramp kept out of Middle.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Buoy(Left, 400).Crocodile(Middle, 420).JumpBarrier(Right, 410).CoinArc(Right, 410)
        .Wave(Middle, 580).RollBar(Left, 570).Coins(Left, 540, 5).Ramp(Right, 560, 2).RampCoins(Right, 560).RoofCoins(Right, 610, 5);

    /// <summary>
    /// BackToTheQuay is static and cannot read this property, so it names StreetKit.Lagoon itself;
    /// change the two together.
    /// </summary>
    protected override StreetKit Kit => StreetKit.Lagoon;
    /// <summary>
    /// KeepMiddle is called here for whatever gets furnished, so the chains in Pieces need not ask
    /// for it, as some in Quays do.
    /// </summary>
    protected override void Furnish(Stretch stretch, Waters waters) => new LagoonSides(stretch.KeepMiddle()).Build(waters);

    /// <summary>The shark dives, leaps, and throws the runner through a gate onto the quay.</summary>
    static Stretch BackToTheQuay()
    {
        // Distances along the stretch, to be kept in this order and below its length of 1080. The
        // runner lands at 812, 22 past the gate at 790, and so on the canal side of it.
        const float pull = 170, quay = 790, ashore = 812;
        var stretch = new Stretch(StreetKit.Lagoon, "Back to the Quay", 1080).As(TrackPieceType.SubsceneTransition).KeepMiddle();
        // Both sceneries take their edge from the same constant: the lagoon ends at 790 and the
        // canal starts there, so no gap or overlap can arise between their ranges.
        new LagoonSides(stretch, 0, quay).Build(Waters.Isles);
        new CanalSides(stretch, quay).Build(Vista.Street);
        // The gate stands on the seam of the two sceneries. At 90 each lane has a bar, one to jump
        // and two to roll under, so changing lanes is not enough; that is over 80 before the pull
        // at 170. Coins start again at 860, 48 past the landing.
        return stretch.AddTall(stretch.Kit.Show("splash_gate", new(0, CanalWords.AboveGround, quay))).TowEnds(pull, ashore)
            .JumpBarrier(Left, 90).RollBar(Middle, 90).RollBar(Right, 90).Coins(Middle, 60, 8).Coins(Middle, 860, 8);
    }
}
