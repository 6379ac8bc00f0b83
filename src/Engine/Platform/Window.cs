using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>The window: hands what the person does to <see cref="Input"/> and shows the picture.</summary>
public sealed class Window : IDisposable
{
    const int UsualWidth = 540, UsualHeight = 960;
    const float ShareOfScreen = 0.85f;                  // leaves room for its frame and the system's bars

    const string NoWindow = "It draws with OpenGL 3.3, which can't be had here; a newer graphics driver may help.";

    static string title = "";
    readonly List<Key> _held = [];
    string? _pictureDue;
    bool _pressed;
    long _shown;

    Window() { }

    /// <summary>None when no window can be opened; then the problem says why. A width of 0 lets it fit the screen.</summary>
    public static Window? Open(string name, int width, int height, out string? problem)
    {
        problem = Display.Problem();
        if (problem != null) return null;
        title = name;
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow
            | (Gpu.IsLikely ? ConfigFlags.Msaa4xHint : 0));
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        unsafe { Raylib.SetTraceLogCallback(&LeaveWithoutOpenGl); }
        Raylib.InitWindow(width > 0 ? width : UsualWidth, width > 0 ? height : UsualHeight, title);
        unsafe { Raylib.SetTraceLogCallback(null); }
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        if (!Raylib.IsWindowReady())
        {
            problem = NoWindow;
            return null;
        }
        FitScreen(width, height);
        ShowIcon();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.SetWindowMinSize(225, 400);
        Raylib.SetExitKey(KeyboardKey.Null);            // Escape is the game's own way back
        WatchButton();
        return new Window();
    }

    /// <summary>
    /// Without OpenGL the window library says so and then crashes, as if it had a window: its last words are the last moment to tell the
    /// person at the keyboard.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void LeaveWithoutOpenGl(int level, sbyte* format, sbyte* values)
    {
        string words = Logging.GetLogMessage((nint)format, (nint)values);
        if (!words.StartsWith("GLFW: Error") || !words.Split("Description: ")[^1].Contains("GL")) return;
        Desktop.Tell(title, "The game can't start. " + NoWindow);
        Environment.Exit(1);
    }

    /// <summary>
    /// The usual size would be a stamp on a large screen, and its lower end would be missing on a small one. Who wishes for another gets it
    /// as far as there is room.
    /// </summary>
    static void FitScreen(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (screen.X <= 0 || screen.Y <= 0 || width > 0 && width <= screen.X && height <= screen.Y) return;
        var size = width > 0 ? new Vector2(width, height) : new Vector2(Picture.Aspect, 1);
        size *= MathF.Min(screen.X / size.X, screen.Y / size.Y) * ShareOfScreen;
        if (width == 0 && !Gpu.IsLikely) size *= MathF.Min(1, UsualHeight / size.Y);            // each pixel costs the processor
        var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
        Raylib.SetWindowSize((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>The system chooses by size: one for the window's frame, another for the task bar.</summary>
    static unsafe void ShowIcon()
    {
        if (Resources.Existing(Path.Combine(Resources.AssetsFolder, "icon"), ".ico") is not { } file) return;
        ReadOnlySpan<int> sizes = [16, 24, 32, 48, 64, 128, 256];
        var pictures = stackalloc Raylib_cs.Image[sizes.Length];
        var kept = new SKBitmap[sizes.Length];
        for (int i = 0; i < sizes.Length; i++)
        {
            kept[i] = SKBitmap.Decode(file, new SKImageInfo(sizes[i], sizes[i], SKColorType.Rgba8888, SKAlphaType.Unpremul));
            pictures[i] = new() { Data = (void*)kept[i].GetPixels(), Width = sizes[i], Height = sizes[i], Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        }
        Raylib.SetWindowIcons(pictures, sizes.Length);
        foreach (var picture in kept) picture.Dispose();
    }

    public bool IsCloseWanted => Raylib.WindowShouldClose();
    public bool IsFocused => Raylib.IsWindowFocused();
    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>How often the screen shows a new picture each second; 0 when it does not say.</summary>
    public int RefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>Passes on what happened since the previous frame, and fits the picture into the window.</summary>
    public void Feed()
    {
        Fit();
        FeedMouse();
        FeedKeys();
    }

    /// <summary>Tells the world the size of the picture; each frame does it, and a new world wants it before its first.</summary>
    public void Fit() => Picture.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    void FeedMouse()
    {
        // The system counts the mouse's steps in its own units, which need not be pixels.
        var place = Picture.FromWindow(Raylib.GetMousePosition() * Raylib.GetRenderWidth() / Math.Max(1, Raylib.GetScreenWidth()));
        bool down = Raylib.IsMouseButtonDown(MouseButton.Left), up = Raylib.IsMouseButtonUp(MouseButton.Left);
        if (down != up)
        {
            if (down == _pressed) Toggle(place);            // there and back between two frames
            Toggle(place);
        }
        else if (Raylib.GetMouseDelta() != Vector2.Zero) Input.Move(place);
        if (Raylib.IsCursorHidden() && Raylib.GetMouseDelta() != Vector2.Zero) Raylib.ShowCursor();
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) Input.Scroll(wheel);
    }

    void Toggle(Vector2 place)
    {
        _pressed = !_pressed;
        if (_pressed) Input.Press(place);
        else Input.Release(place);
    }

    /// <summary>
    /// The window library keeps how the button stands, not what was done with it: a click shorter than a frame, such as the tap on a touch
    /// pad, would be lost. But it keeps that twice, for a mouse and for a finger. They are made to disagree here, so that the button is both
    /// down and up, and once they agree it has been used.
    /// </summary>
    static void WatchButton()
    {
        const uint mouseDown = 6, fingerUp = 14;
        Raylib.PlayAutomationEvent(new AutomationEvent { Type = mouseDown });
        Raylib.PlayAutomationEvent(new AutomationEvent { Type = fingerUp });
    }

    void FeedKeys()
    {
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
        {
            Input.KeyDown((Key)key);
            if (!Raylib.IsCursorHidden()) Raylib.HideCursor();          // who uses the keys wants to see the road; moving the mouse brings it back
            if ((Key)key == Key.F11) FillScreen();
            if (!_held.Contains((Key)key)) _held.Add((Key)key);
            if ((Key)key == Key.V && _held.Exists(Input.IsCommand)) Input.Type(Raylib.GetClipboardText_());
        }
        for (int i = _held.Count - 1; i >= 0; i--)
        {
            var key = (KeyboardKey)_held[i];
            if (Raylib.IsKeyUp(key))
            {
                Input.KeyUp(_held[i]);
                _held.RemoveAt(i);
            }
            else if (Raylib.IsKeyPressedRepeat(key)) Input.KeyDown(_held[i], repeat: true);
        }
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (System.Text.Rune.IsValid(letter)) Input.Type(new System.Text.Rune(letter).ToString());
    }

    /// <summary>And back again. The window library would also keep it in front of whatever the player turns to next.</summary>
    static void FillScreen()
    {
        Raylib.ToggleBorderlessWindowed();
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <summary>Lets go of everything that is held: what is released elsewhere is never heard of.</summary>
    public void LetGo()
    {
        if (_pressed) Input.Cancel();
        _pressed = false;
        foreach (var key in _held) Input.KeyUp(key);
        _held.Clear();
    }

    /// <summary>Draws the world as it stands and shows it. Waits for the screen where the driver does.</summary>
    public void Show()
    {
        Fit();
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Raylib_cs.Color(27, 21, 46));        // seen where no camera draws
        if (World.Exists) World.Current.Interface.PaintsAtOnce = _pictureDue != null;
        Drawing.DrawFrame();
        if (_pictureDue is { } file) Save(file);
        _pictureDue = null;
        WatchButton();
        Raylib.EndDrawing();            // this also asks the system for what the person did
        _shown = Stopwatch.GetTimestamp();
    }

    /// <summary>
    /// Instead of <see cref="Show"/> while the world stands still. The picture is only drawn again in another size, and now and then for
    /// systems that forget what another window covers; nobody sees a minimised one.
    /// </summary>
    public void Rest()
    {
        const double SecondsToCoverUp = 1;
        bool stands = Picture.WindowSize == new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight())
            && Stopwatch.GetElapsedTime(_shown).TotalSeconds < SecondsToCoverUp;
        if (!stands && !IsMinimised)
        {
            Show();
            return;
        }
        WatchButton();
        Raylib.PollInputEvents();
    }

    /// <summary>Saves the whole window with the next <see cref="Show"/>.</summary>
    public void SaveNext(string file) => _pictureDue = file;

    static void Save(string file)
    {
        Rlgl.DrawRenderBatchActive();
        var image = Raylib.LoadImageFromScreen();
        if (!Raylib.ExportImage(image, file)) Log.Error($"The picture \"{file}\" could not be written.");
        Raylib.UnloadImage(image);
    }

    public void Dispose() => Raylib.CloseWindow();
}
