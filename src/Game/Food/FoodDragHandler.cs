/*
 * Lets the player feed the guest by dragging a dish from its plate. UpdateDragReady arms or
 * disarms the plate and puts the dish back at rest. During a drag the pointer events record an
 * offset, and Update eases the picture after it and tells the guest where the dish is. The release
 * either feeds the guest or returns the dish. Both plates share selectPlateIsGold and
 * otherFoodFeed: the first drag claims them, and its end frees the claim.
 */
using static LarderLane.XGlobal;

namespace LarderLane;

/// <summary>The dish on a plate, which the player drags into the guest's mouth. One at a time: the other plate waits.</summary>
public sealed class FoodDragHandler : Component, IPointerDown, IDragBegin, IDrag, IDragEnd
{
    /// <summary>
    /// Share of the remaining way covered per second: a frame of 0.02 s closes a fifth of the gap.
    /// </summary>
    const float Haste = 10;

    public Transform foodTrans = null!;

    /// <summary>Lies over the guest's mouth, wherever that is.</summary>
    public RectTransform? mouthRTrans;

    /// <summary>The same dish as a body, which follows the picture.</summary>
    public ServedDish? dish;
    public bool IsGoldPlate, dragReady, foodDraging;
    public Vector2 originFoodPos, mouseDownPos, movingPos, movedPos;

    static CharEatingManager? Guests => CharEatingManager.instance;

    /// <summary>
    /// The rest place is read once, before any drag moves the picture; each reset returns to it.
    /// </summary>
    protected override void Awake() => originFoodPos = Flat(foodTrans.LocalPosition);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    public void UpdateDragReady(bool ready)
    {
        Enabled = dragReady = ready;
        foodDraging = false;                            // the table may have been closed in the middle of a drag
        foodTrans.Object.Active = ready;
        foodTrans.LocalPosition = new(originFoodPos, 0);
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (dragReady) mouseDownPos = Local(e);
    }

    public void OnDragBegin(PointerEvent e)
    {
        // The claim is made even when no dish is ready here, which is why OnDragEnd frees it
        // before it checks dragReady.
        if (otherFoodFeed) return;
        (selectPlateIsGold, otherFoodFeed) = (IsGoldPlate, true);
        if (!dragReady) return;
        foodDraging = true;
        movedPos = default;
        DinnerScreen.IsGoldCook = IsGoldPlate;
        MsgFacade.sendMsg(MsgType.DinnerEatStart);
    }

    public void OnDrag(PointerEvent e)
    {
        if (selectPlateIsGold != IsGoldPlate || !dragReady || !foodDraging) return;
        movingPos = Local(e);
        // An offset from the press, so the dish does not jump to the finger: pressed at (10, 20)
        // and now at (40, 60), it moves by (30, 40) from its rest place.
        movedPos = movingPos - mouseDownPos;
        if (Guests?.curEatCtrl is { } guest) guest.IsInMouthArear = IsOverMouth(e);
    }

    protected override void Update()
    {
        if (!dragReady || !foodDraging) return;
        foodTrans.LocalPosition = Maths.Lerp(foodTrans.LocalPosition, new(originFoodPos + movedPos, 0), Haste * Time.Delta);
        if (Guests?.curEatCtrl is { } guest) guest.dishPlace = CharEatingManager.FromCanvas(foodTrans.Position);
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (selectPlateIsGold != IsGoldPlate) return;
        otherFoodFeed = false;
        if (!dragReady || !foodDraging) return;
        foodDraging = false;
        if (IsOverMouth(e))
        {
            dish?.GoIntoMouth();
            // Report looks up the dish on the plate, so it runs before the message tells others
            // that the meal is over.
            Report();
            MsgFacade.sendMsg(MsgType.DinnerEatSuccess);
        }
        else
        {
            MsgFacade.sendMsg(MsgType.DinnerEatFailed);
            foodTrans.LocalPosition = new(originFoodPos, 0);
        }
    }

    /// <summary>
    /// Measured in the parent's space, the same one that foodTrans.LocalPosition uses.
    /// </summary>
    Vector2 Local(PointerEvent e) => Flat(foodTrans.Parent!.ToLocal(e.Position));
    /// <summary>
    /// Inside means a share from 0 to 1 on both axes, edges included; without a mouth it is false.
    /// </summary>
    bool IsOverMouth(PointerEvent e) => mouthRTrans?.ToShare(e.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    void Report()
    {
        var (eats, task) = (CharacterType)PlayerInfo.Instance.currentCharacter switch
        {
            CharacterType.Tamsy => (MissionType.TamsyEat, MissionType.TamsyEatTask),
            CharacterType.Bexel => (MissionType.BexelEat, MissionType.BexelEatTask),
            _ => (MissionType.QuilloEat, MissionType.QuilloEatTask),
        };
        TasksManager.Instance.PlayerDidThis(eats);
        TasksManager.Instance.PlayerDidThis(task);
        // The first test also holds for characters that fall to the default case above.
        if (eats == MissionType.QuilloEat && Kitchen.DishOn(IsGoldPlate)?.type == FoodType.Cannelloni)
            TasksManager.Instance.PlayerDidThis(MissionType.QuilloEatCannelloni);
    }
}
