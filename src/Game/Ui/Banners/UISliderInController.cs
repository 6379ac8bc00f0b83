/*
 * Keeps two separate queues, one for banners and one for short messages, so one of each can be on
 * screen together. Events from TasksManager and PlayerInfo become SlideIn entries; ShowSlideIn
 * takes the oldest and hands it to the banner for its type. That banner calls ReadyForNextSlide
 * when it is done, which brings the next one; UIMessageHelper does the same through
 * ReadyForNextMessage. The two flags slideInActive and messageIsShowing tell whether a queue must
 * wait for such a call.
 */
namespace LarderLane;

/// <summary>Shows banners and short messages, one at a time.</summary>
public sealed class UISliderInController : Component, ISole<UISliderInController>
{
    /// <summary>A banner that waits.</summary>
    public sealed class SlideIn(SlideInType type)
    {
        readonly SlideInType _type = type;
        /// <summary>
        /// Stays empty rather than null for banners without text.
        /// </summary>
        readonly string _payload = "";
        readonly int _payloadInt;

        public SlideIn(SlideInType type, string payload) : this(type) => _payload = payload;
        public SlideIn(SlideInType type, int payload) : this(type) => _payloadInt = payload;

        public SlideInType type => _type;
        public string payload => _payload;
        public int payloadInt => _payloadInt;
    }

    public static UISliderInController? Instance => ISole<UISliderInController>.Instance;

    public UIMessageHelper? messageHelper;
    public UISlideInTaskHelper? taskHelperSlide;
    public UISlideInTaskSetHelper? taskSetHelperSlide;
    public UISlideInUnlock? unlockSlide;
    public UISlideInErrorMessage? errorMessageSlide;
    public UISlideInTopRunTip? topRunTipSlide;

    public bool slideInActive, messageIsShowing;
    public List<SlideIn> queueSliderIn = [], numOfTaskSetSlide = [];
    public Queue<string> queueMessage = [];

    bool stopping, hasPreloadAllSlide;

    protected override void Start()
    {
        // A new start forgets any banner that was showing and any hold on the queue.
        stopping = slideInActive = false;
        var tasks = TasksManager.Instance;
        tasks.onTaskComplete += OnTaskCompleted;
        tasks.onAchievementComplete += OnAchievementCompleted;
        tasks.onTaskSetComplete += OnTaskSetCompleted;
        PlayerInfo.Instance.OnSymbolCollected += OnSymbolPickUp;
        if (!hasPreloadAllSlide) StartRoutine(PreloadAllSlide());
    }

    protected override void OnDestroy()
    {
        // Mirrors Start: each handler added there is removed here, so the managers don't keep
        // calling a destroyed controller.
        var tasks = TasksManager.Instance;
        tasks.onTaskComplete -= OnTaskCompleted;
        tasks.onAchievementComplete -= OnAchievementCompleted;
        tasks.onTaskSetComplete -= OnTaskSetCompleted;
        PlayerInfo.Instance.OnSymbolCollected -= OnSymbolPickUp;
    }

    /// <summary>Every banner is there for two frames above the picture's edge, so that none stalls the run when it comes.</summary>
    IEnumerator PreloadAllSlide()
    {
        // Set before the first wait, so that another Start doesn't begin a second round.
        hasPreloadAllSlide = true;
        foreach (UISlideIn? banner in (UISlideIn?[])[taskHelperSlide, taskSetHelperSlide, unlockSlide, errorMessageSlide, topRunTipSlide])
        {
            if (banner == null) continue;
            var slide = banner.Get<StateAnimator>()!;
            // The animator is off while the banner is active for the preload, so the slide doesn't
            // play.
            slide.Enabled = false;
            banner.Object.Active = true;
            yield return null;
            yield return null;
            slide.Enabled = true;
            // If a banner has begun in the meantime, it may be this very one, so it is left on.
            if (!slideInActive) banner.Object.Active = false;
        }
    }

    // ---- what is told

    public void OnTaskCompleted(string message) => QueueSlideIn(new(SlideInType.Task, message));
    public void OnAchievementCompleted(string message) => QueueSlideIn(new(SlideInType.Achievement, message));

    public void OnTaskSetCompleted()
    {
        // Completing a set counts as mission progress itself, and is reported before the banner is
        // queued.
        TasksManager.Instance.PlayerDidThis(MissionType.ReachTaskSet);
        QueueSlideIn(new(SlideInType.TaskSet));
    }

    public void OnSymbolPickUp() { }

    public void OnNetErrorPickedUp()
    {
        // On the result screen the error is dropped, not kept for later.
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.GameoverUI))
            QueueSlideIn(new(SlideInType.ErrorMessage, LanguageLocal.TextOf("Banner_NetError")));
    }

    // ---- banners

    /// <summary>Holds the banners back while the result is shown.</summary>
    public bool Stop
    {
        get => stopping;
        set
        {
            // Setting true doesn't cut off the current banner; it ends as usual, and
            // ReadyForNextSlide then leaves the queue alone. Setting false treats the place as
            // free and shows the next one at once.
            stopping = value;
            if (value) return;
            slideInActive = false;
            ShowSlideIn();
        }
    }

    public void QueueSlideIn(SlideIn banner)
    {
        // Only the last one waiting is compared, by type and text. Two equal errors in a row
        // become one, but an error, a task and the same error again are all kept.
        if (queueSliderIn is [.., var last] && last.type == banner.type && last.payload == banner.payload) return;
        queueSliderIn.Add(banner);
        if (!stopping && !slideInActive) ShowSlideIn();
    }

    void ShowSlideIn()
    {
        if (queueSliderIn.Count == 0) return;
        var next = queueSliderIn[0];
        queueSliderIn.RemoveAt(0);
        // Marked as busy before the banner is set up, so that anything queued from now on waits
        // its turn.
        slideInActive = true;
        XAudioPlayer.Instance.playSound(next.type == SlideInType.ErrorMessage ? "sfx_ui_error" : "sfx_ui_ding");
        switch (next.type)
        {
            case SlideInType.TopRunTip: topRunTipSlide?.SetupSlideTopRunTip(next.payload); break;
            case SlideInType.Task: taskHelperSlide?.SetupSlideInTask(next.payload); break;
            // The multiplier is read now, not when the set was completed, so it may already
            // include later sets; the banner corrects for that.
            case SlideInType.TaskSet: taskSetHelperSlide?.SetupSlideInTaskSet(PlayerInfo.Instance.rawMultiplier); break;
            case SlideInType.Achievement: taskHelperSlide?.SetupSlideInAchievement(next.payload); break;
            case SlideInType.Unlock: unlockSlide?.SetupSlideInUnlock(next.payload); break;
            case SlideInType.ErrorMessage: errorMessageSlide?.SetupErrorMessage(next.payload); break;
        }
    }

    /// <summary>
    /// Counts only what still waits, and leaves the matching entries in numOfTaskSetSlide.
    /// </summary>
    public int NumberOfTaskSetSlideIns() => (numOfTaskSetSlide = queueSliderIn.FindAll(static banner => banner.type == SlideInType.TaskSet)).Count;

    public void ReadyForNextSlide()
    {
        // The place is freed even while banners are held back, so the queue can go on afterwards.
        slideInActive = false;
        if (!stopping) ShowSlideIn();
    }

    // ---- messages

    public void QueueMessage(string text)
    {
        queueMessage.Enqueue(text);
        if (!messageIsShowing) ShowMessage();
        if (!slideInActive) ShowSlideIn();
    }

    void ShowMessage()
    {
        // With nothing left the flag stays false, and the next message queued is shown at once.
        if (!queueMessage.TryDequeue(out string? text)) return;
        messageHelper?.ShowMessage(text, false);
        messageIsShowing = true;
    }

    public void ReadyForNextMessage()
    {
        // Has to be cleared first, as ShowMessage sets it again if another text waits.
        messageIsShowing = false;
        ShowMessage();
    }
}
