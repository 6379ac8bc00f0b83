namespace LarderLane;

/// <summary>Runs of the older leaderboard that have not been shown yet.</summary>
public sealed class TopRunListAdapter(List<TopRun> runs)
{
    public List<TopRun> Runs { get; private set; } = runs;

    public override string ToString() => string.Join(';', Runs);

    public void PopulateFromString(string text)
    {
        Runs = [];
        if (text == "") return;
        foreach (string piece in text.Split(';'))
        {
            var run = new TopRun();
            run.PopulateFromString(piece);
            Runs.Add(run);
        }
    }
}
