namespace LarderLane;

/// <summary>The gold plate on the right. What is cooked from a card or the book is served on both, so it can be eaten twice.</summary>
public sealed class Dinner_GoldPlate_ctl : ServingPlate, ISole<Dinner_GoldPlate_ctl>
{
    public static Dinner_GoldPlate_ctl? instance => ISole<Dinner_GoldPlate_ctl>.Instance;
    public static DinnerScreen.PlateState curPlateState;

    protected override bool IsGold => true;
    public override DinnerScreen.PlateState State { get => curPlateState; set => curPlateState = value; }

    public override void FinishCooking()
    {
        base.FinishCooking();
        LocalDB.SetFood_Cook_StartTimeToOrigin_Glod();
    }

    public static void freshPlateState() => curPlateState = Stored(curPlateState, true);

    /// <summary>Shows the ways to be ready at once, or puts them away.</summary>
    public void UpdateFinishDialod() => eatBtn?.SetActive(State == DinnerScreen.PlateState.Cooking && !eatBtn.Active);

    public override void OnGemFinish() => FinishForGems(SpeedupCooking, "CookingFast_gold", null);

    public override void EatSuccess()
    {
        XAudioPlayer.Instance.playSound("sfx_ui_cook_eat");
        base.EatSuccess();
    }
}
