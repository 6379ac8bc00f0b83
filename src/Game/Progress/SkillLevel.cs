/*
 * Pairs the cost of one skill step with its currency.
 */
namespace LarderLane;

public sealed class SkillLevel
{
    public TheWayOfUpLevel way;
    public int ThisLevelCost;
}
