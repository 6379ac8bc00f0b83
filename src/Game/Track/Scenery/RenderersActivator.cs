namespace LarderLane;

/// <summary>Shows all renderers below it only while the piece is laid.</summary>
public sealed class RenderersActivator : BaseO
{
    List<Renderer> renderers = [];

    protected override void Awake()
    {
        renderers = Object.GetAllInChildren<Renderer>();
        OnDeactivate();
    }

    public override void OnActivate() => Show(true);
    public override void OnDeactivate() => Show(false);

    void Show(bool on)
    {
        foreach (var renderer in renderers) renderer.Enabled = on;
    }
}
