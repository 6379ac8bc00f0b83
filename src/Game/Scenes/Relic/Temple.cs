using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the temple street in the jungle.</summary>
sealed class Temple : Street<Ruins>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Ruins.Gate, Ruins.Pyramids, Ruins.Heads, Ruins.Grove, Ruins.Waterfall, Ruins.Street, Ruins.Serpent),
        IntoTheHall(),
        Falls.Make(),

        // ---- the jungle wakes

        Easy("First Light", Ruins.Street)
            .Coins(Middle, 20, 7).JumpBarrier(Middle, 160).CoinArc(Middle, 160).RollBar(Left, 150).Car(Right, 150)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).JumpBarrier(Right, 310).RollBar(Middle, 330),

        Easy("Hopping Idol", Ruins.Heads)
            .Coins(Right, 20, 6).Crossing(140)
            .Ramp(Middle, 240, 2).RampCoins(Middle, 240).RoofCoins(Middle, 290, 6).RollBar(Left, 270).Car(Right, 290).JumpBarrier(Right, 390),

        Easy("Slow Neighbours", Ruins.Grove)
            .Car(Left, 100).Coins(Middle, 40, 8).JumpBarrier(Middle, 190).CoinArc(Middle, 190).Car(Right, 180).RollBar(Left, 200)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 4).Totem(Middle, 320).JumpBarrier(Left, 340),

        Easy("Ram Express", Ruins.Gate)
            .MovingTrain(Left, 160, 2, 0.5f).Coins(Right, 30, 6).JumpBarrier(Right, 150).CoinArc(Right, 150).RollBar(Middle, 150)
            .Ramp(Middle, 270, 2).RampCoins(Middle, 270).RoofCoins(Middle, 320, 6).Train(Right, 270, 2),

        Easy("Rolling Sun", Ruins.Pyramids)
            .Bush(Left, 90).Coins(Middle, 30, 5).Boulder(Right, 160).RollBar(Middle, 150).JumpBarrier(Left, 170)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 5).JumpBarrier(Middle, 320).Block(Right, 330),

        // ---- treasure hunters

        Usual("Bear's Breath", Ruins.Heads)
            .FireBear(Middle, 100).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Right, 90).Coins(Left, 160, 4).Train(Right, 170, 1)
            .RollBar(Left, 250)
            .Ramp(Middle, 270, 2).RampCoins(Middle, 270).RoofCoins(Middle, 320, 5).JumpBarrier(Right, 340).JumpBarrier(Left, 370),

        Long("Liana", Ruins.Grove).KeepMiddle()
            .RollBar(Left, 70).JumpBarrier(Right, 80).Coins(Middle, 60, 5).Swing(Middle, 170)
            .Train(Middle, 250, 3).JumpBarrier(Left, 200).RollBar(Right, 210).Ramp(Left, 290, 2).RampCoins(Left, 290).Car(Right, 310)
            .JumpBarrier(Right, 420),

        Usual("Seven Pots", Ruins.Vines)
            .Boxes(Left, 70).RollBar(Middle, 70).Coins(Middle, 40, 5).Boxes(Right, 80).StoppingTrain(Left, 210, 1).JumpBarrier(Middle, 190)
            .Ramp(Right, 180, 3).RampCoins(Right, 180).RoofCoins(Right, 230, 9).JumpBarrier(Middle, 300).Car(Left, 360).RollBar(Middle, 400),

        Usual("Stone Serpent", Ruins.Serpent).KeepMiddle()
            .Train(Middle, 60, 2).RollBar(Left, 90).Coins(Left, 60, 5).JumpBarrier(Right, 90).CoinArc(Right, 90).Boulder(Right, 230)
            .Ramp(Left, 210, 1).RampCoins(Left, 210).RollBar(Middle, 240).JumpBarrier(Middle, 330).CoinArc(Middle, 330).Car(Left, 380),

        Long("Painted Wall", Ruins.Pyramids)
            .JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Left, 80).Car(Right, 60).RunWall("temple", Right, 170, 4)
            .Coins(Right, 130, 3).Block(Right, 260).JumpBarrier(Middle, 240).Ramp(Left, 220, 2).RampCoins(Left, 220).JumpBarrier(Right, 360)
            .RollBar(Middle, 390)
            .JumpBarrier(Left, 520).Car(Middle, 530).Crossing(660),

        Usual("Waterfall Walk", Ruins.Waterfall).KeepMiddle()
            .JumpBarrier(Left, 60).Car(Middle, 50).RollBar(Right, 60).Coins(Right, 30, 5).Crossing(160).Train(Left, 220, 1)
            .JumpBarrier(Middle, 240).CoinArc(Middle, 240).Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5)
            .SleepingCrocodile(Middle, 345)
            .JumpBarrier(Left, 390),

        Usual("Gate of the Cat", Ruins.Gate)
            .RollBar(Left, 60).RollBar(Middle, 60).JumpBarrier(Right, 70).CoinArc(Right, 70).Ramp(Middle, 160, 3).RampCoins(Middle, 160)
            .RoofCoins(Middle, 210, 9).Car(Right, 230).JumpBarrier(Left, 190).RollBar(Left, 290).Car(Left, 400).JumpBarrier(Right, 400),

        Usual("Parrot Talk", Ruins.Grove)
            .Totem(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Right, 80).FireBear(Left, 190).Coins(Middle, 150, 5)
            .RollBar(Middle, 260)
            .Ramp(Right, 230, 2).RampCoins(Right, 230).RoofCoins(Right, 280, 6).Train(Left, 290, 1).JumpBarrier(Middle, 360),

        // ---- the guardians are awake

        Usual("Two Suns", Ruins.Pyramids).From(3000).KeepMiddle()
            .Boulder(Left, 90).Boulder(Right, 160).JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Middle, 190).Coins(Middle, 160, 5)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).FireBear(Middle, 300).JumpBarrier(Right, 300).Car(Right, 390),

        Usual("Procession", Ruins.Street).From(3000)
            .MovingTrain(Middle, 120, 3).RollBar(Left, 70).Coins(Left, 40, 5).JumpBarrier(Right, 80).JumpBarrier(Left, 170).CoinArc(Left, 170)
            .RollBar(Right, 200).Train(Left, 260, 2).Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).JumpBarrier(Middle, 350),

        Long("Monkey Business", Ruins.Heads).From(3000).Often().KeepMiddle()
            .Crossing(90).Coins(Left, 110, 4).Swing(Left, 190).Train(Left, 270, 3).JumpBarrier(Middle, 250).JumpBarrier(Right, 220)
            .CoinArc(Right, 220)
            .Ramp(Middle, 360, 1).RampCoins(Middle, 360).RollBar(Right, 330).JumpBarrier(Right, 430).RollBar(Left, 510),

        Long("Runner's Frieze", Ruins.Heads).From(3000)
            .RollBar(Middle, 70).JumpBarrier(Left, 80).Coins(Left, 110, 3).RunWall("temple", Left, 160, 4).JumpBarrier(Left, 250)
            .JumpBarrier(Middle, 180)
            .CoinArc(Middle, 180).Ramp(Right, 190, 3).RampCoins(Right, 190).RoofCoins(Right, 240, 8).RollBar(Middle, 310).Block(Left, 390)
            .Boulder(Middle, 520).JumpBarrier(Left, 560).RollBar(Right, 560),

        Usual("Hot Pursuit", Ruins.Serpent).From(5000)
            .FireBear(Left, 70).RollBar(Middle, 70).JumpBarrier(Right, 70).CoinArc(Right, 70).Boulder(Middle, 190).RollBar(Right, 190)
            .Coins(Right, 160, 4).Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).FireBear(Right, 290).JumpBarrier(Middle, 360),

        Usual("Old Grudge", Ruins.Waterfall).From(5000)
            .MovingTrain(Left, 110, 2).MovingTrain(Right, 210, 2).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Middle, 190)
            .Coins(Middle, 160, 5)
            .Crossing(315).Ramp(Middle, 360, 1).RampCoins(Middle, 360).Boxes(Left, 380).JumpBarrier(Right, 390),

        Usual("Sun Festival", Ruins.Gate).From(BeyondBeginners).KeepMiddle()
            .Coins(Left, 20, 3).Crossing(70).FireBear(Left, 160).Boulder(Middle, 170).JumpBarrier(Right, 170).CoinArc(Right, 170)
            .RollBar(Right, 270).Ramp(Left, 250, 2).RampCoins(Left, 250).RoofCoins(Left, 300, 5).JumpBarrier(Middle, 310).Totem(Middle, 410),

        Usual("Curse of the Frog", Ruins.Heads).From(InFullStride).KeepMiddle()
            .Boulder(Middle, 70).RollBar(Left, 60).JumpBarrier(Right, 60).JumpBarrier(Left, 150).CoinArc(Left, 150).RollBar(Right, 150)
            .Train(Left, 240, 2).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).FireBear(Middle, 250).Boulder(Middle, 390)
            .JumpBarrier(Left, 410),
    ];

    protected override Stretch Piece(string name, float length, Ruins ruins = Ruins.Street)
    {
        var stretch = new Stretch(StreetKit.Relic, name, length);
        new TempleSides(stretch).Build(ruins);
        return stretch;
    }

    /// <summary>The street ends at a cliff; a stone door in it comes down, and behind it lies the hall.</summary>
    Stretch IntoTheHall()
    {
        const float door = UsualLength - 40, cliff = 1.6f;
        var stretch = Piece("Stone Door", UsualLength, Ruins.Heads).As(TrackPieceType.SubsceneTransition).Exactly();
        for (int side = -1; side <= 1; side += 2)
            for (float x = 62; x < 300; x += 90)
                stretch.AddTall(stretch.Kit.Show("temple_fall", new(side * x, 0, door - 20), 90 * side, false, cliff));
        return stretch.JumpBarrier(Left, 100).RollBar(Right, 100).Coins(Middle, 60, 8).Ramp(Left, 200, 1).RampCoins(Left, 200).Car(Right, 220)
            .Coins(Middle, 230, 8).StoneDoor(door);
    }
}
