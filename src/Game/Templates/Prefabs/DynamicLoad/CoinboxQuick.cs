namespace LarderLane;

static partial class Templates
{
    /// <summary>The player's money for screens without the bar at the top.</summary>
    [Template("Prefabs/DynamicLoad/CoinboxQuick")]
    static SceneObject MakeCoinboxQuick()
    {
        SceneObject coins = Widgets.Counter("Coins", -96, 0, 194, "coin"), gems = Widgets.Counter("Gems", 104, 0, 164, "gem"),
            funds = Engine.Ui.Stretched("Funds").Holding(coins, gems);
        return Engine.Ui.Box("CoinboxQuick", 0, 0, 400, 60).With(new CoinBoxSizer { funds = funds, coins = coins, gems = gems }).Holding(funds);
    }
}
