namespace LarderLane;

/// <summary>Whether a statistics event was a purchase.</summary>
public enum PurchaseType
{
    RecordNo, RecordYes,
}
