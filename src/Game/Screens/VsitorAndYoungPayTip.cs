namespace LarderLane;

/// <summary>Tells visitors and minors what they may spend.</summary>
public sealed partial class VsitorAndYoungPayTip : Component
{
    public void ShowPayTip(bool isShow, bool isVisitor, int age, int billingId) { }     // [Later] the limits
}
