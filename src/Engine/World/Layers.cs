namespace LarderLane.Engine;

/// <summary>The named layers of scene objects. They sort pictures, cameras and contacts.</summary>
public class Layers
{
    public const int Default = 0, Effects = 1, UI = 5, HitBounceOnly = 8, KeepOnHelmet = 9, Hud3D = 10, Celebration = 11, Hud2D = 12,
        Character = 13, LoadScreen = 14, PopupUI = 15, Fixed = 16, Obstacle = 17, PopupModels = 31;

    protected Layers() { }

    static readonly Dictionary<string, int> byName = new()
    {
        ["Default"] = Default, ["Effects"] = Effects, ["UI"] = UI, ["HitBounceOnly"] = HitBounceOnly, ["KeepOnHelmet"] = KeepOnHelmet,
        ["3DGUI"] = Hud3D, ["CELEBRATION"] = Celebration, ["2DGUI"] = Hud2D, ["Character"] = Character, ["LoadScreenLayer"] = LoadScreen,
        ["PopupUI"] = PopupUI, ["Fixed"] = Fixed, ["Obstacle"] = Obstacle, ["PopupModels"] = PopupModels,
    };

    /// <summary>The number of a layer, -1 when there is none of that name.</summary>
    public static int Named(string name) => byName.GetValueOrDefault(name, -1);

    /// <summary>A mask with the given layers.</summary>
    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= 1 << layer;
        return mask;
    }
}
