namespace LarderLane;

/// <summary>Writes on the label beside it how long a campaign still goes on, and tells when it is over.</summary>
public sealed class CampaignClock : Component, MsgMediator
{
    CollectionManage.Pack? _campaign;
    Action? _ended;
    Gauge? _passed;
    int _shownHours;

    /// <summary>Without a campaign the label stays as it is. The gauge shows how much of its time has passed.</summary>
    public void Follow(CollectionManage.Pack? campaign, Action ended, Gauge? passed = null) =>
        (_campaign, _ended, _passed, _shownHours) = (campaign, ended, passed, -1);

    protected override void OnEnable() => MsgFacade.registorMediator(this);
    protected override void OnDisable() => MsgFacade.removeMediator(this);

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.LanguageChange) _shownHours = -1;
    }

    protected override void Update()
    {
        if (_campaign == null || !LocalDB.HasNetwork) return;
        var left = Campaigns.TimeLeft(_campaign);
        int hours = (int)left.TotalHours;
        if (left <= TimeSpan.Zero)
        {
            _campaign = null;
            _ended?.Invoke();
        }
        else if (hours != _shownHours)
        {
            _shownHours = hours;
            Get<Text>()!.Value = Measures.DaysAndHours(hours);
            _passed?.Show(Campaigns.Elapsed(_campaign));
        }
    }
}
