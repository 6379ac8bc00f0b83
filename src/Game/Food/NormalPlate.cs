/*
 * Adds the table's reactions and the cooking tutorial to the cycle of ServingPlate; the overrides
 * of its steps still call the base for the cycle itself. The state lives in a static field of
 * DinnerScreen, so it doesn't depend on this component. Table may be null, and the work on it is
 * then skipped.
 */
namespace LarderLane;

/// <summary>The plate on the left, with which new players learn the table.</summary>
public sealed class NormalPlate : ServingPlate
{
    protected override bool IsGold => false;
    public override DinnerScreen.PlateState State { get => DinnerScreen.curPlateState; set => DinnerScreen.curPlateState = value; }

    public override void UpdateUIState(DinnerScreen.PlateState state, bool skipToLast)
    {
        base.UpdateUIState(state, skipToLast);
        if (Table is not { } table) return;
        if (!table.hasFocus) table.LooseFocus();
        table.UpdateRecipeRedPoint();
    }

    public override bool CheckData()
    {
        Table?.levelHelper?.UpdateState(Vector3.One, false, 0);
        return base.CheckData();
    }

    public override void FinishCooking()
    {
        eatBtn?.SetLast();
        base.FinishCooking();
        Table?.RefreshScreenToturailStep();
    }

    public override void FinishDinnerMission()
    {
        base.FinishDinnerMission();
        AudioPlayer.Instance?.PlaySound("sfx_ui_cook_feed", false);
        if (UIScreenController.Instance?.GetCurrentPopupName() != nameof(UITypeName.RecipePopup))
            Table?.FlyIngredients(Dish, TutorialStep.Cooking.IsNow);
    }

    public override void OnOpenPlate()
    {
        // The base makes the same check, but its return wouldn't stop this override, and a late
        // call would still move the tutorial on.
        if (State != DinnerScreen.PlateState.CookFinish) return;
        base.OnOpenPlate();
        Table?.updateTutorialStep(TutorialStep.Cooking);
        Table?.CloseShowToturialTip();
    }

    /// <summary>Who is just learning pays with what he has.</summary>
    public override void OnGemFinish()
    {
        // amountOfKeys is the balance in gems: at a price of 2, a learner with 1 gem pays 1, and
        // one with none pays 0.
        int price = TutorialStep.Cooking.IsNow ? Math.Min(SpeedupCooking, PlayerInfo.Instance.amountOfKeys) : SpeedupCooking;
        FinishForGems(price, "CookingFast", static () => LocalDB.UpdateGemCookTimesInDay(1));
    }

    public override void EatSuccess()
    {
        base.EatSuccess();
        Table?.updateTutorialStep(TutorialStep.Cooking + 1);
    }
}
