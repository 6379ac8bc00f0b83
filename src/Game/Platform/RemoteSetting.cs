/*
 * Holds the table of remotely controlled values and the answers fetched for them. Each setting is
 * built once by Make, which also lists it in a shared register; Refresh walks that register, asks
 * LumoSdk for each key, and stores the answers that the setting's Copy rule admits. Text and
 * Number then read the stored answer, or the fallback until there is one. Of goes another way: it
 * looks a key up in the operator's own settings, then takes the fallback, and doesn't see fetched
 * answers.
 */
namespace LarderLane;

/// <summary>One value of the remote configuration: its key there, and what the game does without an answer.</summary>
sealed class RemoteSetting(string key, string fallback, RemoteSetting.Copy copied)
{
    /// <summary>Which answers replace the game's own value: every text, only one that isn't empty, none, or every whole number.</summary>
    public enum Copy { Always, IfSet, Never, Number }

    /// <summary>
    /// Keyed by the setting object, not by its key, so the settings that share an empty key keep
    /// separate values.
    /// </summary>
    static Dictionary<RemoteSetting, string> values => field ??= [];
    /// <summary>
    /// Has to stay above the settings: static initialisers run from top to bottom, and Make adds to
    /// this list.
    /// </summary>
    static readonly List<RemoteSetting> all = [];

    public static readonly RemoteSetting
        FreeCard = Make("", "0,5,30", Copy.Never), FreeCoin = Make("", "0,5,30", Copy.Never), FreeGem = Make("", "0,5,30", Copy.Never),
        GameOverDouble = Make("", "0,3,180", Copy.Never),
        GoldPlate = Make("Video_GoldPlate_Enable", "0,5,60"),
        NormalPlate = Make("Video_NormalPlate_Enable", "0,5,60"),
        SaveMe = Make("Video_SaveMe_Enable", "0,2,0"),
        Lottery = Make("Video_GameOver_Lottery_Enable", "-1,4,30"),
        LotteryAgain = Make("Video_GameOver_LotteryAgain_Enable", "-1,4,30"),
        SuperSale = Make("Billing_SuperSale_Enable", "0,4,30"),
        QuilloOffer = Make("Billing_SpecialOffer_QuilloLoin_Enable", "-1,4,30"),
        TamsyOffer = Make("Billing_SpecialOffer_Tamsy_Enable", "-1,4,30"),
        BlackFriday = Make("PublicBilling_BlackFriday_config", "-1,2,300"),
        CloseShopLimit = Make("CloseShopLimit_AB_Enable", "1,30,30", Copy.IfSet),
        CloseShopSale = Make("CloseShopSale_Enable", "0,3,90", Copy.IfSet),
        CloseShopVideo = Make("CloseShop_Video_Enable", "0,3,90", Copy.IfSet),
        SuperSalePopup = Make("SuperSalePopup_Enable", "0,3,20", Copy.IfSet),
        LockScreenAdvert = Make("Show_inter_lock_sceen_config", "1,30", Copy.IfSet),
        BetweenAdvert = Make("Show_inter_between_3_position_config", "1,30", Copy.IfSet),
        GameOverAdvert = Make("Show_inter_endless_game_config", "0,15,15", Copy.IfSet),
        Track = Make("Track_AB_Enable", "Z", Copy.IfSet),
        SubScene = Make("Subscene_AB_Enable", "A", Copy.IfSet),
        FriendRewardsCoins = Make("FriendRewards_Coins", "-1,100"),
        BubbleVideo = Make("BubbleVideo_Enable", "0,5,6"),
        AdTag = Make("ad_tag_config", "1", Copy.Number),
        BubbleVideoGems = Make("BubbleVideo_GemNum", "2", Copy.Number),
        HeadFlyTag = Make("HeadFly_tag_config", "1", Copy.Number),
        CloseShopB2V = Make("CloseShop_B2V_Enable", "6", Copy.Number),
        StartAdvert = Make("Show_inter_start_20s_config", "1", Copy.Number),
        SwitchScreenAdvert = Make("Show_inter_switch_screen_config", "1", Copy.Number);

    /// <summary>
    /// A setting made without it would be missing from the register, and neither Refresh nor Of
    /// would find it.
    /// </summary>
    static RemoteSetting Make(string key, string fallback, Copy copied = Copy.Always)
    {
        var setting = new RemoteSetting(key, fallback, copied);
        all.Add(setting);
        return setting;
    }

    readonly string _default = fallback;
    readonly Copy _copied = copied;

    public string Key { get; } = key;

    /// <summary>What the operator says, or else the game.</summary>
    public static string Of(string key) => GameSettings.Current.remote.GetValueOrDefault(key) ?? all.Find(s => s.Key == key)?._default ?? "";

    /// <summary>
    /// Stored as text even for numbers, so Number parses on each reading and a new value shows at
    /// once.
    /// </summary>
    public string Text { get => values.GetValueOrDefault(this, _default); set => values[this] = value; }

    /// <summary>0 when the text is no number.</summary>
    public int Number { get => Text.AsNumber() ?? 0; set => Text = value.ToString(); }

    /// <summary>Asks for every value once.</summary>
    public static void Refresh()
    {
        foreach (var setting in all)
        {
            // These have an empty key, so there is nothing to ask for, and their fallback stays.
            if (setting._copied == Copy.Never) continue;
            // An answer of 6 is stored as "6", and 0 is stored like any other number. For texts,
            // "is var answer" matches whatever comes and only names it, so the layer is asked once
            // and the Copy rule decides: an empty answer replaces the value under Always and is
            // dropped under IfSet.
            if (setting._copied == Copy.Number) setting.Number = LumoSdk.Instance.GetRemoteConfigInt(setting.Key);
            else if (LumoSdk.Instance.GetRemoteConfigString(setting.Key) is var answer && (answer != "" || setting._copied == Copy.Always))
                setting.Text = answer;
        }
    }
}
