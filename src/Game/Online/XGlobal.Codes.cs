namespace LarderLane;

// Gift codes.
public sealed partial class XGlobal
{
    const float SecondsToVerify = 15;

    /// <summary>Goes with a code until the service has said whether it counts: a code whose answer got lost can be written again.</summary>
    static readonly Stored<string> codeTicket = new("CodeTicket_");

    bool cdKeyRequesting;
    Routine? cdKeyRequestTimeOutCor;

    /// <summary>
    /// Redeems a code. The action runs when there is an answer, or none in time; a second code meanwhile is not sent. A code that is accepted
    /// too late is spent, so its goods come all the same.
    /// </summary>
    public void VerifyCDKey(string code, Action? completed)
    {
        if (cdKeyRequesting)
        {
            GlobalInit.Log("cdkey in requesting, wait");
            return;
        }
        bool isWaiting = false;
        var ticket = codeTicket[code.ToUpperInvariant()];
        if (!ticket.Exists)
        {
            ticket.Value = Guid.NewGuid().ToString("N");
            PlayerInfo.Instance.SaveWithStore();
        }
        string sent = ticket.Value;
        MsgFacade.sendMsg(MsgType.ShowWaitMask);
        VornCloud.Instance.VerifyCDKey(LocalDB.uniqueCloudUid, code, answer =>
        {
            var reply = CloudAnswer.Read(answer);
            var gifts = reply is { Status: CloudAnswer.CodeAccepted, Data: var data } ? GoodsIn(data) : null;
            bool isFirst = ticket == sent;                      // two tries with one ticket may both be answered
            if (reply is { Status: not CloudAnswer.Down }) ticket.Delete();
            if (gifts != null && isFirst)
            {
                TipManager.ShowTip(TipMode.Normal, LanguageLocal.TextOf("Verify Success"));
                if (gifts.Count > 0) Give(gifts);
            }
            End(gifts != null, "request cdkey callback success");
        }, sent);
        cdKeyRequestTimeOutCor?.Stop();
        cdKeyRequestTimeOutCor = StartRoutine(DelayInvoke.start(() => End(false, "request cdkey timeout 15s"), SecondsToVerify));
        // Only now: where the service is known to be down the answer has come already, and the wait runs its course.
        cdKeyRequesting = isWaiting = true;

        // a late one may meet the player in a run, where nothing shall lie over the street
        void Give(List<GoodsData> gifts)
        {
            if (Game.Instance is { IsInGame.Value: true, isPaused: false }) ClaimGoodsReward(gifts, GoodsRewardPos.CDK);
            else TipManager.ShowTip(TipMode.ClaimReward, gifts, GoodsRewardPos.CDK, false);
        }

        void End(bool isAccepted, string how)
        {
            if (!isWaiting) return;
            isWaiting = false;
            if (!isAccepted) TipManager.ShowTip(TipMode.CDKeyError);
            ResetCDKeyRequestState(completed);
            GlobalInit.Log(how);
        }
    }

    public void ResetCDKeyRequestState(Action? completed)
    {
        cdKeyRequesting = false;
        cdKeyRequestTimeOutCor?.Stop();
        completed?.Invoke();
        MsgFacade.sendMsg(MsgType.HideWaitMask);
    }
}
