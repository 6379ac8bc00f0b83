namespace LarderLane;

/// <summary>Draws what lies below a high jump to the runner's feet, so that super shoes and helmet miss nothing.</summary>
public sealed class LongMagnet : Component, ISole<LongMagnet>
{
    public static LongMagnet Instance => RunCast.Of<LongMagnet>();

    public float pullSpeed = 200;

    public readonly VariableBool longMagnetSuction = new();

    static Character character => Character.Instance;

    public bool ShouldBeActive => Helmet.Instance.IsActive || SuperShoes.Instance.IsActive;
    public void Activate() => longMagnetSuction.Add(this);
    public void Deactivate() => longMagnetSuction.Remove(this);

    protected override void Start()
    {
        Game.Instance.IsInGame.OnChange += inGame =>
        {
            if (inGame) longMagnetSuction.Clear();
        };
        longMagnetSuction.OnChange += on =>
        {
            if (on) character.coinMagnetLongCollider!.Watch(CoinHit);
            else character.coinMagnetLongCollider!.Unwatch();
        };
    }

    void CoinHit(Collider collider)
    {
        if (Game.Instance.IsInFlypackMode) return;
        if (collider.Get<Coin>() is { } coin)
        {
            collider.Enabled = false;
            CoinPull.Instance.Draw(coin, coin.pivot, static () => character.Transform.Position, pullSpeed, 0);
        }
        else if (collider.IsTrigger && collider.GetInChildren<IPickup>() is { } pickup and not (BoundJumpPickup or SwingPickup))
            pickup.NotifyPickup(character.CharacterPickupParticleSystem!);
    }
}
