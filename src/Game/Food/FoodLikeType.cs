/*
 * One character's reaction to a dish, which GlobalData.GetFoodLikeType finds by characterType.
 */
namespace LarderLane;

public sealed class FoodLikeType
{
    public CharacterType characterType = CharacterType.None;
    public EatStatusType eatStatusType = EatStatusType.TasteBad;
    public OrderStatusType orderStatusType;
}
