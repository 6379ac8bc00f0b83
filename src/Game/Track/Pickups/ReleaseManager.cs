using static LarderLane.GameNode;

namespace LarderLane;

/// <summary>Owns the pool of pickups and effects, and fills it before the first run so that nothing is made while somebody runs.</summary>
public sealed class ReleaseManager : Component
{
    public EffectManager Effect { get; } = new();

    protected override void Awake()
    {
        GameLogic.SetRelease(this);
        foreach (var kind in PowerUpKind.OnTrack) PreEffect(kind.Template, kind.Pooled);
        PreEffect(Pickup_Basket_effect, 5);
        PreEffect(Pickup_Coin, 220);
        PreEffect(Pickup_CardBag, 10);
        foreach (var kind in CollectionKind.All) PreEffect(kind.Template, 6);
        PreEffectAndCache(FX_Tovin_yanwu, 3, false);
        PreEffectAndCache(FX_Tovin_lizi, 3, false);
    }

    /// <summary>Makes some that stay out until the game is entered.</summary>
    public void PreEffect(string path, int count, bool IsPickup = true)
    {
        for (int i = 0; i < count; i++) Effect.Get(path, IsPickup);
    }

    public void PreEffectAndCache(string path, int count, bool IsPickup)
    {
        var made = new List<SceneObject?>();
        for (int i = 0; i < count; i++) made.Add(Effect.Get(path, IsPickup));
        foreach (var one in made) Effect.Cache(one);
    }

    public void Release() => Time.Scale = 1;
    public void GameCache() => Time.Scale = 1;
}
