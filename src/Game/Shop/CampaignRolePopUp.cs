namespace LarderLane;

/// <summary>The cards of somebody new, who shows himself.</summary>
public sealed partial class CampaignRolePopUp() : CampaignPopup(XGlobal.XReadOnly.CampaignRole)
{
    PropView _figure = null!;
    Text _name = null!;

    protected override void ShowStage(List<GoodsData> goods)
    {
        if (goods.Find(static line => line.goodsType == GoodsType.Symbol) is not { } cards) return;
        var who = XGlobal.GetCharacterTypeThemIndexBySymbolType(GlobalData.Instance.ConverGoodIdToSymbolType(cards.goodsId));
        _name.Value = GlobalData.Instance.GetNickName(who.characterType, who.characterThemIndex) ?? "";
        UIModelController.Instance?.ShowUnLockChar(who.characterType, who.characterThemIndex, _figure);
    }

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance?.CloseUnLockChar();
    }
}
