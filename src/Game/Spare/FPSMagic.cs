namespace LarderLane;

/// <summary>
/// Frame rate and memory on a button that hides the whole interface and brings it back, and two more that choose the frame rate. It waits
/// until somebody switches it on.
/// </summary>
public sealed class FPSMagic : Component
{
    const float LabelWidth = 190, ButtonWidth = 60;
    const long Megabyte = 1 << 20;

    public string s = " ";
    public SceneObject? lastCanvas;

    FrameCount _count = new();
    Text _label = null!;

    protected override void Awake()
    {
        var button = DebugButtons.Make(s, 0, 0, LabelWidth, ToggleCanvas);
        _label = button.GetInChildren<Text>()!;
        Object.Holding(button, Rate(30, LabelWidth / 2 + ButtonWidth / 2), Rate(60, LabelWidth / 2 + ButtonWidth * 1.5f));
        Object.Active = false;

        static SceneObject Rate(int rate, float x) =>
            DebugButtons.Make(rate.ToString(), x, 0, ButtonWidth, () => Time.TargetFrameRate = rate);
    }

    public void ToggleCanvas()
    {
        lastCanvas = UIScreenController.Instance?.screenAnchor ?? lastCanvas;
        lastCanvas?.SetActive(!lastCanvas.Active);
    }

    protected override void Update()
    {
        if (_count.Next() is not { } rate) return;
        _label.Value = s = $"{rate:F2} / {GC.GetTotalMemory(false) / Megabyte}MB";
    }
}
