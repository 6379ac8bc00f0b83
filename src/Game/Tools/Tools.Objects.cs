/*
 * Offers static helpers that clone objects and hang them below a parent, empty a parent, convert
 * between sprites and textures, and compare numbers. The interface helpers reset rotation, scale
 * and position after the parent is set; InstantiateAddUIChild and CreateAddUIChild share Fill for
 * the last step.
 */
namespace LarderLane;

// Objects below other objects, textures and sprites, and other small things.
public static partial class Tools
{
    /// <summary>
    /// The limit itself is outside: a difference of exactly inacc is not equal, and with inacc 0
    /// nothing is.
    /// </summary>
    public static bool FloatEqual(float l, float r, float inacc) => MathF.Abs(l - r) < inacc;
    /// <summary>
    /// True when both have the same sign. Zero has none, so two zeros give false.
    /// </summary>
    public static bool FloatFlagEqual(float l, float r) => l > 0 && r > 0 || l < 0 && r < 0;
    public static void Swap(ref int a, ref int b) => (a, b) = (b, a);

    /// <summary>
    /// Compares signed values, not sizes. (3, 1, 2) gives X and (1, 2, 3) gives Y because X is the
    /// smallest; the rest, ties for the lead included, give Z.
    /// </summary>
    public static VectorDir GetVectorDir(Vector3 v) => v.X > v.Y && v.X > v.Z ? VectorDir.X : v.Y > v.X && v.Z > v.X ? VectorDir.Y : VectorDir.Z;

    // ---- clones

    public static SceneObject Instantiate(SceneObject template, Transform parent, Vector3 position) =>
        Instantiate(template, parent, position, Quaternion.Identity, Vector3.One);

    /// <summary>
    /// Position, rotation and scale are local to the parent and replace whatever the template had.
    /// </summary>
    public static SceneObject Instantiate(SceneObject template, Transform parent, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var clone = World.Current.Instantiate(template, parent.Object);
        (clone.Transform.LocalPosition, clone.Transform.LocalRotation, clone.Transform.LocalScale) = (position, rotation, scale);
        return clone;
    }

    public static SceneObject instantiateUI(SceneObject template, Transform parent) => World.Current.Instantiate(template, parent.Object);

    public static SceneObject instantiateUI(SceneObject template, Transform parent, Vector3 position)
    {
        var clone = instantiateUI(template, parent);
        clone.LocalPosition = position;
        return clone;
    }

    /// <summary>A still copy of a part of the interface, exactly where the original is.</summary>
    public static RectTransform instantiateGuideUI(RectTransform uiElement, Transform parent, bool active)
    {
        var copy = uiElement.Object.Clone();
        copy.Name = uiElement.Object.Name;
        // The copy has to keep still, so the components that could animate it or have a layout
        // place it are removed before it is activated and hung below its new parent.
        copy.Get<StateAnimator>()?.Destroy();
        copy.Get<LayoutElement>()?.Destroy();
        copy.Active = active;
        copy.SetParent(parent.Object, false);
        return (RectTransform)copy.Transform;
    }

    public static RectTransform InstantiateRectTransform(RectTransform rect, Transform parent, Vector2 anchoredPosition, Vector3 scale)
    {
        var copy = (RectTransform)World.Current.Instantiate(rect.Object, parent.Object).Transform;
        (copy.LocalScale, copy.AnchoredPosition) = (scale, anchoredPosition);
        return copy;
    }

    // ---- parts of the interface below others

    /// <summary>
    /// Hangs a part below a parent in its natural place. One that was made to stretch fills the parent when
    /// <paramref name="setAnchoredPos"/> is set.
    /// </summary>
    public static SceneObject? InstantiateAddUIChild(SceneObject? parent, SceneObject? template, bool setAnchoredPos = true, bool instantiate = true)
    {
        // With instantiate off, the object passed in is itself moved and reset, so a shared
        // template must not be given then.
        var part = instantiate ? template?.Clone() : template;
        // Without a parent the part is returned as it is, neither activated nor reset, though a
        // clone has been made by then.
        if (part == null || parent == null) return part;
        part.Active = true;
        part.SetParent(parent, false);
        part.Transform.LocalRotation = Quaternion.Identity;
        part.LocalScale = Vector3.One;
        part.SetLayer(parent.Layer, false);
        if (part.Transform is RectTransform rect) Fill(rect, setAnchoredPos);
        return part;
    }

    /// <summary>
    /// Moves the child itself, without cloning. Its layer stays as it was and it is never
    /// stretched, in contrast to InstantiateAddUIChild.
    /// </summary>
    public static void AddUIChild(RectTransform? parent, RectTransform? child)
    {
        if (parent == null || child == null) return;
        child.Object.Active = true;
        child.Object.SetParent(parent.Object, false);
        child.LocalRotation = Quaternion.Identity;
        child.LocalScale = Vector3.One;
        child.AnchoredPosition = Vector2.Zero;
    }

    public static SceneObject CreateAddUIChild(SceneObject? parent, bool undo = false, bool setAnchoredPos = true)
    {
        var rect = new RectTransform();
        var made = new SceneObject("", rect);
        // Without a parent the new object is still returned, but with no layer set and its
        // rectangle not filled.
        if (parent == null) return made;
        made.Layer = parent.Layer;
        made.SetParent(parent, false);
        Fill(rect, setAnchoredPos);
        return made;
    }

    /// <summary>
    /// Takes a part as made to stretch when both its lower anchors are below 0.1. Zero offsets then
    /// put its edges on its anchors. A part anchored at (0.5, 0.5) is only centred on its anchor
    /// point and keeps its size.
    /// </summary>
    static void Fill(RectTransform rect, bool stretch)
    {
        rect.AnchoredPosition = Vector2.Zero;
        if (!stretch || rect.AnchorMin.X >= 0.1f || rect.AnchorMin.Y >= 0.1f) return;
        rect.OffsetMin = rect.OffsetMax = Vector2.Zero;
    }

    /// <summary>
    /// Reads the children afresh on each turn and takes the last, so it ends only if Destroy
    /// removes the child from the list at once.
    /// </summary>
    public static void DestroyChildren(Transform root)
    {
        while (root.Object.Children is [.., var last]) last.Destroy();
    }

    // ---- pictures

    public static Sprite? TextureToSprite(Texture? texture) => texture == null ? null : new Sprite(texture);
    public static Texture? SpriteToTexture2D(Sprite? sprite) => sprite == null ? null : Texture.FromPixels(sprite.ToPixels((int)sprite.Size.X));

    /// <summary>The sprite's own texture when it shows all of it, otherwise a new one.</summary>
    public static Texture? textureFromSprite(Sprite? sprite) =>
        sprite?.Texture is { } whole && whole.Width == sprite.Size.X ? whole : SpriteToTexture2D(sprite);
}
