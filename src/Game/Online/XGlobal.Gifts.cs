namespace LarderLane;

// Gifts from friends.
public sealed partial class XGlobal
{
    /// <summary>The latest gift from a friend.</summary>
    public FriendsGift? friendsgift;

    /// <summary>Reads the gift in a notification, which replaces the one before. Its goods are a list, or a text that holds one.</summary>
    public void requestReturnGift(string notification)
    {
        if (Json.Parse(notification) is not JsonObject message || message["mID"] is not { } id) return;
        friendsgift = new() { giftID = id.ToString() };
        string? picture = message["avatarUrl"]?.ToString();
        if (picture?.StartsWith("http", StringComparison.Ordinal) == true) friendsgift.AvatarUrl = picture;             // never a file of ours
        var goods = message["goods"] is JsonValue text ? Json.Parse(text.ToString()) : message["goods"];
        friendsgift.goods = GoodsIn(goods);
        if (goods == null && message["goods"] != null) GlobalInit.LogError("requestReturnGift: nobody can read the goods of gift " + id);
    }
}
