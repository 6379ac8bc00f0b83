using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces along the quay.</summary>
sealed class Quay : Street<Sight>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Special("portal", Sight.Flags, MainCity.FromAbove),
        WallLesson(),

        // ---- calm water

        Easy("First Catch")
            .Coins(Right, 20, 6).JumpBarrier(Right, 160).Ring(Right, 160).RollBar(Middle, 150).Train(Left, 90, 2)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).JumpBarrier(Middle, 330).Car(Right, 350),

        Easy("Gull Parade", Sight.Regatta)
            .RollBar(Left, 120).Coins(Left, 30, 7).Train(Middle, 100, 2).Bush(Right, 130)
            .JumpBarrier(Left, 260).CoinArc(Left, 260).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).RollBar(Middle, 310)
            .JumpBarrier(Middle, 410),

        Easy("Rope Coils", Sight.Flags)
            .Car(Left, 110).JumpBarrier(Middle, 120).CoinArc(Middle, 120).Train(Right, 110, 1)
            .Ramp(Middle, 250, 2).RampCoins(Middle, 250).RoofCoins(Middle, 300, 6).RollBar(Left, 270).Block(Right, 270).JumpBarrier(Left, 370)
            .RollBar(Right, 390),

        Easy("Harbour Line", Sight.Steamer)
            .MovingTrain(Left, 160, 2, 0.5f).Coins(Middle, 30, 7).RollBar(Middle, 180).JumpBarrier(Right, 150)
            .Ramp(Middle, 290, 2).RampCoins(Middle, 290).RoofCoins(Middle, 340, 6).Train(Right, 280, 2),

        Easy("Salt Air", Sight.Fountain).KeepMiddle()
            .Train(Left, 80, 1).Train(Right, 100, 2).Coins(Middle, 60, 8).JumpBarrier(Middle, 240).RollBar(Left, 230)
            .Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).Car(Left, 350).RollBar(Middle, 370),

        Easy("Painted Boats", Sight.Regatta)
            .JumpBarrier(Left, 110).RollBar(Right, 110).Ramp(Middle, 90, 3).RampCoins(Middle, 90).RoofCoins(Middle, 140, 9)
            .RollBar(Left, 220).JumpBarrier(Right, 250).CoinArc(Right, 250).RollBar(Middle, 400).Bush(Right, 400),

        // ---- a fresh wind

        Usual("Sardine Run", Sight.Cranes)
            .Train(Middle, 60, 1).JumpBarrier(Right, 80).CoinArc(Right, 80).RollBar(Left, 80).Late().Car(Left, 180).Ramp(Middle, 170, 2)
            .RampCoins(Middle, 170).RoofCoins(Middle, 220, 5)
            .JumpBarrier(Left, 310).Coins(Right, 260, 6).StoppingTrain(Right, 400, 1).RollBar(Middle, 410),

        Usual("Nets to Mend").KeepMiddle()
            .JumpBarrier(Middle, 70).CoinArc(Middle, 70).Train(Right, 60, 1).RollBar(Left, 190).Coins(Left, 160, 5)
            .Train(Middle, 180, 1)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).RollBar(Right, 320).Car(Middle, 400)
            .JumpBarrier(Right, 420).Late(),

        Usual("Customs House", Sight.WalkBridge)
            .Train(Left, 60, 2).RollBar(Middle, 80).Coins(Right, 50, 5)
            .RollBar(Right, 80).Late().StoppingTrain(Right, 230, 2).JumpBarrier(Middle, 200)
            .CoinArc(Middle, 200)
            .Ramp(Left, 250, 1).RampCoins(Left, 250).RollBar(Middle, 320).JumpBarrier(Left, 400).Car(Middle, 410),

        Usual("High Tide", Sight.Wheel).KeepMiddle()
            .Ramp(Left, 40, 2).RampCoins(Left, 40).RoofCoins(Left, 90, 6).Train(Middle, 120, 2).JumpBarrier(Right, 90).RollBar(Right, 200)
            .Coins(Right, 170, 5)
            .JumpBarrier(Left, 290).Ring(Left, 290).Train(Right, 320, 2).RollBar(Middle, 390).Block(Left, 410),

        Usual("Crab Walk", Sight.Lanterns)
            .Car(Middle, 80).JumpBarrier(Left, 80).RollBar(Right, 80).Late().CoinsAcross(Left, Middle, 130).RollBar(Middle, 200).Train(Left, 180, 2)
            .CoinsAcross(Middle, Right, 240).JumpBarrier(Right, 340).Ramp(Middle, 320, 1).RampCoins(Middle, 320).RoofCoins(Middle, 370, 3)
            .RollBar(Left, 370),

        Usual("Ferry Bell", Sight.Steamer)
            .MovingTrain(Middle, 150, 3).RollBar(Left, 90).Coins(Left, 60, 5).JumpBarrier(Right, 90).CoinArc(Right, 90)
            .JumpBarrier(Left, 230).RollBar(Right, 240).Ramp(Left, 320, 2).RampCoins(Left, 320).RoofCoins(Left, 370, 5).JumpBarrier(Right, 370)
            .Block(Middle, 420),

        Usual("Lobster Pots", Sight.Cranes)
            .RollBar(Middle, 70).Coins(Middle, 40, 5).Ramp(Right, 160, 3).RampCoins(Right, 160)
            .RoofCoins(Right, 210, 9)
            .JumpBarrier(Middle, 190).Ring(Middle, 190).Train(Left, 170, 2)
            .RollBar(Middle, 260).Late().RollBar(Left, 350).Car(Middle, 330).JumpBarrier(Middle, 430),

        Usual("Lighthouse Lane", Sight.Lighthouse).KeepMiddle()
            .RollBar(Left, 80).Late().JumpBarrier(Middle, 80).Train(Right, 60, 1).Train(Left, 170, 2).Coins(Middle, 150, 4).RollBar(Middle, 240)
            .JumpBarrier(Right, 250)
            .Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).JumpBarrier(Middle, 360).CoinArc(Middle, 360).Block(Left, 410),

        Usual("Wet Paws", Sight.Regatta)
            .Coins(Middle, 35, 3).Crossing(100).JumpBarrier(Left, 220).Ring(Left, 220).RollBar(Right, 220).Coins(Right, 190, 5)
            .Ramp(Middle, 300, 1).RampCoins(Middle, 300).RoofCoins(Middle, 350, 3).MovingTrain(Left, 330, 1).Block(Right, 400),

        // ---- up on the roofs

        Airy("Cats' Way", Sight.Roofs).From(AfterFirstSteps).Often()
            .Coins(Middle, 30, 7)
            .Roofs(150, 10, static top => top
                .Coins(Middle, 345, 4).JumpBarrier(Left, 390).RollBar(Middle, 440).Coins(Middle, 410, 5).Boxes(Right, 430)
                .CoinsAcross(Middle, Right, 495).JumpBarrier(Right, 580).CoinArc(Right, 580).JumpBarrier(Middle, 580)
                .Block(Left, 660).RollBar(Middle, 690).Coins(Middle, 660, 5))
            .JumpBarrier(Left, 1025).RollBar(Middle, 1025),

        Airy("Chimney Sweep", Sight.Roofs).From(3000)
            .CoinsAcross(Left, Middle, 20).CoinsAcross(Middle, Right, 70)
            .Roofs(150, 10, static top => top
                .RollBar(Right, 390).Coins(Right, 360, 5).Boxes(Middle, 390)
                .CoinsAcross(Right, Middle, 430).RollBar(Middle, 490).JumpBarrier(Right, 485).Bush(Left, 485)
                .JumpBarrier(Middle, 600).CoinArc(Middle, 600).Boxes(Left, 610)
                .JumpBarrier(Left, 690).RollBar(Middle, 700).Coins(Middle, 670, 5))
            .RollBar(Left, 1025).JumpBarrier(Right, 1025),

        UnderTheQuay(),

        // ---- white horses

        Usual("Fresh Breeze", Sight.Flags).From(3000).KeepMiddle()
            .MovingTrain(Right, 120, 2).JumpBarrier(Left, 80).Late().RollBar(Middle, 80).Coins(Middle, 50, 5).Train(Left, 170, 1)
            .JumpBarrier(Middle, 240).CoinArc(Middle, 240)
            .Coins(Middle, 290, 4).Ramp(Left, 330, 1).RampCoins(Left, 330).Block(Middle, 400).JumpBarrier(Right, 420).Late(),

        Usual("Loading Dock", Sight.Cranes).From(3000).EndsFlights(40)
            .Train(Left, 50, 2).Ramp(Middle, 50, 2).RampCoins(Middle, 50).RoofCoins(Middle, 100, 6).RollBar(Right, 110).Train(Right, 260, 1)
            .JumpBarrier(Left, 230).CoinArc(Left, 230)
            .RollBar(Left, 330).Coins(Left, 300, 5).Boxes(Left, 425).JumpBarrier(Right, 390),

        Airy("Above the Masts", Sight.Regatta).From(AfterFirstSteps)
            .Coins(Middle, 25, 5).Spring(Middle, 115).Train(Left, 80, 2).JumpBarrier(Right, 120).CoinArc(Right, 120)
            .JumpBarrier(Middle, 210).RollBar(Right, 230).Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).Train(Middle, 300, 2)
            .Bush(Right, 340).MovingTrain(Right, 480, 2).RollBar(Left, 490).JumpBarrier(Middle, 500).CoinArc(Middle, 500).Car(Left, 600)
            .Ramp(Middle, 640, 2).RampCoins(Middle, 640).RoofCoins(Middle, 690, 6).RollBar(Right, 660).JumpBarrier(Left, 760),

        Long("Flying Fish", Sight.Steamer).From(AfterFirstSteps)
            .Coins(Right, 35, 5).Pad(Right, 125).RollBar(Middle, 125).JumpBarrier(Left, 125).CoinArc(Left, 125)
            .Train(Right, 215, 2).Ramp(Middle, 230, 2).RampCoins(Middle, 230).RoofCoins(Middle, 280, 6).RollBar(Left, 250).JumpBarrier(Right, 390)
            .Car(Left, 350).JumpBarrier(Left, 680).RollBar(Middle, 690).Coins(Right, 640, 6),

        Long("Springboard", Sight.Cranes).From(AfterFirstSteps)
            .Coins(Left, 30, 5).Pad(Left, 120, 380, 64).Train(Middle, 90, 2).JumpBarrier(Right, 130).RollBar(Right, 240).Coins(Right, 210, 5)
            .Car(Left, 230).StoppingTrain(Left, 330, 1).JumpBarrier(Middle, 300).Ramp(Right, 330, 1).RampCoins(Right, 330).RollBar(Middle, 410)
            .Boxes(Middle, 680).JumpBarrier(Right, 680).CoinArc(Right, 680),

        Airy("Gulls Below", Sight.Lighthouse).From(4000)
            .JumpBarrier(Left, 60).RollBar(Right, 60).Coins(Middle, 40, 5).Spring(Middle, 130).Boxes(Left, 170).Train(Right, 140, 2)
            .MovingTrain(Middle, 290, 2).RollBar(Left, 280).JumpBarrier(Right, 330).CoinArc(Right, 330).Ramp(Left, 400, 2).RampCoins(Left, 400)
            .RoofCoins(Left, 450, 6).RollBar(Middle, 450).Car(Right, 460).JumpBarrier(Middle, 580).Train(Right, 600, 2).RollBar(Middle, 690)
            .Coins(Middle, 660, 5).JumpBarrier(Left, 700).Train(Left, 790, 1),

        Long("High Jump Pier", Sight.Wheel).From(4000)
            .Coins(Right, 35, 5).Pad(Right, 130, 420, 76).JumpBarrier(Middle, 90).CoinArc(Middle, 90).Car(Left, 90)
            .MovingTrain(Left, 210, 3).RollBar(Middle, 220).Coins(Middle, 190, 5).Ramp(Right, 250, 2).RampCoins(Right, 250)
            .JumpBarrier(Middle, 370).Boxes(Left, 420).Train(Left, 680, 1).JumpBarrier(Right, 710),

        Usual("Two Anchors", Sight.Fountain).From(3000)
            .RollBar(Left, 60).RollBar(Right, 60).JumpBarrier(Middle, 60).CoinArc(Middle, 60).Train(Middle, 220, 1)
            .JumpBarrier(Right, 210)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).RollBar(Right, 330).RollBar(Middle, 350).JumpBarrier(Right, 460),

        Long("Wind in the Back", Sight.Regatta).From(3000).Often()
            .RollBar(Left, 80).JumpBarrier(Middle, 90).CoinArc(Middle, 90).Boxes(Right, 90)
            .Sprint(210, 260).Coins(Middle, 220, 3).CoinsAcross(Middle, Right, 270).Coins(Right, 325, 3).CoinsAcross(Right, Middle, 370)
            .Coins(Middle, 425, 8)
            .Train(Left, 600, 2).Ramp(Middle, 610, 1).RampCoins(Middle, 610).RollBar(Right, 620).JumpBarrier(Right, 710),

        Usual("Spring Flood", Sight.Wheel).From(5000)
            .MovingTrain(Left, 120, 3).RollBar(Middle, 70).JumpBarrier(Right, 70).CoinArc(Right, 70).RollBar(Right, 180)
            .Coins(Right, 150, 5)
            .Ramp(Middle, 270, 2).RampCoins(Middle, 270).RoofCoins(Middle, 320, 6).Train(Right, 270, 1).JumpBarrier(Right, 390),

        Usual("Over the Decks", Sight.Steamer).From(5000)
            .Ramp(Left, 60, 1).RampCoins(Left, 60).Train(Middle, 130, 2).RoofCoins(Middle, 160, 5).Train(Right, 320, 2).JumpBarrier(Right, 100)
            .RollBar(Right, 180)
            .RollBar(Left, 230).JumpBarrier(Left, 320).CoinArc(Left, 320).RollBar(Middle, 350).Car(Left, 400),

        Usual("Night Watch", Sight.Lanterns).From(5000)
            .RollBar(Middle, 80).Late().StoppingTrain(Middle, 170, 2).JumpBarrier(Left, 70).CoinArc(Left, 70).RollBar(Right, 70).Train(Right, 160, 1)
            .Coins(Right, 230, 5)
            .JumpBarrier(Right, 320).Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).RollBar(Middle, 390)
            .RollBar(Right, 400).Late(),

        Usual("Storm Warning", Sight.Lighthouse).From(BeyondBeginners).KeepMiddle()
            .JumpBarrier(Left, 50).RollBar(Middle, 60).Train(Middle, 150, 1).RollBar(Left, 170).Coins(Left, 140, 5)
            .JumpBarrier(Left, 270).Car(Middle, 280).Ramp(Right, 350, 1).RampCoins(Right, 350).RoofCoins(Right, 400, 3)
            .Train(Left, 410, 1).RollBar(Middle, 400),

        Usual("Against the Wind", Sight.Regatta).From(InFullStride)
            .MovingTrain(Right, 100, 2).MovingTrain(Left, 200, 2).RollBar(Middle, 60).Coins(Middle, 30, 5).JumpBarrier(Middle, 150)
            .CoinArc(Middle, 150)
            .Ramp(Middle, 340, 1).RampCoins(Middle, 340).Block(Right, 360),

        Usual("All Hands", Sight.Steamer).From(FarOut)
            .RollBar(Left, 50).JumpBarrier(Middle, 50).RollBar(Right, 50).CoinArc(Middle, 50).JumpBarrier(Left, 200).Train(Middle, 200, 1)
            .Ramp(Left, 290, 3).RampCoins(Left, 290).RoofCoins(Left, 340, 9).RollBar(Middle, 320).Coins(Middle, 300, 4)
            .Car(Middle, 400).RollBar(Right, 400),
    ];

    protected override Stretch Guarded(Stretch treasure) => treasure
        .Crossing(410).Ramp(Right, 520, 2).RampCoins(Right, 520).RoofCoins(Right, 570, 6).Boxes(Left, 540).RollBar(Middle, 550)
        .JumpBarrier(Left, 680).Boxes(Middle, 690);

    protected override StreetKit Kit => StreetKit.Harbour;
    protected override void Furnish(Stretch stretch, Sight sight) => new Town(stretch, sight).Quay();

    /// <summary>Windows in the wall of this underpass look into the harbour.</summary>
    static Stretch UnderTheQuay()
    {
        const float stairs = 200, hall = 280, up = 640, street = 720;
        var stretch = new Stretch(StreetKit.Harbour, "Under the Quay", SpringLength) { Trench = (stairs, street) };
        new Town(stretch, Sight.None).Quay();
        return stretch.Finds().LastCoins().From(AfterFirstSteps).KeepMiddle()
            .Car(Left, 70).RollBar(Right, 70).Coins(Middle, 40, 9).StairCoins(Middle, stairs, true)
            .Underpass(static below => below
                .Train(Left, hall + 120, 1).RollBar(Right, hall + 130).Coins(Middle, hall + 60, 7)
                .MovingTrain(Middle, hall + 240, 2).RollBar(Left, hall + 260).Coins(Left, hall + 230, 5))
            .StairCoins(Left, up, false)
            .JumpBarrier(Middle, 830).CoinArc(Middle, 830).Train(Right, 820, 1)
            .Ramp(Left, 880, 2).RampCoins(Left, 880).RoofCoins(Left, 930, 6).Car(Middle, 930).JumpBarrier(Right, 960);
    }

    /// <summary>Running along a wall, taught once.</summary>
    Stretch WallLesson() => Piece("Along the Wall", 960).As(TrackPieceType.Tutorial).Exactly()
        .Coins(Middle, 60, 8).CoinsAcross(Middle, Right, 180).Coins(Right, 230, 4)
        .Zone(330, new Tutorial { displayMesh = true, meshDir = -90, allowHelmet = true, IsWallWalkTutorial = true }).RunWall("quay", Right, 360, 3)
        .Zone(700, new Tutorial { endTutorial = true, allowHelmet = true, IsWallWalkTutorial = true });
}
