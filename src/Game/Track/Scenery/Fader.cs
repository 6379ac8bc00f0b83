namespace LarderLane;

/// <summary>Turns something solid into glass, and into nothing. Light only gets weaker: as glass it would be black.</summary>
readonly struct Fader(MeshRenderer renderer)
{
    static readonly Material glass = new(Shading.Glass, "see-through");

    readonly Material _solid = renderer.Material;

    public void Show(float alpha)
    {
        bool shines = _solid.Shading == Shading.Light || renderer.Mesh is { Shading: Shading.Light };
        renderer.Material = alpha < 1 && !shines ? glass : _solid;
        renderer.Enabled = alpha > 0;
        renderer.Tint = renderer.Tint.WithAlpha(alpha);
    }
}
