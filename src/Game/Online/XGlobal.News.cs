namespace LarderLane;

// What the service tells everybody, in the player's language.
public sealed partial class XGlobal
{
    public List<NoticeData> noticeDataList = [];
    public List<ActivityData> activityDataList = [];

    public void RequestNoticeData(Action? completed) => ReadNews(VornCloud.Instance.RequestNotice, noticeDataList = [], Read, "Notice", completed);

    public void RequestActivityData(Action? completed) =>
        ReadNews(VornCloud.Instance.RequestMultiLangActivity, activityDataList = [], Read, "Activity", completed);

    public ActivityData? GetActivityDataByBillingId(int billingId) =>
        activityDataList.Find(activity => activity.billingId.AsNumber() == billingId);

    /// <summary>
    /// Fills <paramref name="list"/>, which is a new one for each request: where two overlap, the answer to the older one is forgotten.
    /// </summary>
    void ReadNews<T>(Action<string, int, Action<string>?> ask, List<T> list, Action<T, string, JsonObject> read, string kind, Action? completed)
        where T : new()
    {
        ask(LocalDB.uniqueCloudUid, GetLocalLang(), answer =>
        {
            try
            {
                if (CloudAnswer.DataOf(answer) is JsonObject news)
                    foreach (var (id, item) in news)
                    {
                        if (id == "") continue;
                        list.Add(new());
                        read(list[^1], id, item!.AsObject());
                    }
            }
            catch (Exception fault) when (fault is InvalidOperationException or NullReferenceException or KeyNotFoundException)
            {
                string lower = kind.ToLowerInvariant();
                GlobalInit.LogError($"XGlobal, request{kind}Data, parse {lower} data error: \n\n{fault.Message}{fault.StackTrace}");
            }
            completed?.Invoke();
        });
    }

    static void Read(NoticeData notice, string id, JsonObject from)
    {
        notice.noticeId = id;
        notice.bigTitle = Text(from, "big_title");
        notice.content = Text(from, "content");
        notice.date = Text(from, "saedate");
        (notice.startDate, notice.endDate) = DaysOf(notice.date) is { } days ? (days.First + " 00:00", days.Last + " 23:59") : ("", "");
    }

    static void Read(ActivityData activity, string id, JsonObject from)
    {
        activity.activityId = id;
        activity.title = Text(from, "atitle");
        activity.position = Text(from, "position");
        activity.billingId = Text(from, "cgid");
        activity.imgUrl = Text(from, "imgurl");
        activity.date = Text(from, "saedate");
        (activity.startDate, activity.endDate) = DaysOf(activity.date) ?? ("", "");
        activity.goodsList = GoodsIn(from["goods"] ?? throw new KeyNotFoundException("goods"));
    }

    static string Text(JsonObject from, string name) => from[name]?.ToString() ?? throw new KeyNotFoundException(name);

    static (string First, string Last)? DaysOf(string period) =>
        period.Split('-', StringSplitOptions.TrimEntries) is [var first, var last, ..] ? (first, last) : null;
}
