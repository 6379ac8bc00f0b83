namespace LarderLane;

/// <summary>Scrolls the view beside it on and on, to see how it does.</summary>
public sealed class TestScroll : Component
{
    const float ViewsPerSecond = 0.3f;

    public ScrollView? rect;

    protected override void Start() => rect = Get<ScrollView>();

    protected override void Update()
    {
        if (rect != null) rect.HorizontalPosition = (rect.HorizontalPosition > 1 ? 0 : rect.HorizontalPosition) + Time.Delta * ViewsPerSecond;
    }
}
