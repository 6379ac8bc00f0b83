namespace LarderLane;

/// <summary>
/// Gestures. A swipe counts as soon as the finger has travelled far enough, before it is lifted, and each stroke gives at most one.
/// </summary>
partial class Game
{
    const float DoubleTapWindow = 0.25f, DragOfATap = 0.1f, DepthOfSwipes = 2;

    public SwipeInfo swipe = new();
    public Swipe? currentSwipe;

    /// <summary>The next read is skipped: the touch that closed the pause popup is no gesture.</summary>
    public bool isPauseOutctl;
    public bool wasButtonClicked;

    /// <summary>A direction that is never reported.</summary>
    public SwipeDir curNoSwipeDir = SwipeDir.None;
    public float lastControllerTime, lastTapTime = float.MinValue;

    int touchCount;
    float doubleTapDelay = 0.5f;
    Vector2 delta;

    static float TouchTime => InTutorialPause ? (float)Time.RealNow : Time.Now;

    public float SinceLastControllerTime() => Time.Now - lastControllerTime;

    /// <summary>Reads the first finger and the arrow keys; every state of the run asks for it once a frame.</summary>
    public void HandleControls()
    {
        if (SettingsPopup.IsInPause) return;
        if (isPauseOutctl)
        {
            isPauseOutctl = false;
            return;
        }
        if (doubleTapDelay <= 0) touchCount = 0;
        doubleTapDelay = Math.Max(0, doubleTapDelay - Time.Delta);
        if (paused && !InTutorialPause) return;

        HandleArrows();
        if (Input.Touches.Count == 0) return;
        var touch = Input.Touches[0];
        if (touch.Phase == TouchPhase.Began) BeginStroke(touch.Position);
        if (touch.Phase == TouchPhase.Moved)
        {
            delta += touch.Delta;
            if (delta.LengthSquared() > DragOfATap) touchCount = 0;
        }
        if (currentSwipe != null && touch.Phase is TouchPhase.Moved or TouchPhase.Ended or TouchPhase.Cancelled) FollowStroke(touch);
    }

    void HandleArrows()
    {
        if (Input.WentDown(Key.Up)) Arrow(SwipeDir.Up);
        if (Input.WentDown(Key.Down)) Arrow(SwipeDir.Down);
        if (Input.WentDown(Key.Left)) Arrow(SwipeDir.Left);
        if (Input.WentDown(Key.Right)) Arrow(SwipeDir.Right);

        void Arrow(SwipeDir direction)
        {
            if (direction != curNoSwipeDir) Accept(direction);
        }
    }

    void Accept(SwipeDir direction)
    {
        if (characterState == null) return;
        characterState.HandleSwipe(direction, false);
        lastControllerTime = TouchTime;
    }

    void BeginStroke(Vector2 position)
    {
        currentSwipe = new Swipe { start = new(position, 0), startTime = TouchTime };
        if (touchCount == 0)
        {
            doubleTapDelay = DoubleTapWindow;
            touchCount = 1;
        }
        else if (++touchCount == 2)
        {
            characterState?.HandleDoubleTap();
            touchCount = 0;
        }
    }

    void FollowStroke(Touch touch)
    {
        if (touch.Phase == TouchPhase.Ended) delta = Vector2.Zero;
        currentSwipe!.end = new(touch.Position, 0);
        currentSwipe.endTime = TouchTime;
        var direction = AnalyzeSwipe(currentSwipe);
        if (direction != SwipeDir.None)
        {
            Accept(direction);
            currentSwipe = null;
        }
        else if (touch.Phase == TouchPhase.Ended && characterState != null)
        {
            HandleTap();
            lastControllerTime = TouchTime;
        }
    }

    public bool HandleTap()
    {
        wasButtonClicked = false;
        lastTapTime = Time.Now;
        return false;
    }

    public SwipeDir AnalyzeSwipe(Swipe swipe)
    {
        if (Camera.Main is not { } camera) return SwipeDir.None;
        var from = camera.ScreenToWorld(swipe.start with { Z = DepthOfSwipes });
        var to = camera.ScreenToWorld(swipe.end with { Z = DepthOfSwipes });
        if (Vector3.Distance(from, to) < this.swipe.distanceMin) return SwipeDir.None;

        var d = swipe.end - swipe.start;
        var result = SwipeDir.None;
        float best = 0;
        Consider(SwipeDir.Up, d.Y);
        Consider(SwipeDir.Down, -d.Y);
        Consider(SwipeDir.Left, -d.X);
        Consider(SwipeDir.Right, d.X);
        return result == curNoSwipeDir ? SwipeDir.None : result;

        void Consider(SwipeDir direction, float way)
        {
            if (way <= best) return;
            result = direction;
            best = way;
        }
    }
}
