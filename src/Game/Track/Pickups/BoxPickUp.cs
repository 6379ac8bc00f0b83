namespace LarderLane;

/// <summary>A box of food for one of the four places on the home page.</summary>
public sealed class BoxPickUp : IPickup
{
    public List<Renderer> curMeshs = [];

    public override void OnActivate()
    {
        foreach (var mesh in curMeshs) mesh.Enabled = true;
        base.OnActivate();
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        GuidedPath.Did(Deed.FoundBox);
        PlayerInfo.Instance.AddBox(1);
        IngameScreen.instance?.OnPickBox();
        TasksManager.Instance.PlayerDidThis(MissionType.GetBox);
        TipManager.ShowTip(TipMode.BounsCardBagTip, BonusKind.Box, 1);
        particles.PickedupPowerUp(true, true);
        foreach (var mesh in curMeshs) mesh.Enabled = false;
        base.NotifyPickup(particles);
    }
}
