namespace LarderLane;

/// <summary>Keeps one child; the second one when the tutorial sends the player for it.</summary>
public sealed class RandomOneBounds : RandomizerOne
{
    const int StepOfBox = 13;

    protected override int Correct(int chosen) => LocalDB.GetTutorialStep() == StepOfBox && Object.Children.Count > 1 ? 1 : chosen;
}
