namespace LarderLane;

/// <summary>Sells exactly what a dish lacks, or one of its ingredients.</summary>
public sealed partial class NotEnoughIngredientPopUp : UIBaseScreen, ISole<NotEnoughIngredientPopUp>
{
    public static NotEnoughIngredientPopUp? instance => ISole<NotEnoughIngredientPopUp>.Instance;

    public PriceTag priceTxt = null!;

    /// <summary>Two slots in each line.</summary>
    public List<LackIngredientVideoItem> ingredientItemList = [];
    public SceneObject up = null!, down = null!;

    /// <summary>Who asks for one ingredient only writes it here, and then has it shown.</summary>
    public Dictionary<IngredientType, int> lackIngredientNumDict = [];

    public int curLackAllNum => Lack.Count;
    public int priceNum => Lack.Price;
    public PriceType priceType => Lack.Currency;

    Shortage Lack => new(lackIngredientNumDict);

    public override void Show()
    {
        base.Show();
        if (XGlobal.isLackOneIngredient) return;
        lackIngredientNumDict = Kitchen.DishAt(XGlobal.curSelectFoodIdx) is { } dish ? new Shortage(dish).Missing : [];
        ShowLackOneIngredient();
    }

    public void ShowLackOneIngredient()
    {
        foreach (var item in ingredientItemList) item.Object.Active = false;
        int count = lackIngredientNumDict.Count, slot = 0;
        down.Active = count > 2;
        up.LocalScale = new(count > 2 ? 1 : 1.4f);
        foreach (var (ingredient, amount) in lackIngredientNumDict)
        {
            if (slot == ingredientItemList.Count) break;
            ingredientItemList[slot].Object.Active = true;
            ingredientItemList[slot].SetItem(ingredient, amount);
            slot += count == 3 && slot == 0 ? 2 : 1;            // one above, two below
        }
        priceTxt.Show(priceType, priceNum);
    }

    public void OnBuy()
    {
        if (XGlobal.curSelectFoodIdx < 0 || priceType is not (PriceType.coins or PriceType.gems)) return;
        int missing = priceNum - (priceType == PriceType.coins ? PlayerInfo.Instance.amountOfCoins : PlayerInfo.Instance.amountOfKeys);
        if (missing > 0)
        {
            OnClickClose();
            XGlobal.ShowNotEnough(priceType, missing);
        }
        else XGlobal.instance.DoBuy(priceType, priceNum, Take, null);
    }

    void Take()
    {
        if (priceType == PriceType.gems)
        {
            NexoCloud.Instance.Statistics("", "", "GemCost_Food", 0, priceNum, null);
            LumoSdk.Instance.TrackEvent("GemCost_Food", $"GemCost_Food,{priceNum}");
        }
        Lack.Fill();
        OnClickClose();
    }

    public void OnClickClose() => OnBack();
}
