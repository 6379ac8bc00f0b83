/*
 * Carries the type, food, level and time limit of one mission.
 */
namespace LarderLane;

public sealed class DinnerMission
{
    public DinnerMissionType missionType;
    public FoodType foodType;
    public int missionLevel;
    public float limitTime;
}
