namespace LarderLane;

/// <summary>The order of all characters with their skins. A pair travels as two numbers: who, and in which skin.</summary>
partial class UIModelController
{
    static readonly Vector2[] slots =
        [.. Hero.All.SelectMany(static hero => hero.Outfits.Select((_, skin) => new Vector2((int)hero.Type, skin)))];

    /// <summary>The numbers of the slots as the carousel walks them.</summary>
    public int[] neworderchar = [.. Enumerable.Range(1, slots.Length)];

    public static Vector2 GetCharByIdx(int slot) => slot >= 1 && slot <= slots.Length ? slots[slot - 1] : default;
    public static int GetOlderChar(Vector2 pair) => Math.Max(1, Array.IndexOf(slots, pair) + 1);
    public int GetNewOlderChar(Vector2 pair) => Math.Max(1, Array.IndexOf(neworderchar, GetOlderChar(pair)) + 1);
    public Vector2 GetOldOrderChar(int place) => place >= 1 && place <= neworderchar.Length ? GetCharByIdx(neworderchar[place - 1]) : default;
    public Vector2 GetNextIdx(Vector2 pair) => GetOldOrderChar(GetNewOlderChar(pair) % neworderchar.Length + 1);
    public Vector2 GetPreIdx(Vector2 pair) => GetOldOrderChar((GetNewOlderChar(pair) + neworderchar.Length - 2) % neworderchar.Length + 1);

    static (CharacterType Who, int Skin) Entry(Vector2 pair) =>
        (Hero.Of((CharacterType)pair.X).Type, (int)pair.Y);
}
