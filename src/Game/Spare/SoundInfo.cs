/*
 * Wraps an audio source on an object of its own below the manager. SoundManager gives it a clip
 * and runs Play as a routine; the available flag tells the manager when the place can be used
 * again.
 */
namespace LarderLane;

/// <summary>A place for one sound at a time.</summary>
public sealed class SoundInfo
{
    /// <summary>
    /// Marks a place that has not yet been given a clip; SoundManager searches for this name.
    /// </summary>
    public const string Empty = "empty";
    const float SecondsAfter = 0.1f;

    public readonly SoundManager manager;
    public readonly SceneObject gameObject;
    public readonly AudioSource audioSource = new();
    public string name = Empty;
    public bool available = true, destroyAfterPlay;

    public SoundInfo(SoundManager manager)
    {
        this.manager = manager;
        gameObject = new SceneObject(Empty) { Components = [audioSource] };
        gameObject.SetParent(manager.Object, false);
    }

    public IEnumerator Play(RollOff rolloff, float minVolume, float maxVolume, float minPitch, float maxPitch, Vector3 position)
    {
        available = false;
        gameObject.Position = position;
        audioSource.RollOff = rolloff;
        audioSource.Volume = Rng.Looks.Range(minVolume, maxVolume);
        audioSource.Pitch = Rng.Looks.Range(minPitch, maxPitch);
        audioSource.Play();
        // Holds the place for the clip's length and a tenth of a second more; without a clip only
        // that tenth remains.
        yield return Wait.Seconds((audioSource.Clip?.Length ?? 0) + SecondsAfter);
        audioSource.Stop();
        if (destroyAfterPlay) manager.removeSound(this);
        available = true;
    }
}
