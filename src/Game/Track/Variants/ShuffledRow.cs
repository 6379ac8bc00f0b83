namespace LarderLane;

/// <summary>A row of houses, or of anything else, that stands in another order each time.</summary>
public sealed class ShuffledRow : Randomizer
{
    /// <summary>For each place the free room before it, and how much of the way its child takes.</summary>
    public List<(float Gap, float Width)> Places = [];

    int[] _order = [];
    float[] _offsets = [];
    float _end;

    public void Append(SceneObject thing, float gap, float width)
    {
        thing.LocalPosition += new Vector3(0, 0, _end + gap);
        thing.SetParent(Object, false);
        Places.Add((gap, width));
        _end += gap + width;
    }

    protected override void Awake()
    {
        base.Awake();
        _order = [.. Enumerable.Range(0, Places.Count)];
        _offsets = new float[Places.Count];
        float z = 0;
        for (int i = 0; i < Places.Count; z += Places[i++].Width)
            _offsets[i] = Object.Children[i].LocalPosition.Z - (z += Places[i].Gap);
    }

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        float z = 0;
        for (int i = 0; i < _order.Length; i++)
        {
            int other = Rng.Range(i, _order.Length);
            (_order[i], _order[other]) = (_order[other], _order[i]);
            var thing = Object.Children[_order[i]];
            z += Places[i].Gap;
            thing.LocalPosition = thing.LocalPosition with { Z = z + _offsets[_order[i]] };
            z += Places[_order[i]].Width;
            objectsToVisit.Add(thing);
        }
    }
}
