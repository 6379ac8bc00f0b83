namespace LarderLane.Engine;

public sealed partial class Camera
{
    void IPicture.Draw(in PictureArea area) { }
}
