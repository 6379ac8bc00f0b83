/*
 * Reads both XGlobal flags once, as it opens, so they must be set before Show is called.
 */
namespace LarderLane;

/// <summary>Only says which currency ran out.</summary>
public sealed class NotEnoughMoneyCNPopUp : UIBaseScreen
{
    public SceneObject? lackCoin, lackGem;

    public override void Show()
    {
        base.Show();
        lackCoin?.SetActive(XGlobal.coinNotEnough);
        lackGem?.SetActive(XGlobal.gemNotEnough);
    }

    public void OnClickClose() => OnBack();
}
