namespace LarderLane;

/// <summary>Keeps its object across scenes.</summary>
public sealed class DontDestroyed : Component
{
    protected override void Awake() => Object.KeepAcrossScenes();
}
