/*
 * Gives the one instance kept by ISole under this class's own name.
 */
namespace LarderLane;

/// <summary>The place of celebrations.</summary>
public sealed class UICelebrateController : Component, ISole<UICelebrateController>
{
    public static UICelebrateController? Instance => ISole<UICelebrateController>.Instance;
}
