namespace LarderLane;

/// <summary>The spring jump of this game: how its coins hang, and what may wait where it ends.</summary>
static class SpringReward
{
    /// <summary>One row for every 20 units of the way, as soon as the runner is well above the trams.</summary>
    const int Rows = 40, FirstRow = 3, LastRow = 37;

    static readonly PowerUpKind[] rewards = [.. PowerUpKind.OnTrack.Except([PowerUpKind.Jetpack, PowerUpKind.Chest, PowerUpKind.CardBag])];

    public static SpringJump MakeJump() => new()
    {
        rows = Rows, startRowPosition = FirstRow, endRowPosition = LastRow,
        mysteryBoxPrefab = new("Reward") { Children = [.. rewards.Select(Show)] },
        weightList = [.. rewards.Select(static reward => new SpringJump.pickupWeight(reward.Model, reward.Type))],
    };

    /// <summary>Large and in a pool of light: it has to be seen from high up, while there is time to steer.</summary>
    static SceneObject Show(PowerUpKind reward) =>
        RandomPickup.Pickup(reward.Model, reward.MakePickup(), size: 1.9f).Holding(new SceneObject("Light")
        {
            LocalPosition = new(0, 0.5f, 0), LocalScale = new(0.9f),
            Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Forest/light_pool"), CastsShadow = false, Tint = new(3, 2.4f, 0.8f) }],
        });
}
