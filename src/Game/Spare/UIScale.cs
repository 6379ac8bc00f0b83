namespace LarderLane;

/// <summary>Gives an object another size on tablets.</summary>
public sealed class UIScale : Component
{
    public Vector2 iPadSize = new(390, 520);

    protected override void Start()
    {
        if (DeviceInfo.Instance.formFactor == FormFactor.iPad) Object.LocalScale = new(iPadSize, Object.LocalScale.Z);
    }
}
