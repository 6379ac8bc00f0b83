/*
 * Runs the life of a banner on real time. A derived class activates the object, writes its labels
 * and calls SlideIn; Update then counts down to SlideOut, and after that to ReadyForNewMessage,
 * which switches the object off and frees the controller for the next banner.
 */
namespace LarderLane;

/// <summary>A banner that slides in, stays for three seconds and makes room for the next one. It goes on while the game is paused.</summary>
public abstract class UISlideIn : Component
{
    const float SecondsShown = 3, SecondsBetween = 1, SecondsToNotice = 0.5f;

    public Vector3 posOff = new(0, 250, 0), posOn;

    Action? _onDidShowCallback;
    float _readyForNextTimer = SecondsBetween, _slideOutTimer = SecondsShown;
    bool _triggerReadyForNext, _triggerSlideOut;
    Routine? didShowCallbackCoroutine;

    public virtual void ReadyForNewMessage()
    {
        Object.Active = false;
        UISliderInController.Instance?.ReadyForNextSlide();
    }

    public virtual void SlideIn(Action? didShow)
    {
        _onDidShowCallback = didShow;
        _readyForNextTimer = SecondsBetween;
        _slideOutTimer = SecondsShown;
        didShowCallbackCoroutine?.Stop();
        didShowCallbackCoroutine = StartRoutine(TellWhenShown());
        // The two flags are stages: a banner is either waiting to leave or waiting to make room,
        // and a restart goes back to the first.
        _triggerReadyForNext = false;
        _triggerSlideOut = true;
    }

    public virtual void SlideOut()
    {
        _triggerReadyForNext = true;
        Get<StateAnimator>()?.Play("Out");
    }

    protected override void Awake()
    {
        // Starts out of sight, 250 units from its place unless posOff is changed.
        Object.LocalPosition = posOff;
        Object.Active = false;
    }

    public void SetupSlideIn()
    {
        Object.Active = true;
        SlideIn(null);
    }

    IEnumerator TellWhenShown()
    {
        yield return Wait.RealSeconds(SecondsToNotice);
        _onDidShowCallback?.Invoke();
    }

    protected override void Update()
    {
        // The timer is reduced inside the condition, so it runs only while its flag is set. The
        // banner leaves after 3 seconds and makes room 1 second later.
        if (_triggerSlideOut && (_slideOutTimer -= RealTimeTracker.deltaTime) <= 0)
        {
            _triggerSlideOut = false;
            SlideOut();
        }
        else if (_triggerReadyForNext && (_readyForNextTimer -= RealTimeTracker.deltaTime) <= 0)
        {
            _triggerReadyForNext = false;
            ReadyForNewMessage();
        }
    }

    protected static void Write(Text? label, string text)
    {
        if (label != null) label.Value = text;
    }
}
