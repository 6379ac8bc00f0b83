using System.Runtime.InteropServices;
using System.Text;

namespace LarderLane.Engine;

/// <summary>What every desktop wants to be asked or told in a way of its own.</summary>
static unsafe partial class Desktop
{
    /// <summary>Tells the person why there is no game. On Windows a game has no console, so a box says it there and waits.</summary>
    public static void Tell(string title, string message)
    {
        Console.Error.WriteLine($"{title}\n{message}");
        const uint sign = 0x40, inFront = 0x10000;
        if (OperatingSystem.IsWindows()) MessageBox(0, message, title, sign | inFront);
    }

    /// <summary>The owner's language and country, such as "en_GB"; none where only the environment knows them.</summary>
    public static string? Locale
    {
        get
        {
            if (OperatingSystem.IsWindows())
            {
                var name = stackalloc char[85];
                return GetUserDefaultLocaleName(name, 85) > 0 ? new(name) : null;
            }
            if (!OperatingSystem.IsMacOS()) return null;
            const uint utf8 = 0x08000100;
            var text = new byte[85];
            nint locale = CFLocaleCopyCurrent();
            bool known = CFStringGetCString(CFLocaleGetIdentifier(locale), text, text.Length, utf8) != 0;
            CFRelease(locale);
            return known ? Encoding.UTF8.GetString(text).TrimEnd('\0') : null;
        }
    }

    const string Foundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
    [LibraryImport("kernel32")] private static partial int GetUserDefaultLocaleName(char* name, int room);
    [LibraryImport(Foundation)] private static partial nint CFLocaleCopyCurrent();
    [LibraryImport(Foundation)] private static partial nint CFLocaleGetIdentifier(nint locale);
    [LibraryImport(Foundation)] private static partial byte CFStringGetCString(nint text, byte[] target, nint room, uint encoding);
    [LibraryImport(Foundation)] private static partial void CFRelease(nint thing);
}
