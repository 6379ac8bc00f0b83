namespace LarderLane;

/// <summary>How each character always reacts to a dish.</summary>
public sealed class FoodLikeListInCharacter
{
    public List<FoodLikeType> FoodLikeChar = [];
}
