namespace LarderLane;

/// <summary>The main menu's button of the running collection campaign.</summary>
public sealed partial class ActiveBtnInMain : Component
{
    public static int collectionId => -1;                       // [Later] the campaign that runs: 0 deer, 1 diver, 2 vampire
    public static bool IsOutActive => true;

    public void CheckShow() { }                                 // [Later] appears while a campaign runs
}
