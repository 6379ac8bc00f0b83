namespace LarderLane;

static class HandTip
{
    /// <summary>
    /// It taps the place at which it stands. A frame around the button comes along, with an arrow where the hand doesn't point itself.
    /// </summary>
    internal static SceneObject Make()
    {
        var look = new CanvasGroup();
        var banner = Widgets.Ribbon("Banner", 0, 0, 680, 104, "").With(new Appears());
        var hand = Widgets.TappingHand("TutorialTip", 0, 0)
            .With(look, new PointingHand { mode = TipMode.TutorialHandTip, look = look, banner = banner }).Holding(banner);
        foreach (var (name, x, y, degrees) in (ReadOnlySpan<(string, float, float, float)>)[("ArrowL", 1, 0.5f, 90), ("ArrowR", 0, 0.5f, -90),
            ("ArrowU", 0.5f, 0, 0), ("ArrowD", 0.5f, 1, 180)])
        {
            var frame = Ui.Box(name, 0, 0, 120, 120).With(new Image { Sprite = Skins.Focus, TakesTaps = false }, new Appears { From = 1.5f });
            hand.Holding(frame);
            if (name == "ArrowU") continue;
            var arrow = Ui.At(new(x, y), "Arrow", 0, 0, 0, 0)
                .With(new Image { Sprite = Icons.Get("arrow"), TakesTaps = false }, new Breathes { Depth = 0.12f, Speed = 7 });
            arrow.LocalAngles = new(0, 0, degrees);
            frame.Holding(arrow);
        }
        hand.Find("Hand")!.SetLast();
        return hand;
    }
}
