namespace LarderLane;

/// <summary>
/// The tutorial's hand. It taps a place, with a frame around the button that is meant. It goes where the button goes, and can't be seen
/// while something lies above it.
/// </summary>
public sealed class PointingHand : Tip
{
    const float FrameMargin = 1.1f, HandLength = 110, HandWidth = 80, LargestArrow = 84, Slant = 30, FromTheSide = 50;

    /// <summary>Each side has its own.</summary>
    static readonly string[] frames = ["", "ArrowL", "ArrowR", "ArrowU", "ArrowD"];

    public CanvasGroup look = null!;
    public SceneObject banner = null!;

    SceneObject? _button;
    Vector3 _fromButton;
    float _bannerPlace;

    /// <summary>The name of the button at which the player sees it point.</summary>
    public string? Target => IsShown && look.Alpha > 0 ? _button?.Name : null;

    public override bool IsModal => false;

    public override void Appear(TipContent content)
    {
        Object.Active = true;
        foreach (var child in Object.Children) child.Active = false;
        Transform.Position = (Vector3)content.First!;
        _button = content.Third as SceneObject;
        if (_button != null) _fromButton = Transform.Position - _button.Position;
        var hand = Object.Find("Hand")!;
        (hand.Active, hand.LocalPosition, hand.LocalAngles, hand.LocalScale) = (true, default, default, Vector3.One);
        if (Object.Find(frames[(int)(TutorialArrowDir)content.Second!]) is not { } frame) return;
        frame.Active = true;
        if (_button is not { Transform: RectTransform button } || frame.Transform is not RectTransform rect) return;
        rect.Size = button.Size * FrameMargin;
        if (frame.Find("Arrow")?.Transform is RectTransform arrow) PlaceArrow(arrow, MathF.Min(LargestArrow, button.Height * 0.64f));
        PlaceHand(hand, button.Size);
        LateUpdate();
    }

    /// <summary>Outside the frame, and clearly smaller than the button: what stands beside that belongs to it.</summary>
    static void PlaceArrow(RectTransform arrow, float size)
    {
        arrow.Size = new(size);
        arrow.AnchoredPosition = (arrow.Anchor * 2 - Vector2.One) * size * 0.74f;
    }

    /// <summary>
    /// Beside what the button says; at the picture's edges the hand comes from where there is room for it. At the right one it comes from
    /// the left, as names and clocks stand below; at the lower one it reaches in from outside, as long as enough of it is seen.
    /// </summary>
    void PlaceHand(SceneObject hand, Vector2 button)
    {
        const float seen = HandLength * 0.6f;
        var room = ((RectTransform)Object.Parent!.Transform).Size / 2;
        var (x, y) = (button.X * 0.34f, -button.Y * 0.2f);
        float below = Object.LocalPosition.Y + y + room.Y;
        bool isLow = below < seen, isRight = Object.LocalPosition.X + x + HandWidth > room.X;
        if (below < HandLength) y = -button.Y * 0.3f;
        hand.LocalPosition = isLow ? new(0, button.Y * 0.3f, 0) : isRight ? new(-x, 0, 0) : new(x, y, 0);
        hand.LocalAngles = new(0, 0, isLow ? 180 - Slant * MathF.Sign(Object.LocalPosition.X)               // not out of what is in the middle
            : isRight ? -FromTheSide : 0);
        hand.LocalScale = new(isRight && !isLow ? -1 : 1, 1, 1);
    }

    public void Say(Hand hand)
    {
        banner.Active = true;
        var words = banner.GetInChildren<LanguageLocal>()!;
        words.ReplaceText(words.languageKey = hand.Says!, "");
        _bannerPlace = hand.WordsAt;
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        if (_button != null && !_button.IsDestroyed) Transform.Position = _button.Position + _fromButton;
        banner.Position = Object.Parent!.Transform.ToWorld(new(0, _bannerPlace, 0));
        look.Alpha = _button == null || IsInReach(_button) ? 1 : 0;
    }

    static bool IsInReach(SceneObject target)
    {
        if (target.IsDestroyed || !target.IsActiveInHierarchy) return false;
        var above = World.Current.Interface.TopmostAt(target.Position)?.GetInParents<Button>();
        return above != null && (above == target.GetInParents<Button>() || above == target.GetInChildren<Button>());
    }

    public override void Vanish(SceneObject? button, Action? action) => Object.Active = false;
}
