namespace LarderLane;

/// <summary>The settings of a city.</summary>
public sealed partial class City
{
    public string cityName = "";

    /// <summary>The bend of the world.</summary>
    public Vector4 distort;
    public int order;

    /// <summary>The least speed of a run that starts here.</summary>
    public float StartSceneSpeed = 110;
}
