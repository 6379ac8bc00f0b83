namespace LarderLane;

/// <summary>Hands the renderers below it over for copying their materials.</summary>
public sealed class InitMaterials : Component   // [Later] on the streets of the other cities
{
    protected override void Start() => InitAssets.Instance.NotifyInitMaterials(Object.GetAllInChildren<Renderer>());
}
