/*
 * Holds the player's settings and identity as Stored values and mirrors some of them in public
 * static fields. Sound changes take two steps: UpdateMusicVol and UpdateSoundVol alter the
 * mirrors, then SaveAudioSet writes them and tells the sound player; LoadAudioSet copies the other
 * way. The changed name, the cloud id and the login state go to mirror and store in one
 * assignment. The language is cached behind a dirty flag, which UpdateLocalLanguage raises and
 * GetLocalLanguage clears.
 */
namespace LarderLane;

// Sound, language, who the player is, and the marks of the social login.
public static partial class LocalDB
{
    /// <summary>
    /// Starts true so that the first GetLocalLanguage reads the store instead of returning the
    /// empty field.
    /// </summary>
    static bool languageDirty = true;
    static string language = "";

    public static bool musicOn = true;
    public static bool soundOn = true;
    public static float musicVolume = 1;
    public static float soundVolume = 1;
    public static string LanguageCode = "";
    public static string uniqueCloudUid = "";
    public static string playerChangedName = "";
    public static bool isFBUser;

    static readonly Stored<float> storedMusicVolume = new("MusicVol", 1), storedSoundVolume = new("SoundVol", 1);
    static readonly Stored<bool> storedMusicOn = new("MusicOn", true), storedSoundOn = new("SoundOn", true), storedFBUser = new("FbUser"),
        rated = new("Rated");
    static readonly Stored<string> storedLanguage = new("locallanguage", "nolanguage"), storedName = new("ChangeN"),
        storedCloudUid = new("UniqueCUid"), giftDay = new("fbtofriendrewardtoday"), storedGameData = new("LocalGmDt_");
    static readonly Stored<int> bornYear = new("BornUser", -1), firstLoginReward = new("ISGETFIRSTFBLOGIN");

    // ---- sound

    static void LoadAudioSet()
    {
        (musicVolume, soundVolume) = (storedMusicVolume, storedSoundVolume);
        (musicOn, soundOn) = (storedMusicOn, storedSoundOn);
    }

    public static void UpdateMusicVol(float volume)
    {
        musicVolume = volume;
        // Below 0.05 music counts as off, but the volume is kept: 0.04 leaves musicVolume at 0.04
        // and musicOn false. Nothing is stored until SaveAudioSet runs.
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
        (storedMusicVolume.Value, storedSoundVolume.Value) = (musicVolume, soundVolume);
        (storedMusicOn.Value, storedSoundOn.Value) = (musicOn, soundOn);
        XAudioPlayer.Instance.updateMusicState(musicOn);
        XAudioPlayer.Instance.updateSoundState(soundOn);
    }

    // ---- language

    public static string GetLocalLanguage()
    {
        if (languageDirty) language = storedLanguage;
        languageDirty = false;
        return language;
    }

    public static void UpdateLocalLanguage(string language)
    {
        // Must be compared before the next line overwrites the stored value, or a change would go
        // unnoticed. The parameter hides the cached field of the same name, so the cache is
        // refreshed through the dirty flag.
        bool isOther = storedLanguage != language;
        LanguageCode = storedLanguage.Value = language;
        languageDirty = true;
        if (!isOther) return;
        XGlobal.VornPlayerLanguageCodeIsChange = true;
        XGlobal.instance.SetMySelfLanguageCode();
    }

    // ---- the player

    static string InventName()
    {
        // b is the lower bound of c, and the sum stays below 200 million, well within an int. With
        // a = 5, b = 100 and c = 300 the name is Player305. It is not stored here.
        int a = Rng.Range(1, 99999999), b = Rng.Range(66, 6666), c = Rng.Range(b, 88888888);
        return $"Player{a + c}";
    }

    public static void UpdatePlayerChangedName(string name) => playerChangedName = storedName.Value = name;
    public static void UpdateUniqueCloudUid(string id) => uniqueCloudUid = storedCloudUid.Value = id;
    public static void UpdateDeviceCloudUid(string id) { }

    /// <summary>The year of birth, -1 before it was asked.</summary>
    public static int GetUserBornYear() => bornYear;
    public static void UpdateUserBornYear(int year) => bornYear.Value = year;
    /// <summary>
    /// Needs a difference of at least 15 calendar years: born 2009, in 2024, gives 14 &gt; 13. The
    /// month of birth plays no part, and an unasked year of -1 also passes.
    /// </summary>
    public static bool IsAdult() => Time.Date.Year - GetUserBornYear() - 1 > 13;
    /// <summary>
    /// One year lower than IsAdult: a difference of 14 is enough.
    /// </summary>
    public static bool IsAdult13() => Time.Date.Year - GetUserBornYear() - 1 > 12;

    public static bool GetPlayerRated() => rated;
    public static void UpdatePlayerRated(bool hasRated) => rated.Value = hasRated;
    public static bool CanShowRate => false;

    // ---- the social login

    public static void UpdateFbUserState(bool loggedIn) => isFBUser = storedFBUser.Value = loggedIn;
    /// <summary>
    /// Tests that the key exists, not what it holds, so the 0 written by SetGetFirstFBloginReward
    /// is enough to mark the reward as taken.
    /// </summary>
    public static bool IsGetFirstFBloginReward() => firstLoginReward.Exists;
    public static void SetGetFirstFBloginReward() => firstLoginReward.Value = 0;

    /// <summary>True while today's gift to this friend can still be sent.</summary>
    public static bool IsHaveSendToFriendreward(string id) => giftDay[id] != DayThenYear();
    /// <summary>
    /// Stamps today under this friend's id. IsHaveSendToFriendreward compares the stamp with the
    /// current day, so a new day frees the gift without any reset.
    /// </summary>
    public static void UpdateHaveSendToFriendreward(string id) => giftDay[id].Value = DayThenYear();

    public static void UpdateLocalGameData(string data) => storedGameData.Value = data;
    public static string GetLocalGameData() => storedGameData;
}
