/*
 * Holds clip names as enum members, so that a member's text can serve as the name XAudioPlayer
 * looks up; a member renamed without its clip would play nothing.
 */
namespace LarderLane;

public partial class XGlobal
{
    /// <summary>Interface sounds; a member's name is the name of its clip.</summary>
    public enum GameSound
    {
        sfx_ui_cross, sfx_ui_buildingup, sfx_ui_coins, sfx_ui_gems, sfx_ui_ding, sfx_ui_food, sfx_ui_zhuanpan,
        sfx_ui_expfly_get, sfx_ui_cook_meal, sfx_ui_coinfly_get, sfx_ui_gemfly_get, sfx_ui_cook_eat, sfx_ui_cook_feed,
        sfx_ui_cook_levelup, sfx_ui_cook_pagedown, sfx_ui_cardPack_show, sfx_ui_carditem_show, sfx_ui_character_char_unlock,
        sfx_ui_character_costume_unlock, sfx_ui_character_prop_levelup, sfx_ui_character_prop_levelmax,
    }
}
