namespace LarderLane;

/// <summary>The layers of the interface from back to front, with the cameras that show models between them.</summary>
static class InterfaceLayers
{
    public static IEnumerable<SceneObject> Make()
    {
        yield return Sounds.MakeForRuns();
        yield return MakeInterface();
        yield return InterfaceEffects.Make();
    }

    static SceneObject MakeInterface()
    {
        var cameras = new SceneObject("Cameras");
        SceneObject background = Layer("Background", CanvasOrder.Background), screens = Layer("Screens", CanvasOrder.Screens),
            popups = Layer("Popups", CanvasOrder.Popups), above = Layer("SuperPopups", CanvasOrder.SuperPopups);
        popups.Layer = Layers.PopupUI;
        SceneObject banners = Banners.Make().With(new Canvas { Order = CanvasOrder.Banners }),
            tips = TipLayer.Make().With(new Canvas { Order = CanvasOrder.Tips, IsWide = true });
        var canvas = new Canvas { Order = 0 };
        var controller = new UIScreenController
        {
            root = canvas, backgroundAnchor = background, screenAnchor = screens, popupAnchor = popups, superPopupAnchor = above,
            screenCamera = FlatCamera("Screen Camera"), popupCamera = FlatCamera("Popup Camera"), CameraOverlay2d = FlatCamera("Overlay Camera"),
            MenuElements3D = new("MenuElements3D"), messageHelper = banners.GetInChildren<UIMessageHelper>(),
        };
        cameras.Holding(controller.MenuElements3D);
        return Ui.Box("Interface", 0, 0, Canvas.Width, Canvas.Height).With(canvas, controller, new MessageCenter())
            .Holding(cameras, background, screens, Layer("Tabs", CanvasOrder.Tabs).Holding(TabBar.Make()), popups, above, banners, tips);

        static SceneObject Layer(string name, int order) => Ui.Stretched(name).With(new Canvas { Order = order });

        // The canvases draw themselves; these cameras only translate between their world and the window.
        Camera FlatCamera(string name)
        {
            var camera = new Camera
            {
                Enabled = false, Orthographic = true, OrthographicSize = Canvas.Height * Canvas.RootScale / 2, LayerMask = 0, Near = 0, Far = 200
            };
            cameras.Holding(new SceneObject(name) { LocalPosition = new(0, 0, -200), Components = [camera] });
            return camera;
        }
    }
}
