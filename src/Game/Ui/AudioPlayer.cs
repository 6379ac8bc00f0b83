/*
 * Makes the player reachable without a reference: on waking, the component puts itself into a
 * scoped slot, and the static property reads that slot. The property can be null, so callers have
 * to allow for a missing player.
 */
namespace LarderLane;

/// <summary>The run's music and sounds.</summary>
public sealed partial class AudioPlayer : Component
{
    static readonly Scoped<AudioPlayer?> _instance = new();
    public static AudioPlayer? instance => _instance.Value;

    public void PlaySound(string name, bool restart) { }                                                // [Later]
    public void PlaySound(string name, Vector3 position) { }                                            // [Later]
    public void PlaySound(string name, float fadeDownTime, float pauseTime, float fadeupTime) { }       // [Later]
    public void PlayCharModelSound(string name, bool restart) { }                                       // [Later]
    public void PlayMusic(string name, float fadeupTime) { }                                            // [Later]
    public void PlayMusic(string name, float fadeDownTime, float pauseTime, float fadeupTime) { }       // [Later]

    /// <summary>
    /// Nothing checks the slot first, so a player that wakes later in the same scope takes over.
    /// </summary>
    protected override void Awake() => _instance.Value = this;
}
