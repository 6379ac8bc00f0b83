namespace LarderLane;

/// <summary>Writes the frame rate on the text beside it: green, or yellow and red when it is low.</summary>
public sealed class FPSHUD : Component
{
    const float Low = 20, VeryLow = 10;
    static readonly Color red = "FF5D5D", yellow = "FFC83D", green = "6CCB4B";

    FrameCount _count = new();

    protected override void Awake() => Time.TargetFrameRate = 60;

    protected override void Start()
    {
        if (Get<Text>() != null) return;
        GlobalInit.Log("UtilityFramesPerSecond needs a GUIText component!");
        Enabled = false;
    }

    protected override void Update()
    {
        if (_count.Next() is not { } rate || Get<Text>() is not { } text) return;
        text.Value = $"{rate:F2} FPS";
        text.Color = rate < VeryLow ? red : rate < Low ? yellow : green;
    }
}
