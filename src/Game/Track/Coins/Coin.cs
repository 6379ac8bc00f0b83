/*
 * Runs a single coin from the laying of its track piece to its pickup or its clearing. OnActivate
 * puts the moved parts back, chooses the look and registers for messages, so that a coin already
 * on the road changes its look when double coins start or end. NotifyPickup counts the coin in the
 * run's statistics, hides it and ends the registration. OnDeactivate ends the registration too,
 * for coins left behind.
 */
namespace LarderLane;

public sealed class Coin : IPickup, MsgMediator
{
    public Transform pivot = null!;

    /// <summary>The look while every coin counts twice.</summary>
    public List<Renderer> doubleCoinRender = [];

    /// <summary>Taken without a sound.</summary>
    public bool IsNosound;

    Vector3 initialGlowPosition, initialPivotPosition;
    PickupRotate rotate = null!;

    public Transform PivotTransform => pivot;

    protected override void Awake()
    {
        Enabled = false;
        // The first child is the pivot, so the object must have one.
        pivot = Object.Children[0].Transform;
        rotate = Get<PickupRotate>()!;
        // Remembered before anything moves them; OnActivate restores both, so a reused coin starts
        // from its own place.
        initialPivotPosition = pivot.LocalPosition;
        initialGlowPosition = glow?.Transform.LocalPosition ?? default;
    }

    public override void OnActivate()
    {
        base.OnActivate();
        pivot.LocalPosition = initialPivotPosition;
        if (glow != null) glow.Transform.LocalPosition = initialGlowPosition;
        ChooseLook();
        MsgFacade.registorTrackObjMediator(this);
    }

    public override void OnDeactivate()
    {
        // Silence holds for one use only; the next laying starts with sound unless it is set
        // again.
        IsNosound = false;
        base.OnDeactivate();
        ShowDoubleCoin(false);
        MsgFacade.removeTrackObjMediator(this);
    }

    void ChooseLook()
    {
        bool twice = PlayerInfo.Instance.hasDoubleCoins;
        if (meshRenderer != null) meshRenderer.Enabled = !twice;
        ShowDoubleCoin(twice);
    }

    void ShowDoubleCoin(bool on)
    {
        foreach (var renderer in doubleCoinRender) renderer.Enabled = on;
    }

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        // The "or" belongs to the pattern, so canPickup and the renderer are checked for both
        // messages. Without canPickup, a message could make a coin visible that can no longer be
        // taken.
        if (type is MsgType.DoubleCoinStart or MsgType.DoubleCoinEnd && canPickup && meshRenderer != null) ChooseLook();
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup)
        {
            MsgFacade.removeTrackObjMediator(this);
            return;
        }
        Count();
        particles.PickedupCoin(this, IsNosound);
        Show(false);
        ShowDoubleCoin(false);
        MsgFacade.removeTrackObjMediator(this);
        CoinPool.Instance.RemoveActiveRotatePickups(rotate);
    }

    static void Count()
    {
        var (stats, game) = (GameStats.Instance, Game.Instance);
        // Only the coin total and the trait counters below use this value; the others go up by one
        // a coin. A doubled coin in the left lane adds 2 to coins and 1 to
        // coinsCollectedOnLeftTrack.
        int value = PlayerInfo.Instance.hasDoubleCoins ? 2 : 1;
        bool flies = Flypack.Instance.isActive;
        stats.coins += value;
        // Coins count for a trait only if the chosen character has it and its power-up is running.
        // Without a skill the value is null and no case matches.
        switch (game.selectRunCharacterTriatSkill?.characterTraitSkill?.traitType)
        {
            case TraitType.MagnetCoinAdd when CoinMagnet.Instance.IsActive: stats.coinsGetMagnetActive += value; break;
            case TraitType.FlyCoinAdd when flies: stats.coinsGetFlyActive += value; break;
            case TraitType.SuperShoeCoinAdd when SuperShoes.Instance.IsActive: stats.coinsGetSuperShoesActive += value; break;
        }
        if (game.character.IsAboveGround) stats.coinsInAir++;
        if (flies) stats.coinsWithFlypack++;
        if (SpringJump.Instance.isActive) stats.coinsWithSpringJump++;
        // An index outside 0 to 2 counts for no lane.
        switch (game.character.trackIndex)
        {
            case 0: stats.coinsCollectedOnLeftTrack++; break;
            case 1: stats.coinsCollectedOnCenterTrack++; break;
            case 2: stats.coinsCollectedOnRightTrack++; break;
        }
    }
}
