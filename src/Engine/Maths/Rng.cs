namespace LarderLane.Engine;

/// <summary>The shared sources of chance; the same seed gives the same game.</summary>
public static class Rng
{
    static readonly Scoped<Chance> game = new(static () => new(new Random())), looks = new(static () => new(new Random()));

    /// <summary>For what is only seen or heard. However much of it there is, the same things happen.</summary>
    public static Chance Looks => looks.Value;

    public static void Seed(int seed) => (game.Value, looks.Value) = (new(new Random(seed)), new(new Random(seed)));

    public static int Range(int from, int to) => game.Value.Range(from, to);
    public static float Range(float from, float to) => game.Value.Range(from, to);
    public static float Value => game.Value.Value;
}
