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

    /// <summary>There is room for one at a time.</summary>
    static Notice? _last;

    Routine? _timer;
    string _state = "";

    static bool IsInRun => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.IngameUI);

    static bool IsAnyShown => _last is { IsDestroyed: false, IsShown: true };

    string FittingState => UIScreenController.Instance is not { isShowingPopup: false } ? StateOffRoad
        : IsInRun ? State : MainScreen.IsOpen ? StateInMenu : StateOffRoad;

    bool HasRoom => !IsAnyShown && FittingState != StateOffRoad;

    public override bool IsModal => false;

    /// <summary>What was found now is told now, and a mission once more after it. Other things wait for one another.</summary>
    public override void Appear(TipContent content)
    {
        if (TakesItsTime && (IsShown || waiting.Exists(other => other.Notice == this))) return;
        if (!IsPatient && IsAnyShown && _last!.IsPatient) _last.Leave();
        if (State == "" || IsShown && IsInRun || !IsPatient && !IsAnyShown)
        {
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
            for (float calm = 0; !notice.HasRoom || calm < SecondsOfCalm && !IsInRun; calm = notice.HasRoom ? calm + Time.UnscaledDelta : 0)
                yield return null;
            notice.Begin(content);
            float seen = 0;
            for (; notice.IsShown; seen += Time.UnscaledDelta) yield return null;
            if (seen > notice.Seconds / 3) waiting.RemoveAt(0);         // else something came in between
        }
    }

    void Begin(TipContent content)
    {
        if (State != "") _last = this;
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
