namespace LarderLane;

/// <summary>What all players are told this week, on a board.</summary>
public sealed partial class NoticePopup : UIBaseScreen
{
    /// <summary>The days of the notices that the player has seen last.</summary>
    static readonly Stored<string> read = new("NoticesRead");

    LoopList _list = null!;
    List<XGlobal.NoticeData> _notices = [];

    /// <summary>There is something that the player has not seen yet.</summary>
    public static bool HasNews => XGlobal.instance.noticeDataList is [var notice, ..] && read != notice.date;

    public override void Show()
    {
        base.Show();
        Fill();
        XGlobal.instance.RequestNoticeData(Fill);           // the player may have chosen another language meanwhile
    }

    /// <summary>Without an answer the notices stay that hang there.</summary>
    void Fill()
    {
        if (IsDestroyed || XGlobal.instance.noticeDataList is not { Count: > 0 } notices) return;
        _notices = notices;
        read.Value = notices[0].date;
        _list.Count = notices.Count;
        _list.Refill();
        MainScreen.instance?.ShowNews();
    }

    /// <summary>One of them.</summary>
    sealed class Paper : ScrollCellCallBack
    {
        public Text title = null!, content = null!, days = null!;

        public override void ScrollCellIndex(int row)
        {
            if (GetInParents<NoticePopup>()?._notices is not { } notices || row >= notices.Count) return;
            (title.Value, content.Value, days.Value) = (notices[row].bigTitle, notices[row].content, notices[row].date);
        }
    }
}
