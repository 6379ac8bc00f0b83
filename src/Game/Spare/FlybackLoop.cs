/*
 * Plays a looping clip and keeps the background music at half its in-game volume meanwhile. Play
 * halves the shared ingameMusicVolume and Stop doubles it, so the calls must come in pairs: 0.3,
 * 0.15, 0.3.
 */
namespace LarderLane;

/// <summary>The jetpack.</summary>
public sealed class FlybackLoop : LoopSource
{
    public AudioClip? flypackLoop;
    public float flypackVolume = 0.4f, fadeUpTime = 3, pauseTime = 2;

    protected override AudioSource MakeSource() => new() { Clip = flypackLoop, Volume = flypackVolume, Loop = true };

    public override void Play()
    {
        base.Play();
        if (Background is { } music) music.ingameMusicVolume /= 2;
        // The fader rises to ingameMusicVolume, so the music comes back at the halved level.
        Duck(fadeUpTime, pauseTime);
    }

    public override void Stop()
    {
        base.Stop();
        if (Background is not { } music) return;
        music.ingameMusicVolume *= 2;
        music.StartRoutine(music.MusicFader(fadeUpTime));
    }
}
