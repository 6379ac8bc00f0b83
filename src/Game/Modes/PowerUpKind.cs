namespace LarderLane;

/// <summary>
/// All that is special about a power-up or another find on the track, a row for each. The pool, the places on the track, the pickups, the
/// springs and the statistics read it here.
/// </summary>
public sealed class PowerUpKind
{
    /// <summary>What it does while the runner flies or makes a long jump: it rests, with or without its clock, or goes on.</summary>
    public enum Flight
    {
        GoesOn, Pauses, PausesWithClock,
    }

    static readonly List<PowerUpKind> all = [];

    public static readonly PowerUpKind
        DoubleScore = new(PropType.doubleMultiplier)
        {
            Template = GameNode.Pickup_doubleScoreMultiplier, Model = "token_score", MakePickup = static () => new DoubleScoreMultiplierPickup(),
            Begin = static game => game.attachment.Add(DoubleScoreMultiplier.Instance), Scores = true, Trait = TraitType.DoubleScoreProbilityAdd,
            Light = "E05BFF", Sound = "double_score_on", Taken = MissionType.DoubleMultiplier, Seconds = MissionType.DoubleMultiplierSecond,
        },
        Jetpack = new(PropType.flypack)
        {
            Template = GameNode.Pickup_flypack, Model = "jetpack", MakePickup = static () => new FlypackPickup(),
            Begin = static game => game.StartFlypack(), MayLie = static track => track.AllowFlypack(), Scores = true, Trait = TraitType.FlyProbilityAdd,
            Taken = MissionType.Jetpack, Seconds = MissionType.JetpackSecond,
        },
        Shoes = new(PropType.supershoes)
        {
            Template = GameNode.Pickup_superShoes, Model = "super_shoes", MakePickup = static () => new SuperShoesPickup(),
            Begin = static game => game.attachment.Add(SuperShoes.Instance), Scores = true, Trait = TraitType.SuperShoeProbilityAdd,
            MayLie = static track => track.AllowSuperJump(), InFlight = Flight.PausesWithClock,
            Light = "7CF08A", Sound = "super_shoes_on", Taken = MissionType.SuperSneakers, Seconds = MissionType.SuperSneakersSecond,
        },
        Magnet = new(PropType.coinmagnet)
        {
            Template = GameNode.Pickup_magnetBooster, Model = "coin_magnet", MakePickup = static () => new CoinMagnetPickup(),
            Begin = static game => game.attachment.Add(CoinMagnet.Instance), Scores = true, Trait = TraitType.MagnetProbilityAdd,
            MayLie = static track => track.AllowCoinMagnet(),
            Light = "6FD3FF", Sound = "bmx_magnet_on", Taken = MissionType.Magnets, Seconds = MissionType.MagnetSecond,
        },
        Gem = new(PropType.gem)
        {
            Template = GameNode.Pickup_gem, Model = "gem", MakePickup = static () => new GemPickup(), Taken = MissionType.PickupKeys,
        },
        Chest = new(PropType.chest)
        {
            Template = GameNode.Pickup_Chest, Model = "treasure_box", MakePickup = static () => new ChestPickup(), Pooled = 1, Scores = true,
            Taken = MissionType.Chestes,
        },
        CardBag = new(PropType.cardbag) { Template = GameNode.Pickup_Cards, Pooled = 4, MayLie = static _ => false },
        DoubleCoins = new(PropType.doubleCoins)
        {
            Template = GameNode.Pickup_doubleCoin, Model = "token_coins", MakePickup = static () => new DoubleCoinPickup(),
            Begin = static game => game.attachment.Add(LarderLane.DoubleCoins.Instance), Trait = TraitType.DoubleCoinProbilityAdd,
            InFlight = Flight.Pauses, Light = "FFC93E", Sound = "double_coins_on", Taken = MissionType.DoubleCoins,
        },
        Helmet = new(PropType.helmet) { InFlight = Flight.PausesWithClock };

    /// <summary>In the order in which a place on the track draws among them.</summary>
    public static readonly PowerUpKind[] OnTrack = [.. all.Where(static kind => kind.Template != "")];

    PowerUpKind(PropType type)
    {
        Type = type;
        MakePickup = () => new PowerUpPickup(this);
        all.Add(this);
    }

    public PropType Type { get; }

    /// <summary>The path of what lies on the track; none for what nobody finds there.</summary>
    public string Template { get; init; } = "";

    /// <summary>Its body, one of the world's models. Without one, the template is a function of its own.</summary>
    public string Model { get; init; } = "";
    public Func<IPickup> MakePickup { get; init; }

    /// <summary>Whether it is drawn for the piece that is laid now. Bags of cards lie only where a place asks for them.</summary>
    public Func<TrackController, bool> MayLie { get; init; } = static _ => true;

    /// <summary>How many are made before the first run.</summary>
    public int Pooled { get; init; } = 2;

    /// <summary>Gives it to the runner; finds that are no power-ups have pickups of their own.</summary>
    public Action<Game>? Begin { get; init; }

    /// <summary>Taking it is worth points.</summary>
    public bool Scores { get; init; }

    /// <summary>The trait of a runner who finds it more often.</summary>
    public TraitType Trait { get; init; }
    public Flight InFlight { get; init; }
    public bool RestsInFlight => InFlight != Flight.GoesOn;

    /// <summary>The light around whoever has it, and what one hears when it begins; none for what looks and sounds in a way of its own.</summary>
    public Color? Light { get; init; }
    public string Sound { get; init; } = "";

    /// <summary>The missions that count how many were taken, and how long they lasted.</summary>
    public MissionType Taken { get; init; }
    public MissionType Seconds { get; init; }

    public bool IsPowerUp => Begin != null;

    public static PowerUpKind? Of(PropType type)
    {
        foreach (var kind in all)
            if (kind.Type == type) return kind;
        return null;
    }

    public void Give(Game game)
    {
        Begin!(game);
        game.stats[this]++;
    }
}
