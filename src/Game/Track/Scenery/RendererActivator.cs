namespace LarderLane;

/// <summary>Shows its renderer only while the piece is laid.</summary>
public sealed class RendererActivator : BaseO
{
    Renderer? render;

    protected override void Awake()
    {
        render = Get<Renderer>();
        OnDeactivate();
    }

    public override void OnActivate() => Show(true);
    public override void OnDeactivate() => Show(false);

    void Show(bool on)
    {
        if (render != null) render.Enabled = on;
    }
}
