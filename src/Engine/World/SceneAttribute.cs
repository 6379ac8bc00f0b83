namespace LarderLane.Engine;

/// <summary>Marks a function that yields the top objects of a scene, in their order of waking.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;
}
