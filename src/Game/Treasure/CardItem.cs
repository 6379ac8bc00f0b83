namespace LarderLane;

/// <summary>One card of a stack.</summary>
public sealed class CardItem : Component
{
    const float SecondsOfClip = 0.5f;

    public CardStackItem cardStack = null!;
    public StateAnimator cardAnim = null!;
    public SolidCard Body = null!;
    public Vector2 startPos = new(-50, -300), stopedPos;
    public Vector3 startAngle = new(0, 0, 20), stopedAngle;
    public int idx;

    public Vector2 GetCardStopedPos() => stopedPos;

    /// <summary>The first one lies there; the others wait for their turn.</summary>
    public void UpdateData(CardStackItem stack, int index)
    {
        cardAnim.Enabled = false;
        (cardStack, idx) = (stack, index);
        Object.Active = index == 0;
        Put(index == 0 ? stopedPos : startPos, index == 0 ? stopedAngle : startAngle);
    }

    public void StartShow()
    {
        Object.Active = true;
        cardAnim.Speed = 1;
        cardAnim.Enabled = true;
        cardStack.cardPopup.AddToHurry(cardAnim);
        StartRoutine(DelayInvoke.start(() => cardAnim.Enabled = false, SecondsOfClip));
        cardStack.OnReadyShowCardItems();
    }

    public void SkipShow()
    {
        cardAnim.Enabled = false;
        Object.Active = true;
        Put(stopedPos, stopedAngle);
        Object.LocalScale = Vector3.One;
        cardStack.SetCardItemOffsetPos(idx);
    }

    /// <summary>Later cards lie on those before them.</summary>
    void Put(Vector2 place, Vector3 angles)
    {
        const float thickness = 18;
        (Object.LocalPosition, Object.LocalAngles) = (new(place, -thickness * idx), angles);
    }
}
