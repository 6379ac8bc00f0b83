namespace LarderLane;

/// <summary>The gate to another city.</summary>
public sealed class TransltionPickup : IPickup
{
    public CityTransitionType CUR;

    /// <summary>Until the runner is there, what he will see behind it has been read.</summary>
    public override void OnActivate()
    {
        base.OnActivate();
        if (Atlas.Of(CUR) is { } city) CityModels.ReadAhead(city);
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        var game = Game.Instance;
        if (!canPickup || game.IsInFlypackMode) return;             // the way to the landing has been laid beyond the gate
        if (game.characterState is { OutlivesDeath: true } tow) tow.Abandon();
        if (CUR == CityTransitionType.WaterCity_Enter) StartScenesCtl.Instance.LoadShark();
        game.SetTransitionCityOrder(CUR);
        game.PickupTransition();
        base.NotifyPickup(particles);
    }
}
