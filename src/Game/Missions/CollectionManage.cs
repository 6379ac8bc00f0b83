namespace LarderLane;

/// <summary>A campaign as the account service writes it, and the way to the guest among <see cref="Campaigns"/>.</summary>
public sealed class CollectionManage
{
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
            return goods.Count > 0 && Campaigns.LastTime < Time.UtcDate && Campaigns.Elapsed(this) is > 0 and < 1
                && !PlayerInfo.Instance.IsThemeUnlockedForCharacter((CharacterType)who.X, (int)who.Y);
        }
    }

    public Pack? TryRolePack => Campaigns.Guest;
    public bool campaignInfoFromServer => TryRolePack != null;
    public void RequestCollectionInfo(string answer) => Campaigns.Read(answer);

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
