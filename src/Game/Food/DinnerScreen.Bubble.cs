/*
 * Decides when the bubble is due, moves it, and answers a tap on it. While it is hidden, Update
 * looks again every half second; while it is shown, Update moves it each frame.
 * CheckShowIngerdientTip switches it by the answer of IsSomethingLacking, which also refills the
 * two lists that OnClickIngredientTip later reads.
 */
namespace LarderLane;

// When the first card lacks only a few pieces, a bubble floats by that offers them for a video.
public sealed partial class DinnerScreen
{
    const int MostPieces = 5;
    const float HalfBubble = 76, Lowest = 25, BubbleSpeed = 8, SecondsAfterDrag = 3, SecondsBetweenLooks = 0.5f;

    public SceneObject? notEnoughtIngredientTip, notEnoughtIngredientTipPos;

    /// <summary>It waits at its place and does not float.</summary>
    public bool TipNotFly;
    public bool triggleBtn, isCanClikIngredient = true;
    public float img_screenwidth = 600, img_screenheight = 1000;
    public Vector3 bubbleMovedir = new(1, 1, 0);
    public List<FoodIngredient> lackIngredients = [];
    public Dictionary<IngredientType, int> lackIngredientNumDict = [];

    double _nextLook;

    protected override void Update()
    {
        if (_wantsRecipeGuide) ShowRecipeGuide();
        if (notEnoughtIngredientTip is not { } bubble) return;
        if (!bubble.Active)
        {
            if (Time.RealNow < _nextLook) return;
            _nextLook = Time.RealNow + SecondsBetweenLooks;
            CheckShowIngerdientTip();
        }
        else if (TipNotFly || plate.HoldsMeal || glodPlatectl.HoldsMeal)         // out of the way that a dish takes to the mouth
            bubble.Position = Maths.Lerp(bubble.Position, notEnoughtIngredientTipPos!.Position, MathF.Min(1, Time.UnscaledDelta * 6));
        else RewardBubbleMove();
    }

    public void CheckShowIngerdientTip()
    {
        // The order matters: without focus or an open shop the last test is not run, and the lists
        // keep what they held.
        bool isDue = hasFocus && Opens.Shop && IsSomethingLacking();
        if (notEnoughtIngredientTip is { } bubble && bubble.Active != isDue) bubble.Active = isDue;
    }

    /// <summary>
    /// More than a question: it rebuilds both lists, even when the answer turns out to be no, and
    /// selects the dish in XGlobal when it is yes.
    /// </summary>
    bool IsSomethingLacking()
    {
        if (DinnerMissionTabel.dinnerMissionItems[0] is not { inToNextTime: false, curFood: { } dish }) return false;
        lackIngredients.Clear();
        lackIngredientNumDict.Clear();
        int total = 0;
        for (int i = 0; i < dish.foodIngredientList.Count; i++)
        {
            var part = dish.foodIngredientList[i];
            if (part.Missing is not (> 0 and var missing)) continue;
            lackIngredients.Add(part);
            lackIngredientNumDict[part.ingredientType] = missing;
            total += missing;
        }
        // The limit is on the sum over all ingredients: 2 and 3 missing make 5 and are offered, 2
        // and 4 make 6 and are not.
        if (total is < 1 or > MostPieces || DinnerMissionItem.SecondsLeft(DinnerMissionController.LeftCard, dish) > 0
            || Time.UtcDate <= PlayerInfo.Instance.ShowNeedIngredientTime) return false;
        XGlobal.curSelectFoodIdx = dish.Index;
        return true;
    }

    /// <summary>Turns round at the edges of its field.</summary>
    public void RewardBubbleMove()
    {
        var bubble = notEnoughtIngredientTip!;
        var place = bubble.LocalPosition;
        if (triggleBtn)
        {
            triggleBtn = false;
            bubbleMovedir *= -1;
        }
        // With a width of 600 the bubble turns at 224 and -224. The direction is set, not flipped,
        // so a bubble still outside in the next frame keeps heading inwards.
        if (place.X > img_screenwidth / 2 - HalfBubble) bubbleMovedir.X = -1;
        else if (place.X < HalfBubble - img_screenwidth / 2) bubbleMovedir.X = 1;
        if (place.Y > img_screenheight / 2 - HalfBubble) bubbleMovedir.Y = -1;
        else if (place.Y < Lowest) bubbleMovedir.Y = 1;
        bubble.LocalPosition = place + bubbleMovedir * (Time.Delta * BubbleSpeed);
    }

    /// <summary>
    /// The bubble stays put until the table is shown again, where Show clears the flag.
    /// </summary>
    public void IngredientTipNotFly()
    {
        TipNotFly = true;
        CheckShowIngerdientTip();
    }

    public void HideIngerdientTip() => notEnoughtIngredientTip?.SetActive(false);

    /// <summary>A hand that drags a dish may touch it by mistake.</summary>
    void BlockIngredientTip()
    {
        // Show and GainFocus lift this block too, possibly before the delay is over.
        isCanClikIngredient = false;
        DelayInvoke.delayDo(() => isCanClikIngredient = true, SecondsAfterDrag, true);
    }

    public void OnClickIngredientTip()
    {
        if (!isCanClikIngredient || lackIngredients.Count == 0) return;
        var first = lackIngredients[0].ingredientType;
        // Offers the first lacking ingredient only: if 2 of it and 3 of another are missing, the
        // tip is for 2.
        TipManager.ShowTip(TipMode.LackIngredient, Math.Min(lackIngredientNumDict[first], MostPieces), first);
        // Not final: Update goes on looking and brings the bubble back while it is still due.
        HideIngerdientTip();
    }
}
