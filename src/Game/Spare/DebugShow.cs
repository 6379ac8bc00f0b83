/*
 * Collects messages in a static list that all instances share, and writes them on the Text of its
 * own object. Log drops what arrives while the switch is off; switching off hides the messages but
 * keeps them for the next time.
 */
namespace LarderLane;

/// <summary>Writes messages on the text beside it while somebody has switched it on.</summary>
public sealed class DebugShow : Component
{
    static List<string> messages => field ??= [];
    static bool willShowDebugInfoByGUI;

    SceneObject _clear = null!;
    /// <summary>
    /// The count last written; -1 means hidden, which matches the inactive button Awake leaves.
    /// </summary>
    int _shown = -1;

    public static void SetWillShowDebugInfoByGUI(bool shown) => willShowDebugInfoByGUI = shown;

    public static void Log(string text)
    {
        if (willShowDebugInfoByGUI) messages.Add(text);
    }

    public static void Clear() => messages.Clear();

    protected override void Awake()
    {
        _clear = DebugButtons.Make("Clear", 0, 0, 100, Clear);
        _clear.Active = false;
        Object.Holding(_clear);
    }

    protected override void Update()
    {
        // Hidden is -1 rather than 0, so that an empty list still shows the heading and the Clear
        // button.
        int count = willShowDebugInfoByGUI ? messages.Count : -1;
        if (count == _shown) return;
        _shown = count;
        _clear.Active = count >= 0;
        Get<Text>()!.Value = count < 0 ? "" : string.Join('\n', messages.Select(static text => "Log:" + text).Prepend("The Messages Below:"));
    }
}
