namespace LarderLane;

/// <summary>Ticks while the result counts up, an octave higher at its end.</summary>
public sealed class ScoreCounterSoundPlayer : Component
{
    public AudioClip? scoreSound;
    public float volume = 0.3f, stepDelay = 0.0625f, count;
    public bool playScore;

    AudioSource scoreSource = null!;

    protected override void Awake() => scoreSource = Object.Add(new AudioSource { Clip = scoreSound, Volume = volume });

    public void PlayCoinSound(float countFactor)
    {
        count = countFactor;
        if (playScore) return;
        playScore = true;
        StartRoutine(Tick());
    }

    public void StopScoreSound() => playScore = false;

    IEnumerator Tick()
    {
        while (playScore)
        {
            Sound(MathF.Pow(2, count));
            yield return Wait.Seconds(stepDelay);
        }
        Sound(2);
    }

    void Sound(float pitch)
    {
        scoreSource.Stop();
        if (!LocalDB.soundOn) return;
        scoreSource.Pitch = pitch;
        scoreSource.Play();
    }

    // A screen that is left in the middle of its count may count again.
    protected override void OnDisable() => playScore = false;
}
