namespace LarderLane;

/// <summary>Sits below its parent exactly as another object does below its own.</summary>
public sealed class CopyTransform : Component
{
    public Transform? transformToCopy;

    protected override void LateUpdate()
    {
        if (transformToCopy == null) return;
        Transform.LocalPosition = transformToCopy.LocalPosition;
        Transform.LocalRotation = transformToCopy.LocalRotation;
    }
}
