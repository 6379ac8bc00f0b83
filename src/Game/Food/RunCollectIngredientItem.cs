/*
 * Shows the picture at once and leaves the number to a routine that raises it frame by frame with
 * sound.
 */
namespace LarderLane;

/// <summary>An ingredient that has come out of the basket. Its number counts up.</summary>
public sealed class RunCollectIngredientItem : Component
{
    const float CountsASecond = 1.4f;

    public Image foodIcon = null!;
    public Text foodNum = null!;
    public ScoreCounterSoundPlayer scoreCounterSoundPlayer = null!;

    public void ShowFoodInfo(IngredientType ingredient, int amount)
    {
        foodIcon.Sprite = GlobalData.Instance.GetIngredientSprite(ingredient);
        foodNum.Object.Active = true;
        StartRoutine(CountFoodNum(amount));
    }

    IEnumerator CountFoodNum(int amount)
    {
        // At 1.4 a second the count takes about 0.7 seconds; the cast rounds down, so 5 at a share
        // of 0.5 shows 2.
        for (float share = 0; share < 1; share += Time.Delta * CountsASecond)
        {
            scoreCounterSoundPlayer.PlayCoinSound(share);
            foodNum.SetNumber((int)(amount * share), "x");
            yield return null;
        }
        // The loop ends without showing a share of 1, so the full amount is written here.
        foodNum.SetNumber(amount, "x");
        scoreCounterSoundPlayer.StopScoreSound();
    }
}
