namespace LarderLane;

/// <summary>A state of the run of which the scene holds one.</summary>
public abstract class RunMode<T> : CharacterState, ISole<T> where T : RunMode<T>
{
    public static T Instance => RunCast.Of<T>();

    /// <summary>A routine that ends the mode at once: the runner goes on running.</summary>
    protected static IEnumerator BackToRunning()
    {
        Game.Instance.ChangeState(Running.Instance);
        yield break;
    }
}
