namespace LarderLane;

/// <summary>Tells visitors and minors what they may spend.</summary>
public sealed partial class VsitorAndYoungPayTip : Tip
{
    public override void Appear(TipContent content) => ShowPayTip(true, (bool)content.First!, (int)content.Second!, (int)content.Third!);
    public override void Vanish(SceneObject? button, Action? action) => ShowPayTip(false, true, 0, 0);
    public override bool GoesWithTap => false;

    public void ShowPayTip(bool isShow, bool isVisitor, int age, int billingId) { }     // [Later] the limits
}
