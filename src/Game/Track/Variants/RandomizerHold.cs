/*
 * Picks the child by the band of 3000 in which the object lies, shifted by a start that Initialize
 * draws and all instances share, so that pieces in one band agree.
 */
namespace LarderLane;

/// <summary>Keeps the same variant along a good stretch of the track.</summary>
public sealed class RandomizerHold : Randomizer
{
    const float distance = 3000;

    static int startIndex;

    public SceneObject[] children = [];

    public static void Initialize()
    {
        int count = GlobalData.Instance.randomRoadIDX.Count;
        startIndex = count == 0 ? 0 : Rng.Range(0, count);
    }

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        var roads = GlobalData.Instance.randomRoadIDX;
        // At Z 7000 with startIndex 1 the band is 2 + 2 = 4; with three roads that takes entry 1.
        int band = (int)MathF.Floor(Transform.Position.Z / distance) + 2 * startIndex;
        int chosen = roads.Count == 0 ? 0 : roads[Math.Abs(band) % roads.Count];
        for (int i = 0; i < children.Length; i++)
        {
            children[i].SetActive(i == chosen);
            if (i == chosen) objectsToVisit.Add(children[i]);
        }
    }
}
