namespace LarderLane;

public static class TutorialSteps
{
    extension(TutorialStep step)
    {
        public static TutorialStep Now => (TutorialStep)LocalDB.GetTutorialStep();

        public bool IsNow => TutorialStep.Now == step;

        /// <summary>The game itself goes on with <see cref="GuidedPath.Did"/>.</summary>
        public void Begin() => LocalDB.UpdateTutorialStep((int)step);
    }
}
