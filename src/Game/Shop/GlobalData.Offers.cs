namespace LarderLane;

/// <summary>What gift packs hold, by the player's level.</summary>
public sealed partial class GlobalData
{
    public List<Card> BuyGifts1_Level3_8Data = [], BuyGifts1_Level9_Data = [];
    public List<Card> BuyGifts2_Level5_9Data = [], BuyGifts2_Level10_15Data = [], BuyGifts2_Level16_Data = [];
    public List<Card> BuyGiftsNovice_Data = [], BuyGiftsLeading_Data = [];
}
