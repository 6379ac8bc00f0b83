namespace LarderLane;

/// <summary>A letter to the player.</summary>
public sealed partial class MailData
{
    public bool IsHasRead() => false;                   // [Later] letters arrive
}
