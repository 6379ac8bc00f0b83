namespace LarderLane;

/// <summary>Turns something solid into glass, and into nothing.</summary>
readonly struct Fader(MeshRenderer renderer)
{
    static readonly Material glass = new(Shading.Glass, "see-through");

    readonly Material _solid = renderer.Material;

    public void Show(float alpha)
    {
        renderer.Material = alpha < 1 && _solid.Shading != Shading.Light ? glass : _solid;
        renderer.Enabled = alpha > 0;
        renderer.Tint = renderer.Tint.WithAlpha(alpha);
    }
}
