namespace LarderLane;

/// <summary>The packs that campaigns offer, as the account service lists them. One good answer holds until the game is closed.</summary>
public sealed class CollectionManage
{
    const string TrialTitle = "TryRole";
    const float SecondsBetweenAnswers = 30;

    static readonly Stored<string> lastAnswer = new("CampaignKey");
    static readonly Stored<DateTime> lastTime = new("Collect_LocalDateTime");

    /// <summary>A machine whose clock went back since then gets no offers.</summary>
    public static DateTime lastLocalTime;

    public static CollectionManage Instance => field ??= new();

    public readonly record struct Good(int type, int id, int number);

    /// <summary>Something that is offered for a while.</summary>
    public sealed record Pack(string title, string version, int cgId, DateTime startPackTime, DateTime endPackTime, List<Good> goods)
    {
        /// <summary>The address of a picture behind it.</summary>
        public string Picture { get; init; } = "";

        /// <summary>The carousel's number of the one who can be tried.</summary>
        public int GetTryRoleId() => goods.Count > 0 ? goods[0].type : 0;

        /// <summary>Whether he can be tried now, and is worth it.</summary>
        public bool CheckTryRole()
        {
            var who = UIModelController.GetCharByIdx(GetTryRoleId());
            var now = Time.UtcDate;
            return Instance.campaignInfoFromServer && goods.Count > 0 && lastLocalTime < now && startPackTime < now && now < endPackTime
                && !PlayerInfo.Instance.IsThemeUnlockedForCharacter((CharacterType)who.X, (int)who.Y);
        }
    }

    public List<Pack> packs = [];
    public bool campaignInfoFromServer;

    double _packTime;
    Pack? _tryRolePack;

    public Pack? TryRolePack => _tryRolePack ??= packs.Find(static pack => pack.title.Contains(TrialTitle, StringComparison.Ordinal));

    public void RequestCollectionInfo(string answer)
    {
        if (campaignInfoFromServer || _packTime > Time.Now) return;
        _packTime = Time.Now + SecondsBetweenAnswers;
        try { Analysis(answer); }
        catch (Exception fault) when (fault is FormatException or InvalidOperationException or OverflowException or ArgumentException)
        {
            GlobalInit.LogCaught(nameof(CollectionManage), fault);
        }
    }

    void Analysis(string answer)
    {
        GlobalInit.LogError("Collection" + answer);
        if (Json.Parse(answer) is not JsonObject campaign || Number(campaign["status"]) == 0 || campaign["data"] is not JsonArray entries) return;
        packs.Clear();
        foreach (var entry in entries) packs.Add(PackOf(entry!.AsObject()));
        lastAnswer.Value = answer;
        campaignInfoFromServer = true;
        lastLocalTime = lastTime.Exists ? lastTime : Time.UtcDate.AddDays(-1);
        if (lastLocalTime < Time.UtcDate) lastTime.Value = Time.UtcDate;
    }

    internal static Pack PackOf(JsonObject entry) =>
        new(entry["title"]?.ToString() ?? "", entry["position"]?.ToString() ?? "", (int)Number(entry["cgid"]),
        DateTime.UnixEpoch.AddMilliseconds(Number(entry["start_time"])), DateTime.UnixEpoch.AddMilliseconds(Number(entry["end_time"])),
        [.. (entry["goods"] as JsonArray ?? []).Select(static good =>
            new Good((int)Number(good!["goods_type"]), (int)Number(good["goods_id"]), (int)Number(good["goods_num"])))])
    {
        Picture = entry["url"]?.ToString() ?? "",
    };

    /// <summary>Numbers come as numbers or as texts.</summary>
    static double Number(JsonNode? value) => value == null ? 0 : double.Parse(value.ToString());
}
