namespace LarderLane;

/// <summary>The characters. The names are stored.</summary>
public enum CharacterType
{
    Quillo, Bexel, Tamsy, None,
}
