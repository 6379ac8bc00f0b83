/*
 * Assembles the interface as one tree of canvases and yields it between the run's sounds and the
 * interface effects. MakeInterface creates the layers first, hands them to a UIScreenController as
 * anchors, and then hangs the same objects under the box that carries this controller. FlatCamera
 * returns a camera and also adds its object to the shared holder, so the holder must exist before
 * the controller is built.
 */
namespace LarderLane;

/// <summary>The layers of the interface from back to front, with the cameras that show models between them.</summary>
static partial class Scenes
{
    /// <summary>
    /// Models at 200 cover screens at 100 and tabs at 150, yet stay behind popups at 300. A new
    /// layer needs a number between its neighbours.
    /// </summary>
    const int BackgroundOrder = 50, ScreenOrder = 100, TabsOrder = 150, ScreenModelsOrder = 200, PopupOrder = 300, PopupModelsOrder = 400,
        SuperPopupOrder = 500, BannerOrder = 550, TipOrder = 600, FlyingOrder = 650;

    static IEnumerable<SceneObject> MergeInterface()
    {
        yield return MakeRunSounds();
        yield return MakeInterface();
        yield return MakeInterfaceEffects();
    }

    static SceneObject MakeInterface()
    {
        var cameras = new SceneObject("Cameras");
        SceneObject background = Layer("Background", BackgroundOrder), screens = Layer("Screens", ScreenOrder), popups = Layer("Popups", PopupOrder),
            above = Layer("SuperPopups", SuperPopupOrder);
        popups.Layer = Layers.PopupUI;
        SceneObject banners = Templates.MakeBanners().With(new Canvas { Order = BannerOrder }),
            tips = TipLayer.Make().With(new Canvas { Order = TipOrder });
        var canvas = new Canvas { Order = 0 };
        var controller = new UIScreenController
        {
            root = canvas, backgroundAnchor = background, screenAnchor = screens, popupAnchor = popups, superPopupAnchor = above, LoadMenuOnStart = true,
            screenCamera = FlatCamera("Screen Camera"), popupCamera = FlatCamera("Popup Camera"), CameraOverlay2d = FlatCamera("Overlay Camera"),
            MenuElements3D = new("MenuElements3D"), messageHelper = banners.GetInChildren<UIMessageHelper>(),
        };
        cameras.Holding(controller.MenuElements3D);
        return Engine.Ui.Box("Interface", 0, 0, Canvas.Width, Canvas.Height).With(canvas, controller, new MessageCenter())
            .Holding(cameras, background, screens, Layer("Tabs", TabsOrder).Holding(Templates.MakeTabBar()), popups, above, banners, tips);

        static SceneObject Layer(string name, int order) => Engine.Ui.Stretched(name).With(new Canvas { Order = order });

        // The canvases draw themselves; these cameras only translate between their world and the window.
        Camera FlatCamera(string name)
        {
            // The orthographic size is half the canvas height in world units, so the view spans
            // the canvas exactly from top to bottom. The empty layer mask selects no layer to
            // draw.
            var camera = new Camera
            {
                Enabled = false, Orthographic = true, OrthographicSize = Canvas.Height * Canvas.RootScale / 2, LayerMask = 0, Near = 0, Far = 200
            };
            // From 200 in front, a far plane of 200 reaches just to the holder's own plane.
            cameras.Holding(new SceneObject(name) { LocalPosition = new(0, 0, -200), Components = [camera] });
            return camera;
        }
    }
}
