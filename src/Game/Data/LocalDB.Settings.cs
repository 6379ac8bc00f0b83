namespace LarderLane;

// Sound, language, who the player is, and the marks of the social login.
public static partial class LocalDB
{
    sealed class Settings
    {
        public bool MusicOn = true, SoundOn = true, IsFBUser, LanguageDirty = true;
        public float MusicVolume = 1, SoundVolume = 1;
        public string LanguageCode = "", Language = "", CloudUid = "", Name = "", GameData = "";
    }

    static readonly Scoped<Settings> settings = new(() => new Settings());

    public static bool musicOn { get => settings.Value.MusicOn; set => settings.Value.MusicOn = value; }
    public static bool soundOn { get => settings.Value.SoundOn; set => settings.Value.SoundOn = value; }
    public static float musicVolume { get => settings.Value.MusicVolume; set => settings.Value.MusicVolume = value; }
    public static float soundVolume { get => settings.Value.SoundVolume; set => settings.Value.SoundVolume = value; }
    public static string LanguageCode { get => settings.Value.LanguageCode; set => settings.Value.LanguageCode = value; }
    public static string uniqueCloudUid { get => settings.Value.CloudUid; set => settings.Value.CloudUid = value; }
    public static string playerChangedName { get => settings.Value.Name; set => settings.Value.Name = value; }
    public static bool isFBUser { get => settings.Value.IsFBUser; set => settings.Value.IsFBUser = value; }

    // ---- sound

    static void LoadAudioSet()
    {
        musicVolume = PlayerPrefsSelfSelf.GetFloat("MusicVol", 1);
        soundVolume = PlayerPrefsSelfSelf.GetFloat("SoundVol", 1);
        musicOn = GetFlag("MusicOn", true);
        soundOn = GetFlag("SoundOn", true);
    }

    public static void UpdateMusicVol(float volume)
    {
        musicVolume = volume;
        musicOn = volume >= 0.05f;
    }

    public static void UpdateSoundVol(float volume)
    {
        soundVolume = volume;
        soundOn = volume >= 0.05f;
    }

    /// <summary>Stores what the screens have set and tells the sound player.</summary>
    public static void SaveAudioSet()
    {
        PlayerPrefsSelfSelf.SetFloat("MusicVol", musicVolume);
        PlayerPrefsSelfSelf.SetFloat("SoundVol", soundVolume);
        SetFlag("MusicOn", musicOn);
        SetFlag("SoundOn", soundOn);
        XAudioPlayer.Instance.updateMusicState(musicOn);
        XAudioPlayer.Instance.updateSoundState(soundOn);
    }

    // ---- language

    public static string GetLocalLanguage()
    {
        var now = settings.Value;
        if (now.LanguageDirty) now.Language = PlayerPrefsSelfSelf.GetString("locallanguage", "nolanguage");
        now.LanguageDirty = false;
        return now.Language;
    }

    public static void UpdateLocalLanguage(string language)
    {
        if (PlayerPrefsSelfSelf.GetString("locallanguage", "nolanguage") != language)
        {
            XGlobal.VornPlayerLanguageCodeIsChange = true;
            XGlobal.instance.SetMySelfLanguageCode();
        }
        LanguageCode = language;
        PlayerPrefsSelfSelf.SetString("locallanguage", language);
        settings.Value.LanguageDirty = true;
    }

    // ---- the player

    static string InventName()
    {
        int a = Rng.Range(1, 99999999), b = Rng.Range(66, 6666), c = Rng.Range(b, 88888888);
        return $"Player{a + c}";
    }

    public static void UpdatePlayerChangedName(string name)
    {
        playerChangedName = name;
        PlayerPrefsSelfSelf.SetString("ChangeN", name);
    }

    public static void UpdateUniqueCloudUid(string id)
    {
        uniqueCloudUid = id;
        PlayerPrefsSelfSelf.SetString("UniqueCUid", id);
    }

    public static void UpdateDeviceCloudUid(string id) { }

    /// <summary>The year of birth, -1 before it was asked.</summary>
    public static int GetUserBornYear() => PlayerPrefsSelfSelf.GetInt("BornUser", -1);
    public static void UpdateUserBornYear(int year) => PlayerPrefsSelfSelf.SetInt("BornUser", year);
    public static bool IsAdult() => Time.Date.Year - GetUserBornYear() - 1 > 13;
    public static bool IsAdult13() => Time.Date.Year - GetUserBornYear() - 1 > 12;

    public static bool GetPlayerRated() => GetFlag("Rated");
    public static void UpdatePlayerRated(bool rated) => SetFlag("Rated", rated);
    public static bool CanShowRate => false;

    // ---- the social login

    public static void UpdateFbUserState(bool loggedIn)
    {
        isFBUser = loggedIn;
        SetFlag("FbUser", loggedIn);
    }

    public static bool IsGetFirstFBloginReward() => PlayerPrefsSelfSelf.HasKey("ISGETFIRSTFBLOGIN");
    public static void SetGetFirstFBloginReward() => PlayerPrefsSelfSelf.SetInt("ISGETFIRSTFBLOGIN", 0);

    /// <summary>True while today's gift to this friend can still be sent.</summary>
    public static bool IsHaveSendToFriendreward(string id) =>
        PlayerPrefsSelfSelf.GetString("fbtofriendrewardtoday" + id) != DayThenYear();
    public static void UpdateHaveSendToFriendreward(string id) =>
        PlayerPrefsSelfSelf.SetString("fbtofriendrewardtoday" + id, DayThenYear());

    public static void UpdateLocalGameData(string data)
    {
        settings.Value.GameData = data;
        PlayerPrefsSelfSelf.SetString("LocalGmDt_", data);
    }

    public static string GetLocalGameData()
    {
        if (settings.Value.GameData.Length == 0) settings.Value.GameData = PlayerPrefsSelfSelf.GetString("LocalGmDt_");
        return settings.Value.GameData;
    }
}
