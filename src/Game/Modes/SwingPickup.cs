namespace LarderLane;

/// <summary>The ring of a swing. Everybody holds it in his own way.</summary>
public sealed class SwingPickup : IPickup
{
    public float SwingHeight = 100, SwingDistance = 350, Speed = 180;
    public Curve speedcurve = Curve.Constant(0);
    public Transform sling = null!;

    /// <summary>One a character. Who has no clip here swings with the one of his own rides.</summary>
    public Curve?[] curve = new Curve?[3];
    public Clip?[] SwingAni = new Clip?[3];

    public override void OnActivate()
    {
        Show(true);
        SwingAni[PlayerInfo.Instance.currentCharacter] ??= CharacterRendering.Instance.characterAnimation.GetClip("swing");
        sling.LocalRotation = Quaternion.Identity;
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        var game = Game.Instance;
        if (!canPickup || game.IsInFlypackMode) return;
        particles.PickedupPowerUp(false, true);
        MineCar.Instance.InMinCar = false;
        base.NotifyPickup(particles);
        int who = PlayerInfo.Instance.currentCharacter;
        var clip = SwingAni[who] ?? CharacterRendering.Instance.characterAnimation.GetClip("swing");
        if (curve[who] is { } height && clip != null) game.StartSwing(SwingHeight, SwingDistance, height, clip, Speed, speedcurve, sling);
    }
}
