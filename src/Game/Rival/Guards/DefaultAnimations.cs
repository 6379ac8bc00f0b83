/*
 * Holds the clips by move, lists them together so that Boss can register them, and draws a random
 * name for a move; a null or empty list gives an empty name.
 */
namespace LarderLane;

/// <summary>The guards' clips, a list for each move.</summary>
[CopiedWithOwner]
public sealed class DefaultAnimations
{
    public List<Clip>? introGuard, runGuard, jumpGuard, dodgeLeftGuard, dodgeRigthGuard, rollGuard, catchupGuard;

    public IEnumerable<Clip> All =>
        new[] { introGuard, runGuard, jumpGuard, dodgeLeftGuard, dodgeRigthGuard, rollGuard, catchupGuard }.SelectMany(static clips => clips ?? []);

    public static string AnyOf(List<Clip>? clips) => clips is { Count: > 0 } ? clips[Rng.Looks.Range(0, clips.Count)].Name : "";
}
