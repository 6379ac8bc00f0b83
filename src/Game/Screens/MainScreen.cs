namespace LarderLane;

/// <summary>The main menu.</summary>
public sealed partial class MainScreen
{
    static readonly Scoped<float> stayTime = new();
    static readonly Scoped<bool> firstAd = new();

    public static float playerStayTime { get => stayTime.Value; set => stayTime.Value = value; }
    public static bool firstFullAd20sShown { get => firstAd.Value; set => firstAd.Value = value; }
}
