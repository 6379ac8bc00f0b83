/*
 * Shows the player's gem or coin balance, chosen by openShopType, and takes a press to the
 * matching shelf of the shop. The label is refreshed on enabling and on each UpdateNums message.
 * Registration lasts from Start to OnDestroy, so a disabled counter still hears messages.
 */
namespace LarderLane;

/// <summary>The button beside a money counter that leads to the shelf with more of it.</summary>
public sealed class OpenShop : Component, MsgMediator
{
    public ShopTabType openShopType = ShopTabType.Gem;
    public Text? numTxt;

    protected override void Start() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);
    protected override void OnEnable() => UpdateNums();

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.UpdateNums) UpdateNums();
    }

    public void UpdateNums()
    {
        CountingLabel.Show(numTxt, openShopType == ShopTabType.Gem ? Purse.Gems : Purse.Coins);
    }

    public void OnOpenShop()
    {
        if (!Opens.Buying || UIScreenController.Instance is not { } screens
            || screens.TopScreenName is nameof(UITypeName.GameoverUI) or nameof(UITypeName.IngameUI)) return;
        // Shelf and missing currency are written first, because neither ChangeToTab nor the click
        // on the main button is told which shelf is wanted.
        XGlobal.shopTabReadyShow = openShopType;
        XGlobal.SetMissing(openShopType == ShopTabType.Gem ? PriceType.gems : PriceType.coins);
        if (screens.TopScreenName == nameof(UITypeName.ShopPopup)) ShopScreen.instance?.ChangeToTab();
        else MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Shop);
        MsgFacade.sendMsg(MsgType.Inshopbyself, openShopType == ShopTabType.Gem ? InShopType.SelfinGem : InShopType.SelfinCoin);
    }
}
