namespace LarderLane;

// Gifts from friends.
public sealed partial class XGlobal
{
    /// <summary>The latest gift from a friend.</summary>
    public FriendsGift? friendsgift;

    /// <summary>Reads the gift in a notification, which replaces the one before. Its goods are a list, or a text that holds one.</summary>
    public void requestReturnGift(string notification)
    {
        try
        {
            if (Json.Parse(notification) is not JsonObject message || message["mID"] is not { } id) return;
            friendsgift = new() { giftID = id.ToString() };
            string? picture = message["avatarUrl"]?.ToString();
            if (picture?.StartsWith("http", StringComparison.Ordinal) == true) friendsgift.AvatarUrl = picture;         // never a file of ours
            var goods = message["goods"];
            friendsgift.goods = GoodsIn(goods is JsonValue text ? Json.Parse(text.ToString()) : goods);
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            GlobalInit.LogError($"{fault.StackTrace}\n{fault.Message}\nrequestReturnGift");
        }
    }
}
