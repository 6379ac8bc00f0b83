namespace LarderLane;

/// <summary>A host for routines that belong to nobody in particular.</summary>
public sealed class CoroutineC : Component
{
    public static CoroutineC Instance => field ??= Kept.Make<CoroutineC>("CoroutineC");

    public Routine StartCoroutineC(IEnumerator routine) => StartRoutine(routine);
}
