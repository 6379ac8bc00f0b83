namespace LarderLane;

/// <summary>How far the next one on the board is.</summary>
public sealed class UISlideInTopRunTip : UISlideIn
{
    public Text? _tipLabel;

    public void SetupSlideTopRunTip(string tip)
    {
        Object.Active = true;
        Write(_tipLabel, tip);
        SlideIn(null);
    }
}
