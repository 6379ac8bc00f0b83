namespace LarderLane.Engine;

/// <summary>Something light and see-through that is made anew for every view: particles, ribbons, blob shadows.</summary>
public abstract class EffectRenderer : Renderer
{
    internal abstract void Collect(Effects into);

    protected internal override void OnEnable() => Drawing.EffectRenderers.Add(this);
    protected internal override void OnDisable() => Drawing.EffectRenderers.Remove(this);
}
