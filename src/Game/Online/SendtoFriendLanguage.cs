namespace LarderLane;

/// <summary>The message that goes with a gift to a friend.</summary>
public sealed class SendtoFriendLanguage
{
    public string languageCode = "", title = "", content = "";
}
