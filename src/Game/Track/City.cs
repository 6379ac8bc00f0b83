namespace LarderLane;

/// <summary>The settings of a city: a file below <c>assets/City</c> with the city's name.</summary>
public sealed partial class City
{
    public string cityName = "", sceneName = "";

    /// <summary>The bend of the world.</summary>
    public Vector4 distort;
    public SubScene[] subScenes = [];

    /// <summary>The city can't end before this length.</summary>
    public int minLength;

    /// <summary>The way from the last gate after which the next may, and must, come.</summary>
    public int minIntervalLength, maxIntervalLength;
    public bool allowSnow;

    /// <summary>The city's number as a <see cref="CityTransitionType"/>.</summary>
    public int order;

    /// <summary>The least speed of a run that starts here.</summary>
    public float StartSceneSpeed = 110;

    /// <summary>Whether the city's sub-scenes and pieces hold what the run will ask for; what is missing is said in the log.</summary>
    public void Check()
    {
        foreach (var scene in subScenes)
        {
            Want(scene, TrackPieceType.Normal, true);
            Want(scene, TrackPieceType.Jetpack, scene.allowFlypack);
            Want(scene, TrackPieceType.Jetpacklanding, scene.allowFlypack);
            Want(scene, TrackPieceType.SubsceneTransition, scene.maxLength != int.MaxValue);
            Want(scene, TrackPieceType.CityTransition, scene.allowCityEnd);
        }

        void Want(SubScene scene, TrackPieceType type, bool needed)
        {
            if (needed && !scene.trackPieces.ContainsKey(type))
                GlobalInit.LogError($"{cityName} has no {type} pieces in its sub-scene {scene.order}.");
        }
    }
}
