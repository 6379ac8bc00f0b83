namespace LarderLane;

/// <summary>Tells how boxes work and which cards can be in them.</summary>
public sealed class CardTipsPopUp : UIBaseScreen
{
    public void OnClickClose() => OnBack();
}
