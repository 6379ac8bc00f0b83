namespace LarderLane;

/// <summary>Where the templates of pages are, by the pages' names.</summary>
public static class UIPath
{
    public static readonly IReadOnlyDictionary<string, string> uiPaths = new Dictionary<string, string>
    {
        ["MainMenu"] = "abc", ["GameOver"] = "def", ["Revive"] = "jkl",
    };

    public static string GetUIPath(string name) => uiPaths.GetValueOrDefault(name, "");
}
