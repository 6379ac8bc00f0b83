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
    public Text activityTimeTxt = null!;
    public Breathes exchangeAni = null!;

    CollectionManage.Pack? _event;
    int _shownHours;

    public static bool IsOutActive => collectionId < 0 || endActivityTime <= LocalDB.GetServerNow(Time.UtcDate);

    /// <summary>Appears while an event runs.</summary>
    public void CheckShow()
    {
        _event = Campaigns.Event;
        Object.Active = _event != null;
        collectionId = _event?.cgId ?? -1;
        if (_event == null) return;
        endActivityTime = _event.endPackTime.AddSeconds(-LocalDB.ServerTimeToAmericaTime);
        collectionIcon.Sprite = CollectionKind.All[collectionId].Icon;
        _shownHours = -1;
        FreshExchange();
    }

    public void FreshExchange() => exchangeAni.Enabled = LocalDB.CollectionItems[collectionId] >= EnoughToExchange;

    protected override void Update()
    {
        if (_event == null || !Campaigns.IsOnline) return;
        var left = Campaigns.TimeLeft(_event);
        if (left <= TimeSpan.Zero) RestActivityDate();
        else if ((int)left.TotalHours != _shownHours)
        {
            _shownHours = (int)left.TotalHours;
            activityTimeTxt.Value = Campaigns.Write(left);
        }
    }

    /// <summary>It is over: the rest of the items goes, and perhaps the next event comes.</summary>
    public void RestActivityDate()
    {
        _event = null;
        Campaigns.ClearItems();
        Campaigns.Renew(CheckShow);
    }
}
