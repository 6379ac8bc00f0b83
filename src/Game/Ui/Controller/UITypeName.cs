namespace LarderLane;

/// <summary>Screens and popups. A name is also the template's name and the key in the cache.</summary>
public enum UITypeName
{
    CharacterScreen, DinnerScreen, FrontUI, GameoverUI, IngameUI, ShopPopup, DailyRewardsPopup, PausePopup,
    RecipePopup, SaveMePopup, SettingsPopup, TaskPopup, OpenCardPopup, BgMask, BagPopup, LeaderboardScreen,
    SubscribePopup, AgeScreen, LevelRewardPopup, ReminderVideoPopup, LotteryPopup, SpecialOfferPopup,
    SpecialFridayOfferPopup, LikeUsPopup, SuperSalePopup, MailPopup, LimitOfferPopup, ConnectWithFacebookPopup,
    Settlement, NotEnoughCoinKeyPopup, BasketCountUpPopup, SoreLottry, SuperOfferPopup, DiscountOfferPopup,
    BubbleRed, SprintTip, Compensate, RealNamePopUp, OpenCard, CardTipsPopup, CardOpenScreen, CharacterBufferPopup,
    UnlockNewScreenPopup, BattlePassPopUp, BuyMedalPopUp, NotEnoughMoneyCNPopUp, NotEnoughIngredientPopUp,
    CampaignRolePop, CampaignFoodPop, ActivityScreen, SaveMeShop, MapPopUI, ActivityPopUp, CharacterTipPopup,
    TryPopup,
}
