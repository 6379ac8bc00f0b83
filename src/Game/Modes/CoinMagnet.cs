/*
 * Watches a collider around the runner while the power-up lasts and hands the coins that touch it
 * to CoinPull. Begin shows the magnet and starts watching, Act moves the coin burst to the magnet,
 * and End undoes both and pays the trait bonus. ReSetCoinMagnet must have supplied the clip player
 * before the arm can hold anything; without it only the clip is missing.
 */
namespace LarderLane;

/// <summary>Draws the coins of all lanes into the runner's hand.</summary>
public sealed class CoinMagnet : TimedAttachment<CoinMagnet>
{
    const string HoldClip = "hold_magnet";

    public float pullSpeed = 200;
    public bool IsActive;
    public ClipPlayer? characterAnimation;

    static Character character => Character.Instance;
    static CharacterModel model => character.characterModel;

    protected override PowerUpKind Kind => PowerUpKind.Magnet;
    protected override string TimeOutSound => "bmx_magnet_off";

    /// <summary>The clip moves only the arm, over whatever the rest of the body does.</summary>
    public void ReSetCoinMagnet(ClipPlayer player)
    {
        characterAnimation = player;
        if (player[HoldClip] is not { } hold) return;
        // Layer and mixing transform confine the clip to the shoulder and what hangs from it; it
        // stays disabled until Hold needs it.
        if (model.shoulderTransform is { } shoulder) hold.AddMixingTransform(shoulder);
        hold.Layer = 3;
        hold.Weight = 0.9f;
        hold.Enabled = false;
    }

    public void ResetCoinMagnetTime()
    {
        // Leaves the ending to the timer instead of calling End here.
        if (Powerup != null) Powerup.timeLeft = 0;
    }

    public void StopHoldMagent()
    {
        if (characterAnimation?[HoldClip] is { } hold) hold.Enabled = false;
    }

    protected override void Begin()
    {
        if (character.isStumbling) character.StopStumble();
        Hold();
        CharacterRendering.Instance.PlayXuanYunEffect(false);
        character.coinMagnetCollider!.Watch(CoinTriggerHit);
        IsActive = true;
    }

    /// <summary>In the hand, or on the cart in which the runner sits.</summary>
    public void Hold()
    {
        // Reads the cart's state at the moment of the call, so it has to be called again when the
        // runner gets in or out.
        bool rides = MineCar.Instance.InMinCar;
        Show(!rides, rides);
        if (rides) StopHoldMagent();
        else if (characterAnimation?[HoldClip] is { } hold)
        {
            hold.Enabled = true;
            characterAnimation.Play(HoldClip);
        }
    }

    static void Show(bool inHand, bool onCart)
    {
        if (model.meshCoinMagnet is { } held) held.Enabled = inHand;
        if (model.mineMeshCoinMagnet is { } mounted) mounted.Enabled = onCart;
        CharacterRendering.Instance.PlayMagnetEffect(inHand);
        CharacterRendering.Instance.PlayMineMagnetEffect(onCart);
    }

    /// <summary>Coins burst where they arrive.</summary>
    protected override void Act()
    {
        if (character.CharacterPickupParticleSystem?.CoinEFX is { } burst && model.meshCoinMagnet is { } magnet)
            burst.Position = magnet.Transform.Position;
    }

    protected override void End()
    {
        character.coinMagnetCollider!.Unwatch();
        IsActive = false;
        // Hides both magnets, wherever he carries it now.
        Show(false, false);
        character.CharacterPickupParticleSystem?.ResetCoinEFX();
        StopHoldMagent();
        var stats = GameStats.Instance;
        // Passed by reference, so the callee can change the counter itself.
        stats.PayTraitBonus(ref stats.coinsGetMagnetActive);
    }

    void CoinTriggerHit(Collider collider)
    {
        IPickup? coin = collider.Get<Coin>();
        // The first lookup decides the worth: a Coin gives 1, anything else 10, and that 10 is
        // used only if a CoinBag is found next.
        int worth = coin != null ? 1 : 10;
        coin ??= collider.Get<CoinBag>();
        if (coin == null) return;
        // Once off, the collider can't trigger a second pickup while the coin is on its way.
        if (coin.pickupCollider != null) coin.pickupCollider.Enabled = false;
        // A function instead of a fixed point: each call gives the magnet's place at that moment,
        // on the cart or in the hand.
        CoinPull.Instance.Draw(coin, coin.Transform, static () => (MineCar.Instance.InMinCar ? model.mineMeshCoinMagnet : model.meshCoinMagnet)!.Transform.Position,
            pullSpeed, worth);
    }
}
