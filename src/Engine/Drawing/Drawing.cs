using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The picture: what is drawn, in which order, light and other values that all surfaces share.</summary>
public static class Drawing
{
    sealed class State
    {
        public readonly Dictionary<string, Vector4> Globals = new()
        {
            ["_Distort"] = new(0, -0.00015f, 40, 0),
            ["GlobalcolorType"] = new(1, 0, 0, 0),
            ["_Factor"] = new(1, 0, 0, 0),
            ["clipRange"] = new(0, 8000, 0, 0),
            ["_SkyGradientTopColor"] = new Look().SkyTop,
            ["_FogSilhouetteColor"] = new Look().SkyMiddle,
            ["_SkyGradientBottomColor"] = new Look().Haze,
        };
        public readonly List<IPicture> Pictures = [];
        public readonly Pieces Pieces = new();
        public readonly List<SkinnedRenderer> Skins = [];
        public readonly List<EffectRenderer> Effects = [];
        public Look Look = new();
        public Color Tint = Color.Clear;
        public ViewPainter? Painter;
        public Stage? Stage;
        public Quality Quality;
        public bool Shadows = true;
        public float FinestPixels = 1.5f;
        public float SlowFor;
        public int Frames;
        public (int, int, int) Counts;
    }

    static readonly Scoped<State> state = new(() => new State());

    /// <summary>A colour over all that the main camera shows, below the interface; its alpha says how much of it.</summary>
    public static Color ScreenTint { get => state.Value.Tint; set => state.Value.Tint = value; }

    /// <summary>The light of the world. Setting it also sets the sky's global colours.</summary>
    public static Look Look
    {
        get => state.Value.Look;
        set
        {
            state.Value.Look = value;
            SetGlobal("_SkyGradientTopColor", value.SkyTop);
            SetGlobal("_FogSilhouetteColor", value.SkyMiddle);
            SetGlobal("_SkyGradientBottomColor", value.Haze);
        }
    }

    // ---- values by name that every shader knows

    /// <summary>
    /// <c>_Distort</c> bends the world: sideways, up, distance where it begins. <c>_SkyGradientTopColor</c>, <c>_SkyGradientBottomColor</c>,
    /// <c>_FogSilhouetteColor</c> and <c>_SkyGradientOffset</c> colour sky and haze. <c>GlobalcolorType</c> 0 turns the world grey.
    /// <c>clipRange</c> holds the z between which the world is drawn, seen from the camera.
    /// </summary>
    public static void SetGlobal(string name, Vector4 value) => state.Value.Globals[name] = value;
    public static void SetGlobal(string name, float value) => SetGlobal(name, new Vector4(value, 0, 0, 0));
    public static Vector4 GetGlobal(string name) => state.Value.Globals.GetValueOrDefault(name);

    // ---- what is drawn

    /// <summary>Adds a layer to the picture. Changing its order number later is fine.</summary>
    public static void Add(IPicture picture)
    {
        if (!state.Value.Pictures.Contains(picture)) state.Value.Pictures.Add(picture);
    }

    public static void Remove(IPicture picture) => state.Value.Pictures.Remove(picture);

    internal static Camera? MainCamera
    {
        get
        {
            foreach (var picture in state.Value.Pictures)
                if (picture is Camera { Object.Tag: "MainCamera" } camera) return camera;
            return null;
        }
    }

    // ---- the frame

    /// <summary>Chosen by the machine until somebody says otherwise.</summary>
    public static Quality Quality
    {
        get => state.Value.Quality;
        set
        {
            state.Value.Quality = value;
            if (value != Quality.Automatic) Apply(value == Quality.High);
        }
    }

    /// <summary>Whether the ground gets real shadows.</summary>
    public static bool Shadows => state.Value.Shadows;

    /// <summary>How many pixels the shape of far things may be off.</summary>
    internal static float FinestPixels => state.Value.FinestPixels;

    /// <summary>Pictures drawn since the program began.</summary>
    public static int FramesDrawn => state.Value.Frames;

    /// <summary>Calls to the graphics card, pieces and triangles in the latest picture.</summary>
    public static (int Calls, int Pieces, int Triangles) Counts => state.Value.Counts;

    internal static Pieces Pieces => state.Value.Pieces;
    internal static List<SkinnedRenderer> Skins => state.Value.Skins;
    internal static List<EffectRenderer> EffectRenderers => state.Value.Effects;
    internal static ViewPainter Painter => state.Value.Painter ??= new ViewPainter(Gpu.Current);

    /// <summary>Draws all pictures into the window, from the lowest order number to the highest. The caller presents it.</summary>
    public static void DrawFrame()
    {
        var now = state.Value;
        if (now.Quality == Quality.Automatic) ChooseQuality(now);
        now.Frames++;
        Model.SendAhead(Gpu.Current);
        now.Pieces.Refresh();
        SortByOrder(now.Pictures);
        (now.Stage ??= new Stage(Gpu.Current)).Draw(now.Pictures);
        now.Counts = (Painter.DrawCalls, Painter.Seen, Painter.Triangles);
        Painter.BeginCount();
    }

    /// <summary>Begins with what the graphics card promises, and gives up pixels when the frames still come too slowly.</summary>
    static void ChooseQuality(State now)
    {
        const float SlowFrame = 1 / 45f, Patience = 2, FewestPixels = 0.55f;
        if (now.Frames == 0) Apply(!Gpu.IsSoftware);
        now.SlowFor = Time.SmoothDelta > SlowFrame ? now.SlowFor + Time.UnscaledDelta : 0;
        if (now.SlowFor < Patience || Picture.RenderScale <= FewestPixels) return;
        Picture.RenderScale = MathF.Max(FewestPixels, Picture.RenderScale - 0.15f);
        now.SlowFor = 0;
    }

    static void Apply(bool high)
    {
        state.Value.Shadows = high;
        state.Value.FinestPixels = high ? 1.5f : 2.5f;
        Picture.RenderScale = high ? 1 : 0.7f;
    }

    /// <summary>Frees everything on the graphics card; to be called before the window closes.</summary>
    public static void Close()
    {
        state.Value.Painter = null;
        state.Value.Stage = null;
        Gpu.Close();
    }

    /// <summary>An insertion sort: nearly sorted already, and equals keep their order.</summary>
    static void SortByOrder(List<IPicture> pictures)
    {
        for (int i = 1; i < pictures.Count; i++)
        {
            var picture = pictures[i];
            int at = i;
            for (; at > 0 && pictures[at - 1].Order > picture.Order; at--) pictures[at] = pictures[at - 1];
            pictures[at] = picture;
        }
    }
}
