namespace LarderLane;

/// <summary>An object that lasts only a moment.</summary>
public sealed class DestorySelf : Component
{
    public float destorySelfTime = 1;

    protected override void Start() => Object.Destroy(destorySelfTime);
}
