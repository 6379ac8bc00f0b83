namespace LarderLane;

/// <summary>A reward of the battle pass: its number among all that a pass can give, and how much of it.</summary>
public readonly record struct BattlePassReward(int Id, int Amount)
{
    /// <summary>Campaigns know more goods by their numbers than the pass does.</summary>
    const int Last = 33;

    public bool IsKnown => Id is > 0 and <= Last;
    public GoodsData Goods => GlobalData.Instance.GetGoodsDataById(Id, Amount);
}
