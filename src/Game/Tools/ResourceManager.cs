namespace LarderLane;

public static class ResourceManager
{
    /// <summary>The asset of a kind at a path, none when there is none.</summary>
    public static T? Load<T>(string path) where T : class => Resources.Load<T>(path);
}
