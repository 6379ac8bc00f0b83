namespace LarderLane;

/// <summary>A mission or an achievement is complete.</summary>
public sealed class UISlideInTaskHelper : UISlideIn
{
    public Text? line1, line2;

    public void SetupSlideInTask(string message) => SetUp(message, "Mission Complete");
    public void SetupSlideInAchievement(string message) => SetUp(message, "Achievement Complete");

    void SetUp(string message, string what)
    {
        Object.Active = true;
        Write(line1, message);
        Write(line2, what);
        SlideIn(null);
    }
}
