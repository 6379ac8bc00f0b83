namespace LarderLane;

/// <summary>An object that is switched at once and again a while later.</summary>
[CopiedWithOwner]
public sealed class gameshowstatus
{
    public SceneObject _gameobject = null!;
    public float delayTime;
    public bool isActive, default_isActive;
}
