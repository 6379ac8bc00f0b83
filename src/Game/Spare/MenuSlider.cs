/*
 * Awake notes where each part stands as its shown place, with zero as the hidden one, and Start
 * jumps to the state stored in the profile. Show flips that state and runs a tween, which moves
 * the parts through Place.
 */
namespace LarderLane;

/// <summary>Folds parts of a menu in and out; the profile remembers which.</summary>
public sealed class MenuSlider : Component
{
    public sealed class MenuTween
    {
        public Transform tween = null!;
        public Vector3 showLocalPos, hideLocalPos;
    }

    public Image? menuArrow;
    public BoxCollider? _menuMask;
    public SceneObject? menuTip;
    public MenuTween[] tweens = [];
    public float duration = 2;

    protected override void Awake()
    {
        _menuMask?.Enabled = false;
        // Must run before anything moves the parts; positions entered beforehand are overwritten.
        foreach (var part in tweens) (part.showLocalPos, part.hideLocalPos) = (part.tween.LocalPosition, Vector3.Zero);
    }

    protected override void Start()
    {
        // A t of 1 puts the parts at their end place at once.
        if (PlayerInfo.Instance.menuSliderShow) TweenOut(1);
        else TweenIn(1);
    }

    public void Show()
    {
        // The mask stays on during the move; Place takes it off at the end.
        _menuMask?.Enabled = true;
        bool wasOut = PlayerInfo.Instance.menuSliderShow;
        PlayerInfo.Instance.menuSliderShow = !wasOut;
        StartRoutine(myTween.To(duration, wasOut ? TweenIn : TweenOut));
    }

    /// <summary>
    /// At t 0.25, TweenIn has the parts 0.75 of the way out and TweenOut 0.25.
    /// </summary>
    public void TweenIn(float t) => Place(1 - t, t);
    public void TweenOut(float t) => Place(t, t);

    void Place(float outside, float t)
    {
        foreach (var part in tweens) part.tween.LocalPosition = Vector3.Lerp(part.hideLocalPos, part.showLocalPos, outside);
        menuArrow?.Transform.Rotation = Maths.Euler(new(0, 0, 180 * outside));
        // Only a call with t at 1 ends the move, so a tween must finish with one; the tip then
        // shows if the parts are folded in.
        if (t < 1) return;
        _menuMask?.Enabled = false;
        menuTip?.SetActive(outside == 0);
    }
}
