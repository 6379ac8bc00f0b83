namespace LarderLane;

/// <summary>
/// A sheet of cloud that drifts past during a flight. Whoever only jumps or swings doesn't see it: it would cut through the trees around him.
/// </summary>
public sealed class JetPackCloud : Component
{
    /// <summary>Between these heights of the runner the sheet appears.</summary>
    const float Unseen = 40, Whole = 90;

    public float scrollSpeed = 0.5f, startOffset;
    Renderer sheet = null!;
    Material material = null!;
    bool flies;

    protected override void Awake()
    {
        sheet = Get<Renderer>()!;
        material = sheet.Material!;
        material.TextureOffset = new(startOffset, 0);
    }

    protected override void Update() => material.TextureOffset = new((material.TextureOffset.X + Time.Delta * scrollSpeed) % 1, 0);

    protected override void LateUpdate()
    {
        var runner = Character.Instance.Transform.Position;
        flies = Flypack.Instance.isActive || flies && runner.Y > Unseen && !CurvedRunway.Instance.isActive;
        float seen = flies ? Maths.Clamp01((runner.Y - Unseen) / (Whole - Unseen)) : 0;
        sheet.Enabled = seen > 0;
        if (seen == 0) return;
        material.Color = new(1, 1, 1, seen);
        Transform.Position = Transform.Position with { Z = runner.Z };
    }
}
