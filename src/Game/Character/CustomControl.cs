namespace LarderLane;

/// <summary>One character in a list of them.</summary>
[CopiedWithOwner]
public sealed class CustomControl
{
    public string name = "";
    public CustomizeControl customSets = null!;
    public ClipPlayer? curAnimation;
    public SceneObject? boomJetpack;
    public CharacterType curtype;
}
