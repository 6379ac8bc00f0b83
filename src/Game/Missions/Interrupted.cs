namespace LarderLane;

/// <summary>
/// What has been reached in the event or season before this one. A clock that was wrong for one start begins another; as soon as it is
/// right, the former goes on where it was.
/// </summary>
sealed class Interrupted(string key)
{
    readonly Stored<string> _name = new(key + "Name");
    readonly Stored<List<int>> _reached = new(key + "Reached");

    /// <summary>Keeps what was reached in the one that ends, and answers what had been in the one that begins: mostly nothing.</summary>
    public List<int> Exchange(string ends, IEnumerable<int> reached, string begins)
    {
        List<int> before = _name == begins ? _reached : [];
        (_name.Value, _reached.Value) = (ends, [.. reached]);
        return before;
    }
}
