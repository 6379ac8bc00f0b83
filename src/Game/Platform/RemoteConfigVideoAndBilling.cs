/*
 * Gives each switch a number, partly set by hand and partly counted on from the member before.
 */
namespace LarderLane;

/// <summary>Videos, offers and adverts that the remote configuration can switch and limit.</summary>
public enum RemoteConfigVideoAndBilling
{
    None, Video_FreeCard_Enable, Video_FreeCoin_Enable, Video_FreeGem_Enable, Video_GameOver_Enable,
    Video_GoldPlate_Enable, Video_NormalPlate_Enable, Video_SaveMe_Enable, Video_GameOver_Lottery_Enable,
    Video_GameOver_LotteryAgain_Enable, Billing_SuperSale_Enable, Billing_SpecialOffer_QuilloLoin_Enable,
    /// <summary>
    /// Tamsy's offer counts to 12, so 13 and 15 stay unused and the last member is 22. A member
    /// inserted earlier shifts the numbers after it, up to the next one set by hand.
    /// </summary>
    Billing_SpecialOffer_Tamsy_Enable, Billing_BlackFriday_Enable = 14, CloseShopLimit_AB_Enable = 16,
    CloseShopSale_Enable, CloseShop_Video_Enable, SuperSalePopup_Enable, ADSint_lockscreen, ADSint_bwteen_3_position,
    ADSint_Gameover,
}
