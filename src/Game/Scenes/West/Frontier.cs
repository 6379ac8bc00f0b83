/*
 * Lays out the hand-placed stretches of the western street: each chain in Pieces names a stretch,
 * picks an Outlook and then sets obstacles and coins by lane and distance. Furnish turns an
 * Outlook into scenery by handing the stretch to a FrontierSides. The three static builders do not
 * go through Furnish. They make their own stretch and call FrontierSides themselves, because they
 * need a loop, a limited range or a change to the mine. Guarded adds the obstacles that go with a
 * treasure.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the frontier town's main street and of the canyon around it.</summary>
sealed class Frontier : Street<Outlook>
{
    /// <summary>
    /// Reading this property runs the calls below again, so each read builds new stretches instead
    /// of handing out shared ones. Several numbers in a chain belong together and must move
    /// together. A CoinArc repeats the lane and distance of its JumpBarrier, RampCoins repeat those
    /// of their Ramp, and RoofCoins start 50 behind the foot of the ramp in the same lane. In
    /// "Express", for example, the ramp at 200 has its RampCoins at 200 and its RoofCoins at 250,
    /// so shifting the ramp to 220 means changing all three calls.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Outlook.Gate, Outlook.Hall, Outlook.Canyon, Outlook.Street, Outlook.Pump, Outlook.Tower, Outlook.Arch),
        IntoTheMine(), AroundTheMesa(),
        RoadHome(),

        // ---- a quiet afternoon

        Easy("High Noon", Outlook.Hall)
            .Coins(Middle, 45, 7).Cactus(Left, 120).Cactus(Right, 120).RollBar(Middle, 200).JumpBarrier(Left, 240).CoinArc(Left, 240)
            .Ramp(Middle, 290, 2).RampCoins(Middle, 290).RoofCoins(Middle, 340, 6).Car(Right, 260).JumpBarrier(Right, 390).RollBar(Left, 380),

        Easy("Straw Hat", Outlook.Street)
            .Coins(Left, 20, 6).Crossing(140)
            .Ramp(Middle, 240, 2).RampCoins(Middle, 240).RoofCoins(Middle, 290, 6).RollBar(Right, 270).Car(Left, 290).JumpBarrier(Left, 390),

        Easy("Bull at Large", Outlook.Outskirts)
            .Bull(Middle, 150).Coins(Right, 40, 7).JumpBarrier(Right, 180).CoinArc(Right, 180).RollBar(Left, 140)
            .Ramp(Left, 300, 1).RampCoins(Left, 300).RoofCoins(Left, 350, 3).JumpBarrier(Middle, 350).Block(Right, 340),

        Easy("Mail Coach", Outlook.Tower).KeepMiddle()
            .MovingTrain(Middle, 150, 1, 0.4f).Boxes(Left, 130).Coins(Right, 45, 6).JumpBarrier(Right, 170).CoinArc(Right, 170)
            .StoppingTrain(Left, 280, 1).RollBar(Middle, 280).Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6)
            .Cactus(Left, 420),

        Easy("Dry Creek", Outlook.Canyon)
            .Bush(Middle, 100).RollBar(Right, 110).Coins(Left, 40, 8).Car(Left, 200).JumpBarrier(Middle, 200)
            .Ramp(Right, 240, 2).RampCoins(Right, 240).RoofCoins(Right, 290, 6).Bull(Middle, 310).JumpBarrier(Left, 350),

        Piece("Sky Trestle", 960, Outlook.Outskirts).As(TrackPieceType.CurvedRunWay).Finds().SkyLeap(60, RunwayPaint.West),

        // ---- gold fever

        Usual("Wanted", Outlook.Street)
            .JumpBarrier(Left, 70).CoinArc(Left, 70).RollBar(Middle, 80).Train(Right, 60, 2).Car(Left, 180).Coins(Middle, 140, 5)
            .RollBar(Middle, 180).Late().RollBar(Middle, 260)
            .Ramp(Right, 230, 2).RampCoins(Right, 230).RoofCoins(Right, 280, 6).Train(Left, 270, 1).JumpBarrier(Middle, 360).RollBar(Left, 400),

        Usual("Rodeo", Outlook.Pump)
            .Bull(Left, 110).RollBar(Middle, 80).Coins(Middle, 50, 5).Boxes(Right, 90)
            .RollBar(Left, 210).Late().Bull(Right, 220).JumpBarrier(Middle, 200).CoinArc(Middle, 200)
            .Ramp(Middle, 310, 2).RampCoins(Middle, 310).RoofCoins(Middle, 360, 5).JumpBarrier(Left, 370).RollBar(Right, 420),

        Usual("Falling Rocks", Outlook.Canyon).KeepMiddle()
            .Boulder(Middle, 130).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Right, 90).Coins(Left, 150, 5).JumpBarrier(Left, 250)
            .Ramp(Right, 220, 2).RampCoins(Right, 220).RoofCoins(Right, 270, 6).RollBar(Middle, 250).Late().Boulder(Middle, 330).Car(Left, 360),

        Usual("Water Stop", Outlook.Tower)
            .Train(Middle, 60, 2).RollBar(Left, 90).Coins(Left, 60, 5).JumpBarrier(Right, 90).StoppingTrain(Right, 240, 2)
            .Ramp(Left, 210, 1).RampCoins(Left, 210).RollBar(Middle, 240).JumpBarrier(Middle, 330).CoinArc(Middle, 330).Car(Left, 380)
            .RollBar(Middle, 410).Late(),

        Usual("Cactus Bloom", Outlook.Outskirts).KeepMiddle()
            .Bush(Left, 50).Car(Middle, 40).RollBar(Right, 50).Coins(Right, 20, 5).Crossing(150).Train(Left, 210, 1)
            .JumpBarrier(Middle, 230).CoinArc(Middle, 230).RollBar(Right, 230).Late()
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 6).Boulder(Middle, 340)
            .JumpBarrier(Left, 380),

        Usual("Stone Bridge", Outlook.Arch)
            .RollBar(Left, 60).RollBar(Middle, 60).JumpBarrier(Right, 70).CoinArc(Right, 70).Ramp(Middle, 160, 3).RampCoins(Middle, 160)
            .RoofCoins(Middle, 210, 9).Bull(Right, 200).JumpBarrier(Left, 190).RollBar(Left, 290)
            .RollBar(Right, 300).Late().Car(Left, 400).JumpBarrier(Right, 400),

        Usual("Payday", Outlook.Hall).KeepMiddle()
            .Coins(Left, 30, 4).Coins(Middle, 30, 4).JumpBarrier(Left, 110).Boxes(Middle, 110).RollBar(Right, 110).MovingTrain(Middle, 230, 2)
            .RollBar(Left, 240).JumpBarrier(Right, 220).CoinArc(Right, 220).Ramp(Right, 310, 1).RampCoins(Right, 310)
            .JumpBarrier(Left, 320).Late().RollBar(Middle, 360)
            .JumpBarrier(Left, 400),

        Usual("General Store", Outlook.Street)
            .Boxes(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Right, 80).StoppingTrain(Left, 210, 1).RollBar(Middle, 190)
            .Coins(Middle, 160, 5).Ramp(Right, 180, 3).RampCoins(Right, 180).RoofCoins(Right, 230, 9).JumpBarrier(Middle, 300).Bull(Left, 330)
            .RollBar(Middle, 400),

        // ---- the wild west

        Long("Tail Wind", Outlook.Canyon).From(3000).Often()
            .JumpBarrier(Left, 80).RollBar(Middle, 90).Coins(Middle, 60, 5).Boulder(Right, 110)
            .Sprint(210, 260).Coins(Middle, 220, 3).CoinsAcross(Middle, Left, 270).Coins(Left, 325, 3).CoinsAcross(Left, Middle, 370)
            .Coins(Middle, 425, 8)
            .Bull(Left, 600).Ramp(Middle, 610, 1).RampCoins(Middle, 610).RollBar(Right, 630),

        Usual("Stampede", Outlook.Pump).From(3000)
            .Bull(Left, 90).RollBar(Middle, 90).Late()
            .Bull(Middle, 170).RollBar(Right, 90).Coins(Right, 60, 5).JumpBarrier(Right, 190).CoinArc(Right, 190)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5).JumpBarrier(Left, 280).RollBar(Middle, 340).Bull(Left, 370),

        Usual("Landslide", Outlook.Arch).From(3000).KeepMiddle()
            .Boulder(Left, 80).Boulder(Right, 150).JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Middle, 190).Coins(Middle, 160, 5)
            .Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 6).Boulder(Middle, 300).JumpBarrier(Right, 290).Car(Right, 390)
            .RollBar(Middle, 400).Late(),

        Usual("Express", Outlook.Street).From(3000).KeepMiddle()
            .MovingTrain(Right, 90, 2).MovingTrain(Right, 300, 3).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Middle, 90)
            .Ramp(Left, 200, 3).RampCoins(Left, 200).RoofCoins(Left, 250, 9).JumpBarrier(Middle, 230).Car(Middle, 370),

        Usual("Bank Job", Outlook.Hall).From(5000)
            .Boxes(Left, 80).Boxes(Middle, 80).Coins(Right, 50, 7).RollBar(Right, 90).Late().JumpBarrier(Middle, 210).CoinArc(Middle, 210)
            .Ramp(Left, 200, 3).RampCoins(Left, 200).RoofCoins(Left, 250, 9).StoppingTrain(Right, 250, 2).RollBar(Middle, 350),

        Usual("Duel at Dusk", Outlook.Tower).From(5000)
            .MovingTrain(Left, 110, 2).MovingTrain(Right, 210, 2).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Middle, 190)
            .Coins(Middle, 160, 5)
            .Crossing(315).Ramp(Middle, 360, 1).RampCoins(Middle, 360).Boxes(Left, 380).JumpBarrier(Right, 390),

        Usual("Dust Devil", Outlook.Outskirts).From(BeyondBeginners).KeepMiddle()
            .Coins(Left, 20, 3).Crossing(70).Train(Left, 200, 1).Boulder(Middle, 210).Coins(Right, 160, 7)
            .RollBar(Right, 320).Ramp(Left, 300, 1).RampCoins(Left, 300).RoofCoins(Left, 350, 3).JumpBarrier(Middle, 340),

        Usual("Last Stand", Outlook.Canyon).From(InFullStride).KeepMiddle()
            .Car(Left, 70).Car(Right, 70).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Bull(Left, 220).Bull(Right, 220).Coins(Middle, 180, 6)
            .Ramp(Left, 320, 1).RampCoins(Left, 320).RoofCoins(Left, 370, 4).RollBar(Right, 350)
            .Car(Middle, 355).Bull(Right, 430),
    ];

    /// <summary>
    /// Everything added here starts at 380 or later, which leaves the front of the given stretch as
    /// it came. Two cacti at 400 take the outer lanes while the coins from 380 on lead through the
    /// middle. The second group fills all three lanes between 530 and 550, so there the runner has
    /// to jump, climb the ramp or deal with the bull.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Cactus(Left, 400).Cactus(Right, 400).Coins(Middle, 380, 6).Bull(Middle, 550).JumpBarrier(Left, 540).CoinArc(Left, 540)
        .Ramp(Right, 530, 2).RampCoins(Right, 530).RoofCoins(Right, 580, 6).RollBar(Left, 690);

    /// <summary>
    /// The static builders below name StreetKit.West themselves, so choosing another kit here would
    /// not reach them.
    /// </summary>
    protected override StreetKit Kit => StreetKit.West;
    /// <summary>
    /// The FrontierSides is used once and dropped; its work stays behind in the stretch. No range
    /// is passed, so it starts at 0 and has no end of its own, unlike the partial ranges used by
    /// IntoTheMine and RoadHome.
    /// </summary>
    protected override void Furnish(Stretch stretch, Outlook outlook) => new FrontierSides(stretch).Build(outlook);

    /// <summary>
    /// The scenery and the road around it must agree on where the loop lies. Loop receives
    /// LoopMiddle as the centre for the mesa, and the stretch is given LoopLength, both from
    /// Stretch, so neither should be replaced by a number of its own here.
    /// </summary>
    static Stretch AroundTheMesa()
    {
        var stretch = new Stretch(StreetKit.West, "Around the Mesa", Stretch.LoopLength).As(TrackPieceType.CurvedRunWay).From(AfterFirstSteps).Exactly();
        new FrontierSides(stretch).Loop(Stretch.LoopMiddle);
        // LoopRoad comes last, after Loop has laid the ground on the right that the road runs
        // over.
        return stretch.Finds().LoopRoad(circles: true);
    }

    /// <summary>A platform with carts in front of the mine's mouth, and the first rails behind it.</summary>
    static Stretch IntoTheMine()
    {
        // These distances cut the stretch into three ranges that share their borders: canyon from
        // 0 to 240, the yard from 240 to 420, and the tunnel from 420 on. The end of one range is
        // the start of the next, so moving a border through its constant leaves neither a hole nor
        // an overlap. The entrance stands at 360, inside the yard and 60 before the tunnel begins.
        const float platform = 240, mouth = 360, tunnel = 420;
        var stretch = new Stretch(StreetKit.West, "Into the Mine", LongLength).As(TrackPieceType.SubsceneTransition);
        new FrontierSides(stretch, 0, platform).Build(Outlook.Canyon);
        new MineSides(stretch, platform, tunnel).Yard();
        // Building a tunnel also sets a rock mouth 10 before its start, here at 410, which is 50
        // behind the entrance model.
        new MineSides(stretch, tunnel).Build(Diggings.Tunnel);
        // The obstacles all stand at 80, where the runner is still on foot. The carts wait at 290,
        // 50 behind the start of the platform, and after them come only coins, which leaves time
        // to get used to the ride. The trail changes lanes in even steps: a row at 330, a crossing
        // 90 later at 420, the next row 50 later at 470, then again a crossing at 560 and a row at
        // 610.
        return stretch.AddTall(stretch.Kit.Show("mine_entrance", new(0, 0, mouth), 0, false))
            .Add(stretch.Kit.Show("platform_in", new(0, 0, platform)))
            .JumpBarrier(Left, 80).RollBar(Middle, 80).RollBar(Right, 80).Coins(Middle, 60, 8).Carts(platform + 50)
            .Coins(Left, 330, 5).CoinsAcross(Left, Middle, 420).Coins(Middle, 470, 5).CoinsAcross(Middle, Right, 560).Coins(Right, 610, 6);
    }

    /// <summary>
    /// The base stretch, with the model name "west_gate", comes from Stretch.RoadHome; only the
    /// canyon at its sides is added here.
    /// </summary>
    static Stretch RoadHome()
    {
        var stretch = Stretch.RoadHome(StreetKit.West, "west_gate");
        // The scenery stops at LastHouse, a limit that belongs to Stretch, so that the canyon does
        // not run on into what lies behind it.
        new FrontierSides(stretch, 0, Stretch.LastHouse).Build(Outlook.Canyon);
        return stretch;
    }
}
