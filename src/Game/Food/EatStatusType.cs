namespace LarderLane;

/// <summary>How the eating character finds a dish.</summary>
public enum EatStatusType
{
    TasteNormal, TasteGood, TasteVeryGood, TasteBad, TasteVeryBad, TasteSour, TasteHot, TasteChewBad, TasteChewGood, None,
}
