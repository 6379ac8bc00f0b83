namespace LarderLane;

/// <summary>The layers of the interface from back to front, with the cameras that show models between them.</summary>
static class CanvasOrder
{
    public const int Background = 50, Map = 60, Square = 90, Screens = 100, Tabs = 150, ScreenModels = 200, Popups = 300,
        PopupModels = 400, SuperPopups = 500,
        Banners = 550, Tips = 600, Flying = 650;
}
