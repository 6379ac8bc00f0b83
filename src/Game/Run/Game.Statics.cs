namespace LarderLane;

/// <summary>What is shared by the whole program: the tutorial's hold on the gestures, and the counters of the last run.</summary>
partial class Game
{
    static readonly Scoped<bool> inTutorialPause = new(), handoutctl = new();
    static readonly Scoped<SwipeDir> heldSwipe = new(SwipeDir.None);
    static readonly Scoped<float> runningSeconds = new();
    static readonly Scoped<int> reviveTimes = new(), headflyType = new(), doubleCoinTimes = new(), doubleScoreTimes = new();
    static readonly Scoped<MotionController?> controller = new();

    /// <summary>The tutorial has stopped the game and waits for a gesture.</summary>
    public static bool InTutorialPause { get => inTutorialPause.Value; set => inTutorialPause.Value = value; }

    /// <summary>Gestures go to the tutorial instead of the runner.</summary>
    public static bool Handoutctl { get => handoutctl.Value; set => handoutctl.Value = value; }

    /// <summary>The last gesture made while the tutorial held them.</summary>
    public static SwipeDir tutorialSwipeDir { get => heldSwipe.Value; set => heldSwipe.Value = value; }

    public static float gameRunningSeconds { get => runningSeconds.Value; set => runningSeconds.Value = value; }
    public static int gamereviveTimes { get => reviveTimes.Value; set => reviveTimes.Value = value; }
    public static int gameHeadflyType { get => headflyType.Value; set => headflyType.Value = value; }
    public static int gamedoubleCoinTimes { get => doubleCoinTimes.Value; set => doubleCoinTimes.Value = value; }
    public static int gamedoubleScoreTimes { get => doubleScoreTimes.Value; set => doubleScoreTimes.Value = value; }

    /// <summary>The runner's motion controller.</summary>
    public static MotionController Charactercontroller
    {
        get => controller.Value ??= (Character.Instance?.Get<MotionController>() ?? World.Current.Find<MotionController>())!;
        set => controller.Value = value;
    }
}
