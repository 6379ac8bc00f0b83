namespace LarderLane;

// The sheet that fades over everything during a change of scene.
public sealed partial class UIScreenController
{
    const float bgMaskDepth = -400;

    Image? bgMask;
    Routine? whiteBgMaskCrt, blackBgMaskCrt;

    public void ShowWhiteBgMask(float showDelay, float showTime, Action? shown, float hideDelay, float hideTime, Action? hidden) =>
        ShowBgMask(ref whiteBgMaskCrt, Color.White, showDelay, showTime, shown, hideDelay, hideTime, hidden);

    public void ShowBlackBgMask(float showDelay, float showTime, Action? shown, float hideDelay, float hideTime, Action? hidden) =>
        ShowBgMask(ref blackBgMaskCrt, Color.Black, showDelay, showTime, shown, hideDelay, hideTime, hidden);

    void ShowBgMask(ref Routine? running, Color color, float showDelay, float showTime, Action? shown, float hideDelay,
        float hideTime, Action? hidden)
    {
        if (bgMask is not { IsDestroyed: false })
        {
            bgMask = Tools.InstantiateAddUIChild(popupAnchor, Resources.Load<SceneObject>(popupUIPath + nameof(UITypeName.BgMask)))?.Get<Image>();
            if (bgMask == null) return;
            var place = bgMask.Object.LocalPosition;
            bgMask.Object.LocalPosition = new(place.X, place.Y, bgMaskDepth);
            bgMask.Object.Active = false;
        }
        bgMask.Object.SetLast();
        Tween.StopAll(bgMask);
        whiteBgMaskCrt?.Stop();
        blackBgMaskCrt?.Stop();
        running = StartRoutine(FadeBgMask(bgMask, color, showDelay, showTime, shown, hideDelay, hideTime, hidden));
    }

    static IEnumerator FadeBgMask(Image mask, Color color, float showDelay, float showTime, Action? shown, float hideDelay,
        float hideTime, Action? hidden)
    {
        yield return Wait.Seconds(showDelay);
        mask.Color = color.WithAlpha(0);
        mask.Object.Active = mask.TakesTaps = true;
        yield return Tween.Value(0, 1, showTime, alpha => mask.Alpha = alpha, target: mask);
        shown?.Invoke();
        yield return Wait.Seconds(hideDelay);
        yield return Tween.Value(1, 0, hideTime, alpha => mask.Alpha = alpha, target: mask);
        hidden?.Invoke();
        mask.TakesTaps = false;
        if (color == Color.White) mask.Object.Active = false;
    }

    /// <summary>Moves something below its parent at an even speed.</summary>
    public static IEnumerator MoveTransform(Transform transform, float duration, Vector3 to)
    {
        var from = transform.LocalPosition;
        for (float share = 0; share < 1;)
        {
            share = Math.Min(1, duration <= 0 ? 1 : share + Time.Delta / duration);
            transform.LocalPosition = Maths.Lerp(from, to, share);
            yield return null;
        }
    }

    public static void RecalculateViewportRectForClipCamera(Camera camera, bool isPopup) =>
        camera.Get<UICameraScreenClipping>()?.CalculateClipping(isPopup);
}
