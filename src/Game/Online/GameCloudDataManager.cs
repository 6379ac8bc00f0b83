using static LarderLane.GameDataType;
using Record = System.Collections.Generic.Dictionary<string, string>;

namespace LarderLane;

/// <summary>
/// Keeps a copy of the progress with the account service, for players with a social login, and asks them when that of another device is
/// there. The game only does this by itself when the settings say so.
/// </summary>
public sealed class GameCloudDataManager
{
    const string Table = "PlayerSave";
    const long SecondsKept = 90 * 86400;
    const int ShortestRecord = 10;

    public static GameCloudDataManager Instance => field ??= new();

    /// <summary>What the service has, and what this device wrote last.</summary>
    public Record? serverDataDic, localDataDic;

    public float lastUploadTime, uploadDataInterval = 30, lastUploadDataTime = -30;

    bool _isPlanned;

    public Record? LocalDataDic => localDataDic ??= ParseLocalData();
    public Record? ParseLocalData() => ReadRecord(Json.Parse(LocalDB.GetLocalGameData()));

    static string SocialId => XGlobal.instance.myselfPlayer?.fbUid ?? "";
    static string DeviceId => VornCloud.Instance.GetDeviceUid();
    static bool IsRunning => Game.Instance is { IsInGame.Value: true };

    // ---- by itself

    /// <summary>
    /// Something has changed. Many such calls become one upload, and none happens in a run, after which there is a call again. Force means
    /// only that it can't wait: what another device has stored meanwhile is the player's, too.
    /// </summary>
    public void SendLocalGameData(bool force)
    {
        if (!GameSettings.Current.cloudSave || _isPlanned || IsRunning) return;
        _isPlanned = true;
        float left = force ? 0 : lastUploadDataTime + uploadDataInterval - (float)Time.RealNow;
        DelayInvoke.delayDo(Synchronise, Math.Max(left, 1), true);
    }

    void Synchronise()
    {
        _isPlanned = false;
        if (IsRunning || IsAsking) return;
        lastUploadDataTime = (float)Time.RealNow;
        if (SocialId == "") UploadGameData(false);
        else DownloadAllGameData(record =>
        {
            if (!Hold(record)) return;
            UploadGameData(false);
        });
    }

    /// <summary>Brings the progress of another device after a social login.</summary>
    public void RequestServerGameData(Action? callBack)
    {
        if (!GameSettings.Current.cloudSave) return;
        DownloadAllGameData(record =>
        {
            if (!Hold(record)) return;
            // somebody who has played here without ever being asked has something to lose
            if (LocalDataDic == null && PlayerInfo.Instance.highestScore > 0) Generate();
            CoverLocalGameData(false);
            callBack?.Invoke();
        });
    }

    /// <summary>
    /// Without an answer nothing is known of other devices, so nothing may be overwritten. An empty record is one that nobody has written.
    /// </summary>
    bool Hold(Record? record)
    {
        if (record == null || IsRunning || IsAsking) return false;
        serverDataDic = record.Count == 0 ? null : record;
        return true;
    }

    static bool IsAsking => TipManager.instance?.dataConflictTip is { IsShown: true };

    // ---- the two directions

    public void UploadGameData(bool forceUpload)
    {
        try
        {
            if (Generate() is not { } record) return;
            if (SocialId == "")
            {
                GlobalInit.Log(":::Not Login FB Server:::Can Not Upload Game Data:::");
                return;
            }
            if (!forceUpload && serverDataDic is { } cloud && (VersionOf(cloud) >= VersionOf(record) || !IsOwn(cloud)))
            {
                AskPlayer();
                return;
            }
            if (serverDataDic != null) serverDataDic = record;
            VornCloud.Instance.UploadJsonDataAES(static answer => GlobalInit.Log(":::Call Back:::UploadUserGameData:::data:::" + answer),
                LocalDB.serverTime, LocalDB.uniqueCloudUid, DeviceId, Table, LocalDB.GetLocalGameData(), SecondsKept, 1);
        }
        catch (Exception fault)
        {
            GlobalInit.LogError($":::Generate Game Data OR Upload Game Data ERROR:::\n:::msg:::{fault.Message}\n:::StackTrace:::{fault.StackTrace}");
        }
    }

    /// <summary>Writes down this device's progress, and keeps it here.</summary>
    Record? Generate()
    {
        if (XGlobal.instance.myselfPlayer == null) throw new InvalidOperationException("There is no account yet.");
        var last = LocalDataDic;
        float now = (float)Time.RealNow;
        var record = new Record
        {
            [nameof(FbId)] = SocialId, [nameof(DataVersion)] = $"{VersionOf(last) + 1}", [nameof(GameDataType.DeviceId)] = DeviceId,
            [nameof(PlayedtotalTime)] = $"{NumberIn(last, PlayedtotalTime, 0) + (int)(now - lastUploadTime)}",
        };
        lastUploadTime = now;
        ProgressRecord.Write(record);
        record[nameof(LastPlaytime)] = Time.Date.ToString("yyyy-MM-dd HH:mm");
        string text = Json.Write(record);
        if (text.Length < ShortestRecord)
        {
            GlobalInit.Log(":::Generated Game Data is NULL:::");
            return null;
        }
        localDataDic = record;
        LocalDB.UpdateLocalGameData(text);
        return record;
    }

    /// <summary>
    /// Takes over what the service has. Without force only where nothing can be lost; else the player is asked. False when it is damaged.
    /// </summary>
    public bool CoverLocalGameData(bool forceCover)
    {
        if (serverDataDic is not { } cloud) return true;
        if (!forceCover)
        {
            var local = LocalDataDic;
            if (local != null && (VersionOf(cloud) > VersionOf(local) || !cloud.TryGetValue(nameof(FbId), out string? id)
                || id != local.GetValueOrDefault(nameof(FbId)) || DeviceOf(cloud) != DeviceOf(local)))
            {
                GlobalInit.Log(":::Download Data Conflicts:::");
                AskPlayer();
                return true;
            }
            if (VersionOf(local) >= VersionOf(cloud))
            {
                cloud[nameof(DataVersion)] = $"{VersionOf(local)}";
                return true;
            }
        }
        if (!ProgressRecord.Apply(cloud)) return false;
        var player = PlayerInfo.Instance;
        if (!player.IsThemeUnlockedForCharacter((CharacterType)player.currentCharacter, player.currentThemeIndex))
            CharacterScreenManager.Instance.SelectCharacter(CharacterType.Quillo, 0);              // he had that look only here
        if (SocialId != "") cloud[nameof(FbId)] = SocialId;
        cloud[nameof(GameDataType.DeviceId)] = DeviceId;
        LocalDB.UpdateLocalGameData(Json.Write(cloud));
        localDataDic = ParseLocalData();
        player.SaveWithStore();
        MsgFacade.sendMsg(MsgType.GameDataDownloadSuccess);
        GlobalInit.Log(":::Parse Game Data Success:::");
        if (GameSettings.Current.cloudSave) UploadGameData(true);           // it goes on here now, or the next upload would ask again
        return true;
    }

    void AskPlayer() => TipManager.ShowTip(TipMode.GameDataConflictTip, serverDataDic, LocalDataDic);

    // ---- the player's answers

    public bool ResolveConflictSelctServerData()
    {
        bool isDone = CoverLocalGameData(true);
        UIScreenController.Instance?.TopScreenGainFocus();
        return isDone;
    }

    public void ResolveConflictSelectLocalData()
    {
        UploadGameData(true);
        UIScreenController.Instance?.TopScreenGainFocus();
    }

    // ---- asking the service

    public void DownloadAllGameData(Action<Record?>? callBack) => Download("All", callBack, answer => VornCloud.Instance.RequestAllJsonDataAES(answer,
        LocalDB.serverTime, LocalDB.uniqueCloudUid, DeviceId, Table, 1));

    /// <summary>Asks for one value. Nobody hears of it when there is none.</summary>
    public void DownloadSubGameData(string dataSubKey, Action<Record?>? callBack) => Download("Sub", callBack, answer =>
        VornCloud.Instance.RequestJsonDataAES(answer, LocalDB.serverTime, LocalDB.uniqueCloudUid, DeviceId, Table, dataSubKey, 1));

    void Download(string what, Action<Record?>? callBack, Action<Action<string>> ask)
    {
        if (SocialId == "")
        {
            GlobalInit.Log($":::Not Login FB Server:::Can Not Download {what} Game Data:::");
            DownloadDataCallBack(null, callBack);
        }
        else ask(answer =>
        {
            var record = ReadRecord((CloudAnswer.DataOf(answer) as JsonObject)?[LocalDB.uniqueCloudUid]);
            if (what == "Sub") GlobalInit.Log("query myself user data back");
            else if (record != null) GlobalInit.Log(":::SUCCESS:::Download Game Data:::");
            if (record != null || what == "All") DownloadDataCallBack(record, callBack);
        });
    }

    public void DownloadDataCallBack(Record? dataDic, Action<Record?>? callBack) => callBack?.Invoke(dataDic);

    /// <summary>A restored best of the week counts in both rankings again.</summary>
    public static void SubmitWeekHighScore(int score)
    {
        if (score == 0) return;
        PlayerInfo.Instance.WeekhighestScore = PlayerInfo.Instance.highestScore = score;
        foreach (string board in (string[])["1", "2"])
            VornCloud.Instance.SubmitScoreAES(answer =>
            {
                XGlobal.newHighScore = true;
                GlobalInit.Log(":::Recovery Game Data:::Submit Normal Global High Score back data: " + answer);
            }, LocalDB.serverTime, LocalDB.uniqueCloudUid, DeviceId, new(board, RankType.week, XGlobal.instance.GetWeekDate()), score, -1, 1);
    }

    // ---- records

    static Record? ReadRecord(JsonNode? node) =>
        node is JsonObject members ? members.ToDictionary(static m => m.Key, static m => m.Value?.ToString() ?? "") : null;
    static string DeviceOf(Record record) => record.GetValueOrDefault(nameof(GameDataType.DeviceId), "");
    static bool IsOwn(Record record) => record.GetValueOrDefault(nameof(FbId)) == SocialId && DeviceOf(record) == DeviceId;
    static int VersionOf(Record? record) => NumberIn(record, DataVersion, -1);
    static int NumberIn(Record? record, GameDataType name, int otherwise) =>
        record?.GetValueOrDefault($"{name}").AsNumber() ?? otherwise;
}
