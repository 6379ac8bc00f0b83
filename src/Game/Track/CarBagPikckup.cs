/*
 * Adds one bag of curbagType to the player's stored count when the runner takes it, then plays the
 * effects, and moves the tutorial on if its FirstRun step is under way.
 */
namespace LarderLane;

/// <summary>A bag of cards, opened when the run is over.</summary>
public sealed class CarBagPikckup : IPickup   // [Later] prizes on the road
{
    public CardBagType curbagType = CardBagType.CardBag3;

    protected override void Awake()
    {
        base.Awake();
        setVisibleAct = setCardbag;
    }

    void setCardbag() => GlobalData.Instance.SetGameInCardBagMat(curbagType);

    public override void NotifyPickup(PickupParticles particles)
    {
        // Checked before the count, so a bag that can't be taken changes nothing.
        if (!canPickup) return;
        LocalDB.UpdateCardBagCount(curbagType, 1, true);
        particles.PickedupPowerUp(true, true);
        base.NotifyPickup(particles);
        Game.Instance.hitCardBagtype = curbagType;
        CharacterRendering.Instance.OnGetCardBagAnim();
        if (TutorialStep.FirstRun.IsNow) TutorialStep.CardBag.Begin();
    }
}
