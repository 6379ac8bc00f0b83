namespace LarderLane;

/// <summary>Takes the hat off a look as long as a helmet is on the head.</summary>
public sealed class Doffing : Component
{
    /// <summary>The mesh of hats that would stand out of a helmet; most looks have none.</summary>
    const string Hat = "hat";

    public SkinnedRenderer? look;

    protected override void OnEnable() => look?.Show(Hat, false);
    protected override void OnDisable() => look?.Show(Hat);
}
