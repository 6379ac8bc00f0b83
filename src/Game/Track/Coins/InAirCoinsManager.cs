/*
 * Lays coins one per frame along a stretch of flight, either weaving between lanes or winding in a
 * spiral. Spawn and SpaceSpawn of type 0 first let WeaveLanes build the curve, which MoveCoins
 * then reads for the sideways place at each z. The curve is shared, so a second weave changes the
 * path of a routine still laying coins. Both routines stop early once the flight is no longer
 * active.
 */
namespace LarderLane;

/// <summary>Lays coins along a flight. They change the lane now and then.</summary>
public sealed partial class InAirCoinsManager : Component
{
    const float SpiralStep = 15, SpiralHeight = 10;

    static readonly float[] spiralX = [-20, -15, -10, 0, 10, 15, 20, 15, 10, 0, -10, -15];
    static readonly float[] spiralY = [0, 10, 18, 25, 18, 10, 0, -10, -18, -25, -18, -10];

    public float stayInTrackDistance = 60, coinDistance = 30;
    Curve curve = Curve.Constant(0);

    public void Spawn(float startZ, float length, float height)
    {
        WeaveLanes(startZ, length);
        StartRoutine(MoveCoins(startZ, length, height, true));
    }

    public void SpaceSpawn(float startZ, float length, float height, int type)
    {
        if (type == 0) WeaveLanes(startZ, length);
        StartRoutine(type == 0 ? MoveCoins(startZ, length, height, false) : Spiral(startZ, length));
    }

    void WeaveLanes(float startZ, float length)
    {
        var track = TrackController.Instance;
        var keys = new List<(float, float)>();
        int lane = 1;
        float change = Flypack.Instance.characterChangeTrackLength;
        // Each round writes a straight stay and then a slanted change. With a stay of 60 and a
        // change of 30 the keys lie at 0, 60 and 90, and the next round begins at 90 in the lane
        // just reached. The clamp keeps the lane on the track.
        for (float z = startZ; z < startZ + length; z += stayInTrackDistance + change)
        {
            keys.Add((z, LaneX(lane)));
            keys.Add((z + stayInTrackDistance, LaneX(lane)));
            lane = Math.Clamp(lane + Rng.Range(-1, 2), 0, track.NumberOfTracks - 1);
            keys.Add((z + stayInTrackDistance + change, LaneX(lane)));
        }
        curve = keys.Count > 0 ? Curve.Straight([.. keys]) : Curve.Constant(0);

        float LaneX(int lane) => track.GetTrackX(lane);
    }

    IEnumerator MoveCoins(float startZ, float length, float height, bool withBags)
    {
        var track = TrackController.Instance;
        int turn = 1;
        for (float z = startZ; z < startZ + length && Flypack.Instance.isActive; z += coinDistance)
        {
            var place = track.GetPosition(curve.Evaluate(z), z) + new Vector3(0, height, 0);
            // The turn counter only advances at places whose X is strictly between 8 and 12 on
            // either side, so the first, third and fifth of those get a bag and the rest a coin.
            bool betweenLanes = withBags && MathF.Abs(place.X) is > 8 and < 12;
            if (betweenLanes && turn++ % 2 == 1) PlaceBag(place);
            else Place(place);
            yield return null;
        }
    }

    IEnumerator Spiral(float startZ, float length)
    {
        int i = 0;
        // The index wraps after the twelve points of the tables, so one full turn takes 12 * 15 =
        // 180 of track.
        for (float z = startZ; z < startZ + length && Flypack.Instance.isActive; z += SpiralStep, i = (i + 1) % spiralX.Length)
        {
            Place(TrackController.Instance.GetPosition(spiralX[i] + 20, z) + new Vector3(0, spiralY[i] + SpiralHeight, 0));
            yield return null;
        }
    }

    static void Place(Vector3 place)
    {
        // GetCoin gives no bag to this name, so the z of -1 is neither used for a bag nor stored
        // as the place of the last one.
        var coin = CoinPool.Instance.GetCoin("InAirCoinsManager", -1);
        coin.Object.Position = place;
        coin.Activate();
    }

    static void PlaceBag(Vector3 place)
    {
        // Without a pool there is no bag, and the place stays empty. Taking it straight from the
        // pool also leaves LastCointiBagZ as it was.
        if (GameLogic.EffectGet(GameNode.Pickup_CardBag, true) is not { } bag) return;
        bag.Position = place;
        bag.Get<PickupRotate>()?.OnActivate();
        bag.Get<CoinBag>()?.ActiveMesh();
    }

    public void ReleaseCoins() { }                                  // they go back by themselves
}
