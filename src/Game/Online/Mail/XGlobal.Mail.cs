namespace LarderLane;

// The player's letters, as they were last received.
public sealed partial class XGlobal
{
    public List<MailData> mailDataList = [];

    /// <summary>The latest look for letters has told what there is, even if that was nothing.</summary>
    public bool HasMailAnswer { get; private set; }

    public bool CheckHasUnreadMail() => mailDataList.Exists(static mail => !mail.hasRead);

    /// <summary>Looks for letters. Each request fills a list of its own, so an overtaken answer adds nothing to the newer one.</summary>
    public void RequestMailData(Action? completed = null)
    {
        var list = mailDataList = [];
        HasMailAnswer = false;
        string user = LocalDB.uniqueCloudUid;
        var unsettled = MailPrizes.UnsettledOf(user);
        VornCloud.Instance.RequestMultiLangMail(user, GetLocalLang(), answer =>
        {
            var box = CloudAnswer.DataOf(answer);
            try
            {
                if (box is JsonObject or JsonArray) MailPrizes.HandOver(unsettled, box as JsonObject ?? []);
                foreach (var (id, letter) in box as JsonObject ?? [])
                {
                    if (id == "") continue;
                    if (letter is not JsonObject from) throw new FormatException("no letter");
                    var mail = MailData.Read(id, from);
                    if (mail.mailFrom.StartsWith("Event_", StringComparison.Ordinal) && from["emails"] is JsonObject) mail.updateReadState(false);
                    else if (from.ContainsKey("goods")) list.Add(mail);
                }
            }
            catch (FormatException fault)
            {
                GlobalInit.LogError($"XGlobal, requestMailData, parse mail data error: \n{fault.Message}{fault.StackTrace}");
            }
            if (list == mailDataList) HasMailAnswer = box != null;
            completed?.Invoke();
            MsgFacade.sendMsg(MsgType.RequestMailDataCallBack);
        });
    }
}
