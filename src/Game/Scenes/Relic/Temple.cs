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
            .Coins(Left, 45, 3).Coconut(Left, 105).Coconut(Left, 130).Coconut(Left, 155).RollBar(Middle, 130).Statue(Right, 130)
            .JumpBarrier(Left, 250).CoinArc(Left, 250).Car(Middle, 240)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).RollBar(Middle, 380).Coconut(Left, 340).Coconut(Left, 365),

        Easy("Hopping Idol", Ruins.Heads)
            .Coins(Middle, 45, 5).Crossing(150).Totem(Right, 240).JumpBarrier(Middle, 250).CoinArc(Middle, 250)
            .Ramp(Left, 220, 1).RampCoins(Left, 220).RoofCoins(Left, 270, 3).Crossing(410),

        Easy("Slow Neighbours", Ruins.Grove)
            .Car(Left, 100).Coins(Middle, 40, 8).JumpBarrier(Middle, 190).CoinArc(Middle, 190).Car(Right, 180).RollBar(Left, 200)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 4).Totem(Middle, 320).JumpBarrier(Left, 340),

        Easy("Ram Express", Ruins.Gate).KeepMiddle()
            .Coins(Left, 45, 7).StoppingTrain(Middle, 210, 1).Boxes(Right, 140).JumpBarrier(Left, 190)
            .Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 6).RollBar(Right, 280).Coins(Right, 250, 5).Statue(Middle, 380),

        Easy("Rolling Sun", Ruins.Pyramids)
            .Bush(Left, 90).Coins(Middle, 30, 5).Boulder(Right, 160).RollBar(Middle, 150).JumpBarrier(Left, 170)
            .Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 5).JumpBarrier(Middle, 320).Block(Right, 330),

        // ---- treasure hunters

        Usual("Bear's Breath", Ruins.Heads)
            .FireBear(Middle, 100).JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Right, 90).Coins(Left, 160, 4).Train(Right, 170, 1)
            .RollBar(Left, 250)
            .Ramp(Middle, 270, 2).RampCoins(Middle, 270).RoofCoins(Middle, 320, 5).JumpBarrier(Right, 340).JumpBarrier(Left, 370),

        Long("Liana", Ruins.Grove).KeepMiddle()
            .RollBar(Left, 70).JumpBarrier(Right, 80).Coins(Middle, 60, 5).RollBar(Middle, 80).Late().Swing(Middle, 170)
            .Train(Middle, 250, 3).JumpBarrier(Left, 200).RollBar(Right, 210).Ramp(Left, 290, 2).RampCoins(Left, 290).Car(Right, 310)
            .JumpBarrier(Right, 420).JumpBarrier(Left, 580).Coins(Middle, 550, 5).Car(Right, 580).RollBar(Middle, 580).Late(),

        Usual("Seven Pots", Ruins.Vines)
            .Boxes(Left, 70).RollBar(Middle, 70).Coins(Middle, 40, 5).Boxes(Right, 80).StoppingTrain(Left, 210, 1).JumpBarrier(Middle, 190)
            .Ramp(Right, 180, 3).RampCoins(Right, 180).RoofCoins(Right, 230, 9).JumpBarrier(Middle, 300).Car(Left, 360).RollBar(Middle, 400),

        Usual("Stone Serpent", Ruins.Serpent).KeepMiddle()
            .Train(Left, 70, 2).JumpBarrier(Middle, 90).CoinArc(Middle, 90).RollBar(Right, 90)
            .Train(Right, 220, 2).RollBar(Left, 250).JumpBarrier(Middle, 240).CoinArc(Middle, 240)
            .Ramp(Left, 350, 1).RampCoins(Left, 350).RoofCoins(Left, 400, 3).Boulder(Middle, 390).JumpBarrier(Right, 420),

        Long("Painted Wall", Ruins.Pyramids)
            .JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Left, 80).RunWall("temple", Right, 170, 4)
            .Coins(Right, 130, 3).Block(Right, 260).JumpBarrier(Middle, 240).Ramp(Left, 220, 2).RampCoins(Left, 220).JumpBarrier(Right, 360)
            .RollBar(Middle, 390)
            .JumpBarrier(Left, 520).RollBar(Right, 520).Late().Car(Middle, 530).Crossing(660),

        Usual("Waterfall Walk", Ruins.Waterfall).KeepMiddle()
            .Hole(Left, 80).CoinArc(Left, 88).SleepingCrocodile(Middle, 90).Hole(Right, 70)
            .FloatingBoard(Right, 200, 1).JumpBarrier(Middle, 230).RollBar(Left, 210).Coins(Left, 180, 5)
            .Ramp(Left, 330, 1).RampCoins(Left, 330).RoofCoins(Left, 380, 3).SleepingCrocodile(Middle, 370).JumpBarrier(Right, 380).Late(),

        Usual("Gate of the Cat", Ruins.Gate).KeepMiddle()
            .Statue(Left, 70).Statue(Right, 70).Coins(Middle, 45, 6).CoinsAcross(Middle, Left, 145)
            .RollBar(Middle, 80).Late().Statue(Middle, 230).Statue(Right, 230).Coins(Left, 200, 5).RollBar(Left, 230).Late()
            .Ramp(Middle, 340, 1).RampCoins(Middle, 340).RoofCoins(Middle, 390, 3).JumpBarrier(Left, 360).CoinArc(Left, 360).RollBar(Right, 360),

        Usual("Parrot Talk", Ruins.Grove)
            .Totem(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).RollBar(Right, 80)
            .RollBar(Middle, 180).Late().FireBear(Left, 190).Coins(Middle, 150, 5)
            .RollBar(Middle, 260)
            .Ramp(Right, 230, 2).RampCoins(Right, 230).RoofCoins(Right, 280, 6).Train(Left, 290, 1)
            .RollBar(Middle, 330).Late().JumpBarrier(Middle, 400),

        // ---- the guardians are awake

        Usual("Two Suns", Ruins.Pyramids).From(3000).KeepMiddle()
            .Boulder(Left, 90).Boulder(Right, 90).RollBar(Middle, 100).Coins(Middle, 50, 6)
            .Boulder(Middle, 260).RollBar(Left, 250).Coins(Left, 220, 5).JumpBarrier(Right, 250).CoinArc(Right, 250)
            .Ramp(Right, 340, 1).RampCoins(Right, 340).RollBar(Left, 410).JumpBarrier(Middle, 410),

        Usual("Procession", Ruins.Street).From(3000)
            .MovingTrain(Middle, 90, 1).RollBar(Right, 90).Late().MovingTrain(Middle, 210, 1).MovingTrain(Middle, 330, 1)
            .JumpBarrier(Left, 80).CoinArc(Left, 80).RollBar(Left, 230).Coins(Left, 200, 5).Coins(Right, 50, 6).Bush(Right, 190)
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5).JumpBarrier(Left, 380),

        Long("Monkey Business", Ruins.Heads).From(3000).Often().KeepMiddle()
            .Crossing(90).Coins(Left, 110, 4).Swing(Left, 190).Train(Left, 270, 3).JumpBarrier(Middle, 250).JumpBarrier(Right, 220)
            .CoinArc(Right, 220)
            .Ramp(Middle, 360, 1).RampCoins(Middle, 360).RollBar(Right, 330).JumpBarrier(Right, 430).RollBar(Left, 510)
            .JumpBarrier(Middle, 620).Late().RollBar(Right, 620).Late().JumpBarrier(Left, 630).Late(),

        Long("Runner's Frieze", Ruins.Heads).From(3000)
            .RollBar(Middle, 70).JumpBarrier(Left, 80).Coins(Left, 110, 3).RunWall("temple", Left, 160, 4)
            .RollBar(Right, 80).Late().JumpBarrier(Left, 250)
            .JumpBarrier(Middle, 180)
            .CoinArc(Middle, 180).Ramp(Right, 190, 3).RampCoins(Right, 190).RoofCoins(Right, 240, 8).RollBar(Middle, 310).Block(Left, 390)
            .Boulder(Middle, 520).JumpBarrier(Left, 560).RollBar(Right, 560),

        Usual("Hot Pursuit", Ruins.Serpent).From(5000)
            .FireBear(Left, 70).RollBar(Middle, 70).JumpBarrier(Right, 70).CoinArc(Right, 70).Boulder(Middle, 190).RollBar(Right, 190)
            .Coins(Right, 160, 4).Ramp(Left, 270, 2).RampCoins(Left, 270).RoofCoins(Left, 320, 6).FireBear(Right, 290).JumpBarrier(Middle, 360),

        Usual("Old Grudge", Ruins.Waterfall).From(5000).KeepMiddle()
            .FireBear(Left, 80).FireBear(Right, 80).Coins(Middle, 50, 8)
            .FireBear(Middle, 230).JumpBarrier(Left, 220).CoinArc(Left, 220).RollBar(Right, 220)
            .Ramp(Right, 320, 1).RampCoins(Right, 320).RoofCoins(Right, 370, 4).FireBear(Left, 380).RollBar(Middle, 385).Late(),

        Usual("Sun Festival", Ruins.Gate).From(BeyondBeginners).KeepMiddle()
            .Boulder(Middle, 90).Totem(Left, 80).Coins(Right, 45, 7).Crossing(220).Coins(Middle, 240, 3).RollBar(Right, 90).Late()
            .Ramp(Left, 310, 2).RampCoins(Left, 310).RoofCoins(Left, 360, 6).FireBear(Right, 350).RollBar(Middle, 360).JumpBarrier(Right, 450)
            .JumpBarrier(Middle, 450).Late(),

        Usual("Curse of the Frog", Ruins.Heads).From(InFullStride).KeepMiddle()
            .Boulder(Middle, 70).RollBar(Left, 60).JumpBarrier(Right, 60).JumpBarrier(Left, 150).CoinArc(Left, 150).RollBar(Right, 150)
            .Train(Left, 240, 2).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).FireBear(Middle, 250).Boulder(Middle, 390),
    ];

    protected override Stretch Guarded(Stretch treasure) => treasure
        .FireBear(Left, 400).FireBear(Right, 400).Coins(Middle, 390, 6).Boulder(Middle, 570).JumpBarrier(Left, 560).CoinArc(Left, 560)
        .Ramp(Right, 550, 1).RampCoins(Right, 550).RoofCoins(Right, 600, 3).Totem(Left, 710).RollBar(Middle, 710);

    protected override StreetKit Kit => StreetKit.Relic;
    protected override void Furnish(Stretch stretch, Ruins ruins) => new TempleSides(stretch).Build(ruins);

    /// <summary>The street ends at a cliff; a stone door in it comes down, and behind it lies the hall.</summary>
    Stretch IntoTheHall()
    {
        const float door = UsualLength - 40, cliff = 1.6f;
        var stretch = Piece("Stone Door", UsualLength, Ruins.Heads).As(TrackPieceType.SubsceneTransition).Exactly();
        for (int side = -1; side <= 1; side += 2)
            for (float x = 62; x < 300; x += 90)
                stretch.AddTall(stretch.Kit.Show("temple_fall", new(side * x, 0, door - 20), 90 * side, false, cliff));
        return stretch.Add(stretch.Kit.Show("hall_sill", new(0, 0, UsualLength), 0, false)).JumpBarrier(Left, 100).RollBar(Right, 100).Coins(Middle, 60, 8).Ramp(Left, 200, 1).RampCoins(Left, 200).Car(Right, 220)
            .Coins(Middle, 230, 8).StoneDoor(door);
    }
}
