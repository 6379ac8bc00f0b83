namespace LarderLane;

/// <summary>Kinds of tips above everything else.</summary>
public enum TipMode
{
    None, Normal, TutorialHandTip = 10, CDKeyError, UpgradeLevelTip, AchieveCompleteTip, NoSymbolTip, HeadFly_SocreBg,
    HeadFly_Video_Tip, BubbleVideo_Tip, FriendRunTip, GameDataConflictTip, NetError = 2, AskRemove_adTip = 20,
    CloseShopVideoTip, UnlockTip, ClaimReward_facebookreward, LackIngredient, OlderNewVersionReward, VisitorAndYoungPayTip,
    UnlockCharacter, UnlockNewFood, WallWalkNewTip, ClaimReward = 3, LevelInfo, BounsCardBagTip, FoodBasketTip,
    DinnerFoodTip, TaskCompleteTip, ServerCrashed, SaveLocked = 40, Privacy, SaveFails, SaveWorks,
}
