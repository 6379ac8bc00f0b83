namespace LarderLane;

/// <summary>A bag of cards, opened when the run is over. It looks as it will then, and one hears it before one sees it.</summary>
public sealed class CarBagPikckup : IPickup
{
    public CardBagType curbagType = CardBagType.CardBag3;
    public AudioSource? call;

    protected override void Awake()
    {
        setVisibleAct = setCardbag;
        if (call != null) AudioPlayer.Instance?.Obey(call);
    }

    void setCardbag()
    {
        GlobalData.Instance.SetGameInCardBagMat(curbagType);
        if (skinmeshRender is SkinnedRenderer bag) bag.Model = ModelOf(curbagType);
        if (LocalDB.soundOn) call?.Play();
    }

    public static Model? ModelOf(CardBagType type) => Resources.Load<Model>("Models/Props/" + CardBag.ModelOf(type));

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        call?.Stop();
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        LocalDB.UpdateCardBagCount(curbagType, 1, true);
        particles.PickedupPowerUp(true, true);
        call?.Stop();
        base.NotifyPickup(particles);
        Game.Instance.hitCardBagtype = curbagType;
        CharacterRendering.Instance.OnGetCardBagAnim();
        GuidedPath.Did(Deed.FoundBag);
    }
}
