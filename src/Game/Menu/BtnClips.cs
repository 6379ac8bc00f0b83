namespace LarderLane;

/// <summary>How a tab or a line of the bar moves when another tab is chosen; the sides are those from which the change comes.</summary>
public sealed class BtnClips
{
    /// <summary>The tab becomes the chosen one, or is passed over, in a change to a higher tab.</summary>
    public Clip? btn_leftIn, btn_leftIn_2;

    /// <summary>The same in a change to a lower tab.</summary>
    public Clip? btn_RightIn, btn_RightIn_2;

    /// <summary>
    /// The tab that was left for a lower one, and for a higher one. Lines are crossed with them: the first to a higher tab, the second to a
    /// lower one.
    /// </summary>
    public Clip? btn_leftOut, btn_RightOut;
}
