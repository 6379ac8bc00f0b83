namespace LarderLane;

/// <summary>What the runner stands on.</summary>
public enum RunPositions
{
    ground, station, train, movingTrain, air,
}
