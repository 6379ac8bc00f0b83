namespace LarderLane;

/// <summary>Nothing may lie over the street while somebody runs: what opens by itself waits here until he is back in the menu.</summary>
static class AfterRun
{
    static List<Action> waiting => field ??= [];

    public static bool IsFarOff => Game.Instance is { IsInGame.Value: true, isDead: false };

    public static void Do(Action open)
    {
        if (IsFarOff) waiting.Add(open);
        else open();
    }

    /// <summary>The menu is there.</summary>
    public static void Open()
    {
        Action[] all = [.. waiting];
        waiting.Clear();
        foreach (var open in all) open();
    }
}
