namespace LarderLane;

/// <summary>
/// What the account service offers just now: an event in which things are collected, packs, and a guest to run with. This alone knows
/// what goes on. Everything ends by the server's clock, and then the next is asked for. Without network there is nothing to buy.
/// </summary>
public static class Campaigns
{
    /// <summary>The clocks of the server and of this machine may be a second apart.</summary>
    const float SecondsAfterEnd = 2;

    const string GuestTitle = "TryRole";

    static readonly Stored<string> eventTitle = new("ActivityTitle"), eventKind = new("ActivityCollection"), lastAnswer = new("CampaignKey");
    static readonly Stored<int> limitOne = new("GetLimitOneCollection");
    static readonly Interrupted interrupted = new("ActivityBefore");
    static readonly Stored<DateTime> lastTime = new("Collect_LocalDateTime"), eventEnd = new("ActivityEnd");

    static List<CollectionManage.Pack> All => field ??= [];
    static Action? waiting;

    /// <summary>What the service said last, in its own words.</summary>
    public static string Answer { get; private set; } = "";

    /// <summary>When the answer before it came. A machine whose clock went back since then gets no guests.</summary>
    public static DateTime LastTime { get; private set; }

    /// <summary>The event that runs; its number is that of its <see cref="CollectionKind"/>.</summary>
    public static CollectionManage.Pack? Event => Running(IsEvent);

    /// <summary>
    /// What the event collects, until its end by the last time that the server has told; -1 without one. Who is offline, even since the
    /// start, can still exchange what he has found.
    /// </summary>
    public static int Collects =>
        LocalDB.ServerDay.AddSeconds(LocalDB.ServerTimeToAmericaTime) < eventEnd && int.TryParse(eventKind, out int kind) ? kind : -1;

    /// <summary>A pack by its exact title.</summary>
    public static CollectionManage.Pack? Offer(string title) => Running(pack => pack.title == title);

    /// <summary>Somebody who can be tried; he may be over, or known to this player.</summary>
    public static CollectionManage.Pack? Guest => All.Find(static pack => pack.title.Contains(GuestTitle, StringComparison.Ordinal));

    /// <summary>Nothing goes on, so something may have begun since the last answer.</summary>
    public static bool AreOver => All.TrueForAll(static pack => TimeLeft(pack) <= TimeSpan.Zero);

    static bool IsEvent(CollectionManage.Pack pack) => pack.title.Contains(LocalDB.Activekey, StringComparison.Ordinal);

    /// <summary>When there are two, the later one counts for everybody.</summary>
    static CollectionManage.Pack? Running(Predicate<CollectionManage.Pack> isMeant) =>
        LocalDB.HasNetwork && All.FindLast(isMeant) is { } pack && TimeLeft(pack) > TimeSpan.Zero ? pack : null;

    public static TimeSpan TimeLeft(CollectionManage.Pack pack) => pack.endPackTime - Now;

    /// <summary>How much of its time is over.</summary>
    public static float Elapsed(CollectionManage.Pack pack) =>
        (float)((Now - pack.startPackTime) / (pack.endPackTime - pack.startPackTime));

    /// <summary>The server's universal time.</summary>
    static DateTime Now => LocalDB.getAppStartServiceTime ? LocalDB.GetServerNow().AddSeconds(LocalDB.ServerTimeToAmericaTime) : Time.UtcDate;

    /// <summary>Asks for what goes on, unless nobody could answer.</summary>
    public static void Ask()
    {
        if (LocalDB.HasNetwork && LocalDB.getAppStartServiceTime) Request(static answer =>
        {
            if (answer != "") Read(answer);
        });
    }

    static void Request(Action<string> done) => VornCloud.Instance.RequestCampaignDataAES(XGlobal.instance.GetLocalLang(), done);

    public static void Read(string answer)
    {
        Answer = answer;
        All.Clear();
        if (Json.Parse(answer) is JsonObject { Count: > 0 } campaign && campaign["status"]?.ToString() != "0" && campaign["data"] is JsonArray entries)
            Read(entries);
        MainScreen.instance?.ShowCampaigns();
    }

    static void Read(JsonArray entries)
    {
        foreach (var entry in entries.OfType<JsonObject>())
        {
            try
            {
                var pack = CollectionManage.PackOf(entry);
                if (IsEvent(pack) && (entry["cgid"] == null || pack.cgId < 0 || pack.cgId >= CollectionKind.All.Length))
                    GlobalInit.LogError("Nobody knows what is collected in " + entry.ToJsonString());
                else All.Add(pack);
            }
            catch (Exception fault) when (fault is FormatException or InvalidOperationException or OverflowException or ArgumentException)
            {
                GlobalInit.LogCaught(nameof(Campaigns), fault);
            }
        }
        if (All.FindLast(IsEvent) is { } found) Begin(found);
        else eventEnd.Delete();
        lastAnswer.Value = Answer;
        LastTime = lastTime.Exists ? lastTime : Time.UtcDate.AddDays(-1);
        if (LastTime < Time.UtcDate || LastTime > Time.UtcDate.AddDays(1)) lastTime.Value = Time.UtcDate;
    }

    /// <summary>What was collected in another event is gone, unless that one goes on.</summary>
    static void Begin(CollectionManage.Pack found)
    {
        string kind = found.cgId.ToString();
        if (eventTitle.Exists && (eventTitle != found.title || eventKind != kind))
        {
            var before = interrupted.Exchange(NameOf(eventTitle, eventKind, eventEnd), [.. Items.Select(static item => item.Value)],
                NameOf(found.title, kind, found.endPackTime));
            ClearItems();
            foreach (var (item, number) in Items.Zip(before)) item.Value = number;
        }
        (eventTitle.Value, eventKind.Value, eventEnd.Value) = (found.title, kind, found.endPackTime);
    }

    /// <summary>Other events may bear the same title.</summary>
    static string NameOf(string title, string kind, DateTime end) => $"{title} {kind} {end:s}";

    public static void ClearItems()
    {
        foreach (var item in Items) item.Value = 0;
    }

    /// <summary>All that counts for one event only.</summary>
    static IEnumerable<Stored<int>> Items => [limitOne, .. CollectionKind.All.Select(static (_, kind) => LocalDB.CollectionItems[kind])];

    /// <summary>Something has ended. Whoever noticed it hears when the server has told what comes next; all wait for the same answer.</summary>
    public static void Renew(Action done)
    {
        bool isAsking = waiting != null;
        waiting += done;
        if (!isAsking) DelayInvoke.delayDo(static () => Request(Tell), SecondsAfterEnd, true);

        static void Tell(string answer)
        {
            Read(answer);                               // none means that nothing goes on
            var told = waiting;
            waiting = null;
            told?.Invoke();
        }
    }
}
