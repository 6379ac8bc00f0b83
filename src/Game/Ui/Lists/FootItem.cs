namespace LarderLane;

/// <summary>One tab of a footer.</summary>
[CopiedWithOwner]
public sealed class FootItem
{
    public Image? fill, fillIcon;
    public bool isFilled = true;

    public void SetFill(bool filled)
    {
        if (isFilled == filled) return;
        isFilled = filled;
        if (fill != null) fill.Enabled = filled;
        if (fillIcon != null) fillIcon.Enabled = filled;
    }
}
