using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the way through the wood.</summary>
sealed class Woodland : Street<Glade>
{
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Glade.Gate, Glade.Treetops, Glade.Village, Glade.Wood, Glade.Mushrooms, Glade.Spring, Glade.Village),
        RoadHome(),

        // ---- morning mist

        Easy("Dewdrops", Glade.Wood)
            .Coins(Left, 45, 3).Bush(Left, 120).CoinArc(Left, 120).Bush(Middle, 180).Bush(Right, 240).RollBar(Right, 120).Coins(Middle, 210, 5)
            .Ramp(Left, 230, 2).RampCoins(Left, 230).RoofCoins(Left, 280, 6).RollBar(Middle, 310).JumpBarrier(Right, 360),

        Easy("Squirrel on a Roll", Glade.Treetops)
            .LogRider(Middle, 150).Coins(Right, 30, 8).RollBar(Right, 190).JumpBarrier(Left, 150)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).LogRider(Right, 330).Block(Middle, 320),

        Easy("Toadstool Row", Glade.Mushrooms)
            .Bush(Left, 110).JumpBarrier(Middle, 120).Ring(Middle, 120).Coins(Right, 60, 8).Train(Left, 190, 1)
            .Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).RollBar(Middle, 290).JumpBarrier(Left, 360),

        Easy("Timber Line", Glade.Wood).KeepMiddle()
            .Train(Middle, 110, 3).Coins(Left, 45, 6).LogRider(Left, 170).JumpBarrier(Right, 130).CoinArc(Right, 130).RollBar(Right, 250)
            .Ramp(Left, 260, 1).RampCoins(Left, 260).RoofCoins(Left, 310, 4).LogRider(Right, 370).Block(Middle, 370),

        Easy("Honey Morning", Glade.Village)
            .Boxes(Left, 140).RollBar(Right, 140).Coins(Middle, 40, 9).JumpBarrier(Middle, 220)
            .Ramp(Middle, 300, 1).RampCoins(Middle, 300).RoofCoins(Middle, 350, 3).Car(Left, 320).LogRider(Right, 340),

        // ---- into the thicket

        Usual("Wild Boar", Glade.Canopy)
            .Boar(Right, 110).JumpBarrier(Middle, 80).CoinArc(Middle, 80).RollBar(Left, 90).Coins(Middle, 150, 5).Boar(Left, 210).Car(Right, 200)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).RollBar(Middle, 280).JumpBarrier(Left, 340).Car(Middle, 390),

        Usual("Post Squirrels", Glade.Treetops)
            .LogRider(Left, 100).LogRider(Right, 150).RollBar(Middle, 80).Coins(Middle, 50, 5).JumpBarrier(Middle, 190).CoinArc(Middle, 190)
            .Ramp(Left, 240, 3).RampCoins(Left, 240).RoofCoins(Left, 290, 9).Train(Middle, 290, 1).JumpBarrier(Right, 300).RollBar(Right, 400)
            .RollBar(Middle, 410).Late(),

        Usual("Sawdust", Glade.Wood)
            .Train(Left, 60, 2).RollBar(Middle, 80).JumpBarrier(Right, 80).CoinArc(Right, 80).Boxes(Middle, 190).RollBar(Right, 200)
            .Coins(Right, 170, 5)
            .Ramp(Middle, 280, 2).RampCoins(Middle, 280).RoofCoins(Middle, 330, 6).Boar(Left, 310).JumpBarrier(Right, 350),

        Usual("Picnic", Glade.Village)
            .Car(Middle, 70).Bush(Left, 60).JumpBarrier(Right, 80).CoinArc(Right, 80).Crossing(190)
            .Ramp(Left, 280, 2).RampCoins(Left, 280).RoofCoins(Left, 330, 5).RollBar(Middle, 290).Coins(Middle, 260, 5).RollBar(Right, 280)
            .Boar(Right, 350)
            .JumpBarrier(Middle, 400),

        Usual("Rope Bridge", Glade.Bridge).KeepMiddle()
            .JumpBarrier(Left, 60).RollBar(Middle, 70).Train(Right, 60, 1).CoinArc(Left, 60).SleepingCrocodile(Left, 180).Coins(Middle, 130, 5)
            .Block(Right, 200)
            .Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).JumpBarrier(Middle, 270).StoppingTrain(Left, 330, 1)
            .RollBar(Middle, 380),

        Usual("Acorn Express", Glade.Mushrooms).KeepMiddle()
            .MovingTrain(Left, 120, 2).RollBar(Middle, 70).JumpBarrier(Right, 70).Coins(Right, 100, 6).JumpBarrier(Middle, 180).CoinArc(Middle, 180)
            .RollBar(Right, 230)
            .Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).Car(Left, 320).LogRider(Right, 350),

        Usual("Mill Stream", Glade.Spring)
            .RollBar(Left, 60).Boxes(Right, 60).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Ramp(Left, 150, 2).RampCoins(Left, 150)
            .RoofCoins(Left, 200, 6).SleepingCrocodile(Middle, 190).RollBar(Right, 200).JumpBarrier(Right, 290).Train(Middle, 340, 1)
            .RollBar(Left, 390).JumpBarrier(Right, 390).Late(),

        Usual("Cuckoo", Glade.Canopy).KeepMiddle()
            .Coins(Right, 30, 4).JumpBarrier(Right, 110).RollBar(Middle, 110).Boxes(Left, 110).LogRider(Middle, 200)
            .RollBar(Right, 210).Late().Train(Right, 290, 1)
            .JumpBarrier(Left, 220).CoinArc(Left, 220).Ramp(Left, 310, 1).RampCoins(Left, 310).RoofCoins(Left, 360, 3).RollBar(Middle, 330),

        Ravine("Over the River", Glade.Wood)
            .RollBar(Left, 70).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Car(Right, 70)
            .Ramp(Right, 670, 1).RampCoins(Right, 670).LogRider(Left, 680).JumpBarrier(Middle, 690),

        // ---- the old wood

        Usual("Boar Season", Glade.Wood).From(3000)
            .Boar(Left, 90).Boar(Middle, 160).JumpBarrier(Right, 80).CoinArc(Right, 80).RollBar(Right, 190).Coins(Right, 160, 5)
            .Ramp(Middle, 280, 2).RampCoins(Middle, 280).RoofCoins(Middle, 330, 6).RollBar(Left, 270).Boar(Right, 310).JumpBarrier(Left, 370),

        Usual("Log Jam", Glade.Spring).From(3000).KeepMiddle()
            .LogRider(Left, 80).LogRider(Middle, 120).RollBar(Right, 80).Coins(Right, 50, 5).Train(Left, 170, 2).JumpBarrier(Right, 190)
            .CoinArc(Right, 190).RollBar(Middle, 200).Late()
            .Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 5).LogRider(Middle, 340).JumpBarrier(Left, 380),

        Usual("Night Timber", Glade.Bridge).From(3000).KeepMiddle()
            .MovingTrain(Left, 100, 2).MovingTrain(Middle, 260, 2).RollBar(Middle, 90).JumpBarrier(Right, 90).CoinArc(Right, 90)
            .RollBar(Right, 230).Coins(Right, 200, 5).Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).Boar(Right, 370),

        Ravine("Waterfall Leap", Glade.Treetops).From(4000).KeepMiddle()
            .Boar(Left, 60).JumpBarrier(Middle, 60).CoinArc(Middle, 60).RollBar(Right, 70)
            .Ramp(Middle, 660, 1).RampCoins(Middle, 660).RollBar(Left, 680).Boxes(Right, 680),

        Usual("Beekeepers", Glade.Village).From(5000)
            .Boxes(Left, 60).RollBar(Right, 60).Coins(Right, 30, 5).Boar(Right, 170).JumpBarrier(Left, 160).CoinArc(Left, 160)
            .RollBar(Middle, 170).Late().Ramp(Middle, 250, 3).RampCoins(Middle, 250).RoofCoins(Middle, 300, 9).Train(Left, 260, 1)
            .JumpBarrier(Right, 280).RollBar(Left, 400),

        Usual("Root and Branch", Glade.Canopy).From(5000)
            .JumpBarrier(Left, 60).JumpBarrier(Middle, 60).RollBar(Right, 60).CoinArc(Middle, 60).Train(Right, 150, 1)
            .RollBar(Left, 160).Coins(Left, 130, 5)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).Boar(Left, 270).JumpBarrier(Middle, 280).Car(Middle, 380),

        Usual("Thunder in the Oaks", Glade.Treetops).From(BeyondBeginners).KeepMiddle()
            .Boar(Left, 80).Boar(Right, 80).Coins(Middle, 45, 7).LogRider(Middle, 220).RollBar(Left, 220).Coins(Left, 190, 5).JumpBarrier(Right, 220)
            .MovingTrain(Left, 340, 3).Ramp(Right, 310, 1).RampCoins(Right, 310).RoofCoins(Right, 360, 3).JumpBarrier(Middle, 370),

        Usual("Heart of the Wood", Glade.Mushrooms).From(InFullStride).KeepMiddle()
            .Boar(Middle, 70).JumpBarrier(Left, 50).RollBar(Right, 60).JumpBarrier(Right, 180).CoinArc(Right, 180)
            .Train(Middle, 170, 1).Ramp(Right, 290, 2).RampCoins(Right, 290).RoofCoins(Right, 340, 6)
            .LogRider(Middle, 390).JumpBarrier(Left, 360),
    ];

    protected override Stretch Guarded(Stretch treasure) => treasure
        .Boar(Left, 410).RollBar(Middle, 410).Coins(Middle, 380, 5).Boar(Right, 470).LogRider(Left, 590).JumpBarrier(Right, 600)
        .Ramp(Middle, 570, 2).RampCoins(Middle, 570).RoofCoins(Middle, 620, 5).RollBar(Left, 690);

    protected override StreetKit Kit => StreetKit.Forest;
    protected override void Furnish(Stretch stretch, Glade glade) => new ForestSides(stretch).Build(glade);

    /// <summary>The way breaks off at a ravine. A ring hangs at its brink in each lane, so nobody has to stop.</summary>
    static Stretch Ravine(string name, Glade glade)
    {
        const float ropes = 200, brink = ropes + 14, width = 264;
        var stretch = new Stretch(StreetKit.Forest, name, LongLength + 60);
        new ForestSides(stretch, 0, brink).Build(glade);
        new ForestSides(stretch, brink, brink + width).Ravine();
        new ForestSides(stretch, brink + width).Build(glade);
        return stretch.Finds().AddTall(stretch.Kit.Show("forest_bough", new(0, 0, ropes)))
            .Rope(Left, ropes).Rope(Middle, ropes).Rope(Right, ropes).SwingCoins(Middle, ropes);
    }

    static Stretch RoadHome()
    {
        var stretch = Stretch.RoadHome(StreetKit.Forest, "forest_gate");
        new ForestSides(stretch, 0, Stretch.LastHouse).Build(Glade.Wood);
        return stretch;
    }
}
