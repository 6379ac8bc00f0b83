namespace LarderLane;

// What flies: ingredients from a card to the plates, and experience from an eaten dish to the level.
public sealed partial class DinnerScreen
{
    const float SecondsApart = 0.05f;

    /// <summary>The icons that fly to the normal plate, and those to the gold one.</summary>
    public Image[] flyFood = [], flyGoldFood = [];

    /// <summary>How far to the side, and how high, at each moment of the flight.</summary>
    public Curve flyX = Curve.Linear(), flyY = Curve.Linear();
    public int flyXNum = 20;
    public Vector3 endScal = new(0.5f);
    public float flyTime = 0.7f;

    // ---- ingredients

    void HideFlight()
    {
        foreach (var icon in flyFood.Concat(flyGoldFood)) icon.Object.Active = false;
    }

    /// <param name="toOne">The first dish of all is cooked for one plate only.</param>
    public void FlyIngredients(Food? dish, bool toOne)
    {
        if (dish != null) StartRoutine(Emit(dish, toOne));
    }

    IEnumerator Emit(Food dish, bool toOne)
    {
        var source = DinnerMissionTabel.dinnerMissionItems[0].foodInfo.Position;
        for (int i = 0; i < dish.foodIngredientList.Count; i++)
        {
            var picture = GlobalData.Instance.GetIngredientSprite(dish.foodIngredientList[i].ingredientType);
            StartRoutine(Fly(flyFood[i], picture, source, plate));
            if (!toOne) StartRoutine(Fly(flyGoldFood[i], picture, source, glodPlatectl));
            yield return Wait.Seconds(SecondsApart);
        }
    }

    IEnumerator Fly(Image icon, Sprite? picture, Vector3 source, ServingPlate to)
    {
        icon.Sprite = picture;
        icon.Object.Active = true;
        var target = to.eatBtn!.Position;
        for (float time = 0; time < flyTime; time += Time.Delta)
        {
            float share = time / flyTime;
            icon.Object.Position = new(Maths.Lerp(source.X, target.X, share) + flyX.Evaluate(share) * flyXNum,
                Maths.Lerp(source.Y, target.Y, flyY.Evaluate(share)), Maths.Lerp(source.Z, target.Z, share));
            icon.Object.LocalScale = Maths.Lerp(Vector3.One, endScal, share);
            yield return null;
        }
        icon.Object.Active = false;
    }

    // ---- the first taste of a dish

    /// <summary>The guest has his moment first.</summary>
    const float SecondsToEnjoy = 2.6f;

    public void Celebrate(Food dish, Vector3 source)
    {
        bool isNew = dish.FirstCook == Food.Cooked;
        levelHelper?.UpdateState(source, isNew, dish.rewardGemNum);
        if (!isNew) return;
        dish.FirstCook.Value = Food.Celebrated;
        PlayerInfo.Instance.amountOfKeys += dish.rewardGemNum;
        Action landed = Purse.Await(new GoodsData(GoodsType.Money, GoodsId.Gem, dish.rewardGemNum));
        NexoCloud.Instance.Report("GemGet_CookFood", dish.rewardGemNum);
        DelayInvoke.delayDo(() => TipManager.ShowTip(TipMode.UnlockNewFood, dish, landed), SecondsToEnjoy, true);
    }

    /// <summary>The gems have arrived, now the experience may.</summary>
    public void GetUnlockFoodRewardBack() => levelHelper?.DinnerGetNewFoodUpdateState();

    /// <summary>Who sat at the table before tastings were celebrated has tasted it all.</summary>
    static void CheckPlayerFoodReward()
    {
        if (!LocalDB.Once("CheckPlayerFoodReward") || !DinnerMissionController.Filled) return;
        foreach (var dish in GlobalData.Instance.foodList)
            if (dish.IsUnlocked) dish.FirstCook.Value = Food.Celebrated;
    }
}
