namespace LarderLane;

// The two plates on which dishes cook, whatever screen is open.
public sealed partial class XGlobal
{
    public void StartCooking() => StartCountdown(ref curFoodRemainCookSeconds, Kitchen.DishOn(false));
    public void StartCooking_glod() => StartCountdown(ref curFoodRemainCookSeconds_gold, Kitchen.DishOn(true));

    /// <summary>A second less than the dish takes, so that the notice is there when the cover opens.</summary>
    static void StartCountdown(ref float seconds, Food? dish)
    {
        if (dish != null) seconds = dish.finishSecoinds - 1;
    }
}
