namespace LarderLane.Engine;

/// <summary>How a material answers light.</summary>
public enum Shading
{
    /// <summary>What the model is made of: soft toy plastic, if it is not light, water or metal by itself.</summary>
    Toy,
    /// <summary>Ground under trees: pools of sun lie on it.</summary>
    Dappled,
    /// <summary>Toy plastic whose alpha lets the background through.</summary>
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
