namespace LarderLane;

/// <summary>The result of a run.</summary>
public sealed partial class GameOverScreen : UIBaseScreen
{
    public void SetupBeforeChest() { }                  // [Later] the score
    public void SetupAfterChest() { }                   // [Later] the coins
}
