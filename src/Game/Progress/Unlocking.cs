namespace LarderLane;

/// <summary>What all ways to a new character or look end in.</summary>
public static class Unlocking
{
    /// <summary>Gives it to the player for good.</summary>
    public static void Grant(CharacterType character, int skin)
    {
        if (skin == 0)
        {
            LocalDB.UpdateCharacterUnlockedState(character, true);
            return;
        }
        PlayerInfo.Instance.UnlockTheme(character, skin);
        TasksManager.Instance.PlayerDidThis(MissionType.ThemeUnlocked);
        TasksManager.Instance.PlayerDidThis(MissionType.QuilloThemeUnlocked + (int)character);
    }

    /// <summary>A character is a friend, and the same one in other clothes a look.</summary>
    public static void WriteTitle(LanguageLocal title, int skin) =>
        title.ReplaceText(title.languageKey = skin == 0 ? "Menu_Role" : "Unlock_Look", "");

    /// <summary>Shows him to the player, and chooses him for the next run.</summary>
    /// <param name="reason">The key of a few words for whoever comes by himself, and a number in them.</param>
    public static void Celebrate(CharacterType character, int skin, string reason = "", int number = 0) =>
        Celebrate(popup => popup.ShowUnlockCharacter(character, skin, reason, number));

    /// <summary>Shows him the cards that a city gives.</summary>
    public static void Celebrate(BuildCompletReward reward) => Celebrate(popup => popup.ShowCards(reward));

    static void Celebrate(Action<CharacterTipPopup> show) => AfterRun.Do(() =>
    {
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.CharacterTipPopup));
        if (CharacterTipPopup.instance is { } popup) show(popup);
        // whoever has just been bought was greeted by the shop
        if (AudioPlayer.Instance is { } sounds && !sounds.IsPlaying("sfx_ui_character_char_unlock") && !sounds.IsPlaying("sfx_ui_character_costume_unlock"))
            sounds.PlaySound("stinger_character_unlocked", true);
    });
}
