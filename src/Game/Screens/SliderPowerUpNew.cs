namespace LarderLane;

/// <summary>Another offer of a sprint, for a video. The panel makes that offer already, and only one is made at a time.</summary>
public sealed class SliderPowerUpNew : Component
{
    public Text? scoreTxt;
    public StateAnimator? powerShowHide;

    public void ShowPowerups() { }                                  // [Later] when it takes turns with the panel
}
