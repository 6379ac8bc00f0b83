namespace LarderLane;

// Gift codes.
public sealed partial class XGlobal
{
    const float SecondsToVerify = 15;

    bool cdKeyRequesting;
    Routine? cdKeyRequestTimeOutCor;

    /// <summary>Redeems a code. The action runs when there is an answer, or none in time; a second code meanwhile is not sent.</summary>
    public void VerifyCDKey(string code, Action? completed)
    {
        if (cdKeyRequesting)
        {
            GlobalInit.Log("cdkey in requesting, wait");
            return;
        }
        cdKeyRequesting = true;                                 // before asking: without a service the answer comes at once
        MsgFacade.sendMsg(MsgType.ShowWaitMask);
        cdKeyRequestTimeOutCor = StartRoutine(DelayInvoke.start(() => End(null), SecondsToVerify));
        VornCloud.Instance.VerifyCDKey(LocalDB.uniqueCloudUid, code, End);

        void End(string? answer)
        {
            if (!cdKeyRequesting) return;
            ResetCDKeyRequestState(completed);
            if (GiftsIn(answer) is not { } gifts)
            {
                TipManager.ShowTip(TipMode.CDKeyError);
                return;
            }
            TipManager.ShowTip(TipMode.Normal, LanguageLocal.TextOf("Verify Success"));
            if (gifts.Count > 0) TipManager.ShowTip(TipMode.ClaimReward, gifts, GoodsRewardPos.CDK, false);
        }
    }

    public void ResetCDKeyRequestState(Action? completed)
    {
        cdKeyRequesting = false;
        cdKeyRequestTimeOutCor?.Stop();
        completed?.Invoke();
        MsgFacade.sendMsg(MsgType.HideWaitMask);
    }

    /// <summary>What the service gives for a code; none when it refuses it.</summary>
    static List<GoodsData>? GiftsIn(string? answer)
    {
        const int accepted = 200;
        try
        {
            if (string.IsNullOrEmpty(answer) || Json.Parse(answer) is not JsonObject data || data["status"]?.ToString() != $"{accepted}") return null;
            return data["data"] is not JsonArray rows ? [] :
                [.. rows.OfType<JsonObject>()
                    .Select(static row =>
                        new GoodsData(GetGoodsTypeByName(row["goods_type"]?.ToString() ?? ""), GetGoodsIdByIdx(Number(row, "goods_id")),
                            Number(row, "goods_num")))];
        }
        catch (JsonException) { return null; }

        static int Number(JsonObject row, string field) => int.TryParse(row[field]?.ToString(), out int number) ? number : 0;
    }
}
