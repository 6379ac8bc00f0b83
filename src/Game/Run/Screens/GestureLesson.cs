namespace LarderLane;

/// <summary>
/// Shows a new player the gesture that helps now: a hand that swipes along a rail, the key that does the same, and a few words. It keeps
/// below the runner and above the street, so that he and the obstacle stay in sight.
/// </summary>
public sealed class GestureLesson : Component
{
    const float Reach = 86, Seconds = 1.15f, SlideFrom = 0.18f, SlideTo = 0.66f;

    public SceneObject rail = null!, hand = null!, keyArrow = null!;
    public LanguageLocal words = null!;

    float _since;

    public void Show(SwipeDir gesture)
    {
        Object.Active = true;
        words.languageKey = "Lesson_" + gesture;
        words.ReplaceText(words.languageKey, "");
        float degrees = gesture switch { SwipeDir.Left => 180, SwipeDir.Up => 90, SwipeDir.Down => -90, _ => 0 };
        rail.LocalAngles = new(0, 0, degrees);
        keyArrow.LocalAngles = new(0, 0, degrees - 90);
        _since = Time.UnscaledNow;
    }

    public void Hide() => Object.Active = false;

    /// <summary>The finger comes down, slides, and lifts off.</summary>
    protected override void LateUpdate()
    {
        float share = (Time.UnscaledNow - _since) / Seconds % 1, way = Easing.Smooth(Maths.Clamp01((share - SlideFrom) / (SlideTo - SlideFrom)));
        hand.Position = rail.Transform.ToWorld(new((way * 2 - 1) * Reach, 0, 0));
        hand.LocalScale = new(1 + 0.25f * Math.Max(0, 1 - share / SlideFrom));
        hand.Get<Image>()!.Alpha = Math.Min(Maths.Clamp01(share / SlideFrom * 1.5f), Maths.Clamp01((1 - share) * 5));
    }
}
