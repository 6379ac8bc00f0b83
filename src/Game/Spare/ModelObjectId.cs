namespace LarderLane;

/// <summary>Which goods a model stands for.</summary>
[CopiedWithOwner]
public sealed class ModelObjectId
{
    public int goodId;
    public SceneObject? modelObj;
}
