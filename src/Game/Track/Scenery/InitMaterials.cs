namespace LarderLane;

/// <summary>Hands the renderers below it over for copying their materials.</summary>
public sealed class InitMaterials : Component
{
    protected override void Start() => InitAssets.Instance.NotifyInitMaterials(Object.GetAllInChildren<Renderer>());
}
