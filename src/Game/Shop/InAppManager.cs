/*
 * Makes one kept component on the first Init and reuses it afterwards.
 */
namespace LarderLane;

/// <summary>What the store sells.</summary>
public sealed class InAppManager : Component
{
    static InAppManager _instance => field ??= Kept.Make<InAppManager>("InAppManager");

    /// <summary>
    /// Reading the property is what creates the instance.
    /// </summary>
    public static void Init() => _ = _instance;
}
