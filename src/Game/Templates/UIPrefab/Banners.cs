/*
 * Builds the layer for short notices: five sliding cards and a separate message text. Make first
 * creates the helper components with their texts, hands them to the one UISliderInController, and
 * then wraps each slide in a card through Banner. Line returns a text that already sits on a box,
 * and Banner later hangs that box into the card, so the helper's field and the text on the card
 * are the same object.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Banners that slide in from above one at a time, and the line of text that folds away.</summary>
static class Banners
{
    const float BannerWidth = 560, BannerHeight = 132;

    [Template("UIPrefab/Banners")]
    internal static SceneObject Make()
    {
        var task = new UISlideInTaskHelper { line1 = Line(17, 48, Lettering.Head), line2 = Line(-30, 36, Lettering.Body) };
        // The shadow is the reward's lettering 3 units lower; it goes into the banner before the
        // reward, so that it lies beneath.
        var set = new UISlideInTaskSetHelper
        {
            line1 = Line(0, 96, Lettering.Head), lineReward = Line(0, 90, Lettering.Title, 196, 110),
            lineRewardShadow = Line(-3, 90, Lettering.Title with { Color = "00000030", Outline = 0, FootColor = null }, 196, 110),
            coinLabel = Line(0, 50, Lettering.Count, 196, 110), superChest = new() { Sprite = Icons.Get("BoxPurple"), TakesTaps = false },
            coinIcon = new() { Sprite = Icons.Get("coin"), TakesTaps = false },
        };
        var unlock = new UISlideInUnlock { UnlockName = Line(0, 100, Lettering.Head) };
        var error = new UISlideInErrorMessage { messageLabel = Line(0, 100, Lettering.Head) };
        var tip = new UISlideInTopRunTip { _tipLabel = Line(0, 100, Lettering.Head) };
        var message = new UIMessageHelper();
        var controller = new UISliderInController
        {
            messageHelper = message, taskHelperSlide = task, taskSetHelperSlide = set, unlockSlide = unlock, errorMessageSlide = error,
            topRunTipSlide = tip
        };
        var chest = Ui.Box("Reward", 200, 4, 110, 110).Holding(
            Ui.Box("SuperChest", 0, 0, 100, 100).With(set.superChest),
            Ui.Box("CoinIcon", 0, 0, 60, 60).With(set.coinIcon));
        // Slides hangs from the middle of the upper edge and has no size, so the banners'
        // positions count from a point 174 below that edge.
        return Ui.Stretched("Banners").With(controller).Holding(
            Ui.At(new(0.5f, 1), "Slides", 0, -174, 0, 0).Holding(
                Banner(task, "tasks", Tones.Sky, task.line1, task.line2),
                Banner(set, "star", Tones.Yellow, set.line1, set.lineRewardShadow, set.lineReward, set.coinLabel).Holding(chest),
                Banner(unlock, "lock", Tones.Leaf, unlock.UnlockName),
                Banner(error, "NoNetwork", Tones.Coral, error.messageLabel),
                Banner(tip, "trophy", Tones.Violet, tip._tipLabel)),
            Ui.Box("Message", 0, 230, 660, 130).With(new Text { Style = Lettering.Big }, message));
    }

    static Text Line(float y, float height, TextStyle style, float x = 56, float width = 400)
    {
        // Narrow lines stand by the prize and are centred, wide ones start at their left edge. The
        // default of 400 around x 56 runs from -144 to 256, clear of the icon's field, which ends
        // at -160.
        var text = new Text { Style = style, AlignX = width < 200 ? Align.Center : Align.Start };
        Ui.Box("Line", x, y + 4, width, height).With(text);
        return text;
    }

    static SceneObject Banner(UISlideIn banner, string icon, Tone tone, params ReadOnlySpan<Text> lines)
    {
        // Read once, while building: the clips keep these values, so a banner must have both
        // positions before it comes here.
        Vector3 off = banner.posOff, on = banner.posOn;
        // Hold leaves the card at the last key of each clip, so it stays in view after In and away
        // after Out.
        var slide = new StateAnimator
        {
            RealTime = true,
            States = [new("In", new Clip("In", 0.45f, WrapMode.Hold).Move("", Easing.OutBack, (0, off), (0.45f, on))),
                new("Out", new Clip("Out", 0.3f, WrapMode.Hold).Move("", Easing.InCubic, (0, on), (0.3f, off)))],
        };
        var card = Ui.Box(banner.GetType().Name, 0, 0, BannerWidth, BannerHeight)
            .With(new Image { Sprite = Skins.Card, TakesTaps = false }, slide, banner)
            .Holding(Picture("Field", -212, 4, 104, 104, Skins.Wells[tone]), Picture("Icon", -212, 4, 84, 84, Icons.Get(icon)));
        foreach (var line in lines) card.Holding(line.Object);
        return card;
    }
}
