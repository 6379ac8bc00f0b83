namespace LarderLane;

/// <summary>A light that runs over a button every few seconds.</summary>
public sealed class Sheen : Component
{
    const float SecondsBetween = 3.2f, SecondsToCross = 0.7f;

    /// <summary>From the middle to where it can't be seen any more.</summary>
    public float Reach = 200;

    protected override void Update()
    {
        float share = Math.Min(1, Time.UnscaledNow % SecondsBetween / SecondsToCross), x = Maths.Lerp(-Reach, Reach, share);
        if (Object.LocalPosition.X != x) Object.LocalPosition = new(x, 0, 0);
    }
}
