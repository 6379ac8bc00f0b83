namespace LarderLane.Engine;

/// <summary>How much the picture may cost.</summary>
public enum Quality
{
    /// <summary>As good as this machine draws smoothly.</summary>
    Automatic,
    /// <summary>For machines without a graphics card: no real shadows, fewer pixels, less detail far away.</summary>
    Low,
    High,
}
