using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Looks whether a window can be opened at all: the window library would crash where it can't.</summary>
static class Display
{
    /// <summary>What is missing, in words for the person at the keyboard; none when all is there.</summary>
    public static string? Problem()
    {
        if (!OperatingSystem.IsLinux()) return null;
        nint display = 0;
        try
        {
            display = XOpenDisplay(0);
            if (display == 0) return "There is no display to open a window on (DISPLAY is not set or does not answer).";
            return glXQueryExtension(display, out _, out _) ? null : "The display offers no OpenGL, which the game draws with.";
        }
        catch (DllNotFoundException missing)
        {
            return $"A system library for windows or OpenGL is missing: {missing.Message.Split('\n')[0]}";
        }
        finally
        {
            if (display != 0) _ = XCloseDisplay(display);
        }
    }

    [DllImport("libX11.so.6")] static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] static extern int XCloseDisplay(nint display);
    [DllImport("libGL.so.1")] [return: MarshalAs(UnmanagedType.Bool)] static extern bool glXQueryExtension(nint display, out int error, out int happening);
}
