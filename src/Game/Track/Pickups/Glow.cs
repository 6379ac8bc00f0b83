namespace LarderLane;

/// <summary>The halo around a pickup. Slow machines show coins without.</summary>
public sealed class Glow : Component
{
    public Renderer? meshRenderer;
    public ClipPlayer? anim;

    protected override void Awake()
    {
        meshRenderer ??= GetInChildren<Renderer>();
        if (DeviceInfo.Instance.performanceLevel == PerformanceLevel.Low && IsOfCoin())
        {
            while (Object.Children.Count > 0) Object.Children[^1].Destroy();
            meshRenderer?.Destroy();
            meshRenderer = null;
            Enabled = false;
        }
        anim = GetInChildren<ClipPlayer>();
    }

    bool IsOfCoin() => Object.Parent is { } parent && (IsCoin(parent) || parent.Parent is { } above && IsCoin(above));
    static bool IsCoin(SceneObject thing) => thing.Name.Contains("coin", StringComparison.Ordinal);

    public void SetVisible(bool visible)
    {
        if (visible && anim?.DefaultClip is { } clip) anim.Play(clip.Name);
        else anim?.Stop();
        if (meshRenderer != null) meshRenderer.Enabled = Enabled = visible;
    }
}
