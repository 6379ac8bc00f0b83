using static LarderLane.Widgets;

namespace LarderLane;

static class CoinboxQuick
{
    /// <summary>The player's money for screens without the bar at the top.</summary>
    [Template("Prefabs/DynamicLoad/CoinboxQuick")]
    static SceneObject Make()
    {
        SceneObject coins = Counter("Coins", -96, 0, 194, "coin"), gems = Counter("Gems", 104, 0, 164, "gem"),
            funds = Ui.Stretched("Funds").Holding(coins, gems);
        return Ui.Box("CoinboxQuick", 0, 0, 400, 60).With(new CoinBoxSizer { funds = funds, coins = coins, gems = gems }).Holding(funds);
    }
}
