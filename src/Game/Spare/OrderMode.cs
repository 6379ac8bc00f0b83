/*
 * Starting sets the index back before the base class creates and steps the routine, because that
 * first step already picks a clip.
 */
namespace LarderLane;

/// <summary>One clip after another; the last one stays.</summary>
public sealed class OrderMode : StageMenuSequence
{
    public Clip[] orders = [];
    public int selectIndex = -1;

    public override void StartPlayIdleRummagesAnimation()
    {
        AddClips(orders);
        selectIndex = -1;
        base.StartPlayIdleRummagesAnimation();
    }

    /// <summary>
    /// Three clips give the indices 0, 1, 2, 2 and so on; an empty array gives null, which ends
    /// PlayAll.
    /// </summary>
    public override IEnumerator Play() =>
        PlayAll(() => orders.Length == 0 ? null : orders[selectIndex = Math.Min(selectIndex + 1, orders.Length - 1)]);

    public override void StopPlayIdleRummagesAnimation()
    {
        RemoveClips(orders);
        base.StopPlayIdleRummagesAnimation();
    }
}
