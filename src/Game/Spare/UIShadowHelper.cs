namespace LarderLane;

/// <summary>A part with a second one behind it as its shadow.</summary>
public class UIShadowHelper<T> : Component where T : Graphic
{
    public SceneObject? shadow;
    public bool updateDynamically;
    public Vector3 shadowOffset;
    public T? _front;
    public Transform? _frontTransform, _shadowTransform;
}
