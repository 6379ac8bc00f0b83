namespace LarderLane;

/// <summary>Higher jumps, and everything below them comes along.</summary>
public sealed class SuperShoes : TimedAttachment<SuperShoes>
{
    public bool IsActive { get; private set; }

    public event Action? OnSwitchToSuperShoes, SuperShoesOnStop;

    protected override PowerUpKind Kind => PowerUpKind.Shoes;

    static Character character => Character.Instance;

    public override void Reset()
    {
        base.Reset();
        character.isJumpingHigher = false;
    }

    protected override void Begin()
    {
        character.isJumpingHigher = true;
        if (character.isStumbling) character.StopStumble();
        Wear(true);
        LongMagnet.Instance.Activate();
        OnSwitchToSuperShoes?.Invoke();
    }

    protected override void End()
    {
        var stats = GameStats.Instance;
        Wear(false);
        stats.PayTraitBonus(ref stats.coinsGetSuperShoesActive);
        stats.PayTraitScore(ref stats.scoresGetSuperShoesActive);
        if (!LongMagnet.Instance.ShouldBeActive) LongMagnet.Instance.Deactivate();
        character.isJumpingHigher = false;
        SuperShoesOnStop?.Invoke();
    }

    public void StopUse() => Wear(false);

    void Wear(bool on)
    {
        IsActive = on;
        if (character.characterModel.meshSuperShoes is { } shoes) shoes.Enabled = on;
    }
}
