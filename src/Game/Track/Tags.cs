namespace LarderLane;

/// <summary>What the things on the street are to the runner who touches them.</summary>
public static class Tags
{
    public const string Player = "Player";

    /// <summary>Tells the rival what to do.</summary>
    public const string RacePlayerHandle = "RacePlayerHandle";

    /// <summary>To run on. Trains and cars carry him too.</summary>
    public const string Ground = "Ground", Station = "Station";

    /// <summary>To run into.</summary>
    public const string HitTrain = "HitTrain", HitMovingTrain = "HitMovingTrain", HitSmallCar = "HitSmallCar",
        HitMovingSmallCar = "HitMovingSmallCar", HitBarrier = "HitBarrier", HitGreatWall = "HitGreatWall", HitByFire = "HitByFire",
        FallIntoWater = "FallIntoWater",
        HitLeftBoundSide = "HitLeftBoundSide", HitRightBoundSide = "HitRightBoundSide";

    /// <summary>To get past.</summary>
    public const string JumpTrain = "JumpTrain", JumpBarrier = "JumpBarrier", JumpHighBarrier = "JumpHighBarrier", RollBarrier = "RollBarrier";

    /// <summary>Zones with rules of their own.</summary>
    public const string Underpass = "Underpass", Subway = "Subway", OneWay = "OneWay", Speedup = "Speedup";
}
