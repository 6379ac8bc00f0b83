namespace LarderLane.Engine;

/// <summary>Makes its object as large as its text, picture or laid-out children need it.</summary>
public sealed class ContentFitter : Component
{
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Fits now, for code that needs the size in the same call.</summary>
    public void Fit() { }
}
