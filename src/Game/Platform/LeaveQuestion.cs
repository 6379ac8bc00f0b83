namespace LarderLane;

/// <summary>Asks whether the player really wants to leave; the game stands still meanwhile.</summary>
sealed class LeaveQuestion : Component
{
    static readonly Scoped<LeaveQuestion?> open = new();

    /// <summary>The same key that asked the question takes it back.</summary>
    public static void Ask()
    {
        if (open.Value != null)
        {
            open.Value.Object.Destroy();
            return;
        }
        var question = new LeaveQuestion();
        World.Current.Add(Ui.Box("LeaveQuestion", 0, 0, 0, 0).With(new Canvas { Order = 1001 }, question).Holding(
            Widgets.Shade(),
            Widgets.Panel("Panel", 0, 0, 580, 420, "Leave_Title").Holding(
                Widgets.Saying("Note", 0, 52, 480, 110, Lettering.Head, "Leave_Note"),
                Widgets.Button("LeaveGame", -126, -90, 236, 96, Skins.CoralButton, static () => World.Current.QuitRequested = true, "Leave_Yes"),
                Widgets.Button("StayInGame", 126, -90, 236, 96, Skins.GreenButton, () => question.Object.Destroy(), "Leave_No"))));
    }

    protected override void Awake()
    {
        open.Value = this;
        Time.Halt(this);
    }

    protected override void OnDestroy()
    {
        open.Value = null;
        Time.Release(this);
    }
}
