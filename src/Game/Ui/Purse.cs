namespace LarderLane;

/// <summary>
/// What the counters show: the player's money without what still flies there. It is his, and stored, from the moment it is given; only the
/// number waits.
/// </summary>
public static class Purse
{
    static int[] onTheWay => field ??= new int[(int)GoodsId.LastNone + 1];

    public static int Coins => Arrived(GoodsId.Coin, PlayerInfo.Instance.amountOfCoins);
    public static int Gems => Arrived(GoodsId.Gem, PlayerInfo.Instance.amountOfKeys);
    public static int BuildIngredients => Arrived(GoodsId.BuildIngredient, LocalDB.GetBuildIngredientCount());

    static int Arrived(GoodsId id, int held) => Math.Max(0, held - onTheWay[(int)id]);

    /// <summary>Call it in the frame in which the goods are given.</summary>
    /// <returns>To be called when they have landed: the counters count. More calls change nothing.</returns>
    public static Action Await(params List<GoodsData> goods)
    {
        foreach (var line in goods) onTheWay[(int)line.goodsId] += line.goodsNum;
        return () =>
        {
            foreach (var line in goods) onTheWay[(int)line.goodsId] -= line.goodsNum;
            goods = [];
            UIScreenController.Instance?.RefreshTopUICoinGemNum();
            MsgFacade.sendMsg(MsgType.UpdateNums);
        };
    }
}
