namespace LarderLane;

/// <summary>The tutorial's hand. It taps a place, with a frame around the button that is meant.</summary>
public sealed class PointingHand : Tip
{
    const float FrameMargin = 1.1f;

    public override bool IsModal => false;

    public override void Appear(TipContent content)
    {
        Object.Active = true;
        foreach (var child in Object.Children) child.Active = false;
        Transform.Position = (Vector3)content.First!;
        var hand = Object.Find("Hand")!;
        (hand.Active, hand.LocalPosition) = (true, default);
        string name = content.Second switch
        {
            TutorialArrowDir.Dir_left => "ArrowL",
            TutorialArrowDir.Dir_right => "ArrowR",
            TutorialArrowDir.Dir_up => "ArrowU",
            TutorialArrowDir.Dir_down => "ArrowD",
            _ => "",
        };
        if (Object.Find(name) is not { } frame) return;
        frame.Active = true;
        if (content.Third is not SceneObject { Transform: RectTransform button } || frame.Transform is not RectTransform rect) return;
        rect.Size = button.Size * FrameMargin;
        hand.LocalPosition = new(button.Size.X * 0.34f, -button.Size.Y * 0.2f, 0);       // beside what the button says
    }

    public override void Vanish(SceneObject? button, Action? action) => Object.Active = false;
}
