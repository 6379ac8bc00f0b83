namespace LarderLane;

/// <summary>A sheet of cloud that drifts past during a flight.</summary>
public sealed class JetPackCloud : Component
{
    public float scrollSpeed = 0.5f, startOffset;
    Material material = null!;

    protected override void Awake()
    {
        material = Get<Renderer>()!.Material!;
        material.TextureOffset = new(startOffset, 0);
    }

    protected override void Update() => material.TextureOffset = new((material.TextureOffset.X + Time.Delta * scrollSpeed) % 1, 0);
}
