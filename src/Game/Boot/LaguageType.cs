namespace LarderLane;

/// <summary>The languages of the text table, named like its columns.</summary>
public enum LaguageType
{
    English, Chinese_Simplified, Chinese_Traditional, Indonesian, German, Spanish, French, Italian, Portuguese, Russian,
    Turkish, Japanese, Korean, Arabic, Thai,
}
