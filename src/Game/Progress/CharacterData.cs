/*
 * Adds a type, an unlock text and one icon name to a roster entry; its three sprites look up that
 * same icon.
 */
namespace LarderLane;

/// <summary>A playable character in its own look.</summary>
public sealed class CharacterData : RosterEntry
{
    public CharacterType type = CharacterType.None;
    public string unlockDescription = "";
    public string icon = "";
    public Sprite? avatarSprite => Icons.Get(icon);
    public Sprite? useheadIcon => Icons.Get(icon);
    public Sprite? hightScoreHeadIcon => Icons.Get(icon);
}
