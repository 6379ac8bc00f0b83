namespace LarderLane;

/// <summary>The buttons that switch music and sounds, in the settings and in the pause.</summary>
static class SoundSwitches
{
    public static void Show(SceneObject? music, SceneObject? sound)
    {
        ShowState(music, LocalDB.musicOn);
        ShowState(sound, LocalDB.soundOn);
    }

    static void ShowState(SceneObject? button, bool on)
    {
        button?.Find("On")?.SetActive(on);
        button?.Find("Off")?.SetActive(!on);
    }

    public static void SwitchMusic()
    {
        LocalDB.musicOn = !LocalDB.musicOn;
        LocalDB.SaveAudioSet();
        if (AudioPlayer.Instance is not { } run) return;
        if (LocalDB.musicOn) run.PlayMusicCur();
        else
        {
            run.StopCurrentMusic();
            run.StopNewCurrentMusic();
        }
    }

    public static void SwitchSound()
    {
        LocalDB.soundOn = !LocalDB.soundOn;
        if (LocalDB.soundOn) XAudioPlayer.Instance.playSound("sfx_ui_button");         // the tap itself still fell into the silence
        LocalDB.SaveAudioSet();
    }
}
