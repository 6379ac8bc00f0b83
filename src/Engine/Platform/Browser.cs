using System.Diagnostics;

namespace LarderLane.Engine;

/// <summary>The person's own web browser.</summary>
public static class Browser
{
    /// <summary>Instead of a real browser, for tests and tours: gets every address that would be opened.</summary>
    public static readonly Scoped<Action<Uri>?> Opener = new();

    /// <summary>Opens a web page; false for anything that is not a plain http or https address, and when no browser starts.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
        {
            Log.Error("Only web addresses can be opened.");
            return false;
        }
        if (Opener.Value is { } opener)
        {
            opener(uri);
            return true;
        }
        if (!World.Current.Options.HasWindow) return false;
        try
        {
            // The address is one argument of its own and never passes through a shell.
            using var started = OperatingSystem.IsWindows() ? Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })
                : Process.Start(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [uri.AbsoluteUri]);
            return true;
        }
        catch (System.ComponentModel.Win32Exception fault)
        {
            Log.Error("No browser could be started: " + fault.Message);
            return false;
        }
    }
}
