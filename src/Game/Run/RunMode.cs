namespace LarderLane;

/// <summary>A state of the run of which the scene holds one.</summary>
public abstract class RunMode<T> : CharacterState, ISole<T> where T : RunMode<T>
{
    public static T Instance => RunCast.Of<T>();
}
