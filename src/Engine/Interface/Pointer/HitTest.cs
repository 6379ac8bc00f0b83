using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Finds what lies on top at a point, in the same order in which it is drawn.</summary>
static class HitTest
{
    public static SceneObject? Topmost(List<Canvas> layers, Vector2 point)
    {
        for (int i = layers.Count - 1; i >= 0; i--)
            if (CanReach(layers[i].Object.Parent, point) && Search(layers[i].Object, point, true) is { } found) return found;
        return null;
    }

    static bool CanReach(SceneObject? parent, Vector2 point)
    {
        for (; parent != null; parent = parent.Parent)
            if (!IsOpen(parent, point, true)) return false;
        return true;
    }

    static SceneObject? Search(SceneObject at, Vector2 point, bool isLayer)
    {
        if (!IsOpen(at, point, isLayer)) return null;
        for (int i = at.ChildList.Count - 1; i >= 0; i--)
            if (at.ChildList[i].Active && Search(at.ChildList[i], point, false) is { } found) return found;
        foreach (var component in at.ComponentList)
            if (component is Graphic { EnabledCalled: true, TakesTaps: true } graphic && Contains(graphic.Rect, point) && IsSeen(graphic, point)) return at;
        return null;
    }

    /// <summary>Beside its canvas only what fills the window takes taps; the rest may be parked there.</summary>
    static bool IsSeen(Graphic graphic, Vector2 point) =>
        graphic.FillsWindow || MathF.Abs(point.X) <= graphic.Object.GetInParents<Canvas>()!.Breadth * Canvas.RootScale / 2;

    /// <summary>Whether a tap at this point may get through to an object and what is below it.</summary>
    static bool IsOpen(SceneObject at, Vector2 point, bool isLayer)
    {
        var scale = at.Transform.LocalScale;
        if (scale.X == 0 || scale.Y == 0) return false;
        foreach (var component in at.ComponentList)
            switch (component)
            {
                case Canvas canvas when !canvas.EnabledCalled || canvas.HasOwnOrder && !isLayer:
                case ClipMask { EnabledCalled: true } when !Contains((RectTransform)at.Transform, point):
                    return false;
            }
        return true;
    }

    public static bool Contains(RectTransform rect, Vector2 point)
    {
        var m = rect.Matrix;
        return Matrix3x2.Invert(new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42), out var inverse)
            && rect.Rect.Contains(Vector2.Transform(point, inverse));
    }
}
