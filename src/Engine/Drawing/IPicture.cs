namespace LarderLane.Engine;

/// <summary>
/// A layer of the picture: a camera's view of the world, or canvases. All of them are drawn by their order number, so models
/// can appear between two layers of the interface.
/// </summary>
public interface IPicture
{
    int Order { get; }

    /// <summary>Draws into the current target, whose pixels are given. Called with a window only.</summary>
    void Draw(in PictureArea area);
}
