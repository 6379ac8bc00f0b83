namespace LarderLane;

// The score multiplier climbs to its boosted value one by one, with a flash at each step.
partial class IngameScreen
{
    /// <summary>Every second frame counts, so a flash takes a second.</summary>
    const float FlashSpeed = 2;

    static readonly Color SCOREBOOSTER_ACTIVE_COLOR = "BFE9FD", MULTIPLIER_LABEL_ORIGINAL_COLOR = "FFDB00", SCOREBOOSTER_ELECTRICBLUE = "009CFF",
        SCOREBOOSTER_WHITE = "FFFFFF";

    float lerpFactor;
    int shownMultiplier;
    bool doLastIteration, _isMultiplierLabelUpdated;

    public void hideSet() => resetMultiplierLabel();

    void resetMultiplierLabel()
    {
        int multiplier = playerinfo.scoreMultiplier;
        if (!gameStats.scoreBoosterActivated || playerinfo.doubleScore)
        {
            shownMultiplier = multiplier;
            lerpFactor = 0;
            doLastIteration = _isMultiplierLabelUpdated = false;
            scoreMultiplierLabel.Color = MULTIPLIER_LABEL_ORIGINAL_COLOR;
        }
        else if (shownMultiplier >= multiplier)
        {
            shownMultiplier = multiplier;
            if (doLastIteration)
            {
                _isMultiplierLabelUpdated = true;
                scoreMultiplierLabel.Color = MULTIPLIER_LABEL_ORIGINAL_COLOR;
            }
            doLastIteration = true;
        }
        else
        {
            doLastIteration = _isMultiplierLabelUpdated = false;
            shownMultiplier++;
        }
        scoreMultiplierLabel.SetNumber(shownMultiplier, "x");
    }

    void FlashMultiplier()
    {
        if (!gameStats.scoreBoosterActivated || _isMultiplierLabelUpdated || playerinfo.doubleScore) return;
        lerpFactor += FlashSpeed * Time.Delta;
        if (lerpFactor > 1)
        {
            resetMultiplierLabel();
            lerpFactor = 0;
        }
        else scoreMultiplierLabel.Color = Color.Lerp(SCOREBOOSTER_WHITE, doLastIteration ? SCOREBOOSTER_ACTIVE_COLOR : SCOREBOOSTER_ELECTRICBLUE,
            lerpFactor);
    }
}
