namespace LarderLane;

/// <summary>
/// What has been reached in events or seasons that others took the place of. A clock that is wrong for a few starts begins such others; as soon
/// as it is right, the former goes on where it was.
/// </summary>
sealed class Interrupted(string key)
{
    const int MostKept = 5;

    sealed class Former
    {
        public string name = "";
        public List<int> reached = [];
    }

    readonly Stored<List<Former>> _formers = new(key);

    /// <summary>Keeps what was reached in the one that ends, and hands out what had been in the one that begins: mostly nothing.</summary>
    public List<int> Exchange(string ends, List<int> reached, string begins)
    {
        var formers = _formers.Value;
        var before = formers.Find(former => former.name == begins)?.reached ?? [];
        formers.RemoveAll(former => former.name == begins || former.name == ends);
        if (reached.Exists(static number => number != 0)) formers.Add(new() { name = ends, reached = reached });
        if (formers.Count > MostKept) formers.RemoveAt(0);
        _formers.Value = formers;
        return before;
    }
}
