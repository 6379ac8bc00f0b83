/*
 * Screens change the four public fields, which readers see at once; SaveAudioSet then writes them
 * to the Stored values and passes the two switches to XAudioPlayer. LoadAudioSet goes the other
 * way, from the Stored values to the fields.
 */
namespace LarderLane;

// How loud the player wants it.
public static partial class LocalDB
{
    public static bool musicOn = true;
    public static bool soundOn = true;
    public static float musicVolume = 1;
    public static float soundVolume = 1;

    static readonly Stored<float> storedMusicVolume = new("MusicVol", 1), storedSoundVolume = new("SoundVol", 1);
    static readonly Stored<bool> storedMusicOn = new("MusicOn", true), storedSoundOn = new("SoundOn", true);

    static void LoadAudioSet()
    {
        (musicVolume, soundVolume) = (storedMusicVolume, storedSoundVolume);
        (musicOn, soundOn) = (storedMusicOn, storedSoundOn);
    }

    public static void UpdateMusicVol(float volume)
    {
        musicVolume = volume;
        // The switch follows the volume: 0.04 turns music off, 0.05 turns it on. A playing tune is
        // paused only once SaveAudioSet runs.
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
}
