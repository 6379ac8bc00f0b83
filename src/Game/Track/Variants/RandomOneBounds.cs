namespace LarderLane;

/// <summary>Keeps one child; the second one when the tutorial sends the player for it.</summary>
public sealed class RandomOneBounds : RandomizerOne
{
    protected override int Correct(int chosen) => TutorialStep.Basket.IsNow && Object.Children.Count > 1 ? 1 : chosen;
}
