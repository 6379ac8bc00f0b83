namespace LarderLane;

/// <summary>Something on the track that reacts when the runner touches it.</summary>
public interface ITouchByCharacter
{
    bool BeTouched();
}
