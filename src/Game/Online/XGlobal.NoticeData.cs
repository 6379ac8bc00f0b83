namespace LarderLane;

public partial class XGlobal
{
    /// <summary>Something that all players are told.</summary>
    public sealed class NoticeData
    {
        public string noticeId = "", bigTitle = "", content = "";
        public string date = "", startDate = "", endDate = "";
    }
}
