namespace LarderLane;

/// <summary>Puts its object in one of some lanes each time the piece is laid.</summary>
public sealed class SelectorOffset : Component
{
    [CopiedWithOwner]
    public sealed class RandomOffsets
    {
        public bool left = true, mid = true, right = true;
    }

    public RandomOffsets randomOffsets = new();

    public void ChooseRandomOffset()
    {
        Span<float> allowed = stackalloc float[3];
        int count = 0;
        if (randomOffsets.left) allowed[count++] = -Track.LaneWidth;
        if (randomOffsets.mid) allowed[count++] = 0;
        if (randomOffsets.right) allowed[count++] = Track.LaneWidth;
        if (count > 0) Object.LocalPosition = Object.LocalPosition with { X = allowed[Rng.Range(0, count)] };
    }
}
