namespace LarderLane.Engine;

/// <summary>How a material answers light.</summary>
public enum Shading
{
    /// <summary>Soft toy plastic in the sun; hides what is behind it.</summary>
    Toy,
    /// <summary>The same, but its alpha lets the background through.</summary>
    Glass,
    /// <summary>Its own colour in any light, see-through by alpha.</summary>
    Plain,
    /// <summary>Light one can see: added to the picture, black adds nothing.</summary>
    Light,
    /// <summary>Water that moves.</summary>
    Water,
    /// <summary>Polished gold and gems, with the sky in them.</summary>
    Metal,
}
