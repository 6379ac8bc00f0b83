namespace LarderLane;

/// <summary>Gems or coins that the store sells. Each has the billing id of its place in <see cref="All"/>, counted from 1.</summary>
public sealed record MoneyPack(int BillingId, fly_type Money, int Amount)
{
    public static readonly MoneyPack[] All =
    [
        new(1, fly_type.Gem, 40), new(2, fly_type.Gem, 105), new(3, fly_type.Gem, 220),
        new(4, fly_type.Gem, 480), new(5, fly_type.Gem, 1300), new(6, fly_type.Gem, 3000),
        new(7, fly_type.Coin, 8000), new(8, fly_type.Coin, 21000), new(9, fly_type.Coin, 44000),
        new(10, fly_type.Coin, 96000), new(11, fly_type.Coin, 260000), new(12, fly_type.Coin, 600000),
    ];

    public static MoneyPack? Of(int billingId) => billingId >= 1 && billingId <= All.Length ? All[billingId - 1] : null;

    /// <summary>A heap that grows with the amount.</summary>
    public Sprite? Icon => Icons.Get((Money == fly_type.Gem ? "Gems" : "Coins") + ((BillingId - 1) % 6 + 1));

    public GoodsData Goods => new(GoodsType.Money, Money == fly_type.Gem ? GoodsId.Gem : GoodsId.Coin, Amount);

    /// <summary>Puts it into the player's purse.</summary>
    public void Grant()
    {
        var player = PlayerInfo.Instance;
        if (Money == fly_type.Gem) player.amountOfKeys += Amount;
        else player.amountOfCoins += Amount;
        PaidGoods.Settle(BillingId);
        player.Save();
        NexoCloud.Instance.Statistics(Money == fly_type.Gem ? "GemGet_buy" : "CoinGet_buy", Amount);
    }
}
