namespace LarderLane;

/// <summary>A progress bar that glides to its new value.</summary>
public sealed class Gauge : Component
{
    const float Seconds = 0.6f;

    public Slider Bar = null!;
    public Text? Label;

    Routine? _gliding;
    bool _isShowing;

    /// <summary>Shows how much of something is done, with both numbers on the bar.</summary>
    public void Show(int done, int all)
    {
        if (Label != null) Label.Value = $"{Text.Write(done)}/{Text.Write(all)}";
        Show(all <= 0 ? 0 : done / (float)all);
    }

    public void Show(float share)
    {
        share = Maths.Clamp01(share);
        _gliding?.Stop();
        if (!_isShowing || !Object.IsActiveInHierarchy) Bar.Value = share;
        else _gliding = Tween.Value(Bar.Value, share, Seconds, value => Bar.Value = value, Easing.OutCubic, true, Object);
        _isShowing = true;
    }
}
