namespace LarderLane;

/// <summary>
/// All that others have to know of a power-up or another find on the track, a row for each. The pool, the places on the track, the pickups
/// and the statistics read it here.
/// </summary>
public sealed class PowerUpKind(PropType type)
{
    /// <summary>What it does while the runner flies or makes a long jump: it rests, with or without its clock, or goes on.</summary>
    public enum Flight
    {
        GoesOn, Pauses, PausesWithClock,
    }

    public static readonly PowerUpKind
        DoubleScore = new(PropType.doubleMultiplier)
        {
            Forced = propTypePickUp.doubleScoreMultiplier, Trait = TraitType.DoubleScoreProbilityAdd,
            Place = PickUPEntityType.doubleScoreMultiplier, Template = GameNode.Pickup_doubleScoreMultiplier, Scores = true,
            Begin = static game => game.attachment.Add(DoubleScoreMultiplier.Instance), Count = static stats => stats.doubleMultiplierPickups++,
            Light = "E05BFF", Sound = "double_score_on", Taken = MissionType.DoubleMultiplier, Seconds = MissionType.DoubleMultiplierSecond,
        },
        Jetpack = new(PropType.flypack)
        {
            Forced = propTypePickUp.flypackPickup, Trait = TraitType.FlyProbilityAdd,
            Place = PickUPEntityType.flypackpickup, Template = GameNode.Pickup_flypack, Scores = true,
            Begin = static game => game.StartFlypack(), Count = static stats => stats.flypackPickups++,
            Taken = MissionType.Jetpack, Seconds = MissionType.JetpackSecond,
        },
        Shoes = new(PropType.supershoes)
        {
            Forced = propTypePickUp.superShoes, Trait = TraitType.SuperShoeProbilityAdd,
            Place = PickUPEntityType.superShoes, Template = GameNode.Pickup_superShoes, Scores = true, InFlight = Flight.PausesWithClock,
            Begin = static game => game.attachment.Add(SuperShoes.Instance), Count = static stats => stats.superShoesPickups++,
            Light = "7CF08A", Sound = "super_shoes_on", Taken = MissionType.SuperSneakers, Seconds = MissionType.SuperSneakersSecond,
        },
        Magnet = new(PropType.coinmagnet)
        {
            Forced = propTypePickUp.magnetBooster, Trait = TraitType.MagnetProbilityAdd,
            Place = PickUPEntityType.magnetBooster, Template = GameNode.Pickup_magnetBooster, Scores = true,
            Begin = static game => game.attachment.Add(CoinMagnet.Instance), Count = static stats => stats.coinMagnetsPickups++,
            Light = "6FD3FF", Sound = "bmx_magnet_on", Taken = MissionType.Magnets, Seconds = MissionType.MagnetSecond,
        },
        Gem = new(PropType.gem) { Forced = propTypePickUp.gem, Place = PickUPEntityType.gem, Template = GameNode.Pickup_gem },
        Chest = new(PropType.chest)
        {
            Forced = propTypePickUp.mysteryBox, Place = PickUPEntityType.Chest, Template = GameNode.Pickup_Chest, Pooled = 1, Scores = true,
        },
        CardBag = new(PropType.cardbag) { Forced = propTypePickUp.cardBag, Place = PickUPEntityType.Cards, Template = GameNode.Pickup_Cards, Pooled = 4 },
        DoubleCoins = new(PropType.doubleCoins)
        {
            Forced = propTypePickUp.doubleCoin, Trait = TraitType.DoubleCoinProbilityAdd,
            Place = PickUPEntityType.doubleCoin, Template = GameNode.Pickup_doubleCoin, InFlight = Flight.Pauses,
            Begin = static game => game.attachment.Add(LarderLane.DoubleCoins.Instance), Count = static stats => stats.doubleCoinsPickups++,
            Light = "FFC93E", Sound = "double_coins_on",
        },
        Helmet = new(PropType.helmet) { InFlight = Flight.PausesWithClock };

    /// <summary>In the order in which a place on the track draws among them.</summary>
    public static readonly PowerUpKind[] OnTrack = [DoubleScore, Jetpack, Shoes, Magnet, Gem, Chest, CardBag, DoubleCoins];

    public PropType Type => type;

    /// <summary>How a place on the track asks for this and nothing else.</summary>
    public propTypePickUp Forced { get; init; }

    /// <summary>The trait of a runner who finds it more often.</summary>
    public TraitType Trait { get; init; }
    public PickUPEntityType Place { get; init; }
    public string Template { get; init; } = "";

    /// <summary>How many are made before the first run.</summary>
    public int Pooled { get; init; } = 2;

    /// <summary>Taking it is worth points.</summary>
    public bool Scores { get; init; }
    public Flight InFlight { get; init; }
    public bool RestsInFlight => InFlight != Flight.GoesOn;

    /// <summary>Gives it to the runner; finds that are no power-ups have pickups of their own.</summary>
    public Action<Game>? Begin { get; init; }
    public Action<GameStats>? Count { get; init; }

    /// <summary>The missions that count how many were taken, and how long they lasted.</summary>
    public MissionType Taken { get; init; }
    public MissionType Seconds { get; init; }

    /// <summary>The light around whoever has it, and what one hears when it begins; none for what looks and sounds in a way of its own.</summary>
    public Color? Light { get; init; }
    public string Sound { get; init; } = "";

    public bool IsPowerUp => Begin != null;

    public static PowerUpKind? Of(PropType type)
    {
        foreach (var kind in OnTrack)
            if (kind.Type == type) return kind;
        return type == PropType.helmet ? Helmet : null;
    }

    public static PowerUpKind? At(PickUPEntityType place)
    {
        foreach (var kind in OnTrack)
            if (kind.Place == place) return kind;
        return null;
    }

    public void Give(Game game)
    {
        Begin!(game);
        Count!(game.stats);
    }
}
