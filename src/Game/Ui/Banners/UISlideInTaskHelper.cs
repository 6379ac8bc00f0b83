/*
 * Serves missions and achievements with the same two labels: the message fills the first, and the
 * key chooses the translated text of the second.
 */
namespace LarderLane;

/// <summary>A mission or an achievement is complete.</summary>
public sealed class UISlideInTaskHelper : UISlideIn
{
    public Text? line1, line2;

    public void SetupSlideInTask(string message) => SetUp(message, "Banner_Task");
    public void SetupSlideInAchievement(string message) => SetUp(message, "Banner_Achievement");

    void SetUp(string message, string key)
    {
        Object.Active = true;
        Write(line1, message);
        Write(line2, LanguageLocal.TextOf(key));
        SlideIn(null);
    }
}
