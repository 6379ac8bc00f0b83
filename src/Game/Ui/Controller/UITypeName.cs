namespace LarderLane;

/// <summary>Screens and popups. A name is also the template's name and the key in the cache.</summary>
public enum UITypeName
{
    CharacterScreen, DinnerScreen, SettingsPopup = 10, TaskPopup, OpenCardPopup, BgMask, BagPopup, LeaderboardScreen,
    SubscribePopup, AgeScreen, LevelRewardPopup, ReminderVideoPopup, FrontUI = 2, LotteryPopup = 20, SpecialOfferPopup,
    SpecialFridayOfferPopup, LikeUsPopup, SuperSalePopup, MailPopup, LimitOfferPopup, ConnectWithFacebookPopup, Settlement,
    NotEnoughCoinKeyPopup, GameoverUI = 3, BasketCountUpPopup = 30, SoreLottry, SuperOfferPopup, DiscountOfferPopup,
    BubbleRed, SprintTip, Compensate, RealNamePopUp, OpenCard, CardTipsPopup, IngameUI = 4, CardOpenScreen = 40,
    CharacterBufferPopup, UnlockNewScreenPopup, BattlePassPopUp, BuyMedalPopUp, NotEnoughMoneyCNPopUp,
    NotEnoughIngredientPopUp, CampaignRolePop, CampaignFoodPop, ActivityScreen, ShopPopup = 5, SaveMeShop = 50, MapPopUI,
    ActivityPopUp, CharacterTipPopup, TryPopup, DailyRewardsPopup = 6, PausePopup, RecipePopup, SaveMePopup,
}
