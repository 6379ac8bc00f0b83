using Raylib_cs;

namespace LarderLane.Engine;

/// <summary>What lives on the graphics card while the window is open. All of it has to go before the window does.</summary>
sealed class Gpu : IDisposable
{
    static readonly Scoped<Gpu?> current = new();

    readonly List<Action> _release = [];

    /// <summary>Made on first use, which has to be with an open window.</summary>
    public static Gpu Current => current.Value ??= new Gpu();

    /// <summary>A vertex array without data, for shaders that make their own corners.</summary>
    public uint NoVertices { get; } = Rlgl.LoadVertexArray();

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
