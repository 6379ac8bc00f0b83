namespace LarderLane;

/// <summary>Narrows a camera's part of the picture to the width for which screens are drawn.</summary>
public sealed class UICameraScreenClipping : Component
{
    const float SCREEN_WIDTH = 300, POPUP_WIDTH = 265;
    const int DesignHeight = 480;

    public Camera? _cam;

    protected override void Start()
    {
        _cam = Get<Camera>();
        if (_cam == null) GlobalInit.LogError("The UICameraScreenClipping script is not attached to a Camera");
        else CalculateClipping(false);
    }

    public void CalculateClipping(bool isPopup)
    {
        if (UIScreenController.Instance?.root == null) GlobalInit.LogError("UIRoot not set in UIScreenController");
        _cam ??= Get<Camera>();
        if (_cam == null || Picture.Height <= 0) return;
        int design = Picture.Width * DesignHeight / Picture.Height;
        float width = (isPopup ? POPUP_WIDTH : SCREEN_WIDTH) / Math.Max(1, design);
        _cam.Viewport = new(0.5f - width / 2, _cam.Viewport.Y, width, _cam.Viewport.W);
    }
}
