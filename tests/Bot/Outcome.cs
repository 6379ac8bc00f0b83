using System.Text.Json;

namespace LarderLane.Bots;

/// <summary>How the runs of one skill from one city went.</summary>
sealed class Outcome
{
    const float LongestRun = 420;

    public string City { get; init; } = "";
    public string Skill { get; init; } = "";
    public List<float> Lengths { get; init; } = [];
    public int WithoutPowerUp { get; set; }
    public Finds Finds { get; init; } = new();

    /// <summary>How often each piece was come to, and where on it runs ended.</summary>
    public SortedDictionary<string, int> Visits { get; init; } = [];
    public SortedDictionary<string, List<int>> Deaths { get; init; } = [];

    /// <summary>Who begins in the first city is new to the game: no gate opens for him.</summary>
    public static Outcome Of(Skill skill, string city, int runs, int seed)
    {
        using var ground = new Playground(seed, city != Atlas.Home.Scene);
        var outcome = new Outcome { City = city, Skill = skill.Name };
        for (int run = 0; run < runs && ground.Faults.Count == 0; run++) outcome.Run(ground, new(skill, seed * runs + run));
        return ground.Faults.Count == 0 ? outcome : throw new InvalidOperationException(ground.Faults[0]);
    }

    void Run(Playground ground, Human human)
    {
        var game = Game.Instance;
        ground.StartRun(City);
        if (!ground.ReachRoad()) return;
        Finds.BeginRun();
        TrackPiece? piece = null;
        float begin = Finds.Seconds;
        while (!game.isDead && Finds.Seconds - begin < LongestRun)
        {
            human.Play();
            ground.World.Step(Playground.Frame);
            Finds.Watch(Playground.Frame);
            if (Playground.PieceBelow is not { } below || below == piece) continue;
            piece = below;
            Visits[NameOf(piece)] = Visits.GetValueOrDefault(NameOf(piece)) + 1;
        }
        Lengths.Add(Finds.Seconds - begin);
        if (Finds.EndRun() == 0) WithoutPowerUp++;
        if (game.isDead && piece != null)
        {
            if (!Deaths.TryGetValue(NameOf(piece), out var places)) Deaths[NameOf(piece)] = places = [];
            places.Add((int)(game.character.z - piece.Transform.Position.Z));
        }
        ground.ReturnToMenu();
    }

    static string NameOf(TrackPiece piece) => $"{piece.Object.Parent!.Name}: {piece.Name}";

    public string Write() => JsonSerializer.Serialize(this);
    public static Outcome Read(string text) => JsonSerializer.Deserialize<Outcome>(text)!;
}
