/*
 * Picks a random name when enabled and plays it through XAudioPlayer, at once or after a positive
 * delayTime.
 */
namespace LarderLane;

/// <summary>One of some sounds whenever its object appears.</summary>
public sealed class UIActiveSound : Component
{
    const string Settlement = "Settlement ";

    public string[] activeSoundNames = [];
    public float delayTime = -1;

    int randSoundIdx = -1;

    protected override void OnEnable()
    {
        if (activeSoundNames.Length == 0) return;
        if (delayTime > 0) StartRoutine(PlayLater());
        else Play();
    }

    IEnumerator PlayLater()
    {
        yield return Wait.Seconds(delayTime);
        // Enabled is asked again because it may have changed during the wait.
        if (Enabled) Play();
    }

    void Play()
    {
        randSoundIdx = Rng.Looks.Range(0, activeSoundNames.Length);
        XAudioPlayer.Instance.playSound(activeSoundNames[randSoundIdx], 1);
    }

    protected override void OnDisable()
    {
        // An index of -1 means Play has not run since enabling. Objects with other names let their
        // sound ring out.
        if (randSoundIdx >= 0 && Name == Settlement) XAudioPlayer.Instance.stopSound(activeSoundNames[randSoundIdx]);
        randSoundIdx = -1;
    }
}
