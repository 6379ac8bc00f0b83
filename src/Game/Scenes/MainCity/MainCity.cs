namespace LarderLane;

/// <summary>The harbour town: a market street, and the way along the quay.</summary>
static class MainCity
{
    /// <summary>Worth seeing from above.</summary>
    public static readonly Sight[] FromAbove = [Sight.Fountain, Sight.None, Sight.Steamer, Sight.Bandstand, Sight.Regatta, Sight.Wheel];

    [Scene("MainCity")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("MainCity", new Market(), new Quay())];
}
