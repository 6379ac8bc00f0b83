namespace LarderLane;

/// <summary>What the store sells.</summary>
public sealed class InAppManager : Component
{
    static readonly Scoped<InAppManager> _instance = new(() => Kept.Make<InAppManager>("InAppManager"));

    public static void Init() => _ = _instance.Value;
}
