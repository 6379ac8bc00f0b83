namespace LarderLane;

/// <summary>Shows a new player the gesture that helps now: a hand that swipes along with the tutorial's arrow, the arrow key, and a few words.</summary>
public sealed class GestureLesson : Component
{
    public SceneObject hand = null!, keyArrow = null!;
    public LanguageLocal words = null!;

    /// <summary>The finger touches the tail of the arrow.</summary>
    static readonly Vector3 tail = new(0, -2.3f, 0);

    Transform? _arrow;

    public void Show(SwipeDir gesture, Transform arrow)
    {
        _arrow = arrow;
        Object.Active = true;
        words.languageKey = "Lesson_" + gesture;
        words.ReplaceText(words.languageKey, "");
        keyArrow.LocalAngles = new(0, 0, gesture switch { SwipeDir.Left => 90, SwipeDir.Right => -90, SwipeDir.Down => 180, _ => 0 });
    }

    public void Hide() => Object.Active = false;

    protected override void LateUpdate()
    {
        if (_arrow == null || Camera.Main is not { } camera) return;
        var place = camera.WorldToScreen(_arrow.ToWorld(tail));
        hand.Position = InterfaceSystem.FromScreen(new(place.X, place.Y));
    }
}
