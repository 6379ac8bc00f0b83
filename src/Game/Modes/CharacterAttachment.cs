/*
 * Keeps the routine and flags through which CharacterAttachmentCollection drives a power-up:
 * Begain supplies the routine, Paused holds it back, Stop tells it how to end.
 */
namespace LarderLane;

/// <summary>What all power-ups on the runner have in common.</summary>
public abstract class CharacterAttachment<T> : ICharacterAttachment where T : CharacterAttachment<T>, new()
{
    /// <summary>
    /// A static of a generic class exists once per T, so power-ups don't share it.
    /// </summary>
    static readonly Scoped<T> instance = new(() => new T());
    public static T Instance => instance.Value;

    public IEnumerator? Current { get; set; }
    public bool Paused { get; set; }
    public StopFlag Stop { get; set; }
    public abstract bool ShouldPauseInFlypack { get; }

    public abstract IEnumerator Begain();
    public virtual void Pause() => Paused = true;
    public virtual void Resume() => Paused = false;
    public virtual void Reset() => Paused = false;
}
