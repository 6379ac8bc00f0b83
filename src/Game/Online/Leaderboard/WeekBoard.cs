namespace LarderLane;

/// <summary>
/// One of the week's boards: who is on it, where the player stands, and its page on the screen. The first answer with players opens
/// the page, later ones only replace what is on it.
/// </summary>
public abstract class WeekBoard : Component
{
    protected const float Patience = 10;

    public LeaderboardPopup Screen = null!;
    public SceneObject Panel = null!;
    public LoopList List = null!;
    public Toggle Tab = null!;

    /// <summary>Best first.</summary>
    [NotCopied] List<VornPlayer>? _players;
    Routine? _patience, _guard;

    public List<VornPlayer> Players => _players ??= [];
    public bool IsLoaded { get; protected set; }

    /// <summary>Somebody has said who is on it, be it nobody.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>The player's own place, counted from 1; -1 when it isn't known.</summary>
    public int OwnPlace { get; protected set; } = -1;

    /// <summary>How the log calls it.</summary>
    protected abstract string Title { get; }
    protected virtual string Colon => ": ";

    /// <summary>How long it isn't read again although its tab is chosen.</summary>
    protected abstract float SecondsOfRest { get; }

    /// <summary>Asks for the board, from wherever it is to be had.</summary>
    public abstract void Request();

    protected abstract void ReadAgain();
    protected abstract void FindOwnPlace();
    protected virtual int CellCount => Players.Count;

    public VornPlayer? PlayerAt(int index) => index >= 0 && index < Players.Count ? Players[index] : null;

    /// <summary>The next visit to its tab reads it again.</summary>
    public void Forget() => _guard = null;

    /// <summary>Nothing is known yet.</summary>
    protected void Begin()
    {
        StopWaiting();
        IsLoaded = IsKnown = false;
        OwnPlace = -1;
        Players.Clear();
        Panel.Active = false;
        if (Tab.IsOn) Screen.ShowState(this);
    }

    protected void WaitAtMost(float seconds, Action then)
    {
        _patience?.Stop();
        _patience = StartRoutine(DelayInvoke.start(then, seconds));
    }

    protected void StopWaiting() => _patience?.Stop();

    /// <summary>Takes over the players of an answer; without a sound answer those from before stay.</summary>
    protected void Read(string answer)
    {
        if (VornPlayer.Ranking(answer) is not { } players) return;
        (_players, IsKnown) = (players, true);
    }

    protected void ShowAnswer()
    {
        StopWaiting();
        FindOwnPlace();
        Screen.ShowOwnRow();
        bool isSeen = Tab.IsOn;
        if (IsLoaded && (Panel.Active || !isSeen))
        {
            List.Count = CellCount;
            if (isSeen) List.Refresh();
            return;
        }
        IsLoaded = true;
        if (isSeen)
        {
            Panel.Active = Players.Count > 0;
            Screen.ShowState(this);
            Fill();
            if (Players.Count > 0)
            {
                if (XGlobal.newHighScore) ShowClimb();
                XGlobal.newHighScore = false;
            }
        }
        GlobalInit.Log($"{Title} data query call back, time{Colon}{Time.Now}, data count{Colon}{Players.Count}");
    }

    protected virtual void ShowClimb() { }

    /// <summary>Fills the list from its top.</summary>
    public virtual void Fill()
    {
        if (Players.Count == 0) return;
        Screen.NoteNewList();
        List.Count = CellCount;
        List.Refill();
    }

    public virtual void OnTab(bool isOn)
    {
        Panel.Active = isOn && Players.Count > 0;
        if (!isOn) return;
        if (IsLoaded && _guard is not { IsFinished: false })
        {
            _guard = StartRoutine(DelayInvoke.start(null, SecondsOfRest));
            IsLoaded = false;
            ReadAgain();
        }
        Screen.ShowOwnRow();
        Screen.ShowState(this);
    }
}
