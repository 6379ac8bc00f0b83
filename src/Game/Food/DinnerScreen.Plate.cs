/*
 * Passes calls and values on to plate, so that code holding the screen can use the left plate
 * without knowing its component. Each member reads plate anew and keeps no copy, so plate must be
 * set before any of them is used. The exceptions are freshPlateState, which works on the static
 * curPlateState, and UpdateFinishDialod, which touches the gold plate.
 */
namespace LarderLane;

// The table speaks for the plate on its left; the gold one is a component of its own.
public sealed partial class DinnerScreen
{
    public StateAnimator? plateAnim => plate.plateAnim;
    public StateAnimator? eatTipAnim => plate.eatTipAnim;
    public SceneObject? eatBtn => plate.eatBtn;
    public Image? foodImg => plate.foodImg;
    public int totalCookSeconds => plate.totalCookSeconds;
    public float remainCookSeconds => plate.remainCookSeconds;
    /// <summary>
    /// The one value here that can also be written; it lands in the plate itself.
    /// </summary>
    public int SpeedupCooking { get => plate.SpeedupCooking; set => plate.SpeedupCooking = value; }
    public OrderStatusType orderFoodType => plate.orderFoodType;

    public void UpdateUIState(PlateState state, bool skipToLast) => plate.UpdateUIState(state, skipToLast);
    public void SetPlateState(PlateState state, bool skipToLast) => plate.SetPlateState(state, skipToLast);
    public void CheckData() => plate.CheckData();
    public void StartCooking() => plate.StartCooking();
    public void FinishCooking() => plate.FinishCooking();
    public void FinishDinnerMission() => plate.FinishDinnerMission();
    public void OnOpenPlate() => plate.OnOpenPlate();
    public void ReadyEat() => plate.ReadyEat();
    public void OnGemFinish() => plate.OnGemFinish();
    public void OnVideoFinish() => plate.OnVideoFinish();
    public void OpenOrderStatus() => plate.OpenOrderStatus();
    public void EatStart() => plate.EatStart();
    public void EatSuccess() => plate.EatSuccess();
    public void EatFailed() => plate.EatFailed();
    public void PlayGetSymbolRewardEffect(SymbolType card) => plate.PlayGetSymbolRewardEffect(card);
    /// <summary>
    /// Static, so it needs no open table: it replaces the shared state with what
    /// ServingPlate.Stored makes of it.
    /// </summary>
    public static void freshPlateState() => curPlateState = ServingPlate.Stored(curPlateState, false);

    /// <summary>Nobody finishes the gold plate early while the player is being led.</summary>
    public void UpdateFinishDialod()
    {
        RefreshScreenToturailStep();
        glodPlatectl.eatBtn?.SetActive(false);
    }
}
