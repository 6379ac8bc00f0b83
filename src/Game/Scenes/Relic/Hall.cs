using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the glowing hall below the temples.</summary>
sealed class Hall : Street<Cave>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Cave.Gate, Cave.Mushrooms, Cave.Sunken, Cave.Pillars, Cave.Crystals),
        Daylight(),

        // ---- eyes get used to the dark

        Easy("Glow", Cave.Mushrooms)
            .Coins(Middle, 20, 7).JumpBarrier(Middle, 160).CoinArc(Middle, 160).RollBar(Right, 150).Car(Left, 150)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).JumpBarrier(Left, 320).RollBar(Middle, 330),

        Easy("Snail Mail", Cave.Crystals)
            .Car(Middle, 110).Coins(Left, 30, 8).JumpBarrier(Left, 180).CoinArc(Left, 180).Car(Right, 160)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).JumpBarrier(Middle, 330).JumpBarrier(Right, 350),

        Easy("Lake View", Cave.Sunken)
            .Bush(Right, 100).RollBar(Middle, 110).Coins(Left, 40, 8).Train(Left, 190, 1).JumpBarrier(Middle, 220).CoinArc(Middle, 220)
            .Ramp(Right, 240, 2).RampCoins(Right, 240).RoofCoins(Right, 290, 6).Crossing(390),

        Easy("Thousand Years", Cave.Pillars)
            .MovingTrain(Middle, 160, 2, 0.5f).Coins(Right, 40, 7).JumpBarrier(Right, 170).CoinArc(Right, 170).RollBar(Left, 150)
            .Ramp(Left, 280, 1).RampCoins(Left, 280).Block(Middle, 330).JumpBarrier(Right, 350),

        // ---- deeper

        Usual("Root Cellar", Cave.Roots).KeepMiddle()
            .MovingTrain(Right, 130, 2).JumpBarrier(Left, 70).CoinArc(Left, 70).RollBar(Middle, 80).Coins(Middle, 130, 5).Train(Left, 170, 2)
            .JumpBarrier(Middle, 260).Ramp(Left, 320, 1).RampCoins(Left, 320).RollBar(Middle, 370).Boxes(Right, 350),

        Usual("Moonstone", Cave.Crystals)
            .Boulder(Middle, 120).RollBar(Left, 80).Coins(Left, 50, 5).JumpBarrier(Right, 80).Car(Left, 190).JumpBarrier(Right, 200)
            .CoinArc(Right, 200)
            .Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Boulder(Middle, 300).RollBar(Left, 340),

        Usual("Museum Piece", Cave.Sunken).KeepMiddle()
            .Boxes(Left, 70).RollBar(Middle, 70).Boxes(Right, 70).Coins(Middle, 40, 5).Ramp(Left, 160, 3).RampCoins(Left, 160).RoofCoins(Left, 210, 9)
            .JumpBarrier(Middle, 190).CoinArc(Middle, 190).Boulder(Right, 220).Train(Middle, 290, 1).JumpBarrier(Middle, 420).RollBar(Right, 410),

        Long("Glowing Wall", Cave.Pillars)
            .JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Right, 80).Car(Left, 60).Coins(Left, 130, 3).RunWall("hall", Left, 170, 4)
            .Block(Left, 260).JumpBarrier(Middle, 240).Ramp(Right, 220, 2).RampCoins(Right, 220).JumpBarrier(Left, 360).RollBar(Middle, 390)
            .JumpBarrier(Right, 520).Boulder(Middle, 560).RollBar(Left, 640),

        Usual("Spring Water", Cave.Springs)
            .RollBar(Left, 60).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Train(Right, 60, 2).Car(Left, 190).Coins(Middle, 130, 5)
            .RollBar(Middle, 230)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).JumpBarrier(Left, 350).Car(Middle, 360),

        Usual("Toadstool Trot", Cave.Mushrooms)
            .Car(Left, 70).RollBar(Right, 80).JumpBarrier(Middle, 80).Coins(Left, 120, 4).Train(Middle, 160, 2).RollBar(Left, 210)
            .JumpBarrier(Right, 220)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).JumpBarrier(Left, 320).CoinArc(Left, 320).RollBar(Right, 370),

        Usual("Whispers", Cave.Gate)
            .Coins(Right, 30, 4).Crossing(100).Train(Left, 160, 2).JumpBarrier(Middle, 200).CoinArc(Middle, 200).RollBar(Right, 200)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5).StoppingTrain(Middle, 330, 1).JumpBarrier(Left, 370),

        Usual("Sleeping Giants", Cave.Sunken)
            .JumpBarrier(Left, 60).RollBar(Middle, 70).Coins(Middle, 40, 5).Car(Right, 70).MovingTrain(Left, 200, 2).RollBar(Right, 180)
            .JumpBarrier(Middle, 200)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).Car(Right, 320).JumpBarrier(Left, 380),

        // ---- nobody has come back from here

        Usual("Echoes", Cave.Roots).From(3000)
            .Boulder(Left, 90).RollBar(Middle, 70).Coins(Middle, 40, 5).JumpBarrier(Right, 80).Boulder(Right, 180).JumpBarrier(Middle, 170)
            .CoinArc(Middle, 170)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).Boxes(Middle, 290).RollBar(Middle, 390).JumpBarrier(Right, 360),

        Long("Cave Swing", Cave.Springs).From(3000).Often().KeepMiddle()
            .JumpBarrier(Left, 80).RollBar(Right, 80).Coins(Middle, 60, 5).Swing(Middle, 170).Train(Middle, 250, 3).Boulder(Left, 220)
            .RollBar(Right, 220)
            .Ramp(Right, 300, 2).RampCoins(Right, 300).JumpBarrier(Left, 330).RollBar(Left, 430),

        Usual("Night Train", Cave.Pillars).From(3000).KeepMiddle()
            .Ramp(Middle, 50, 2).RampCoins(Middle, 50).RoofCoins(Middle, 100, 6).Train(Left, 80, 2).RollBar(Right, 110).Train(Right, 255, 1)
            .JumpBarrier(Left, 260).CoinArc(Left, 260).MovingTrain(Middle, 300, 2).RollBar(Left, 350).Car(Right, 385),

        Usual("Avalanche Drums", Cave.Crystals).From(5000)
            .Boulder(Left, 80).Boulder(Right, 160).RollBar(Middle, 70).Coins(Middle, 40, 5).JumpBarrier(Middle, 180).CoinArc(Middle, 180)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).Boulder(Middle, 310).JumpBarrier(Right, 300).RollBar(Right, 390),

        Usual("Sealed Door", Cave.Gate).From(5000)
            .JumpBarrier(Left, 60).RollBar(Middle, 60).JumpBarrier(Right, 60).CoinArc(Right, 60).RollBar(Left, 150).Train(Middle, 150, 1)
            .RollBar(Right, 160)
            .JumpBarrier(Left, 250).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).Boulder(Middle, 290).Car(Left, 360),

        Usual("Heart of Stone", Cave.Mushrooms).From(BeyondBeginners)
            .MovingTrain(Middle, 110, 3).RollBar(Left, 60).JumpBarrier(Right, 60).JumpBarrier(Left, 150).CoinArc(Left, 150).RollBar(Right, 160)
            .Boulder(Left, 260).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).JumpBarrier(Middle, 320).RollBar(Middle, 410),
    ];

    protected override Stretch Piece(string name, float length, Cave cave = Cave.Mushrooms)
    {
        var stretch = new Stretch(StreetKit.Hall, name, length);
        new HallSides(stretch).Build(cave);
        return stretch;
    }

    /// <summary>The sun shines in through the last gate.</summary>
    Stretch Daylight()
    {
        const float gate = UsualLength - 40;
        var stretch = Piece("Into the Sun", UsualLength, Cave.Roots).As(TrackPieceType.SubsceneTransition);
        var glare = new BoxCollider { Center = new(0, 40, 0), Size = new(3 * Track.LaneWidth, 80, 10), IsTrigger = true };
        return stretch.AddTall(stretch.Kit.Show("hall_gate", new(0, 0, gate), 0, false))
            .Add(new("Glare") { LocalPosition = new(0, 0, gate - 20), Components = [new TrackObject(), glare, new CamFadePickup { pickupCollider = glare }] })
            .Coins(Middle, 60, 8).JumpBarrier(Left, 140).RollBar(Right, 140)
            .Ramp(Middle, 260, 1).RampCoins(Middle, 260).Car(Left, 280).JumpBarrier(Right, 300);
    }
}
