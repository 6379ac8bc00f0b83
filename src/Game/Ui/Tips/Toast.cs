namespace LarderLane;

/// <summary>Short texts, one after the other.</summary>
public sealed class Toast : Tip
{
    public const string State = "Tip";
    public const float Seconds = 1.2f;

    public readonly List<string> Waiting = [];

    Routine? _display;

    public override bool IsModal => false;

    public override void Appear(TipContent content)
    {
        if (content.First is not string { Length: > 0 } text) return;
        Waiting.Add(text);
        if (_display is not { IsFinished: false }) _display = TipManager.instance?.StartRoutine(ShowAll());
    }

    public override void Vanish(SceneObject? button, Action? action) => Object.Active = false;

    IEnumerator ShowAll()
    {
        while (Waiting.Count > 0)
        {
            Object.Active = false;
            Object.Active = true;
            Get<StateAnimator>()?.Play(State);
            if (Object.Find("Text")?.Get<Text>() is { } label) label.Value = Waiting[0];
            Waiting.RemoveAt(0);
            yield return Wait.Seconds(Seconds);
        }
        Object.Active = false;
        TipManager.instance?.GiveMenuFocusBack();
    }
}
