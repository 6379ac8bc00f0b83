/*
 * Everything shown and sold derives from lackIngredientNumDict, from which Lack builds a new
 * Shortage at each read. Show fills it for the selected dish, OnBuy compares price and balance,
 * and Take adds the goods before it closes.
 */
namespace LarderLane;

/// <summary>Sells exactly what a dish lacks, or one of its ingredients.</summary>
public sealed partial class NotEnoughIngredientPopUp : UIBaseScreen, ISole<NotEnoughIngredientPopUp>
{
    public static NotEnoughIngredientPopUp? instance => ISole<NotEnoughIngredientPopUp>.Instance;

    public ShortageView list = null!;

    /// <summary>Who asks for one ingredient only writes it here, and then has it shown.</summary>
    public Dictionary<IngredientType, int> lackIngredientNumDict = [];

    public int curLackAllNum => Lack.Count;
    public int priceNum => Lack.Price;
    public PriceType priceType => Lack.Currency;

    Shortage Lack => new(lackIngredientNumDict);

    public override void Show()
    {
        base.Show();
        // The caller supplies the dictionary here; going on would overwrite it with the lack of
        // the whole dish.
        if (XGlobal.isLackOneIngredient) return;
        lackIngredientNumDict = Kitchen.DishAt(XGlobal.curSelectFoodIdx) is { } dish ? new Shortage(dish).Missing : [];
        ShowLackOneIngredient();
    }

    public void ShowLackOneIngredient() => list.Show(Lack);

    public void OnBuy()
    {
        if (XGlobal.curSelectFoodIdx < 0 || priceType is not (PriceType.coins or PriceType.gems)) return;
        // A price of 50 with 30 coins leaves 20 missing, and that is the number passed on; 0 or
        // less means it can be paid.
        int missing = priceNum - (priceType == PriceType.coins ? PlayerInfo.Instance.amountOfCoins : PlayerInfo.Instance.amountOfKeys);
        if (missing > 0)
        {
            OnClickClose();
            XGlobal.ShowNotEnough(priceType, missing);
        }
        else Lack.Buy(Take);
    }

    void Take()
    {
        Lack.Fill();
        OnClickClose();
    }

    public void OnClickClose() => OnBack();
}
