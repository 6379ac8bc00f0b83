namespace LarderLane.Engine;

/// <summary>What the command line asks for.</summary>
public sealed record LaunchOptions
{
    public const string Usage = """
          --data DIR         keep the player's data in this folder
          --size WxH         size of the window, such as 540x960; otherwise it fits the screen
          --always-focused   go on while another window is in front
          --silent           use no sound device
          --help             show this text
        """;

    public string DataFolder { get; private set; } = "";

    /// <summary>0 for a window that fits the screen.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }
    public bool AlwaysFocused { get; private set; }
    public bool Silent { get; private set; }

    /// <summary>None when the arguments are wrong or ask for help; the message says what to show.</summary>
    public static LaunchOptions? Read(string[] arguments, string folderName, out string? message)
    {
        var options = new LaunchOptions { DataFolder = DefaultFolder(folderName) };
        message = null;
        for (int i = 0; i < arguments.Length && message == null; i++)
            switch (arguments[i])
            {
                case "--always-focused": options.AlwaysFocused = true; break;
                case "--silent": options.Silent = true; break;
                case "--data" when i + 1 < arguments.Length: options.DataFolder = Path.GetFullPath(arguments[++i]); break;
                case "--size" when i + 1 < arguments.Length && arguments[i + 1].Split('x') is [var w, var h]
                    && int.TryParse(w, out int width) && int.TryParse(h, out int height) && width > 0 && height > 0:
                    (options.Width, options.Height) = (width, height);
                    i++;
                    break;
                case "--help" or "-h": message = Usage; break;
                default: message = $"\"{arguments[i]}\" is not understood here.\n{Usage}"; break;
            }
        return message == null ? options : null;
    }

    /// <summary>XDG_DATA_HOME or ~/.local/share, and the other systems' own places.</summary>
    static string DefaultFolder(string name) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), name);
}
