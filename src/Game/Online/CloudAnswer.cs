namespace LarderLane;

/// <summary>An answer of the account service: how it went, and what was asked for.</summary>
readonly record struct CloudAnswer(long Status, JsonNode? Data)
{
    public const long Good = 1, Down = -1, CodeAccepted = 200;

    /// <summary>None when the text is no answer at all.</summary>
    public static CloudAnswer? Read(string text) =>
        Json.Parse(text) is JsonObject answer && long.TryParse(answer["status"]?.ToString(), out long status) ? new(status, answer["data"]) : null;

    /// <summary>What was asked for; none after anything but success.</summary>
    public static JsonNode? DataOf(string text) => Read(text) is { Status: Good } answer ? answer.Data : null;

    /// <summary>The user id in the answer to a login. Without a sound answer the service counts as down until the game starts again.</summary>
    public static string UserIdIn(string text)
    {
        var answer = Read(text);
        if (answer is null or { Status: Down }) XGlobal.serverCrashed = true;
        string id = answer is { Status: Good, Data: { } data } ? data.ToString() : "";
        if (id != "") LocalDB.UpdateUniqueCloudUid(id);
        return id;
    }
}
