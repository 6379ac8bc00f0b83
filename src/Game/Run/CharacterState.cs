namespace LarderLane;

/// <summary>
/// A way of moving on the track: running, flying, falling, dying. <see cref="Game"/> steps the routine of the current one exactly
/// once a frame, whatever it yields.
/// </summary>
public abstract class CharacterState : Component
{
    protected override void Awake() { }

    /// <summary>A state acts through its routine only.</summary>
    protected override void Update() => Enabled = false;

    public virtual void InitState() { }

    public virtual IEnumerator Begin()
    {
        yield return null;
    }

    public virtual void HandleCriticalHit(bool isShake) { }
    public virtual void HandleDoubleTap() { }

    /// <param name="swipeDir">The gesture.</param>
    /// <param name="withoutCtl">Replayed by the tutorial, not made by the player just now.</param>
    public virtual void HandleSwipe(SwipeDir swipeDir, bool withoutCtl) { }

    /// <summary>Who dies in it goes on in it after a revive.</summary>
    public virtual bool OutlivesDeath => false;

    /// <summary>The run ends in the middle of this state: what it has switched goes back.</summary>
    public virtual void Abandon() { }

    /// <summary>Another state takes the runner before this one has let him go.</summary>
    public virtual void TakenOver() { }

    public virtual bool PauseActiveModifiers => false;
}
