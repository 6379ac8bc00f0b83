namespace LarderLane.Engine;

/// <summary>
/// A window in the interface through which a camera looks: solid things stand behind the buttons and before the panel. The camera's
/// own component stays switched off, or it would draw a second time as a layer of its own. Clip masks cut it, without their round corners.
/// </summary>
public sealed class CameraView : Graphic
{
    Camera? _camera;

    public CameraView() => TakesTaps = false;

    public Camera? Camera { get => _camera; set => Change(ref _camera, value); }

    private protected override void OnPaint(Painter painter, float zoom)
    {
        var area = Rect.Rect;
        if (_camera != null) painter.View(_camera, area.X * zoom, -(area.Y + area.Height) * zoom, area.Width * zoom, area.Height * zoom);
    }
}
