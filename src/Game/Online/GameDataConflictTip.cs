/*
 * Puts the account service's record and this device's record side by side and carries the player's
 * choice to GameCloudDataManager. Appear receives both records and Show fills the comparison page;
 * from there a side is selected, confirmed on a page of its own, taken over, and its outcome
 * acknowledged in SucessorFailureConfirm, which closes the tip. Turn leaves just one of the five
 * pages active, and that active page is the only memory of how far the player has come: OnBack and
 * SucessorFailureConfirm read it.
 */
using Record = System.Collections.Generic.Dictionary<string, string>;

namespace LarderLane;

/// <summary>Lets the player choose between the progress on this computer and that of the cloud.</summary>
public sealed class GameDataConflictTip : Tip
{
    /// <summary>The chosen progress is being taken over.</summary>
    public static bool isUpdatagamedata;

    /// <summary>
    /// Set by the two OnSelect methods and read at the very end, to tell which of the two levels
    /// was the chosen one.
    /// </summary>
    public bool isuse_online;
    /// <summary>
    /// Filled by Show before anything can be chosen; they serve both the comparison and the
    /// decision whether to announce a level.
    /// </summary>
    public int online_level, local_level;

    public Text device_level = null!, device_score = null!, device_coin = null!, device_gem = null!, device_charnum = null!,
        device_lastplaytime = null!;
    public Text cloud_level = null!, cloud_score = null!, cloud_coin = null!, cloud_gem = null!, cloud_charnum = null!, cloud_lastplaytime = null!;

    /// <summary>The comparison, a question for each side, and how it went.</summary>
    public SceneObject Save_Files = null!, Device_save = null!, Cloud_save = null!, save_success = null!, save_failed = null!;

    public override bool GoesWithTap => false;
    public override bool TakesFocus => true;

    /// <summary>It can't be left without an answer: the next upload would only ask again.</summary>
    public override void OnBack()
    {
        // A question goes back to the comparison. On the comparison itself and on the two result
        // pages nothing happens.
        if (Device_save.Active) Cancel_Device();
        else if (Cloud_save.Active) Cancel_Cloud();
    }

    public override void Appear(TipContent content)
    {
        // The order must match GameCloudDataManager.AskPlayer, which passes the service's record
        // first. A null on either side doesn't match the pattern, so Show isn't called.
        if (content is { First: Record cloud, Second: Record device }) Show(cloud, device);
    }

    public void Show(Record serverData, Record localData)
    {
        Object.Active = true;
        InitUI();
        // The records are text, so a missing key, a value that isn't a number and one that is too
        // large each throw a different exception. All three end in the same way: the fault is
        // logged and the tip closed before a choice can be made on half a comparison.
        try
        {
            online_level = LevelIn(serverData);
            local_level = LevelIn(localData);
            Fill(ShowDeviceData, local_level, localData);
            Fill(ShowCloudData, online_level, serverData);
        }
        catch (Exception fault) when (fault is KeyNotFoundException or FormatException or OverflowException)
        {
            GlobalInit.LogError($":::Get Game Data  ERROR:::\n:::msg:::{fault.Message}\n:::StackTrace:::{fault.StackTrace}");
            TipManager.CloseTip(mode);                  // nothing was chosen, so no level is announced
        }
    }

    /// <summary>
    /// Both sides pass through here, so they are formatted alike. The values are all worked out
    /// before show is called; if one of them throws, none of that side's texts has been touched.
    /// </summary>
    static void Fill(Action<string, string, string, string, string, string> show, int level, Record from) =>
        show(string.Format(LanguageLocal.TextOf("Save_Level"), level), Amount("HighestScore", from), Amount("Coin", from), Amount("Gem", from), CharactersIn(from), from["LastPlaytime"]);

    static string Amount(string key, Record record) => Text.Write(long.Parse(record[key]));

    public void InitUI()
    {
        // A run that is still going is ended before the comparison appears, as the choice may
        // replace the progress it is played on.
        if (Game.Instance is { IsInGame.Value: true } game) game.ExceptionGoGameOver();
        Turn(Save_Files);
    }

    void Turn(SceneObject page)
    {
        foreach (var other in (ReadOnlySpan<SceneObject>)[Save_Files, Device_save, Cloud_save, save_success, save_failed])
            other.Active = other == page;
    }

    /// <summary>
    /// One less than CalcLevelByExp answers: if that gives 13, both the comparison and the later
    /// announcement say 12. Exp has to fit an int, unlike the amounts, which are read as long.
    /// </summary>
    static int LevelIn(Record record) => XGlobal.instance.CalcLevelByExp(int.Parse(record["Exp"])) - 1;

    static string CharactersIn(Record record)
    {
        int owned = 0, all = 0;
        // None ends the loop and isn't counted. The record needs a CharacterUnlock key for each
        // character before it, since a missing one throws and makes Show close the tip.
        for (var character = CharacterType.Quillo; character < CharacterType.None; character++)
        {
            owned += GetCharNum(record, $"CharacterUnlock_{(int)character}");
            all += GlobalData.Instance.GetCharacterThemeDataCount(character);
        }
        return $"{owned}/{all}";
    }

    /// <summary>
    /// Only the exact text "1" counts as owned; any other value gives 0, but a missing key throws.
    /// </summary>
    public static int GetCharNum(Record record, string key) => record[key] == "1" ? 1 : 0;

    /// <summary>
    /// Six strings in a row: the compiler won't notice if two are swapped, so the order here, in
    /// ShowCloudData and in Fill has to change together.
    /// </summary>
    public void ShowDeviceData(string level, string score, string coin, string gem, string charnum, string lastplaytime) =>
        (device_level.Value, device_score.Value, device_coin.Value, device_gem.Value, device_charnum.Value, device_lastplaytime.Value) =
            (level, score, coin, gem, charnum, lastplaytime);

    public void ShowCloudData(string level, string score, string coin, string gem, string charnum, string lastplaytime) =>
        (cloud_level.Value, cloud_score.Value, cloud_coin.Value, cloud_gem.Value, cloud_charnum.Value, cloud_lastplaytime.Value) =
            (level, score, coin, gem, charnum, lastplaytime);

    // ---- buttons

    public void Select_Device() => Turn(Device_save);
    public void Cancel_Device() => Turn(Save_Files);
    public void Select_Cloud() => Turn(Cloud_save);
    public void Cancel_Cloud() => Turn(Save_Files);

    public void OnSelectLocalData()
    {
        (isuse_online, isUpdatagamedata) = (false, true);
        // This ends in a forced upload. An unforced one would compare the versions again and could
        // bring up the same question. It returns no result, so the success page follows directly.
        GameCloudDataManager.Instance.ResolveConflictSelectLocalData();
        ShowWarning(true);
    }

    public void OnSelectServerData()
    {
        (isuse_online, isUpdatagamedata) = (true, true);
        // False comes back when the service's record could not be applied, and then the failure
        // page is shown.
        ShowWarning(GameCloudDataManager.Instance.ResolveConflictSelctServerData());
    }

    public void ShowWarning(bool isSuccess) => Turn(isSuccess ? save_success : save_failed);

    public void SucessorFailureConfirm()
    {
        // Read before the tip closes, because the active page is what tells success from failure.
        bool isTaken = save_success.Active;
        TipManager.CloseTip(mode);
        isUpdatagamedata = false;
        var (chosen, other) = isuse_online ? (online_level, local_level) : (local_level, online_level);
        // Only a gain is announced: with 12 in the cloud and 9 here, choosing the cloud shows
        // level 12, while choosing this device shows nothing.
        if (isTaken && chosen > other) TipManager.ShowTip(TipMode.UnlockTip, chosen, -1, false);
    }
}
