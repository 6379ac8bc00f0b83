using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The picture: what is drawn, in which order, light and other values that all surfaces share.</summary>
public static partial class Drawing
{
    sealed class State
    {
        public readonly Dictionary<string, Vector4> Globals = new()
        {
            ["_Distort"] = new(0, -0.00015f, 40, 0),
            ["GlobalcolorType"] = new(1, 0, 0, 0),
            ["_Factor"] = new(1, 0, 0, 0),
            ["clipRange"] = new(0, 8000, 0, 0),
        };
        public readonly List<IPicture> Pictures = [];
        public Look Look = new();
    }

    static readonly Scoped<State> state = new(() => new State());

    /// <summary>A colour over the whole picture; its alpha says how much of it.</summary>
    public static readonly Scoped<Color> ScreenTint = new(Color.Clear);

    /// <summary>The light of the world. Setting it also sets the sky's global colours.</summary>
    public static Look Look
    {
        get => state.Value.Look;
        set
        {
            state.Value.Look = value;
            SetGlobal("_SkyGradientTopColor", value.SkyTop);
            SetGlobal("_SkyGradientBottomColor", value.SkyMiddle);
            SetGlobal("_FogSilhouetteColor", value.Haze);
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

    /// <summary>Draws everything into the window. The caller presents it.</summary>
    public static void DrawFrame() { }
}
