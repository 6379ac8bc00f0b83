namespace LarderLane;

/// <summary>Tells of something and goes by itself.</summary>
public sealed class Notice : Tip
{
    public const string Sparks = "VFX_UI_GetBouns";

    const float SecondsOfCalm = 0.5f;

    public float Seconds = 3;
    public string Sound = "";

    /// <summary>
    /// How it passes. Over the road it hangs as a small card in the sky, in the open menu below the city's name, and elsewhere higher, where
    /// it hides neither the guest at the table nor a window's title.
    /// </summary>
    public string State = "", StateInMenu = "", StateOffRoad = "";

    /// <summary>It stands alone: the mask goes, whatever else is shown, and it can be closed before its time.</summary>
    public bool IsHint;

    /// <summary>Whoever asks for it again meanwhile changes nothing, and a pause of the game holds it.</summary>
    public bool TakesItsTime;

    /// <summary>
    /// Who builds, cooks or celebrates isn't disturbed: off the road it waits until the menu lies open and no lesson is told there. Those
    /// that wait come one after the other.
    /// </summary>
    public bool IsPatient;

    /// <summary>Writes on it what it tells of.</summary>
    public Action<SceneObject, TipContent>? Fill;

    static List<(Notice Notice, TipContent Content)> waiting => field ??= [];

    /// <summary>What the runner has just found. It comes at once, and the others make room for it.</summary>
    static Notice? _found;

    Routine? _timer;
    string _state = "";

    static bool IsInRun => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.IngameUI);

    static bool IsMenuOpen => MainScreen.instance is { hasFocus: true, forceToNewScreen: false, GroundLBG.Object.Active: false }
        && TipManager.instance is { Front: null, TutorialTip.Object.Active: false };

    string FittingState => UIScreenController.Instance is not { isShowingPopup: false } ? StateOffRoad
        : IsInRun ? State : IsMenuOpen ? StateInMenu : StateOffRoad;

    public override bool IsModal => false;

    public override void Appear(TipContent content)
    {
        if (!IsPatient)
        {
            if (State != "")
            {
                _found = this;
                foreach (var (notice, _) in waiting) if (notice.IsShown) notice.Leave();        // it is told again
            }
            Begin(content);
            return;
        }
        waiting.Add((this, content));
        if (!IsInRun) TipManager.instance?.GiveMenuFocusBack();
        if (waiting.Count == 1) TipManager.instance?.StartRoutine(TellAll());
    }

    static IEnumerator TellAll()
    {
        while (waiting is [var (notice, content), ..])
        {
            for (float calm = 0; calm < SecondsOfCalm; calm = notice.FittingState != notice.StateOffRoad && _found is not { IsDestroyed: false, IsShown: true } ? calm + Time.UnscaledDelta : 0) yield return null;
            notice.Begin(content);
            float seen = 0;
            for (; notice.IsShown; seen += Time.UnscaledDelta) yield return null;
            if (seen > notice.Seconds / 3) waiting.RemoveAt(0);         // else something came in between
        }
    }

    void Begin(TipContent content)
    {
        if (TakesItsTime && IsShown) return;
        _timer?.Stop();
        Object.Active = false;
        Object.Active = true;
        Pass(0);
        Object.Find(Sparks)?.Get<InterfaceParticles>()?.Play();
        if (Sound != "") XAudioPlayer.Instance.playSound(Sound);
        Fill?.Invoke(Object, content);
        if (IsHint) TipManager.instance?.maskBg?.SetActive(false);
        _timer = DelayInvoke.delayDo(Leave, Seconds, !TakesItsTime);
    }

    void Pass(float share)
    {
        _state = FittingState;
        if (_state != "") Get<StateAnimator>()?.Play(_state, share);
    }

    /// <summary>Something opens or closes below it, such as the pause of a run.</summary>
    protected override void Update()
    {
        if (_state == FittingState) return;
        if (IsPatient && !IsInRun) Leave();
        else Pass(Get<StateAnimator>()?.CurrentState.NormalizedTime ?? 0);
    }

    void Leave()
    {
        if (IsDestroyed) return;
        Object.Active = false;
        if (IsHint) TipManager.instance?.SetMaskBgShown();
        TipManager.instance?.GiveMenuFocusBack();
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        if (!IsHint) return;
        Object.Active = false;
        TipManager.instance?.maskBg?.SetActive(false);
    }
}
