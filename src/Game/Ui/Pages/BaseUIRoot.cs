namespace LarderLane;

/// <summary>The canvas of all pages, with a layer for each kind.</summary>
public sealed class BaseUIRoot : Component
{
    public static BaseUIRoot? m_Instance;
    public static BaseUIRoot Instance => m_Instance ?? InitRoot();

    public Transform root = null!, normalRoot = null!, fixedRoot = null!, popupRoot = null!;

    public static BaseUIRoot InitRoot()
    {
        var all = new BaseUIRoot();
        var canvas = new SceneObject("BaseUIRoot", new RectTransform()) { Layer = Layers.UI }.With(all, new Canvas());
        all.root = canvas.Transform;
        all.normalRoot = Layer("NormalRoot");
        all.fixedRoot = Layer("FixedRoot");
        all.popupRoot = Layer("PopupRoot");
        World.Current.Add(canvas);
        return m_Instance = all;

        Transform Layer(string name)
        {
            var layer = CreateSubCanvasForRoot(all.root, 0);
            layer.Name = name;
            return layer.Transform;
        }
    }

    /// <summary>Layers lie over each other in the order in which they were made, whatever their number says.</summary>
    public static SceneObject CreateSubCanvasForRoot(Transform root, int sort)
    {
        var canvas = Ui.Stretched("canvas");
        canvas.SetParent(root.Object, false);
        return canvas;
    }

    protected override void OnDestroy() => m_Instance = null;
}
