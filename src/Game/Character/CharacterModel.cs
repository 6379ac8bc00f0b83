namespace LarderLane;

/// <summary>The runner's body: the part that leans, and what it carries.</summary>
public sealed partial class CharacterModel : Component
{
    /// <summary>The animated figure; a child "food" is what it holds in its hand.</summary>
    public SceneObject? characterAnimation;
    public SceneObject? boomFlypack, leaveMineCar;
    public Renderer? meshMineCar, meshBlobShadow, meshCoinMagnet, mineMeshCoinMagnet;
    public ParticleSystem? mineCarLandEfect, tuPaoPaoParticel;
    public List<ParticleSystem> sharkWaterParticle = [];
    public Transform? sharkLine_L, sharkLine_R;

    public void ResetSpecailAnimationAndEffect() { }                // [Later]
}
