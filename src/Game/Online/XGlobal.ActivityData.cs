namespace LarderLane;

public partial class XGlobal
{
    /// <summary>Something that the shop offers for a while.</summary>
    public sealed class ActivityData
    {
        public string activityId = "", title = "", position = "";

        /// <summary>What the store calls it.</summary>
        public string billingId = "";

        public string imgUrl = "";
        public List<GoodsData> goodsList = [];
        public string date = "", startDate = "", endDate = "";
    }
}
