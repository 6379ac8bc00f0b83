/*
 * Knows the toggles that have joined it and, when one goes on, sets the others to off by the same
 * loud or quiet way; setting one off starts no further round.
 */
namespace LarderLane.Engine;

/// <summary>Toggles of which one is on.</summary>
public sealed class ToggleGroup : Component
{
    [NotCopied] List<Toggle>? _toggles;

    internal void Add(Toggle toggle) => (_toggles ??= []).Add(toggle);
    internal void Remove(Toggle toggle) => _toggles?.Remove(toggle);

    internal void SwitchOthersOff(Toggle chosen, bool tell)
    {
        for (int i = 0; i < _toggles?.Count; i++)
        {
            if (_toggles[i] == chosen) continue;
            if (tell) _toggles[i].IsOn = false;
            else _toggles[i].SetQuietly(false);
        }
    }
}
