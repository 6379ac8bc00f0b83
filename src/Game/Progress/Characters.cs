namespace LarderLane;

/// <summary>The playable characters as a run needs them.</summary>
public static class Characters
{
    sealed class Table
    {
        public Dictionary<CharacterType, Model> Rows = [];
        public List<CharacterType> Order = [];
    }

    static Table table { get => field ??= new(); set; }
    public static Dictionary<CharacterType, Model> characterData => table.Rows;
    public static List<CharacterType> characterOrder => table.Order;

    /// <summary>Reads "Characters/character": an object whose values are texts that hold a character each.</summary>
    public static bool LoadFile()
    {
        if (Json.Parse(Resources.Load<string>("Characters/character")) is not JsonObject { Count: > 0 } rows) return false;
        table = new Table();
        foreach (var (name, row) in rows)
        {
            var character = Enum.Parse<CharacterType>(name);
            characterData.Add(character, Json.Fill(new Model(), (string)row!));
            characterOrder.Add(character);
        }
        return true;
    }

    public sealed class Model
    {
        public string name = "", modelName = "", symbolName = "";
        public TaskTarget taskTargetKey;

        /// <summary>What it can level, and how far; an attribute starts at its lowest level.</summary>
        public CharacterAttribute[] attributes = [];
        public CharacterAbility ability;
        public int reviveCount;
        public string abilityDescription = "";
        public int expRate = 1;
    }
}
