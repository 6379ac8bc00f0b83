namespace LarderLane;

/// <summary>The engine's layers under the names that the game's own objects use.</summary>
public sealed class Layers : Engine.Layers
{
    public const int _3DGUI = Hud3D, CELEBRATION = Celebration, _2DGUI = Hud2D, LoadScreenLayer = LoadScreen;

    /// <summary>The number of a layer, -1 and a line in the log when there is none of that name.</summary>
    public static int FindLayer(string name)
    {
        int layer = Named(name);
        if (layer < 0) GlobalInit.LogError($"Could not find layer '{name}'.");
        return layer;
    }
}
