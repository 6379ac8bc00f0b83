namespace LarderLane;

/// <summary>What flies and sparkles when goods of one kind are received or paid.</summary>
[CopiedWithOwner]
public sealed class CoinFly
{
    public fly_type mflytype;
    public InterfaceParticles? ps;
    public SceneObject? icon;
}
