namespace LarderLane;

/// <summary>A pose, bone by bone and number by number.</summary>
public sealed class AnimationClipData
{
    public List<ClipData> datas = [];
}
