namespace LarderLane;

/// <summary>A ride on a raft.</summary>
public sealed partial class Raft : CharacterAttachment<Raft>
{
    public override bool ShouldPauseInFlypack => true;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
