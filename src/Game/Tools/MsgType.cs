/*
 * Names the kinds of message that senders pass to MsgFacade and receivers tell apart in handleMsg.
 */
namespace LarderLane;

/// <summary>Messages of the bus.</summary>
public enum MsgType
{
    /// <summary>
    /// Members without a number follow the one before, and the runs fill 0 to 34 without a gap. A
    /// new member needs a number from 35 up: placed after GetFreeMoneySuccess (9) without one, it
    /// would equal DinnerEatStart (10).
    /// </summary>
    None, UpdateNums, DinnerEatStart = 10, DinnerEatSuccess, DinnerEatFailed, DinnerOrdered, DinnerMissionMakeFood,
    DinnerMissionGoldMakeFood, DinnerNeedEatingTip, DinnerTutorialMissionMakeFood, UpdateNewMissionRewardTip,
    DinnerCookFinished, UpdateIngredientNums = 2, RequestMailDataCallBack = 20, FriendReward, GameDataDownloadSuccess,
    RemoveADInSuperSale, PayCancel, Inshopbyself, DoubleCoinStart, DoubleCoinEnd, supersaleinshop, supersalebyself,
    PaySuccess = 3, CharUpgradeComplete = 30, characterCardClick, characterCardInfoClick, LanguageChange, SaveMePaySuccess,
    PayFailed = 4, ShowWaitMask, HideWaitMask, OnBack, FacebookLoginResult, GetFreeMoneySuccess,
}
