/*
 * Plays a six-second cooking clip above the halted game and tells the caller whether it was
 * watched to the end. Show picks a random dish, builds the pictures and opens the overlay; Awake
 * silences the game and sets the first frame. From then on Update only adds to the time passed,
 * and Arrange works out the whole picture from that number. The clip does not close by itself: it
 * waits for the close button or Escape, both of which end in OnBack.
 */
namespace LarderLane;

/// <summary>
/// A rewarded video of our own: for some seconds a dish of the game is cooked, and the game stands still. Who closes it before its
/// end gets no reward.
/// </summary>
sealed class VideoStandIn : Overlay
{
    public const float Seconds = 6;
    const float JingleVolume = 0.7f, JingleBegins = 0.1f;               // its beats are those on which the ingredients land
    /// <summary>
    /// These belong together: ingredient i leaves at 0.9 + 0.5 * i and lands 0.7 later, so the
    /// fourth lands at 0.9 + 1.5 + 0.7 = 3.1, just when the dish appears. Change one and DishTime
    /// must follow, as must the jingle.
    /// </summary>
    const float FirstHop = 0.9f, BetweenHops = 0.5f, HopSeconds = 0.7f, DishTime = 3.1f;

    readonly List<SceneObject> _ingredients = [];
    /// <summary>
    /// Filled in Show before Open, because Arrange uses them without a null test.
    /// </summary>
    SceneObject _pot = null!, _dish = null!, _rays = null!, _sparks = null!, _reward = null!, _note = null!, _done = null!;
    Image _ring = null!;
    Text _rest = null!;
    readonly AnswersKeys _answersKeys = new() { Enabled = false };
    Action<bool> _closed = null!;
    float _passed;
    /// <summary>
    /// No real remainder is -1, so the first Arrange writes the number and sets the switches.
    /// </summary>
    int _shownRest = -1;

    bool IsFinished => _passed >= Seconds;

    /// <summary>Shows one above everything; afterwards the answer is whether it was watched to its end.</summary>
    public static void Show(Action<bool> closed)
    {
        var video = new VideoStandIn { _closed = closed };
        var dishes = GlobalData.Instance.foodList;
        // Needs at least one dish in the list; an empty one throws here.
        var dish = dishes[Rng.Range(0, dishes.Count)];
        // Four at most, since a fifth would land after DishTime, when the pot is already going.
        var icons = dish.foodIngredientList.Take(4).Select(need => GlobalData.Instance.GetIngredientSprite(need.ingredientType)).ToArray();
        for (int i = 0; i < icons.Length; i++)
            video._ingredients.Add(Widgets.Picture("Ingredient", (i - (icons.Length - 1) / 2f) * 150, 330, 130, 130, icons[i]));

        var lamp = Widgets.Picture("Lamp", 0, 80, 1300, 1300, Skins.Glow, new Color(1, 0.89f, 0.6f, 0.85f));
        lamp.Get<Image>()!.FillsWindow = true;
        video._rays = Widgets.Picture("Rays", 0, 60, 1500, 1500, Skins.Rays, new Color(1, 1, 1, 0.5f));
        video._rays.Get<Image>()!.FillsWindow = true;
        video._dish = Widgets.Picture("Dish", 0, 60, 380, 380, dish.sprite);
        video._pot = Widgets.Picture("Pot", 0, -170, 330, 330, Icons.Get("pot"));
        video._sparks = Ui.Box("Sparks", 0, 60, 10, 10).Holding(
            Widgets.Picture("Spark", -230, 150, 74, 74, Skins.Spark), Widgets.Picture("Spark", 240, 190, 54, 54, Skins.Spark),
            Widgets.Picture("Spark", 250, -90, 82, 82, Skins.Spark), Widgets.Picture("Spark", -250, -130, 50, 50, Skins.Spark));
        video._reward = Widgets.Picture("Reward", 0, -430, 470, 92, Skins.Pill).Holding(
            Widgets.Picture("Icon", -185, 0, 64, 64, Icons.Get("gift")), Widgets.Saying("Text", 30, 2, 350, 70, Lettering.Big, "Video_Reward"));

        video._note = Widgets.Saying("Note", 0, -590, 600, 60, Lettering.Small with { Size = 26 }, "Video_Note");
        video._done = Widgets.Picture("Done", 0, 0, 52, 52, Icons.Get("check"));

        var ring = Widgets.Picture("Ring", 0, 0, 78, 78, Skins.Ring);
        video._ring = ring.Get<Image>()!;
        video._ring.Fill = FillMode.Radial;
        var rest = Widgets.Label("Rest", 0, 1, 70, 60, Lettering.Count);
        video._rest = rest.Get<Text>()!;

        // Comes last, as opening leads to Awake, and that arranges parts which must all exist by
        // then.
        video.Open(
            Widgets.Backdrop(Backdrops.Kitchen), lamp,
            video._rays, video._pot, video._dish, video._sparks,
            Ui.Box("Ingredients", 0, 0, 10, 10).Holding([.. video._ingredients]),
            Widgets.Ribbon("Title", 0, 470, 640, 104, "Video_Title").Following(1),
            video._reward.Following(-0.5f),
            Widgets.Picture("Clock", -300, 580, 84, 84, Skins.RingBack).Holding(ring, rest, video._done).Following(1),
            Widgets.RoundButton("CloseVideo", 300, 580, 84, Tones.Coral, Icons.Get("close"), video.OnBack).With(video._answersKeys).Following(1),
            video._note.Following(-1));
    }

    protected override void Awake()
    {
        // The base puts this overlay in front and halts the game's time.
        base.Awake();
        XGlobal.adShowing = true;
        Audio.ListenerVolume = 0;
        // The jingle ignores the listener, whose volume has just been set to 0, and so is heard
        // alone. With sound switched off it isn't created at all.
        if (LocalDB.soundOn)
            Object.Add(new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/video_jingle"), Volume = JingleVolume, IgnoresListener = true })
                .PlayDelayed(JingleBegins);
        // Puts everything in its place for time 0, without waiting for the first Update.
        Arrange();
    }

    /// <summary>
    /// Closed at 5.9 seconds the answer is false, from 6 on it is true.
    /// </summary>
    public override void OnBack()
    {
        Object.Destroy();
        _closed(IsFinished);
    }

    protected override void Update()
    {
        // Unscaled, because the overlay has halted the game's time and the clip must run on.
        _passed += Time.UnscaledDelta;
        Arrange();
    }

    /// <summary>The whole clip follows from the time that has passed.</summary>
    void Arrange()
    {
        for (int i = 0; i < _ingredients.Count; i++)
        {
            // 0 while waiting, 1 once landed. The third ingredient (i = 2) leaves at 1.9, so at
            // 2.25 it is halfway, t = 0.5.
            float t = Maths.Clamp01((_passed - FirstHop - i * BetweenHops) / HopSeconds);
            // Spreads the row evenly about the middle: four stand at -225, -75, 75 and 225. Show
            // places them by the same formula.
            float from = (i - (_ingredients.Count - 1) / 2f) * 150;
            // Bobbing only before the leap; i shifts the phase so that they don't move as one.
            float sway = t == 0 ? 10 * MathF.Sin(_passed * 5 + i) : 0;
            _ingredients[i].LocalPosition = new(Maths.Lerp(from, 0, t), Maths.Lerp(330, -110, t) + 260 * ObliqueMotion.CalcHeight(t) + sway, 0);
            _ingredients[i].LocalAngles = new(0, 0, 360 * t);
            // Shrinks to 0.6 in flight and vanishes on landing, as if it had dropped into the pot.
            _ingredients[i].LocalScale = new(t >= 1 ? 0 : 1 - 0.4f * t);
        }
        // Runs from 0 to 1 between 3.1 and 3.8 seconds, and drives pot, dish, rays and sparks.
        float cooked = Maths.Clamp01((_passed - DishTime) / 0.7f);
        // The pot shakes from the first landing at 1.6 until the dish begins to appear.
        float shake = cooked == 0 && _passed > FirstHop + HopSeconds ? 1 : 0;
        _pot.LocalAngles = new(0, 0, shake * 5 * MathF.Sin(_passed * 30));
        // Doubled, so the pot is gone halfway through, at 3.45, while the dish is still growing.
        _pot.LocalScale = new(1 - Maths.SmoothStep(0, 1, cooked * 2), 1 - Maths.SmoothStep(0, 1, cooked * 2), 1);
        _dish.LocalScale = new(cooked == 0 ? 0 : Easing.OutElastic(cooked) * (1 + 0.03f * MathF.Sin(_passed * 4)));
        _rays.LocalAngles = new(0, 0, _passed * 12);
        _rays.LocalScale = new(Easing.OutCubic(cooked));
        _sparks.LocalScale = new(cooked * (0.9f + 0.15f * MathF.Sin(_passed * 7)));
        _reward.LocalScale = new(Easing.OutBack(Maths.Clamp01((_passed - Seconds) / 0.3f)));

        _ring.FillAmount = 1 - _passed / Seconds;
        // Rounded up, so 0.8 seconds left still reads 1, and 0 appears exactly when IsFinished
        // becomes true.
        int rest = (int)MathF.Ceiling(MathF.Max(0, Seconds - _passed));
        // Below here is only what changes with the whole second, so it isn't set anew each frame.
        if (rest == _shownRest) return;
        _shownRest = rest;
        _rest.SetNumber(rest);
        _rest.Object.Active = _note.Active = rest > 0;
        // At 0 the check mark takes the place of the number, and the close button begins to answer
        // keys.
        _done.Active = _answersKeys.Enabled = rest == 0;          // not by a key pressed twice
    }
}
