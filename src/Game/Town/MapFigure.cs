namespace LarderLane;

/// <summary>One of the characters on the map, with his tools.</summary>
public sealed class MapFigure : Component
{
    public CustomizeControl Skins = null!;
    public ClipPlayer Clips = null!;
    public SceneObject Hammer = null!, Oar = null!, Boat = null!;
}
