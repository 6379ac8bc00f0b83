namespace LarderLane;

/// <summary>One kind of power-up: how long it lasts, how often it lies on the track, what it costs.</summary>
public sealed class Upgrade
{
    public string name = "", description = "", chestDescription = "";

    /// <summary>0 for what is bought piece by piece.</summary>
    public int numberOfTiers;

    /// <summary>Seconds at each level.</summary>
    public List<float> durations = [];
    public float speed, landSpeed;

    /// <summary>Its weight among all that can lie on the track.</summary>
    public int spawnProbability;
    public int minMeters;

    /// <summary>The price of each level.</summary>
    public List<Price> pricesLadder = [];

    public Price? getPrice(int level) => level >= 0 && level < pricesLadder.Count ? pricesLadder[level] : null;
    public int GetPrice(int tier) => 0;
    public string GetName() => name;

    public Upgrade Parse(string text)
    {
        var row = (JsonObject)JsonNode.Parse(text)!;
        var ladder = row["pricesLadder"] as JsonArray;
        row.Remove("pricesLadder");
        Json.Fill(this, row.ToJsonString());
        if (ladder is { Count: > 0 }) pricesLadder = [.. ladder.Select(static step => new Price().Parse((string)step!))];
        return this;
    }
}
