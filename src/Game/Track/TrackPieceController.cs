namespace LarderLane;

/// <summary>Chooses the next piece of track.</summary>
public sealed partial class TrackPieceController
{
    public void SetALLHideInflyObj() { }                            // [Later] hides what is in the way of a flight
}
