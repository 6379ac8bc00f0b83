/*
 * Writes the name of what was unlocked, then starts the base class's timers.
 */
namespace LarderLane;

/// <summary>Something has been unlocked.</summary>
public sealed class UISlideInUnlock : UISlideIn
{
    public Text? UnlockName;

    public void SetupSlideInUnlock(string message)
    {
        Object.Active = true;
        Write(UnlockName, message);
        SlideIn(null);
    }
}
