/*
 * Compares the step stored in LocalDB with a given one by enum value, so the numeric order of
 * TutorialStep decides what is ahead or reached.
 */
namespace LarderLane;

/// <summary>Questions about the tutorial: <c>if (TutorialStep.Boxes.IsReached)</c>.</summary>
public static class TutorialSteps
{
    extension(TutorialStep step)
    {
        public static TutorialStep Now => (TutorialStep)LocalDB.GetTutorialStep();

        public bool IsNow => TutorialStep.Now == step;
        public bool IsAhead => TutorialStep.Now < step;
        public bool IsReached => TutorialStep.Now >= step;

        public void Begin() => LocalDB.UpdateTutorialStep((int)step);
    }
}
