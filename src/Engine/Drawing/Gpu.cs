using System.Runtime.InteropServices;
using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>What lives on the graphics card while the window is open. All of it has to go before the window does.</summary>
sealed class Gpu : IDisposable
{
    static readonly Scoped<Gpu?> current = new();

    readonly List<Action> _release = [];

    Gpu()
    {
        if (IsSoftware) SpareMemory.KeepForPictures();
    }

    /// <summary>Made on first use, which has to be with an open window.</summary>
    public static Gpu Current => current.Value ??= new Gpu();

    /// <summary>A vertex array without data, for shaders that make their own corners.</summary>
    public uint NoVertices { get; } = Rlgl.LoadVertexArray();

    /// <summary>A guess before there is a window, for settings that a window can't change later.</summary>
    public static bool IsLikely =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");

    /// <summary>Whether the processor does the drawing, for want of a graphics card.</summary>
    public static unsafe bool IsSoftware
    {
        get
        {
            const int Renderer = 0x1F01;
            string library = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS()
                ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
            if (!NativeLibrary.TryLoad(library, out nint opengl) || !NativeLibrary.TryGetExport(opengl, "glGetString", out nint ask)) return false;
            string name = Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)ask)(Renderer)) ?? "";
            return name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("SwiftShader") || name.Contains("GDI Generic");
        }
    }

    /// <summary>Remembers how to free something.</summary>
    public void OnClose(Action release) => _release.Add(release);

    public static void Close()
    {
        current.Value?.Dispose();
        current.Value = null;
    }

    public void Dispose()
    {
        for (int i = _release.Count - 1; i >= 0; i--) _release[i]();
        _release.Clear();
        Rlgl.UnloadVertexArray(NoVertices);
    }
}
