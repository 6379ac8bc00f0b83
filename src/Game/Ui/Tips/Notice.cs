namespace LarderLane;

/// <summary>Tells of something and goes by itself.</summary>
public sealed class Notice : Tip
{
    public const string Sparks = "VFX_UI_GetBouns";

    public float Seconds = 3;
    public string State = "", Sound = "";

    /// <summary>Outside of a run it hangs higher, where it hides neither the guest at the table nor what a window offers.</summary>
    public string StateOffRoad = "";

    /// <summary>It stands alone: the mask goes, whatever else is shown, and it can be closed before its time.</summary>
    public bool IsHint;

    /// <summary>Whoever asks for it again meanwhile changes nothing, and a pause of the game holds it.</summary>
    public bool TakesItsTime;

    /// <summary>Writes on it what it tells of.</summary>
    public Action<SceneObject, TipContent>? Fill;

    Routine? _timer;

    public override bool IsModal => false;

    public override void Appear(TipContent content)
    {
        if (TakesItsTime && IsShown) return;
        _timer?.Stop();
        Object.Active = false;
        Object.Active = true;
        if (State != "") Get<StateAnimator>()?.Play(State);
        if (StateOffRoad != "" && UIScreenController.Instance?.TopScreenName != nameof(UITypeName.IngameUI)) Get<StateAnimator>()?.Play(StateOffRoad);
        Object.Find(Sparks)?.Get<InterfaceParticles>()?.Play();
        if (Sound != "") XAudioPlayer.Instance.playSound(Sound);
        Fill?.Invoke(Object, content);
        if (IsHint) TipManager.instance?.maskBg?.SetActive(false);
        _timer = DelayInvoke.delayDo(Leave, Seconds, !TakesItsTime);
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
