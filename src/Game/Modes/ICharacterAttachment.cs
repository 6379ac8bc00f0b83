namespace LarderLane;

/// <summary>
/// A power-up that rides on the runner for a while. Its routine does all of its work, from the start to the ending, one step a frame.
/// </summary>
public interface ICharacterAttachment
{
    /// <summary>A fresh routine, before its first step.</summary>
    IEnumerator Begain();
    void Pause();

    /// <summary>Prepares for being started again while still active.</summary>
    void Reset();
    void Resume();
    IEnumerator? Current { get; set; }
    bool Paused { get; set; }
    bool ShouldPauseInFlypack { get; }
    StopFlag Stop { get; set; }
}
