/*
 * Lays out the stretches that are ridden in a cart. Most chains in Pieces name a Diggings value,
 * which Furnish passes to MineSides to build a tunnel or a chasm. Gap makes the bridges with a
 * hole and hands them back so that Pieces can add obstacles before and after the jump. BlackCat,
 * NeedlesEye and Daylight build their scenery themselves, since their niche, narrow passage or
 * change of surroundings must line up with the obstacles placed in the same method.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces of the gold mine. The runner sits in a cart all the way.</summary>
sealed class Mine : Street<Diggings>
{
    /// <summary>
    /// As the stretches from Gap already hold a jump, their chains place nothing that starts
    /// between 200 and 500, where the cart goes from the pad to the landing. The first obstacles
    /// behind the jump stand at 580 or later. A new bridge should keep to this, or its obstacles
    /// end up over the hole or right at the landing.
    /// </summary>
    public override IEnumerable<Stretch> Pieces =>
    [
        .. Festive(Diggings.Pillars, Diggings.Bridge, Diggings.Falls, Diggings.Pillars),
        Daylight(),

        // ---- first shift

        Easy("Lamp Check", Diggings.Tunnel)
            .Coins(Right, 45, 3).Bucket(Right, 105).Bucket(Right, 130).RollBar(Left, 120).Train(Middle, 110, 1).JumpBarrier(Right, 220)
            .CoinArc(Right, 220)
            .Ramp(Left, 260, 2).RampCoins(Left, 260).RoofCoins(Left, 310, 6).Crystal(Middle, 290).Bucket(Right, 310).Bucket(Right, 335)
            .RollBar(Right, 400),

        Easy("Runaway Mole", Diggings.Tools)
            .Coins(Middle, 45, 6).Mole(Left, 130).JumpBarrier(Middle, 190).CoinArc(Middle, 190).Bush(Right, 150).Mole(Left, 250)
            .Ramp(Right, 260, 1).RampCoins(Right, 260).RoofCoins(Right, 310, 4).RollBar(Middle, 320).Mole(Left, 380),

        Easy("Rope Bridge", Diggings.Bridge)
            .Car(Left, 110).JumpBarrier(Middle, 120).CoinArc(Middle, 120).Train(Right, 100, 2).Coins(Middle, 190, 4)
            .Ramp(Middle, 280, 2).RampCoins(Middle, 280).RoofCoins(Middle, 330, 6).RollBar(Left, 300).JumpBarrier(Right, 330),

        Easy("Crystal Hall", Diggings.Gems)
            .Bush(Right, 100).RollBar(Middle, 110).Coins(Left, 40, 8).Train(Left, 190, 1).JumpBarrier(Middle, 220).CoinArc(Middle, 220)
            .Ramp(Right, 240, 2).RampCoins(Right, 240).RoofCoins(Right, 290, 6).Mole(Left, 300).RollBar(Middle, 350),

        Gap("Missing Planks", Diggings.Bridge, Middle)
            .JumpBarrier(Left, 90).RollBar(Right, 90).Coins(Middle, 60, 8)
            .RollBar(Middle, 90).Late().Ramp(Middle, 600, 1).RampCoins(Middle, 600).JumpBarrier(Left, 620).Block(Right, 620),

        // ---- deeper down

        Usual("Ore Train", Diggings.Tunnel).KeepMiddle()
            .MovingTrain(Middle, 130, 5).RollBar(Left, 80).Coins(Left, 50, 5).Bucket(Right, 80).Bucket(Right, 105).Car(Right, 200)
            .JumpBarrier(Left, 220).CoinArc(Left, 220).Ramp(Left, 330, 1).RampCoins(Left, 330).RoofCoins(Left, 380, 3).RollBar(Right, 350)
            .JumpBarrier(Right, 430).Late(),

        Usual("Rolling Stone", Diggings.Falls)
            .Boulder(Middle, 120).RollBar(Left, 80).Coins(Left, 50, 5).JumpBarrier(Right, 80).Car(Left, 190).JumpBarrier(Right, 200)
            .CoinArc(Right, 200)
            .Ramp(Right, 280, 2).RampCoins(Right, 280).RoofCoins(Right, 330, 6).Boulder(Middle, 300).RollBar(Left, 340),

        Usual("Powder Room", Diggings.Tools).KeepMiddle()
            .Boxes(Left, 70).Boxes(Middle, 70).Coins(Right, 40, 6)
            .RollBar(Right, 70).Late().Train(Right, 180, 1).RollBar(Middle, 210).Coins(Middle, 180, 5).Boxes(Left, 210)
            .Ramp(Left, 330, 1).RampCoins(Left, 330).RoofCoins(Left, 380, 4).Boxes(Middle, 350).JumpBarrier(Right, 340),

        Usual("Thin Air", Diggings.Pillars)
            .RollBar(Left, 60).JumpBarrier(Middle, 70).CoinArc(Middle, 70).Train(Right, 60, 2)
            .RollBar(Middle, 160).Late().Mole(Left, 170).Coins(Middle, 130, 5)
            .RollBar(Middle, 230)
            .Ramp(Right, 260, 2).RampCoins(Right, 260).RoofCoins(Right, 310, 6).JumpBarrier(Left, 350).Car(Middle, 360),

        Gap("Leap of Faith", Diggings.Pillars, Left)
            .RollBar(Left, 70).JumpBarrier(Middle, 80).Car(Right, 80).Coins(Left, 100, 5)
            .Train(Middle, 580, 1).Ramp(Right, 590, 1).RampCoins(Right, 590).JumpBarrier(Left, 610).RollBar(Left, 700).RollBar(Middle, 700).Late(),

        Usual("Mushroom Bend", Diggings.Gems)
            .Car(Left, 70).RollBar(Right, 80).JumpBarrier(Middle, 80).Coins(Left, 120, 6).Train(Middle, 200, 1).Mole(Right, 230)
            .RollBar(Left, 240).Late().Ramp(Middle, 300, 2).RampCoins(Middle, 300).RoofCoins(Middle, 350, 5).JumpBarrier(Left, 360)
            .CoinArc(Left, 360).RollBar(Right, 380),

        BlackCat(),

        NeedlesEye(),

        // ---- the night shift

        Usual("Two Moles", Diggings.Tunnel).From(3000)
            .Mole(Left, 90).RollBar(Middle, 70).Coins(Middle, 40, 5).JumpBarrier(Right, 80).Mole(Right, 180).JumpBarrier(Middle, 170)
            .CoinArc(Middle, 170)
            .Ramp(Left, 290, 2).RampCoins(Left, 290).RoofCoins(Left, 340, 6).Boxes(Middle, 290).RollBar(Middle, 390).JumpBarrier(Right, 360),

        Usual("Hopper Line", Diggings.Bridge).From(3000).KeepMiddle()
            .Ramp(Middle, 50, 2).RampCoins(Middle, 50).RoofCoins(Middle, 100, 6).Train(Left, 80, 2).RollBar(Right, 110).Train(Right, 255, 1)
            .JumpBarrier(Left, 260).CoinArc(Left, 260).MovingTrain(Middle, 300, 2).Car(Right, 385).RollBar(Left, 400).Late(),

        Gap("Broken Bridge", Diggings.Falls, Right).From(3000)
            .Boulder(Middle, 100).JumpBarrier(Left, 80).RollBar(Right, 80).Coins(Right, 110, 4)
            .Mole(Middle, 590).Ramp(Left, 580, 2).RampCoins(Left, 580).RoofCoins(Left, 630, 4).JumpBarrier(Right, 620).CoinArc(Right, 620)
            .RollBar(Middle, 690).Late().RollBar(Right, 720).Late(),

        Usual("Avalanche", Diggings.Falls).From(5000).KeepMiddle()
            .Boulder(Middle, 80).RollBar(Right, 90).Late().Boulder(Middle, 200).Boulder(Middle, 320)
            .JumpBarrier(Left, 100).CoinArc(Left, 100).Coins(Right, 50, 7).RollBar(Left, 250).Coins(Left, 220, 5)
            .Ramp(Right, 330, 1).RampCoins(Right, 330).RoofCoins(Right, 380, 4).JumpBarrier(Left, 400).RollBar(Middle, 430),

        Usual("Pickaxe Waltz", Diggings.Tools).From(5000)
            .JumpBarrier(Left, 60).RollBar(Middle, 60).JumpBarrier(Right, 60).CoinArc(Right, 60).Train(Middle, 150, 1)
            .RollBar(Right, 160)
            .JumpBarrier(Left, 250).Ramp(Right, 250, 2).RampCoins(Right, 250).RoofCoins(Right, 300, 6).Mole(Middle, 290).Car(Left, 360),

        Usual("Mother Lode", Diggings.Gems).From(BeyondBeginners).KeepMiddle()
            .Crystal(Left, 60).Crystal(Right, 80).Coins(Middle, 40, 7).JumpBarrier(Left, 190).CoinArc(Left, 190).Crystal(Middle, 210)
            .Ramp(Left, 300, 2).RampCoins(Left, 300).RoofCoins(Left, 350, 5).Mole(Middle, 330).Crystal(Right, 330).JumpBarrier(Middle, 430),

        Usual("Bottomless", Diggings.Pillars).From(InFullStride)
            .Boxes(Left, 80).RollBar(Middle, 80).Boulder(Right, 130).JumpBarrier(Middle, 230).CoinArc(Middle, 230).Train(Left, 220, 1)
            .Mole(Middle, 360).Ramp(Right, 300, 2).RampCoins(Right, 300).RoofCoins(Right, 350, 5).JumpBarrier(Left, 390),
    ];

    /// <summary>
    /// Nothing is added before 380. Both groups close all three lanes at nearly the same place:
    /// crystal, mole and bar between 400 and 420, then ramp, crystal and barrier between 550 and
    /// 590. Moving one of them far from its group would open a free lane.
    /// </summary>
    protected override Stretch Guarded(Stretch treasure) => treasure
        .Crystal(Left, 400).Mole(Middle, 420).RollBar(Right, 410).Coins(Right, 380, 5)
        .Crystal(Right, 560).Ramp(Left, 550, 2).RampCoins(Left, 550).RoofCoins(Left, 600, 6).JumpBarrier(Middle, 590);

    protected override StreetKit Kit => StreetKit.Mine;
    /// <summary>
    /// The two places of a gap are left out and so stay 0, which MineSides takes as an unbroken
    /// bridge. Only Gap passes real ones.
    /// </summary>
    protected override void Furnish(Stretch stretch, Diggings diggings) => new MineSides(stretch).Build(diggings);

    /// <summary>An ambush in the tunnel; the blast drives the cart on, and nobody can steer until it has lost its swing.</summary>
    static Stretch BlackCat()
    {
        // The ambush has to lie inside the niche. The niche starts at 420 and is two wall sections
        // of 60 long, so it reaches to 540, and the ambush at 440 falls in its first section.
        const float ambush = 440, blast = 480;
        var stretch = new Stretch(StreetKit.Mine, "Black Cat", LongLength).Exactly().Finds();
        // NicheFrom is set before Build runs, because Build reads it while it places the walls.
        // Those walls stand at multiples of 60 here, and 420 is one of them; with 430 the niche
        // would not begin until the wall at 480.
        new MineSides(stretch) { NicheFrom = 420 }.Build(Diggings.Tunnel);
        // The same nine coins lie in each lane from 490 on, so the lane in which the blast catches
        // the cart makes no difference. The next obstacles wait until 710 and 715, well behind the
        // start of the sprint at 480, when steering is possible again.
        return stretch.JumpBarrier(Left, 90).Ramp(Middle, 60, 1).RampCoins(Middle, 60).Mole(Right, 110).Ambush(ambush).Sprint(blast, 140)
            .Coins(Left, blast + 10, 9).Coins(Middle, blast + 10, 9).Coins(Right, blast + 10, 9).JumpBarrier(Left, 710).Block(Middle, 715);
    }

    /// <summary>A single track through the rock, with no way around what lies on it.</summary>
    static Stretch NeedlesEye()
    {
        // The 46 is the depth of the rock mouth and must equal the constant of that name in
        // MineSides.Needle. The narrow part therefore runs from 220 to 220 + 46 + 360 = 626, and
        // its walls from 266 to 626.
        const float mouth = 220, rock = 360, open = mouth + 46 + rock;
        var stretch = new Stretch(StreetKit.Mine, "Needle's Eye", 1020).KeepMiddle().Finds().LastCoins();
        new MineSides(stretch, 0, mouth).Build(Diggings.Tunnel);
        // The three ranges share their borders at 220 and 626, so tunnel, needle and crystal hall
        // follow each other without a break.
        new MineSides(stretch, mouth, open).Needle();
        new MineSides(stretch, open).Build(Diggings.Gems);
        // Between 220 and 626 everything lies in the middle lane, since the rock stands where the
        // outer lanes would be. The barrier at 340 must be jumped and the bar at 590 rolled under,
        // so they need enough room between them. Before that, the coins crossing from both sides
        // at 130 lead the player inwards, and the outer lanes are used again only from 720 on.
        return stretch.JumpBarrier(Left, 95).RollBar(Right, 95).CoinsAcross(Left, Middle, 130).CoinsAcross(Right, Middle, 130).Coins(Middle, 185, 6)
            .OneWay(mouth, rock).JumpBarrier(Middle, 340).CoinArc(Middle, 340).RollBar(Middle, 590).Coins(Middle, 550, 6)
            .Mole(Left, 720).JumpBarrier(Right, 720).Coins(Middle, 660, 6).Ramp(Middle, 780, 2).RampCoins(Middle, 780).RoofCoins(Middle, 830, 6)
            .RollBar(Left, 840).Car(Right, 850);
    }

    /// <summary>A bridge with a hole that only a cart pad gets over.</summary>
    static Stretch Gap(string name, Diggings diggings, Lane coins)
    {
        // The pad at 200 and the flight of 300 put the landing at 500. The hole is a little
        // shorter than the flight: it starts 28 behind the pad, at 228, so that the pad has planks
        // under it, and ends 30 before the landing, at 470, so that the cart comes down on the
        // bridge.
        const float pad = 200, way = 300, plate = 28, before = 30;
        var stretch = new Stretch(StreetKit.Mine, name, LongLength);
        // Only a chasm can have a hole. For Tunnel, Gems or Tools, Build ignores the last two
        // arguments, and the cart would fly over solid ground; the callers pass Bridge, Pillars
        // and Falls.
        new MineSides(stretch).Build(diggings, pad + plate, pad + way - before);
        return stretch.Finds().CartJump(pad, way, coins);
    }

    /// <summary>The rails lead out into the evening sun; a platform, and on foot again.</summary>
    static Stretch Daylight()
    {
        // Crystal hall up to 300, the yard up to 540 and the canyon from there on. The ride ends
        // at 490, 30 behind the start of the platform, so it is over before the street begins.
        const float mouth = 300, platform = 460, street = 540;
        var stretch = new Stretch(StreetKit.Mine, "Daylight", LongLength).As(TrackPieceType.SubsceneTransition);
        new MineSides(stretch, 0, mouth).Build(Diggings.Gems);
        new MineSides(stretch, mouth, street).Yard();
        new FrontierSides(stretch, street).Build(Outlook.Canyon);
        // Both are kept in variables because they are used twice: as children of "Mouth", which
        // places them, and as the two ends of the Tunnel component. Relative to "Mouth" at 260
        // they mark 260 and 380.
        SceneObject start = new("Start"), end = new("End") { LocalPosition = new(0, 0, 120) };
        // The trigger box covers the same 120 as the two markers, from 260 to 380, with the exit
        // rock at 318 inside it. It is 60 wide and centred on the track, and as a trigger it
        // notices the runner without blocking the way. The obstacles at 640 and 650 come only
        // after the end of the ride at 490 and are met on foot.
        return stretch.AddTall(stretch.Kit.Show("mine_exit", new(0, 0, mouth + 18), 0, false))
            .Add(stretch.Kit.Show("platform_out", new(0, 0, platform)))
            .Add(new("Mouth")
            {
                LocalPosition = new(0, 0, mouth - 40), Children = [start, end],
                Components =
                [
                    new BoxCollider { Center = new(0, 40, 60), Size = new(60, 80, 120), IsTrigger = true },
                    new Tunnel { type = TunnelType.MineExitTunnel, start = start.Transform, end = end.Transform },
                ],
            })
            .JumpBarrier(Left, 90).RollBar(Right, 90).Coins(Middle, 60, 12).CoinsAcross(Middle, Right, 260).Coins(Right, 310, 8)
            .EndOfRide(platform + 30)
            .JumpBarrier(Middle, 650).CoinArc(Middle, 650).Car(Left, 640);
    }
}
