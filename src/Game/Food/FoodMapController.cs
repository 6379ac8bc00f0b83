namespace LarderLane;

/// <summary>The map of the cities.</summary>
public sealed partial class FoodMapController : Component
{
    static readonly Scoped<FoodMapController?> _instance = new();
    public static FoodMapController? instance => _instance.Value;
    public static FoodMapController? Instance => _instance.Value;

    public Camera? mapCamera;
    public CityTransitionType curCityType;

    public void InitCityMapInfo(CityTransitionType city) { }            // [Later] shows its rooms

    /// <summary>Seconds that the effect of a new room takes.</summary>
    public float effectTime = 1;

    public void textShow() { }                                          // [Later] what the character says on the map

    protected override void Awake() => _instance.Value = this;
}
