namespace LarderLane;

/// <summary>Lets the player choose between the progress on this computer and that of the cloud.</summary>
public sealed partial class GameDataConflictTip : Tip
{
    /// <summary>The chosen progress is being taken over.</summary>
    public static bool isUpdatagamedata;
}
