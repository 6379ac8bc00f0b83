namespace LarderLane;

/// <summary>A host for routines that belong to nobody in particular.</summary>
public sealed class CoroutineC : Component
{
    static readonly Scoped<CoroutineC> _instance = new(() => Kept.Make<CoroutineC>("CoroutineC"));
    public static CoroutineC Instance => _instance.Value;

    public Routine StartCoroutineC(IEnumerator routine) => StartRoutine(routine);
}
