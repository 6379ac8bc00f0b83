namespace LarderLane;

/// <summary>A ring that empties, with the seconds in it.</summary>
public sealed class SaveMeAnimateClock : Component
{
    public Image? clockSprite;
    public Text? timeLabel;

    public void FillSpriteAmount(float amount)
    {
        if (clockSprite != null) clockSprite.FillAmount = amount;
        timeLabel?.SetNumber((int)(amount * SaveMePopup.ANIMATION_DURATION));
    }
}
