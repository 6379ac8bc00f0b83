namespace LarderLane;

/// <summary>The main menu's button of the running event: what is collected in it, and how long it still goes on.</summary>
public sealed class ActiveBtnInMain : Component
{
    /// <summary>So many items, and the icon calls the player to exchange them.</summary>
    const int EnoughToExchange = 20;

    /// <summary>What is collected just now, by the numbers of <see cref="CollectionKind"/>; -1 for nothing.</summary>
    public static int collectionId = -1;
    public static DateTime endActivityTime;

    public Image collectionIcon = null!;
    public CampaignClock activityTimeTxt = null!;
    public Breathes exchangeAni = null!;

    public static bool IsOutActive => collectionId < 0 || endActivityTime <= LocalDB.GetServerNow(Time.UtcDate);

    /// <summary>Appears while an event runs.</summary>
    public void CheckShow()
    {
        var found = Campaigns.Event;
        Object.Active = found != null;
        collectionId = found?.cgId ?? -1;
        activityTimeTxt.Follow(found, RestActivityDate);
        if (found == null) return;
        endActivityTime = found.endPackTime.AddSeconds(-LocalDB.ServerTimeToAmericaTime);
        collectionIcon.Sprite = CollectionKind.All[collectionId].Icon;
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
