/*
 * Shows whose cards the role campaign sells, by turning the pack's first symbol goods into a
 * character and theme.
 */
namespace LarderLane;

/// <summary>The cards of somebody new, who shows himself.</summary>
public sealed class CampaignRolePopUp() : CampaignPopup(XGlobal.XReadOnly.CampaignRole)
{
    public PropView figure = null!;
    public Text characterName = null!;

    protected override void ShowStage(List<GoodsData> goods)
    {
        // Without symbol goods the name and figure stay as they were, while the goods cells are
        // already filled.
        if (goods.Find(static line => line.goodsType == GoodsType.Symbol) is not { } cards) return;
        var who = XGlobal.GetCharacterTypeThemIndexBySymbolType(GlobalData.Instance.ConverGoodIdToSymbolType(cards.goodsId));
        characterName.Value = GlobalData.Instance.GetNickName(who.characterType, who.characterThemIndex) ?? "";
        UIModelController.Instance?.ShowUnLockChar(who.characterType, who.characterThemIndex, figure);
    }
}
