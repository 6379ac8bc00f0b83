namespace LarderLane;

/// <summary>A year on the wheel. A clip says how it looks at each place, from the upper edge to the lower.</summary>
public sealed class AgeItem : Component
{
    public string yearData = "";
    public StateAnimator itemAnim = null!;
    public Text yearTxt = null!;

    public void UpdateContent(AgeData data) => yearTxt.Value = yearData = data.yearData;

    public void UpdatePosition(float position)
    {
        itemAnim.Play(AgeScrollView.scrollTriggerHash, position);
        itemAnim.Speed = 0;
        itemAnim.Update(0);
    }
}
