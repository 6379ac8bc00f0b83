namespace LarderLane;

/// <summary>What teaches the player.</summary>
partial class Stretch
{
    const float ZoneLength = 20;

    /// <summary>Stops the game until the player has made a gesture, just before it is needed: on one lane, or on all.</summary>
    public Stretch Lesson(float z, SwipeDir gesture, Lane? blocked = null) => Zone(z, new Tutorial
    {
        displayMesh = true, needPause = true, nextCanCtl = true, needSwipeDir = gesture, blockedLane = (int?)blocked,
        meshDir = gesture switch { SwipeDir.Left => 90, SwipeDir.Right => -90, SwipeDir.Down => 180, _ => 0 },
    });

    /// <summary>Across all lanes; what counts is when the runner leaves it.</summary>
    public Stretch Zone(float z, Component lesson) => Add(new("Lesson")
    {
        LocalPosition = new(0, 0, z),
        Components = [lesson, new BoxCollider { Center = new(0, 30, -ZoneLength / 2), Size = new(3 * LaneWidth, 60, ZoneLength), IsTrigger = true }],
    });
}
