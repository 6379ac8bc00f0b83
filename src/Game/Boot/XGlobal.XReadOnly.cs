/*
 * Collects constants for the store, adverts, limits, rankings and texts, which can be read without
 * creating the hub. The compiler copies a const into the code that uses it, so other assemblies
 * must be rebuilt after a change. HOME_AD_MIN_PAUSE_TIME is a plain static field instead and can
 * be altered while the program runs. The store's numbers have gaps, 12 being followed by 14, so
 * they can't be walked as a range.
 */
namespace LarderLane;

public sealed partial class XGlobal
{
    /// <summary>Numbers and names that many subsystems share.</summary>
    public static class XReadOnly
    {
        // what the store sells
        public const int
            BuyGem40 = 1, BuyGem105 = 2, BuyGem220 = 3, BuyGem480 = 4, BuyGem1300 = 5, BuyGem3000 = 6,
            BuyCoin8000 = 7, BuyCoin21000 = 8, BuyCoin44000 = 9, BuyCoin96000 = 10, BuyCoin260000 = 11, BuyCoin600000 = 12,
            BuyNewYearChar = 14, BuyGifts1 = 15, BuyGifts2 = 16, BuyGifts3 = 17, BuyGiftsLimit1 = 18, BuyGiftsLimit2 = 19,
            BuyNewTamsyChar = 20, BuyBalckFriday = 21, BuyGifts2_level5_9 = 25, BuyGifts2_level10_15 = 26, BuyGifts2_level16_ = 27,
            BuyGiftsLimit_Novice = 28, BuyGiftsLimit_Leading = 29, BuyGifts1_level3_8 = 31, BuyGifts1_level9_ = 32,
            CampaignRole = 35, CampaignFood = 36, BuyBuildFood = 37, BuyCard1 = 133, BuyCard10 = 144;

        // seconds between free videos
        public const int FREE_COIN_AD_INTERVAL = 180, FREE_GEM_AD_INTERVAL = 180, FREE_CARD_AD_INTERVAL = 180, FULL_AD_INTERVAL = 120;

        public const int MAX_FREE_COIN_COUNT = 99999, MAX_FREE_REPAIR_COUNT = 99999, FREE_COINS_NUM = 500, FREE_GEMS_NUM = 2,
            FACEBOOK_FOLLOW_US_REWARD_COIN = 500;

        public const int PLAYER_MAX_LEVEL = 150, PLAYER_EXP_RATE = 1, MAX_SCORE_MULTI = 150, CHARACTER_PROP_MAX_LEVEL = 10,
            QUILLO_NEW_YEAR_THEME_IDX = 7, GEM_COOK_TIMES_IN_DAY = 20;
        /// <summary>
        /// Floats although whole, so a division keeps its fraction: half of 1 is 0.5, where the
        /// integers above would give 0.
        /// </summary>
        public const float SCORE_BOOSTER_BASE_NUM = 1, COIN_BOOSTER_BASE_NUM = 1;

        public const int LEADERBOARD_LIST_COUNT = 100, HIGH_SCORE_RANK_LIST_COUNT = 1000, MAX_RANK_COMMIT_COUNT = 5000,
            SYNC_SERVER_DELAY_TIME = 5, CDKEY_SUCCESS = 200;
        public const string NORMAL_GLOBAL_RANK_TAG = "1", VIP_GLOBAL_RANK_TAG = "2", DEFAULT_PLAYER_NAME = "NoneVorn",
            EVENT_REWARD_MAIL_TITLE_PRE = "Event_";

        public const string CARD_STACK_POOL_NAME = "OCardStack", CARD_ITEM_POOL_NAME = "OCard";
        /// <summary>
        /// Aliases of the constants in Tags, so a tag is spelled out and changed there.
        /// </summary>
        public const string TAG_HIT_SMALL_CAR = Tags.HitSmallCar, TAG_HIT_MOVING_SMALL_CAR = Tags.HitMovingSmallCar;

        public const string CodeText_FRIENDPUSH_TITLE = "CodeText_FriendPush_Title", CodeText_FRIENDPUSH_CONTENT = "CodeText_FriendPush_Content";
        /// <summary>
        /// These are not interpolated strings: {title} and {num} stay in the text as they are, and
        /// whoever shows it has to replace them.
        /// </summary>
        public const string ACHIEVE_COMPLETE_TIP = "{title} Achievement Complete!", TASK_COMPLETE_TIP = "{title} Task Complete!",
            ALL_EVENT_DAY_REWARD_RECEIVED = "All the rewards will be reset tomorrow.", EVENT_DAY_REWARD_TIP_RECEIVE = "Tap icon to cliam rewards.",
            EVENT_DAY_GAME_NOT_ENOUGH = "Cliam rewards after participating in race {num} times.";

        /// <summary>Milliseconds away from the game after which a returning player could see an advert.</summary>
        public static int HOME_AD_MIN_PAUSE_TIME = 60000;
    }
}
