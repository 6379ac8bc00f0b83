using SkiaSharp;
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A solid wheel of eight segments, and what lies on them.</summary>
static class WheelOfFortune
{
    public const int Segments = 8;

    // The model's measures, in its own units, and how large one of them is on the canvas.
    const float Hub = 11.5f, Prizes = 5.7f, Unit = 34, Width = 720, Height = 880, Middle = 11.9f;
    const float WheelPlace = 16, IconSize = 104, BlurSize = 2 * 7.45f * Unit;

    /// <summary>In the order of the model's segments, clockwise from the top.</summary>
    static readonly Tone[] colours = [Tones.Coral, Tones.Yellow, Tones.Teal, Tones.Violet, Tones.Orange, Tones.Sky, Tones.Berry, Tones.Leaf];

    /// <summary>All colours of the wheel as the eye sees them when it runs; the hub stays free.</summary>
    static readonly Sprite blur = new("WheelBlur", 256, 256, static (canvas, size, zoom) =>
    {
        const float inner = 0.155f;
        float radius = size.X / 2;
        SKColor[] ring = [.. colours.Append(colours[0]).Select(static tone => Toy.Blend(tone.Base, Tones.Yellow.Light, 0.25f))];
        using var shader = SKShader.CreateSweepGradient(new(radius, radius), ring);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, Style = SKPaintStyle.Stroke, StrokeWidth = radius * (1 - 2 * inner) };
        canvas.DrawCircle(radius, radius, radius * (0.5f + inner), paint);
    });

    /// <summary>The wheel on its stand. What lies on it turns with the node.</summary>
    public static SceneObject Make(float firstSegment, out SceneObject node, params ReadOnlySpan<SceneObject> segments)
    {
        float hub = (Hub - Middle) * Unit;
        var smear = Picture("Blur", 0, 0, BlurSize, BlurSize, blur);
        node = Ui.Box("Node", 0, hub, 2 * Prizes * Unit, 2 * Prizes * Unit).Holding(smear);
        for (int i = 0; i < segments.Length; i++)
        {
            // anticlockwise where the wheel stops at a segment's angle, clockwise where the arcs are counted
            float degrees = firstSegment == 0 ? i * 360f / Segments : -firstSegment - i * 360f / Segments;
            var segment = segments[i];
            segment.LocalPosition = new Vector3(-MathF.Sin(degrees * Maths.Radians), MathF.Cos(degrees * Maths.Radians), 0) * Prizes * Unit;
            segment.LocalAngles = new(0, 0, degrees);
            node.Holding(segment);
        }
        smear.SetLast();
        var body = new WheelBody { Node = node.Transform, Blur = smear.Get<Image>()!, FirstSegment = firstSegment };
        var prop = Prop("Body", 0, 0, Width, Height, "wheel", tilt: 0).With(body);
        var view = prop.Get<PropView>()!;
        (view.Height, view.Middle) = (Height / Unit, Middle);
        return Ui.Box("Wheel", 0, WheelPlace, Width, Height).With(new Appears { From = 0.5f, Seconds = 0.45f }).Holding(prop, node);
    }

    /// <summary>A wheel that spins for a video, with its turntable. Its two buttons are still to be set.</summary>
    public static SceneObject MakeForVideos(WheelPopup popup, Func<int, Lotteryitem> segment)
    {
        Lotteryitem[] items = [.. Enumerable.Range(0, Segments).Select(segment)];
        var sparks = new InterfaceParticles
        {
            Sprites = [Skins.Spark, Skins.Glow], Colors = ["FFF0B0", "FFE27A", "FFFFFF"], Burst = 46, Emission = 0, Loops = false, Duration = 0.1f,
            PlaysOnEnable = false, Life = (0.5f, 1.2f), Speed = (160, 560), Size = (22, 64), Drag = 2, Glows = true,
        };
        var wheel = Make(0, out var node, [.. items.Select(static item => item.Object)]);
        popup.luck = new LuckyTurntable { node = node.Transform, itemList = [.. items], lotterpop = popup, winSparks = sparks };
        return wheel.With(popup.luck).Holding(Ui.Box("Sparks", 0, (Hub - Middle + Prizes) * Unit, 60, 60).With(sparks));
    }

    /// <summary>Something that stands in the wheel's middle and doesn't turn.</summary>
    public static SceneObject HubPlate(SceneObject thing) =>
        Picture("Hub", 0, (Hub - Middle) * Unit, 136, 136, Skins.Rounds[Tones.Violet]).Holding(thing);

    public static SceneObject SpinButton(string name, Action clicked, string key = "Wheel_Spin") =>
        MainButton(name, 0, 0, 400, clicked, key, Icons.Get("video")).ForVideo();

    /// <summary>The popup around a wheel that spins for a video.</summary>
    public static SceneObject Popup(WheelPopup popup, string titleKey, SceneObject wheel)
    {
        var luck = popup.luck;
        luck.resting = Hidden(Saying("Resting", 0, 0, 620, 110, Lettering.Button, "Wheel_Rest"));
        luck.btnRandom.Object.Active = false;
        var mask = LoadingCover();
        mask.Name = "VideoLoadingMask";
        luck.btnRandom.Object.Holding(mask);
        return Frame(popup, titleKey, wheel, out popup.CloseBtn, luck.btnRandom_play.Object, luck.btnRandom.Object, luck.resting);
    }

    /// <summary>A wheel with its title above, its buttons below, and the bar with the player's money.</summary>
    public static SceneObject Frame(UIBaseScreen popup, string titleKey, SceneObject wheel, out Button close,
        params ReadOnlySpan<SceneObject> buttons)
    {
        const float width = 600, titlePlace = 484, buttonPlace = -484;
        var cross = RoundButton("Close", width / 2 + 10, titlePlace + 4, 76, Tones.Coral, Icons.Get("close"), popup.OnBack);
        close = cross.Get<Button>()!;
        close.Sound = "sfx_ui_popup_close";
        return Screen(popup, Shade(alpha: 0.88f), Splendour("Splendour", 0, WheelPlace, 1200), wheel,
            Ribbon("Title", 0, titlePlace, width, 104, titleKey),
            Ui.Box("Buttons", 0, buttonPlace, 0, 0).Holding(buttons), cross);
    }

    /// <summary>Something won, with its number below it.</summary>
    public static SceneObject Prize(string name, Sprite? icon, string amount, out Image picture, out Text number)
    {
        var text = Label("Text", 0, -IconSize * 0.56f, 84, 50, Lettering.Count with { Size = 38 }, amount);
        number = text.Get<Text>()!;
        number.Wraps = false;
        picture = new Image { Sprite = icon, TakesTaps = false };
        return Ui.Box(name, 0, 0, IconSize, IconSize).With(picture).Holding(text);
    }

    /// <summary>A segment of a wheel that spins for a video. It rests a little beside its middle, as a real one does.</summary>
    public static Lotteryitem Segment(int index, Sprite? icon = null, string label = "", int score = 0)
    {
        ReadOnlySpan<float> besideMiddle = [14, -7, 4, 16, -5, 10, 15, -2];
        var prize = Prize("Segment" + index, icon, label, out var picture, out var number);
        var item = new Lotteryitem
        {
            iconImg = picture, text = number, score = score, angle = index * 360f / Segments + besideMiddle[index],
        };
        prize.With(item);
        return item;
    }
}
