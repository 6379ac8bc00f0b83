namespace LarderLane;

/// <summary>Shows how far a power-up has been improved.</summary>
public sealed class UITierHelper : Component
{
    public PropType _type;
    public SceneObject? usedAtlas;
}
