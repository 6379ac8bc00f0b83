namespace LarderLane;

/// <summary>The map of the cities.</summary>
public sealed partial class FoodMapController : Component, ISole<FoodMapController>
{
    public static FoodMapController? instance => ISole<FoodMapController>.Instance;
    public static FoodMapController? Instance => ISole<FoodMapController>.Instance;

    public Camera? mapCamera;
    public CityTransitionType curCityType;

    public void InitCityMapInfo(CityTransitionType city) { }            // [Later] shows its rooms

    /// <summary>Seconds that the effect of a new room takes.</summary>
    public float effectTime = 1;

    public void textShow() { }                                          // [Later] what the character says on the map
}
