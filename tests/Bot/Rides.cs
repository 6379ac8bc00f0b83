namespace LarderLane.Bots;

/// <summary>Counts how often the runner gets into each way of moving, and who overtakes whom.</summary>
sealed class Rides
{
    readonly SortedDictionary<string, int> _seen = [];
    CharacterState? _state;
    bool _rivalLeads;

    public void Count(Game game)
    {
        if (game.characterState != _state && (_state = game.characterState) is { } state) Add(state.GetType().Name);
        if (RacePlayer.Instance is not { IsActive: true } rival)
            _rivalLeads = false;
        else if (rival.z > game.character.z != _rivalLeads)
        {
            _rivalLeads = !_rivalLeads;
            Add(_rivalLeads ? "rival overtook" : "overtook rival");
        }
    }

    void Add(string what) => _seen[what] = _seen.GetValueOrDefault(what) + 1;

    public override string ToString() => string.Join(", ", _seen.Select(static seen => $"{seen.Key} {seen.Value}"));
}
