namespace LarderLane;

/// <summary>The main menu.</summary>
public sealed partial class MainScreen : UIBaseScreen
{
    static readonly Scoped<MainScreen?> _instance = new();
    public static MainScreen? instance => _instance.Value;

    /// <summary>Taps on the scenery count. The tip layer switches this.</summary>
    public bool isFocus = true;

    static readonly Scoped<float> stayTime = new();
    static readonly Scoped<bool> firstAd = new();

    public static float playerStayTime { get => stayTime.Value; set => stayTime.Value = value; }
    public static bool firstFullAd20sShown { get => firstAd.Value; set => firstAd.Value = value; }

    protected override void Awake() => _instance.Value ??= this;
}
