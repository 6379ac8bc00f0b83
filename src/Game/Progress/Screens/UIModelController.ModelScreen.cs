/*
 * Tells _ActivateModel where a model is wanted; of these values only GameOver makes it place one.
 */
namespace LarderLane;

public partial class UIModelController
{
    /// <summary>Which screen shows the model.</summary>
    public enum ModelScreen
    {
        Character, GameOver, TutorialPopup, Popup, Helms, CelebrationCharacterUnlock, CelebrationHelmUnlock,
        CelebrationHighScore, DuelResultPopup, CelebrationTopRun,
    }
}
