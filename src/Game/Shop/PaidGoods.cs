namespace LarderLane;

/// <summary>
/// What was paid for with real money and has not reached the player yet. It is on disk from the store's yes on, and leaves with the
/// same write that brings the goods. What the program left behind when it was stopped, its next start hands over.
/// </summary>
static class PaidGoods
{
    const char Between = ' ';

    static readonly Stored<string> owed = new("PaidGoods");

    static string[] All => owed.Value.Split(Between, StringSplitOptions.RemoveEmptyEntries);

    public static bool IsOwed(int billingId) => All.Contains(billingId.ToString());

    public static void Owe(int billingId)
    {
        owed.Value = string.Join(Between, [.. All, billingId.ToString()]);
        PlayerInfo.Instance.SaveWithStore();
    }

    /// <summary>The player has it. Lasts with the next write, which the caller owes.</summary>
    public static void Settle(int billingId)
    {
        var rest = All.ToList();
        if (rest.Remove(billingId.ToString())) owed.Value = string.Join(Between, rest);
    }

    /// <summary>Hands over what an earlier session was paid for, so that the player sees it.</summary>
    public static void HandOverRest()
    {
        foreach (string id in All)
        {
            int billingId = int.Parse(id);
            if (MoneyPack.Of(billingId) is { } pack)
            {
                Settle(billingId);                      // the popup writes down at once that it keeps them now
                TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { pack.Goods }, GoodsRewardPos.None, false);
            }
            else XGlobal.HandOver(billingId);
        }
    }
}
