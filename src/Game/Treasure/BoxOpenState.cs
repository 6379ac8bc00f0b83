namespace LarderLane;

/// <summary>What a box slot is doing. The number is stored.</summary>
public enum BoxOpenState
{
    NO_Card, Has_Card_Unlock, Has_Card_Open, Has_Card_CD, Has_Card_Auto,
}
