namespace LarderLane;

/// <summary>What is shared by the whole program: the tutorial's hold on the gestures, and the counters of the last run.</summary>
partial class Game
{
    static MotionController? controller;

    /// <summary>The tutorial has stopped the game and waits for a gesture.</summary>
    public static bool InTutorialPause;

    /// <summary>Gestures go to the tutorial instead of the runner.</summary>
    public static bool Handoutctl;

    /// <summary>The last gesture made while the tutorial held them.</summary>
    public static SwipeDir tutorialSwipeDir = SwipeDir.None;

    public static float gameRunningSeconds;
    public static int gamereviveTimes;
    public static int gameHeadflyType;
    public static int gamedoubleCoinTimes;
    public static int gamedoubleScoreTimes;

    /// <summary>The runner's motion controller.</summary>
    public static MotionController Charactercontroller
    {
        get => controller ??= (Character.Instance?.Get<MotionController>() ?? World.Current.Find<MotionController>())!;
        set => controller = value;
    }
}
