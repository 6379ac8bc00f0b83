namespace LarderLane;

/// <summary>
/// The prizes of letters that the player has opened and that have not reached him yet. The service deletes a letter before its prize is
/// granted, so the prize is on disk before the service is asked, and leaves with the same write that brings the goods. Where the answer was
/// lost, or the program stopped before it came, the next look into the mail tells how it went: a letter that is gone has been paid for.
/// </summary>
static class MailPrizes
{
    /// <summary>Letters belong to an account; another one on the same device doesn't see them.</summary>
    public sealed class Prize
    {
        public string user = "", mail = "";
        public GoodsRewardPos source;
        public List<GoodsData> goods = [];
    }

    static readonly Stored<List<Prize>> owed = new("MailPrizes");
    static readonly HashSet<string> asked = [];

    /// <summary>The service has been asked for this letter's prize and has not answered yet.</summary>
    public static bool IsAsked(string mail) => asked.Contains(mail);

    /// <summary>Answers false when an earlier question about the same letter has remained without an answer.</summary>
    public static bool Owe(Prize prize)
    {
        asked.Add(prize.mail);
        var all = owed.Value;
        bool isNew = all.RemoveAll(other => other.mail == prize.mail) == 0;
        owed.Value = [.. all, prize];
        PlayerInfo.Instance.SaveWithStore();
        return isNew;
    }

    /// <summary>False for an answer that comes a second time.</summary>
    public static bool NoteAnswer(string mail) => asked.Remove(mail);

    /// <summary>The player has it, or never will. Lasts with the next write, which the caller owes; false when it was settled before.</summary>
    public static bool Settle(string mail)
    {
        var all = owed.Value;
        if (all.RemoveAll(prize => prize.mail == mail) == 0) return false;
        owed.Value = all;
        return true;
    }

    /// <summary>What has remained without an answer so far.</summary>
    public static List<Prize> UnsettledOf(string user) => owed.Value.FindAll(prize => prize.user == user && !asked.Contains(prize.mail));

    /// <summary>Shows the player those prizes whose letters are gone. In a run nothing may lie over the street, so then they wait.</summary>
    public static void HandOver(List<Prize> prizes, JsonObject letters)
    {
        if (TipManager.instance == null || Game.Instance is { IsInGame.Value: true }) return;
        foreach (var prize in prizes)
            if (!letters.ContainsKey(prize.mail) && !asked.Contains(prize.mail) && Settle(prize.mail))
                TipManager.ShowTip(TipMode.ClaimReward, prize.goods, prize.source, false);        // writes down at once that it keeps them now
    }
}
