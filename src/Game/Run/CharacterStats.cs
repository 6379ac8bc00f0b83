namespace LarderLane;

/// <summary>Counts what the runner does.</summary>
public sealed class CharacterStats : Component
{
    static Character character => Character.Instance;
    static GameStats stats => GameStats.Instance;

    protected override void Start()
    {
        character.OnChangeTrack += _ => stats.trackChanges++;
        character.OnJump += () => stats.jumps++;
        character.OnRoll += CountRoll;
        character.OnJumpOverTrain += () => stats.jumpsOverTrains++;
        character.OnJumpOverSmallCar += () => stats.jumpsOverSmallCar++;
        character.OnPassedObstacle += CountObstacle;
        character.OnCriticalHit += CountHit;
        character.OnStumble += (_, _, _, colliderName) => ReportStumble(colliderName);
    }

    void CountRoll()
    {
        stats.rolls++;
        switch (character.trackIndex)
        {
            case 0: stats.rollsLeftTrack++; break;
            case 1: stats.rollsCenterTrack++; break;
            case 2: stats.rollsRightTrack++; break;
        }
    }

    void CountObstacle(Character.ObstacleType type)
    {
        switch (type)
        {
            case Character.ObstacleType.JumpHighBarrier:
                stats.jumpBarrier++;
                stats.jumpHighBarrier++;
                break;
            case Character.ObstacleType.JumpTrain: stats.jumpsOverTrains++; break;
            case Character.ObstacleType.RollBarrier: stats.dodgeBarrier++; break;
            case Character.ObstacleType.JumpBarrier: stats.jumpBarrier++; break;
        }
    }

    void CountHit(Character.CriticalHitType type)
    {
        switch (type)
        {
            case Character.CriticalHitType.Train: stats.trainHit++; break;
            case Character.CriticalHitType.Barrier: stats.barrierHit++; break;
            case Character.CriticalHitType.MovingTrain: stats.movingTrainHit++; break;
            case Character.CriticalHitType.FallIntoWater: stats.fallIntoWater++; break;
        }
    }

    static void ReportStumble(string colliderName)
    {
        switch (colliderName)
        {
            case "side" or "collider":
                return;
            case "bush" or "powerbox":
                Report(MissionType.BumpBush);
                return;
            case "blocker_standard" or "blocker_jump" or "blocker_roll":
                Report(MissionType.BumpBarrier);
                break;
            case "lightSignal":
                Report(MissionType.BumpLightSignal);
                break;
            default:
                Report(MissionType.BumpTrain);
                break;
        }
        Report(MissionType.Dizzy);
    }

    static void Report(MissionType mission) => TasksManager.Instance.PlayerDidThis(mission);
}
