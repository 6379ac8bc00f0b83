namespace LarderLane;

/// <summary>The messages that go with gifts to friends.</summary>
public sealed partial class GlobalData
{
    public List<SendtoFriendLanguage> sendtofriendmsg = [];
    public SendtoFriendLanguage? GetSendtofriendmsg(string language) => sendtofriendmsg.Find(row => row.languageCode == language);
}
