namespace LarderLane;

/// <summary>Tells of something and goes by itself.</summary>
public sealed class Notice : Tip
{
    public const string Sparks = "VFX_UI_GetBouns";

    public float Seconds = 3;
    public string Sound = "";

    /// <summary>
    /// How it passes. Over the road it hangs as a small card in the sky, and elsewhere higher, where it hides neither the guest at the table
    /// nor a window's title.
    /// </summary>
    public string State = "", StateOffRoad = "";

    /// <summary>It stands alone: the mask goes, whatever else is shown, and it can be closed before its time.</summary>
    public bool IsHint;

    /// <summary>Whoever asks for it again meanwhile changes nothing, and a pause of the game holds it.</summary>
    public bool TakesItsTime;

    /// <summary>Writes on it what it tells of.</summary>
    public Action<SceneObject, TipContent>? Fill;

    Routine? _timer;
    bool _isOverRoad;

    static bool IsOverRoad =>
        UIScreenController.Instance is { TopScreenName: nameof(UITypeName.IngameUI), isShowingPopup: false };

    public override bool IsModal => false;

    public override void Appear(TipContent content)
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
        _isOverRoad = IsOverRoad;
        if (State != "") Get<StateAnimator>()?.Play(_isOverRoad ? State : StateOffRoad, share);
    }

    /// <summary>The game was paused, or goes on.</summary>
    protected override void Update()
    {
        if (State != "" && _isOverRoad != IsOverRoad) Pass(Get<StateAnimator>()?.CurrentState.NormalizedTime ?? 0);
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
