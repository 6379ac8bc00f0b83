namespace LarderLane;

/// <summary>All icons by name. Tables, texts and screens refer to them this way.</summary>
public static class Icons
{
    static readonly Dictionary<string, Sprite> all =
        new[] { CommonIcons.All, DishIcons.All, TreasureIcons.All, GearIcons.All, GoodsIcons.All, MoneyIcons.All,
            SignIcons.All, RankIcons.All }
            .SelectMany(static group => group).ToDictionary(static icon => icon.Name, static icon => icon.ToSprite());

    /// <summary>Drawn pictures, such as the heads of the characters, are files.</summary>
    static Icons() =>
        Resources.AddReader(static path => Texture.FromFile(path + ".png") is { } picture ? new Sprite(picture, Path.GetFileName(path)) : null);

    public static IReadOnlyCollection<string> Names => all.Keys;

    /// <summary>The icon of a name; none, and a line in the log, when there is no such icon.</summary>
    public static Sprite? Get(string name) => all.GetValueOrDefault(name) ?? Resources.Load<Sprite>("Icons/" + name);

    /// <summary>All pictures of a folder, such as the flags.</summary>
    public static IEnumerable<Sprite> In(string folder) => Resources.In(folder).Select(static path => Resources.Load<Sprite>(path)).OfType<Sprite>();
}
