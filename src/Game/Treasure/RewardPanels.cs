namespace LarderLane;

/// <summary>One object for each kind of thing that a shard box can hold, of which one is shown.</summary>
public sealed class RewardPanels : Component
{
    public SceneObject charSymbolPanel = null!, coinPanel = null!, gemPanel = null!, buildIngredietnPanel = null!, headSprintPanel = null!,
        headMultiplePanel = null!, headCointoBagPanel = null!;

    public void Show(CardType? kind)
    {
        coinPanel.Active = kind == CardType.Coin;
        gemPanel.Active = kind == CardType.Gem;
        charSymbolPanel.Active = kind == CardType.CharSymbol;
        buildIngredietnPanel.Active = kind == CardType.BuildIngredient;
        headSprintPanel.Active = kind == CardType.HeadSprint;
        headMultiplePanel.Active = kind == CardType.HeadMultiple;
        headCointoBagPanel.Active = kind == CardType.HeadCoinToBag;
    }
}
