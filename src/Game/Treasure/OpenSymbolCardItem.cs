namespace LarderLane;

/// <summary>A card of the row that shows what a box has given so far.</summary>
public sealed class OpenSymbolCardItem : Component
{
    public RewardPanels Panels = null!;
    public Text rewardNum = null!;
    public Image symbolHeadIcon = null!;
    public LanguageLocal symbolCharNickName = null!;
    public Color normalRewardColor = Color.White, doubleRewardColor = "FFE14D";

    /// <summary>How the number leaps when it is doubled, over a second.</summary>
    public Curve textScaleCurve = null!;

    CardType curCardType;
    SymbolType curSymbolType;
    int curRewardNum;

    public void ShowCardItem(CardType kind, SymbolType shard, int amount)
    {
        (curCardType, curSymbolType, curRewardNum) = (kind, shard, amount);
        Panels.Show(kind is CardType.Ingredient or CardType.CardBag ? CardType.CharSymbol : kind);
        if (kind == CardType.CharSymbol)
        {
            symbolHeadIcon.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(shard);
            OpenSymbolCardPopUp.WriteName(symbolCharNickName, shard);
        }
        rewardNum.Object.LocalScale = Vector3.One;
        ShowAmount(1);
    }

    /// <summary>Twice the amount hands out the second share too, to where the first went.</summary>
    public void ResetSymbolSliderValue(int times)
    {
        ShowAmount(times);
        if (times != 2) return;
        if (Object.IsActiveInHierarchy) StartRoutine(Leap());
        rewardNum.Color = doubleRewardColor;
        OpenSymbolCardPopUp.Grant(curCardType, curSymbolType, curRewardNum);
    }

    void ShowAmount(int times)
    {
        rewardNum.Color = normalRewardColor;
        rewardNum.SetNumber(times * curRewardNum, "x");
    }

    IEnumerator Leap()
    {
        for (float time = 0; time < 1;)
        {
            time += Time.Delta;
            rewardNum.Object.LocalScale = new(1 + textScaleCurve.Evaluate(time));
            yield return null;
        }
    }
}
