namespace LarderLane;

public partial class XGlobal
{
    /// <summary>What a friend has sent.</summary>
    public sealed class FriendsGift
    {
        public string giftID = "";
        public List<GoodsData> goods = [];

        /// <summary>The friend's picture; none when he has no address for one.</summary>
        public string? AvatarUrl;
    }
}
