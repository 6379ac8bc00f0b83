using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Looks whether a window can be opened at all: the window library would crash where it can't.</summary>
static class Display
{
    /// <summary>What is missing, in words for the person at the keyboard; none when all is there.</summary>
    public static string? Problem()
    {
        if (!OperatingSystem.IsLinux()) return null;
        try
        {
            // Left open: a virtual screen starts anew when its last visitor leaves, and the window would open in the middle of that.
            nint display = XOpenDisplay(0);
            if (display == 0) return "There is no display to open a window on (DISPLAY is not set or does not answer).";
            return glXQueryExtension(display, out _, out _) ? null : "The display offers no OpenGL, which the game draws with.";
        }
        catch (DllNotFoundException missing)
        {
            return $"A system library for windows or OpenGL is missing: {missing.Message.Split('\n')[0]}";
        }
    }

    [DllImport("libX11.so.6")] static extern nint XOpenDisplay(nint name);
    [DllImport("libGL.so.1")][return: MarshalAs(UnmanagedType.Bool)] static extern bool glXQueryExtension(nint display, out int error, out int happening);
}
