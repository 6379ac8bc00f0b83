namespace LarderLane.Bots;

/// <summary>What runs bring home.</summary>
public sealed class Finds
{
    float _boxShown;
    (int PowerUps, int Bags, int Gems) _before;

    public float Seconds { get; set; }
    public int Coins { get; set; }
    public int PowerUps { get; set; }
    public int Bags { get; set; }
    public int Gems { get; set; }
    public int Chests { get; set; }

    /// <summary>Boxes that lay there.</summary>
    public int Boxes { get; set; }

    public void BeginRun() => (_before, _boxShown) = (Counters, Game.Instance.inCityTime);

    public void Watch(float seconds)
    {
        Seconds += seconds;
        if (_boxShown == Game.Instance.inCityTime) return;
        _boxShown = Game.Instance.inCityTime;
        Boxes++;
    }

    /// <summary>How many power-ups this run had.</summary>
    public int EndRun()
    {
        var (now, run) = (Counters, Game.Instance.stats);
        int powerUps = now.PowerUps - _before.PowerUps;
        (Coins, Chests, PowerUps) = (Coins + run.coins, Chests + run.chestPickups, PowerUps + powerUps);
        (Bags, Gems) = (Bags + now.Bags - _before.Bags, Gems + now.Gems - _before.Gems);
        return powerUps;
    }

    /// <summary>Some of them go on from one run to the next.</summary>
    static (int PowerUps, int Bags, int Gems) Counters => Game.Instance.stats is var run
        ? (run.flypackPickups + run.superShoesPickups + run.coinMagnetsPickups + run.doubleMultiplierPickups + run.doubleCoinsPickups,
            LocalDB.GetCardBagCount(CardBagType.CardBag1, true), run.saveMeSymbolPickup) : default;

    public string PerMinute(int count) => $"{count / MathF.Max(1, Seconds / 60):0.##}";

    public override string ToString() => $"{PerMinute(Coins)} coins, {PerMinute(PowerUps)} power-ups, {PerMinute(Bags)} bags of cards, {PerMinute(Gems)} gems, "
        + $"{PerMinute(Chests)} chests, {PerMinute(Boxes)} boxes lay there";
}
