/*
 * Lists the track pieces of the hall as chains of calls, each adding an obstacle or coins in a
 * lane at a distance along the piece. Pieces starts with the festive ones and the way out into
 * daylight, then goes from easy pieces to those that carry a From value. Guarded adds the
 * obstacles for a treasure piece, while Kit and Furnish supply the models and the sides for a
 * given Cave. The Cave named with a piece is its scenery and doesn't affect the obstacles listed
 * here.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the glowing hall below the temples.</summary>
sealed class Hall : Street<Cave>
{
    /// <summary>
    /// Each read runs the whole list again and makes new stretches. Within a piece the calls
    /// needn't follow the distance, but some belong together. RampCoins takes the lane and distance
    /// of its Ramp, and RoofCoins, where present, begins 50 further: in "Glow" the ramp is at 310
    /// and the coins on the roof at 360. If you move a ramp, move all three. A CoinArc likewise
    /// shares lane and distance with the JumpBarrier it goes over; over the hole in "Lake View" it
    /// is at 168 for a hole at 160. Late follows directly on the obstacle it is meant for.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Cave.Gate, Cave.Mushrooms, Cave.Sunken, Cave.Pillars, Cave.Crystals),
        Daylight(),

        // ---- eyes get used to the dark

        Easy("Glow", Cave.Mushrooms)
            .Coins(Middle, 45, 3).Toadstool(Middle, 105).Toadstool(Middle, 130).Toadstool(Middle, 155).Crystal(Left, 120).JumpBarrier(Right, 140)
            .Coins(Left, 180, 6).RollBar(Middle, 250).Crystal(Right, 250)
            .Ramp(Left, 310, 1).RampCoins(Left, 310).RoofCoins(Left, 360, 3).JumpBarrier(Middle, 380).Toadstool(Right, 340).Toadstool(Right, 365),

        Easy("Snail Mail", Cave.Crystals)
            .Car(Middle, 110).Coins(Left, 30, 8).JumpBarrier(Left, 180).CoinArc(Left, 180).Car(Right, 160)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).JumpBarrier(Middle, 330).JumpBarrier(Right, 350),

        Easy("Lake View", Cave.Sunken)
            .Coins(Left, 40, 6).Hole(Left, 160).CoinArc(Left, 168).Bush(Middle, 130).RollBar(Right, 160)
            .Hole(Middle, 270).Crystal(Right, 290).Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).JumpBarrier(Right, 400),

        Easy("Thousand Years", Cave.Pillars)
            .MovingTrain(Middle, 160, 2, 0.5f).Coins(Right, 40, 7).JumpBarrier(Right, 170).CoinArc(Right, 170).RollBar(Left, 150)
            .Ramp(Left, 280, 1).RampCoins(Left, 280).Block(Middle, 330).JumpBarrier(Right, 350),

        // ---- deeper

        Usual("Root Cellar", Cave.Roots).KeepMiddle()
            .RollBar(Left, 90).Late().RollBar(Middle, 90).Coins(Middle, 60, 5).Car(Right, 80)
            .Train(Left, 190, 1).RollBar(Middle, 260).Coins(Middle, 230, 5).JumpBarrier(Right, 250).CoinArc(Right, 250)
            .Ramp(Right, 340, 1).RampCoins(Right, 340).RollBar(Left, 400).Late().Boulder(Middle, 390),

        Usual("Moonstone", Cave.Crystals).KeepMiddle()
            .JumpBarrier(Left, 80).Late().Crystal(Middle, 80).Coins(Right, 40, 5).CoinsAcross(Right, Middle, 125)
            .Crystal(Left, 200).Crystal(Right, 200).RollBar(Middle, 205).Late().Coins(Middle, 185, 3).CoinsAcross(Middle, Left, 235)
            .Crystal(Middle, 310).Coins(Left, 300, 4).Ramp(Middle, 365, 1).RampCoins(Middle, 365).RollBar(Left, 420).Late().JumpBarrier(Right, 425).Late(),

        Usual("Museum Piece", Cave.Sunken).KeepMiddle()
            .Statue(Right, 70).RollBar(Middle, 100).Late().Statue(Right, 160).Statue(Right, 250).Boxes(Left, 100).Coins(Middle, 40, 8)
            .JumpBarrier(Middle, 200).CoinArc(Middle, 200).Ramp(Left, 240, 2).RampCoins(Left, 240).RoofCoins(Left, 290, 6)
            .RollBar(Middle, 350).Boxes(Right, 370),

        Long("Glowing Wall", Cave.Pillars)
            .JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Right, 80).Coins(Left, 130, 3).RunWall("hall", Left, 170, 4)
            .Block(Left, 260).JumpBarrier(Middle, 240).Ramp(Right, 220, 2).RampCoins(Right, 220).JumpBarrier(Left, 360).RollBar(Middle, 390)
            .JumpBarrier(Right, 520).Boulder(Middle, 560).RollBar(Left, 640),

        Usual("Spring Water", Cave.Springs).KeepMiddle()
            .Coins(Middle, 35, 3).FloatingBoard(Middle, 90, 1).Hole(Left, 110).RollBar(Right, 90).Crystal(Right, 220).Coins(Left, 160, 6)
            .Bush(Left, 290).JumpBarrier(Middle, 390).Ramp(Right, 330, 1).RampCoins(Right, 330).RoofCoins(Right, 380, 3).Hole(Left, 390),

        Usual("Toadstool Trot", Cave.Mushrooms)
            .JumpBarrier(Left, 80).CoinArc(Left, 80).JumpBarrier(Left, 200).CoinArc(Left, 200).JumpBarrier(Left, 320).CoinArc(Left, 320)
            .Train(Middle, 70, 2).Toadstool(Right, 70).Toadstool(Right, 95).Toadstool(Right, 120).Car(Right, 225)
            .Ramp(Middle, 280, 2).RampCoins(Middle, 280).RoofCoins(Middle, 330, 6).Toadstool(Right, 290).Toadstool(Right, 315).RollBar(Right, 390)
            .RollBar(Left, 400).Late(),

        Usual("Whispers", Cave.Gate)
            .Coins(Right, 30, 4).Crossing(100).Train(Left, 160, 2).JumpBarrier(Middle, 200).CoinArc(Middle, 200).RollBar(Right, 200)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5).StoppingTrain(Middle, 330, 1).JumpBarrier(Left, 370),

        Usual("Sleeping Giants", Cave.Sunken)
            .JumpBarrier(Left, 60).RollBar(Middle, 70).Coins(Middle, 40, 5).MovingTrain(Left, 230, 2).RollBar(Right, 220)
            .JumpBarrier(Middle, 220)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).Car(Right, 320).JumpBarrier(Left, 380),

        // ---- nobody has come back from here

        Usual("Echoes", Cave.Roots).From(3000)
            .JumpBarrier(Left, 70).CoinArc(Left, 70).Crystal(Middle, 70).RollBar(Right, 70)
            .JumpBarrier(Left, 210).CoinArc(Left, 210).Crystal(Middle, 210)
            .RollBar(Right, 210).Late().JumpBarrier(Left, 350).CoinArc(Left, 350).Ramp(Middle, 330, 1).RampCoins(Middle, 330).RollBar(Right, 350),

        Long("Cave Swing", Cave.Springs).From(3000).Often().KeepMiddle()
            .JumpBarrier(Left, 80).RollBar(Right, 80).Coins(Middle, 60, 5)
            .RollBar(Middle, 80).Late().Swing(Middle, 170).Train(Middle, 250, 3).Boulder(Left, 220)
            .RollBar(Right, 220)
            .Ramp(Right, 300, 2).RampCoins(Right, 300).JumpBarrier(Left, 330).RollBar(Left, 430).Car(Left, 640).JumpBarrier(Middle, 640)
            .RollBar(Right, 640),

        Usual("Night Train", Cave.Pillars).From(3000).KeepMiddle()
            .MovingTrain(Left, 130, 4).Train(Right, 70, 2).RollBar(Middle, 90).Coins(Middle, 60, 5).JumpBarrier(Middle, 230).CoinArc(Middle, 230)
            .RollBar(Right, 250).Ramp(Middle, 340, 1).RampCoins(Middle, 340).RoofCoins(Middle, 390, 3).Statue(Right, 370).JumpBarrier(Left, 360),

        Usual("Avalanche Drums", Cave.Crystals).From(5000)
            .Boulder(Left, 90).JumpBarrier(Middle, 80).CoinArc(Middle, 80).Boulder(Middle, 220).Coins(Left, 140, 5)
            .RollBar(Right, 80).Coins(Right, 60, 5).RollBar(Right, 220).JumpBarrier(Left, 220)
            .Boulder(Right, 350).Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 5).JumpBarrier(Middle, 360),

        Usual("Sealed Door", Cave.Gate).From(5000).KeepMiddle()
            .Train(Left, 90, 1).RollBar(Middle, 90).Coins(Middle, 60, 5).JumpBarrier(Right, 90).CoinArc(Right, 90)
            .Train(Left, 240, 1).Train(Right, 240, 1).RollBar(Middle, 260).Coins(Middle, 210, 7)
            .Ramp(Right, 370, 1).RampCoins(Right, 370).Boxes(Middle, 430).RollBar(Left, 410),

        Usual("Heart of Stone", Cave.Mushrooms).From(BeyondBeginners)
            .RollBar(Left, 80).Late().FireBear(Middle, 90).Coins(Left, 50, 6).JumpBarrier(Right, 70).CoinArc(Right, 70)
            .Boulder(Left, 230).Boulder(Right, 230).Coins(Middle, 190, 6)
            .Ramp(Left, 330, 1).RampCoins(Left, 330).RoofCoins(Left, 380, 3).RollBar(Middle, 360).JumpBarrier(Right, 370),
    ];

    /// <summary>
    /// Adds to the stretch it is given and returns the result of the chain. At 400 statues stand in
    /// the left and middle lanes, so the right one is the way through, and the coins from 380 lead
    /// there. At 530 a statue blocks the right lane in turn, while the left has a barrier to jump
    /// at 550 and the middle a ramp at 560.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Statue(Left, 400).Statue(Middle, 400).Statue(Right, 530).JumpBarrier(Left, 550).CoinArc(Left, 550).Coins(Right, 380, 6)
        .Ramp(Middle, 560, 2).RampCoins(Middle, 560).RoofCoins(Middle, 610, 5).RollBar(Right, 670);

    protected override StreetKit Kit => StreetKit.Hall;
    /// <summary>
    /// The sides are built for the whole stretch, unlike in the falls, where HallSides also gets a
    /// start and an end.
    /// </summary>
    protected override void Furnish(Stretch stretch, Cave cave) => new HallSides(stretch).Build(cave);

    /// <summary>The sun shines in through the last gate.</summary>
    Stretch Daylight()
    {
        // Measured back from the end, so the gate and the glare before it move along if
        // UsualLength changes. The obstacles below have fixed distances and don't.
        const float gate = UsualLength - 40;
        // Made by hand rather than with Easy or Usual because it needs its own piece type,
        // SubsceneTransition.
        var stretch = Piece("Into the Sun", UsualLength, Cave.Roots).As(TrackPieceType.SubsceneTransition);
        // Three lanes wide and from the ground to 80 high, so neither changing lanes nor jumping
        // leads around it. The same collider is a component of the glare and the pickupCollider of
        // its CamFadePickup; two separate ones would break that link.
        var glare = new BoxCollider { Center = new(0, 40, 0), Size = new(3 * Track.LaneWidth, 80, 10), IsTrigger = true };
        // The glare lies 20 before the gate, so the runner touches it before he reaches the gate.
        // At 140 each lane has its barrier, one to jump on the left and bars to roll under in the
        // middle and on the right, so he can't pass without a move.
        return stretch.AddTall(stretch.Kit.Show("hall_gate", new(0, 0, gate), 0, false))
            .Add(new("Glare") { LocalPosition = new(0, 0, gate - 20), Components = [new TrackObject(), glare, new CamFadePickup { pickupCollider = glare }] })
            .Coins(Middle, 60, 8).JumpBarrier(Left, 140).RollBar(Middle, 140).RollBar(Right, 140)
            .Ramp(Middle, 260, 1).RampCoins(Middle, 260).Car(Left, 280).JumpBarrier(Right, 300);
    }
}
