namespace LarderLane;

/// <summary>Pushes a list on whenever it appears, to see how it does.</summary>
public sealed class testScrollmove : Component
{
    const int Pushes = 10;

    public LoopList loop = null!;
    public Vector2 delta;

    protected override void OnEnable()
    {
        for (int i = 0; i < Pushes; i++) loop.ScrollBy(delta);
    }
}
