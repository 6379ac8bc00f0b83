namespace LarderLane;

/// <summary>Asks whether the player really wants to leave. The same key that asked the question takes it back.</summary>
sealed class LeaveQuestion : Overlay
{
    public static void Ask()
    {
        var question = new LeaveQuestion();
        question.Open(
            Widgets.Shade(),
            Widgets.Panel("Panel", 0, 0, 580, 420, "Leave_Title").Holding(
                Widgets.Saying("Note", 0, 52, 480, 110, Lettering.Head, "Leave_Note"),
                Widgets.Button("LeaveGame", -126, -90, 236, 96, Skins.CoralButton, static () => World.Current.QuitRequested = true, "Leave_Yes"),
                Widgets.Button("StayInGame", 126, -90, 236, 96, Skins.GreenButton, question.OnBack, "Leave_No").With(new AnswersKeys())));
    }

    public override void OnBack() => Object.Destroy();
}
