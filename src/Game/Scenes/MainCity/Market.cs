using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the market street, from easy ones to dense ones.</summary>
sealed class Market : Street<Sight>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Special("portal", Sight.Flags, MainCity.FromAbove),
        FirstLesson(),
        Piece("All Roads", LongLength, Sight.Flags).As(TrackPieceType.CityTransition)
            .Coins(Middle, 60, 19).JumpBarrier(Left, 120).RollBar(Middle, 120).RollBar(Right, 120).Crossroads(400)
            .JumpBarrier(Middle, 600).CoinArc(Middle, 600).RollBar(Left, 610).Car(Right, 600)
            .JumpBarrier(Left, 730).Late().RollBar(Middle, 730).Late().RollBar(Right, 730).Late(),

        // ---- one thing at a time, and room to think

        Easy("Morning Bread")
            .Coins(Middle, 20, 6).JumpBarrier(Middle, 170).CoinArc(Middle, 170).Train(Left, 130, 2).RollBar(Right, 170)
            .Ramp(Middle, 290, 2).RampCoins(Middle, 290).RoofCoins(Middle, 340, 6).JumpBarrier(Left, 340).RollBar(Right, 360),

        Easy("Lemon Stand", Sight.Stalls)
            .Train(Middle, 110, 1).RollBar(Left, 130).Coins(Left, 40, 6).JumpBarrier(Right, 130)
            .Block(Left, 260).Car(Middle, 270).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).JumpBarrier(Left, 380)
            .RollBar(Middle, 390),

        Easy("Two Baskets", Sight.Flags).KeepMiddle()
            .JumpBarrier(Left, 100).Ring(Left, 100).Car(Middle, 110).Train(Right, 100, 1)
            .Ramp(Left, 230, 2).RampCoins(Left, 230).RoofCoins(Left, 280, 7).RollBar(Middle, 240).Coins(Middle, 270, 4).JumpBarrier(Right, 260)
            .Train(Middle, 370, 1).RollBar(Right, 400),

        Easy("Early Tram", Sight.Station)
            .MovingTrain(Middle, 170, 2, 0.5f).Coins(Left, 40, 8).JumpBarrier(Left, 190).RollBar(Right, 160)
            .Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Train(Left, 310, 2),

        Easy("Sleepy Corner", Sight.Fountain).KeepMiddle()
            .Bush(Left, 90).JumpBarrier(Middle, 110).CoinArc(Middle, 110).RollBar(Right, 120)
            .Train(Left, 200, 2).Coins(Middle, 220, 5).Train(Right, 230, 2).RollBar(Middle, 330).Ramp(Left, 350, 1).RampCoins(Left, 350)
            .JumpBarrier(Right, 410),

        Easy("Flower Cart", Sight.Stalls)
            .Coins(Right, 30, 6).RollBar(Right, 140).Train(Left, 90, 2).JumpBarrier(Middle, 140)
            .CoinsAcross(Right, Middle, 180).Ramp(Middle, 240, 3).RampCoins(Middle, 240).RoofCoins(Middle, 290, 9).Car(Left, 300).Boxes(Right, 300)
            .RollBar(Left, 410).JumpBarrier(Right, 420),

        // ---- from the start on, but worth the attention

        Usual("Baker's Dozen", Sight.WalkBridge).KeepMiddle()
            .JumpBarrier(Left, 80).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Train(Right, 60, 2)
            .RollBar(Left, 200).Coins(Left, 170, 5).Train(Middle, 250, 1)
            .Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 350, 5).RollBar(Right, 350).Car(Middle, 380),

        Usual("Market Bell")
            .Train(Left, 60, 1).Ramp(Middle, 80, 3).RampCoins(Middle, 80).RoofCoins(Middle, 130, 8).RollBar(Right, 110).Block(Left, 190)
            .JumpBarrier(Right, 230)
            .Coins(Left, 230, 8).RollBar(Left, 385).JumpBarrier(Middle, 400).StoppingTrain(Right, 330, 2),

        Usual("Hot Buns", Sight.Lanterns)
            .Car(Left, 80).RollBar(Middle, 90).Coins(Middle, 60, 5).Car(Right, 80)
            .MovingTrain(Left, 210, 2).JumpBarrier(Middle, 220).Ring(Middle, 220).Ramp(Right, 200, 2).RollBar(Middle, 350).JumpBarrier(Right, 410),

        Usual("Cheese Corner", Sight.Fountain)
            .Boxes(Middle, 90).JumpBarrier(Left, 100).CoinArc(Left, 100).RollBar(Right, 90)
            .Ramp(Left, 230, 1).RampCoins(Left, 230).Train(Middle, 250, 2).RoofCoins(Middle, 260, 7).RollBar(Right, 260).Coins(Right, 290, 4)
            .RollBar(Right, 330).Late().JumpBarrier(Left, 390).Boxes(Middle, 430).JumpBarrier(Right, 400),

        Usual("Striped Awnings", Sight.Flags)
            .RollBar(Left, 80).RollBar(Middle, 80).Train(Right, 60, 1).Coins(Left, 50, 5)
            .JumpBarrier(Left, 200).CoinArc(Left, 200).Train(Middle, 170, 2).Bush(Right, 210).Ramp(Right, 280, 2).RampCoins(Right, 280)
            .RoofCoins(Right, 330, 6).Car(Left, 350).JumpBarrier(Middle, 420),

        Usual("Clock Strikes Ten")
            .RollBar(Middle, 90).Late().StoppingTrain(Middle, 200, 2).JumpBarrier(Left, 90).Ring(Left, 90).RollBar(Right, 90)
            .RollBar(Left, 240).Coins(Right, 180, 7).RollBar(Right, 310).Ramp(Left, 340, 1).RampCoins(Left, 340).JumpBarrier(Middle, 400)
            .JumpBarrier(Right, 410).Late(),

        Usual("Peppercorn Row", Sight.Bandstand)
            .Train(Middle, 60, 2).JumpBarrier(Left, 80).RollBar(Right, 80).Coins(Right, 50, 5)
            .Ramp(Right, 190, 3).RampCoins(Right, 190).RoofCoins(Right, 240, 9).Boxes(Left, 200).Car(Middle, 240).RollBar(Left, 320)
            .JumpBarrier(Middle, 370).Ring(Middle, 370).JumpBarrier(Left, 390).Late(),

        Usual("Runaway Tram", Sight.Station).KeepMiddle()
            .Ramp(Left, 50, 2).RampCoins(Left, 50).RoofCoins(Left, 100, 6)
            .RollBar(Right, 100).Late().MovingTrain(Right, 180, 3).RollBar(Middle, 110)
            .JumpBarrier(Middle, 230).CoinArc(Middle, 230).RollBar(Left, 290).Train(Middle, 330, 2).JumpBarrier(Left, 400),

        Usual("Sausage Thief", Sight.Stalls)
            .Train(Left, 60, 2).JumpBarrier(Middle, 90).Ring(Middle, 90).RollBar(Right, 90).Crossing(230)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 6).RollBar(Left, 330).MovingTrain(Middle, 330, 2)
            .JumpBarrier(Left, 440).Late(),

        // ---- high above the market

        Airy("Over the Rooftops", Sight.Stalls).From(AfterFirstSteps)
            .Coins(Middle, 25, 5).Spring(Middle, 115).JumpBarrier(Left, 115).RollBar(Right, 115)
            .Train(Middle, 200, 2).Ramp(Left, 220, 3).RampCoins(Left, 220).RoofCoins(Left, 270, 9).JumpBarrier(Right, 260).RollBar(Right, 370)
            .Coins(Right, 340, 5).RollBar(Middle, 385).Late()
            .MovingTrain(Middle, 480, 2).Car(Left, 530).RollBar(Right, 540).JumpBarrier(Left, 660).CoinArc(Left, 660)
            .Train(Middle, 650, 2).Ramp(Right, 700, 1).RampCoins(Right, 700),

        Long("Trampoline Yard", Sight.Fountain).From(AfterFirstSteps)
            .Coins(Left, 35, 5).Pad(Left, 125).JumpBarrier(Middle, 125).CoinArc(Middle, 125).Train(Right, 90, 2)
            .Train(Left, 255, 2).RollBar(Middle, 250).Coins(Middle, 220, 5).JumpBarrier(Right, 300).Ramp(Middle, 350, 1).RampCoins(Middle, 350)
            .Car(Right, 410).RollBar(Left, 440).Late().RollBar(Left, 680).JumpBarrier(Middle, 690).RollBar(Right, 690).Coins(Right, 640, 6),

        Long("Pancake Toss").From(AfterFirstSteps)
            .Coins(Right, 30, 5).Pad(Right, 120, 380, 64).StoppingTrain(Middle, 230, 2).RollBar(Left, 120).Coins(Left, 90, 5)
            .Ramp(Left, 220, 2).RampCoins(Left, 220).RoofCoins(Left, 270, 6).Car(Right, 230).Boxes(Right, 320)
            .RollBar(Right, 390).Late().JumpBarrier(Middle, 420)
            .JumpBarrier(Left, 670).CoinArc(Left, 670).Train(Middle, 660, 1).RollBar(Right, 690),

        Piece("Cork and Screw", 900).As(TrackPieceType.CurvedRunWay).From(2400).Finds().Corkscrew(60, RunwayPaint.Harbour),

        // ---- for those who have got into their stride

        Airy("Balloon Day").From(4000)
            .RollBar(Middle, 60).Coins(Middle, 35, 6).Spring(Middle, 130).Train(Left, 90, 2).JumpBarrier(Right, 80).CoinArc(Right, 80)
            .Boxes(Right, 200).RollBar(Left, 290).Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 6).RollBar(Left, 390).Late()
            .MovingTrain(Left, 510, 2).JumpBarrier(Middle, 390).RollBar(Middle, 500).Train(Right, 700, 1).JumpBarrier(Left, 700)
            .Coins(Middle, 560, 7).Car(Middle, 770).RollBar(Right, 810).JumpBarrier(Left, 800),

        Long("Flying Saucepans", Sight.Bandstand).From(4000)
            .RollBar(Left, 60).JumpBarrier(Right, 60).Coins(Middle, 40, 5).Pad(Middle, 130, 420, 76).Train(Left, 150, 2).Boxes(Right, 170)
            .MovingTrain(Middle, 300, 2).JumpBarrier(Left, 350).RollBar(Right, 290).Ramp(Right, 380, 1).RampCoins(Right, 380).Car(Left, 440)
            .JumpBarrier(Middle, 700).RollBar(Left, 700).Train(Right, 690, 1),


        Usual("Dog's Breakfast", Sight.Bandstand).From(3000)
            .RollBar(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Car(Right, 70).Crossing(170).Ramp(Middle, 230, 2).RampCoins(Middle, 230)
            .RoofCoins(Middle, 280, 5).Train(Left, 240, 1).RollBar(Right, 260).Crossing(430),

        Usual("Noon Rush", Sight.Stalls).From(3000).KeepMiddle()
            .JumpBarrier(Left, 70).RollBar(Middle, 70).Train(Right, 60, 2).Coins(Middle, 40, 5)
            .Train(Left, 160, 2).JumpBarrier(Middle, 220).CoinArc(Middle, 220).Ramp(Right, 240, 2).Coins(Middle, 270, 5)
            .Car(Left, 340).Boxes(Middle, 410),

        Usual("Full Shelves", Sight.WalkBridge).From(3000)
            .Ramp(Middle, 50, 1).RampCoins(Middle, 50).Train(Left, 90, 3).Train(Right, 90, 2).RoofCoins(Left, 170, 5).RollBar(Middle, 240)
            .JumpBarrier(Right, 270).Coins(Middle, 265, 5).JumpBarrier(Middle, 380).RollBar(Left, 340).Train(Right, 350, 1),

        Usual("Delivery Hour").From(3000)
            .MovingTrain(Left, 130, 2).MovingTrain(Right, 230, 2).JumpBarrier(Middle, 90).CoinArc(Middle, 90)
            .RollBar(Middle, 230).Coins(Middle, 200, 6).Ramp(Middle, 340, 1).RampCoins(Middle, 340).Block(Left, 420).RollBar(Right, 410),

        Long("Downhill Dash", Sight.Flags).From(3000).Often()
            .JumpBarrier(Left, 90).RollBar(Middle, 90).Train(Right, 70, 1).Coins(Middle, 60, 5)
            .Sprint(190, 270).Coins(Middle, 200, 4).CoinsAcross(Middle, Left, 265).Coins(Left, 320, 3).CoinsAcross(Left, Middle, 365)
            .CoinsAcross(Middle, Right, 410)
            .Coins(Right, 460, 4).Ramp(Right, 600, 2).RampCoins(Right, 600).RoofCoins(Right, 650, 6).JumpBarrier(Middle, 640).RollBar(Left, 640)
            .RollBar(Middle, 735).JumpBarrier(Left, 735).Late(),

        Usual("Three Cooks", Sight.Lanterns).From(5000)
            .RollBar(Left, 70).JumpBarrier(Middle, 70).RollBar(Right, 70).CoinArc(Middle, 70)
            .Train(Middle, 220, 2).JumpBarrier(Right, 220).CoinArc(Right, 220).RollBar(Left, 220).Late().Ramp(Left, 300, 2).RampCoins(Left, 300)
            .RoofCoins(Left, 350, 6).RollBar(Right, 330).JumpBarrier(Middle, 370).Train(Right, 410, 1),

        Usual("Roof Walk", Sight.Station).From(5000)
            .Ramp(Right, 40, 2).RampCoins(Right, 40).Train(Middle, 160, 3).RoofCoins(Right, 90, 6).Ramp(Left, 150, 4).RampCoins(Left, 150)
            .RoofCoins(Middle, 230, 6).JumpBarrier(Left, 80).RollBar(Middle, 60)
            .Coins(Right, 260, 4).RollBar(Right, 290).Late()
            .JumpBarrier(Right, 380).CoinArc(Right, 380).RollBar(Middle, 400).JumpBarrier(Left, 420),

        Usual("Crossed Wires", Sight.Bandstand).From(5000).KeepMiddle()
            .JumpBarrier(Left, 80).Late().StoppingTrain(Left, 180, 2).RollBar(Middle, 80).Coins(Middle, 50, 5).Boxes(Right, 80)
            .JumpBarrier(Middle, 230).CoinArc(Middle, 230).Train(Right, 160, 1).Ramp(Right, 330, 1).RampCoins(Right, 330)
            .JumpBarrier(Middle, 380).Car(Left, 380),

        Usual("Pepper Storm", Sight.Fountain).From(BeyondBeginners)
            .JumpBarrier(Left, 60).Boxes(Middle, 60).RollBar(Right, 60).Train(Left, 160, 1).JumpBarrier(Right, 175)
            .CoinArc(Right, 175)
            .Ramp(Middle, 255, 2).RampCoins(Middle, 255).RoofCoins(Middle, 305, 5).Train(Right, 265, 1).JumpBarrier(Left, 370)
            .RollBar(Right, 385).Car(Left, 440),

        Usual("Last Orders", Sight.Lanterns).From(InFullStride)
            .MovingTrain(Middle, 120, 3).RollBar(Left, 70).JumpBarrier(Right, 70).JumpBarrier(Left, 210).CoinArc(Left, 210).RollBar(Right, 210)
            .Train(Left, 310, 1).Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 6).RollBar(Middle, 390).JumpBarrier(Left, 420),

        Usual("Rolling Pins", Sight.WalkBridge).From(FarOut)
            .RollBar(Left, 85).RollBar(Middle, 85).RollBar(Right, 85).Coins(Middle, 55, 5).Train(Left, 215, 2).JumpBarrier(Middle, 225)
            .CoinArc(Middle, 225)
            .Coins(Right, 270, 5).Ramp(Left, 360, 1).RampCoins(Left, 360).JumpBarrier(Middle, 440)
            .Train(Right, 400, 1),
    ];

    protected override Stretch Guarded(Stretch treasure) => treasure
        .JumpBarrier(Left, 410).CoinArc(Left, 410).Coins(Middle, 380, 6).RollBar(Middle, 410).Late().Train(Right, 380, 1)
        .Ramp(Middle, 540, 2).RampCoins(Middle, 540).RoofCoins(Middle, 590, 6).Car(Left, 560).JumpBarrier(Right, 580);

    protected override StreetKit Kit => StreetKit.Harbour;
    protected override void Furnish(Stretch stretch, Sight sight) => new Town(stretch, sight).Street();

    /// <summary>
    /// The first run of all: each movement once, with time to try it. Who crashes is put back before the obstacle. At the end nobody can
    /// miss his first bag of cards.
    /// </summary>
    Stretch FirstLesson() => Piece("First Steps", 1920).As(TrackPieceType.Tutorial).Exactly()
        .Checkpoint(0).Coins(Middle, 60, 8)
        .Lesson(260, SwipeDir.Left, Middle).Train(Middle, 300, 2).Coins(Left, 310, 7)
        .Checkpoint(440).Lesson(520, SwipeDir.Right, Left).Train(Left, 560, 2).Coins(Middle, 580, 6)
        .Checkpoint(700).Lesson(780, SwipeDir.Up).JumpBarrier(Left, 820).JumpBarrier(Middle, 820).JumpBarrier(Right, 820).CoinArc(Middle, 820)
        .Checkpoint(960).Lesson(1040, SwipeDir.Down).RollBar(Left, 1080).RollBar(Middle, 1080).RollBar(Right, 1080).Coins(Middle, 1060, 5)
        .Checkpoint(1200).Train(Left, 1300, 2).RollBar(Middle, 1320).JumpBarrier(Right, 1320).Coins(Middle, 1290, 5)
        .Checkpoint(1460).Ramp(Middle, 1540, 2).RampCoins(Middle, 1540).RoofCoins(Middle, 1590, 6).JumpBarrier(Left, 1560).RollBar(Right, 1560)
        .Checkpoint(1720).Coins(Middle, 1740, 5).Cards(Left, 1825).Cards(Middle, 1825).Cards(Right, 1825)
        .Zone(1845, new Tutorial { endTutorial = true, allowHelmet = true }).Coins(Middle, 1860, 3);
}
