using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the way on top of the great wall.</summary>
sealed class WallWalk : Street<Rampart>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Rampart.Gate, Rampart.Palace, Rampart.Clouds, Rampart.Town, Rampart.Crags, Rampart.Market, Rampart.Cherries),
        RoadHome(), RoundTheCrags(),

        // ---- first light

        Easy("Morning Bell", Rampart.Town).KeepMiddle()
            .Coins(Left, 45, 8).Drum(Middle, 120).Drum(Right, 120).JumpBarrier(Left, 220).CoinArc(Left, 220).RollBar(Middle, 240)
            .Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).Drum(Left, 360).JumpBarrier(Middle, 380),

        Easy("Plum Blossom", Rampart.Cherries)
            .Bush(Middle, 110).Coins(Left, 40, 8).JumpBarrier(Right, 120).Train(Right, 210, 1).RollBar(Left, 210)
            .Ramp(Middle, 250, 2).RampCoins(Middle, 250).RoofCoins(Middle, 300, 6).JumpBarrier(Left, 330).CoinArc(Left, 330),

        Easy("Little Dragon", Rampart.Drums)
            .Dragon(Left, 130).Coins(Middle, 30, 6).JumpBarrier(Middle, 150).CoinArc(Middle, 150).RollBar(Right, 150)
            .Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).Car(Middle, 320),

        Easy("Carp Wagon", Rampart.Market)
            .MovingTrain(Left, 120, 1, 0.4f).MovingTrain(Left, 260, 1, 0.4f).Coins(Middle, 45, 5).JumpBarrier(Middle, 170).CoinArc(Middle, 170)
            .Bush(Right, 130).RollBar(Right, 250).Ramp(Middle, 290, 2).RampCoins(Middle, 290).RoofCoins(Middle, 340, 6).JumpBarrier(Left, 390),

        Easy("First Kites", Rampart.Kites).KeepMiddle()
            .Coins(Left, 45, 3).JumpBarrier(Left, 120).Ring(Left, 120).JumpBarrier(Middle, 240).Ring(Middle, 240)
            .JumpBarrier(Right, 360).Ring(Right, 360).Drum(Right, 120).Train(Right, 200, 1).Ramp(Left, 250, 2).RampCoins(Left, 250)
            .RoofCoins(Left, 300, 6).RollBar(Middle, 390),

        // ---- the watch

        Usual("Tea Ceremony", Rampart.Cherries)
            .RollBar(Right, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Train(Left, 60, 2).Boxes(Middle, 180).Coins(Right, 130, 5)
            .Ramp(Right, 230, 2).RampCoins(Right, 230).RoofCoins(Right, 280, 6).RollBar(Middle, 280).JumpBarrier(Left, 280).Car(Left, 380)
            .RollBar(Middle, 390).Late(),

        Usual("Dragon Dance", Rampart.Drums).KeepMiddle()
            .Dragon(Middle, 100).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Right, 90).Coins(Right, 130, 9)
            .Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 6).Train(Right, 390, 1).RollBar(Middle, 370)
            .JumpBarrier(Middle, 440).Late(),

        Usual("Two Towers", Rampart.Town)
            .Train(Middle, 60, 1).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Right, 80).StoppingTrain(Left, 220, 1).Coins(Right, 110, 6)
            .Ramp(Middle, 200, 3).RampCoins(Middle, 200).RoofCoins(Middle, 250, 9).JumpBarrier(Right, 260).RollBar(Right, 350).Car(Left, 340),

        Usual("Silk Road", Rampart.Market)
            .Car(Left, 60).Bush(Middle, 70).RollBar(Right, 70).Coins(Right, 30, 6).JumpBarrier(Left, 170).Boxes(Right, 180).RollBar(Middle, 180)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).JumpBarrier(Middle, 280).CoinArc(Middle, 280).Car(Right, 330)
            .RollBar(Middle, 360).Late(),

        Usual("Paper Birds", Rampart.Kites).KeepMiddle()
            .JumpBarrier(Right, 60).Ring(Right, 60).RollBar(Left, 60).Train(Middle, 70, 2).Coins(Left, 100, 6).JumpBarrier(Left, 220)
            .Ramp(Right, 200, 2).RampCoins(Right, 200).RoofCoins(Right, 250, 6).MovingTrain(Middle, 320, 2).RollBar(Left, 330),

        Usual("Cloud Sea", Rampart.Clouds).KeepMiddle()
            .Coins(Left, 30, 4).Coins(Right, 30, 4).JumpBarrier(Left, 110).RollBar(Middle, 110).JumpBarrier(Right, 110).Dragon(Left, 200)
            .Ramp(Middle, 230, 2).RampCoins(Middle, 230).RoofCoins(Middle, 280, 6).RollBar(Right, 230).JumpBarrier(Right, 330).CoinArc(Right, 330)
            .RollBar(Left, 330).Late(),

        Usual("Emperor's Guests", Rampart.Palace).KeepMiddle()
            .Lion(Left, 70).Lion(Right, 70).Lion(Left, 140).Lion(Right, 140).RollBar(Middle, 150).Coins(Middle, 45, 9).Dragon(Middle, 280)
            .JumpBarrier(Left, 260).CoinArc(Left, 260).RollBar(Right, 260).Ramp(Right, 350, 1).RampCoins(Right, 350).RoofCoins(Right, 400, 3)
            .RollBar(Left, 410).JumpBarrier(Middle, 410),

        Usual("Stone Lanterns", Rampart.Crags)
            .RollBar(Left, 60).RollBar(Middle, 60).JumpBarrier(Right, 70).CoinArc(Right, 70).Ramp(Left, 150, 2).RampCoins(Left, 150)
            .RoofCoins(Left, 200, 6).Dragon(Middle, 170).JumpBarrier(Right, 190).RollBar(Right, 290).Car(Left, 380).JumpBarrier(Right, 390)
            .RollBar(Middle, 390).Late(),

        Long("Under Painted Beams", Rampart.Cherries).KeepMiddle().Covered(180, 6)
            .JumpBarrier(Left, 80).RollBar(Right, 80).Coins(Middle, 40, 10).RollBar(Middle, 90).Late()
            .JumpBarrier(Middle, 270).CoinArc(Middle, 270).Car(Left, 270)
            .RollBar(Right, 275).Late().Dragon(Left, 390).Boxes(Right, 380).Coins(Middle, 350, 5)
            .RollBar(Middle, 460).Coins(Middle, 430, 5).JumpBarrier(Left, 480).RollBar(Right, 490)
            .Ramp(Middle, 590, 1).RampCoins(Middle, 590).Car(Left, 600).JumpBarrier(Right, 620),

        // ---- wind from the mountains

        Long("Wings of the Wind", Rampart.Kites).From(2000).Often()
            .JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Middle, 80).Boxes(Right, 80)
            .Sprint(210, 260).Coins(Middle, 220, 3).CoinsAcross(Middle, Right, 270).Coins(Right, 325, 3).CoinsAcross(Right, Middle, 370)
            .Coins(Middle, 425, 8)
            .Ramp(Left, 600, 1).RampCoins(Left, 600).Dragon(Right, 590).JumpBarrier(Middle, 620),

        Airy("Ride the Storm", Rampart.Clouds).From(2000).Often()
            .RollBar(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Boxes(Right, 70)
            .Dash(190).Coins(Middle, 200, 6).CoinsAcross(Middle, Left, 290).Coins(Left, 345, 6).CoinsAcross(Left, Middle, 435)
            .CoinsAcross(Middle, Right, 480).Coins(Right, 535, 6).CoinsAcross(Right, Middle, 625).Coins(Middle, 680, 5)
            .Ramp(Middle, 840, 2).RampCoins(Middle, 840).RoofCoins(Middle, 890, 6).Dragon(Left, 850).RollBar(Right, 850).JumpBarrier(Right, 950),

        Usual("Parade", Rampart.Drums).From(3000).KeepMiddle()
            .Dragon(Left, 70).Dragon(Right, 130).RollBar(Middle, 70).Coins(Middle, 40, 5).JumpBarrier(Middle, 180).CoinArc(Middle, 180)
            .Ramp(Middle, 290, 2).RampCoins(Middle, 290).RoofCoins(Middle, 340, 5).RollBar(Left, 320).JumpBarrier(Right, 370),

        Long("Changing of the Guard", Rampart.Gate).From(3000)
            .RollBar(Left, 80).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Coins(Left, 110, 3).RunWall("dawn", Left, 160, 4)
            .JumpBarrier(Left, 260).Block(Left, 390).MovingTrain(Middle, 220, 2).RollBar(Right, 220).Coins(Right, 190, 5)
            .Ramp(Right, 330, 2).RampCoins(Right, 330).RoofCoins(Right, 380, 6).JumpBarrier(Middle, 370)
            .Lion(Left, 590).Lion(Right, 590).Coins(Middle, 550, 6).RollBar(Middle, 680),

        Usual("Fireworks", Rampart.Palace).KeepMiddle().From(5000)
            .JumpBarrier(Middle, 60).CoinArc(Middle, 60).RollBar(Right, 60).Dragon(Right, 200).Train(Left, 190, 1)
            .Coins(Middle, 170, 5)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).JumpBarrier(Middle, 330).Car(Middle, 430),

        Usual("Thin Air", Rampart.Crags).From(5000).KeepMiddle()
            .RollBar(Left, 50).JumpBarrier(Middle, 60).RollBar(Right, 60).Coins(Right, 30, 5).Train(Middle, 150, 2).JumpBarrier(Left, 175)
            .CoinArc(Left, 175).Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).Dragon(Right, 350),

        Usual("Thousand Steps", Rampart.Clouds).From(BeyondBeginners).KeepMiddle()
            .Ramp(Left, 60, 1).RampCoins(Left, 60).RoofCoins(Left, 110, 3)
            .RollBar(Right, 90).Late().Ramp(Middle, 190, 1).RampCoins(Middle, 190).RoofCoins(Middle, 240, 3)
            .Ramp(Right, 330, 1).RampCoins(Right, 330).RoofCoins(Right, 380, 3).JumpBarrier(Middle, 90).CoinArc(Middle, 90).RollBar(Right, 200)
            .Coins(Right, 170, 5).JumpBarrier(Left, 260).RollBar(Middle, 410).Dragon(Left, 400),

        Usual("Year of the Dragon", Rampart.Market).From(InFullStride).KeepMiddle()
            .Dragon(Left, 80).JumpBarrier(Middle, 90).CoinArc(Middle, 90).Coins(Right, 50, 8).Dragon(Middle, 210).RollBar(Left, 220)
            .Dragon(Right, 300).Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 5).JumpBarrier(Middle, 340),
    ];

    protected override Stretch Guarded(Stretch treasure) => treasure
        .Lion(Left, 400).Lion(Right, 400).Lion(Left, 470).Lion(Right, 470).Coins(Middle, 390, 8).JumpBarrier(Middle, 600).CoinArc(Middle, 600)
        .Ramp(Left, 560, 2).RampCoins(Left, 560).RoofCoins(Left, 610, 5).Dragon(Right, 620);

    protected override StreetKit Kit => StreetKit.GreatWall;
    protected override void Furnish(Stretch stretch, Rampart rampart) => new WallSides(stretch).Build(rampart);

    static Stretch RoundTheCrags()
    {
        var stretch = new Stretch(StreetKit.GreatWall, "Round the Crags", Stretch.LoopLength).As(TrackPieceType.CurvedRunWay).From(AfterFirstSteps).Exactly();
        new WallSides(stretch).Loop(Stretch.LoopMiddle);
        return stretch.Finds().LoopRoad();
    }

    static Stretch RoadHome()
    {
        var stretch = Stretch.RoadHome(StreetKit.GreatWall, "dawn_gate");
        new WallSides(stretch, 0, Stretch.LastHouse).Build(Rampart.Town);
        return stretch;
    }
}
