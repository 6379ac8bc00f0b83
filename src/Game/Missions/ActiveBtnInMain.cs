namespace LarderLane;

/// <summary>The main menu's button of the running event: what is collected in it, and how long it still goes on.</summary>
public sealed class ActiveBtnInMain : Component
{
    /// <summary>So many items, and the icon calls the player to exchange them.</summary>
    const int EnoughToExchange = 20;

    /// <summary>What is collected just now, by the numbers of <see cref="CollectionKind"/>; -1 for nothing.</summary>
    public static int collectionId => Campaigns.Event?.cgId ?? -1;
    public static DateTime endActivityTime => Campaigns.Event?.endPackTime.AddSeconds(-LocalDB.ServerTimeToAmericaTime) ?? DateTime.UnixEpoch;
    public static bool IsOutActive => Campaigns.Event == null;

    public Image collectionIcon = null!;
    public CampaignClock activityTimeTxt = null!;
    public Breathes exchangeAni = null!;

    /// <summary>Appears while an event runs.</summary>
    public void CheckShow()
    {
        var found = Campaigns.Event;
        Object.Active = found != null;
        activityTimeTxt.Follow(found, RestActivityDate);
        if (found == null) return;
        collectionIcon.Sprite = CollectionKind.All[found.cgId].Icon;
        FreshExchange();
    }

    public void FreshExchange() => exchangeAni.Enabled = LocalDB.CollectionItems[collectionId] >= EnoughToExchange;

    /// <summary>It is over: the rest of the items goes, and perhaps the next event comes.</summary>
    public void RestActivityDate()
    {
        Campaigns.ClearItems();
        Campaigns.Renew(CheckShow);
    }
}
