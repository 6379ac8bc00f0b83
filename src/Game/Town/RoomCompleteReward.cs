/*
 * Plain settings for one reward, kept in RoomPrice.RoomRewards; unset, it gives 10 of
 * CardType.Coin.
 */
namespace LarderLane;

public sealed class RoomCompleteReward
{
    public CardType roomRewardType = CardType.Coin;
    public SymbolType symbolType = SymbolType.Q_Tovin;
    public int rate = 5;
    public int roomRewardNum = 10;
}
