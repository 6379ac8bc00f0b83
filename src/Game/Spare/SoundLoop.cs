namespace LarderLane;

/// <summary>A sound that goes on until it is stopped.</summary>
public interface SoundLoop
{
    void Play();
    void Stop();
}
