namespace LarderLane;

/// <summary>Names of clips and sounds for the sets from which the runner draws.</summary>
public static class ClipNames
{
    /// <summary>A place without a clip keeps an empty name.</summary>
    public static List<string> Of(List<Clip> clips) => clips.ConvertAll(static clip => clip?.Name ?? "");

    /// <summary>One of the names; an empty one, which players skip, when there is none.</summary>
    public static string AnyOf(List<string> names) => names.Count == 0 ? "" : names[Rng.Looks.Range(0, names.Count)];
}
