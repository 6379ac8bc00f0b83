namespace LarderLane;

/// <summary>Runs of the older leaderboard that have not been shown yet.</summary>
public sealed class TopRunListAdapter(List<TopRun> runs) : ArrayAdapter<TopRun>(runs)
{
    public override string ToString() => string.Join(';', _dataList);

    public void PopulateFromString(string text)
    {
        Clear();
        if (text == "") return;
        foreach (string piece in text.Split(';'))
        {
            var run = new TopRun();
            run.PopulateFromString(piece);
            AddItem(run);
        }
    }
}
