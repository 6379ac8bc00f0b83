namespace LarderLane;

/// <summary>The way to the pool of pickups and effects of whatever run scene is loaded.</summary>
public static class GameLogic
{
    public static ReleaseManager? Release { get; private set; }
    public static void SetRelease(ReleaseManager release) => Release = release;

    public static SceneObject? EffectGet(string key, bool IsPickup = false) => Release?.Effect.Get(key, IsPickup);

    /// <summary>Gives something back to the pool, or destroys it when there is none.</summary>
    public static void EffectCache(SceneObject? thing, bool isUI = false)
    {
        if (Release != null) Release.Effect.Cache(thing, isUI);
        else thing?.Destroy();
    }

    public static int Random(int min, int max) => Rng.Range(min, max);
    public static float Random(float min, float max) => Rng.Range(min, max);
    public static long Random(long min, long max) => Rng.Range((int)min, (int)max);
}
