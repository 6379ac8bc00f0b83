/*
 * Writes the error text before the base class starts the banner's timers.
 */
namespace LarderLane;

/// <summary>Something has gone wrong.</summary>
public sealed class UISlideInErrorMessage : UISlideIn
{
    public Text? messageLabel;

    public void SetupErrorMessage(string message)
    {
        Object.Active = true;
        Write(messageLabel, message);
        SlideIn(null);
    }
}
