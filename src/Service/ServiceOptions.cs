using System.Text.Json.Serialization;

namespace LarderLane.Service;

/// <summary>What an account service has to know. The words are shared with the games that ask it.</summary>
public sealed record ServiceOptions
{
    /// <summary>Where it listens; 0 lets the system choose.</summary>
    public int Port { get; init; }

    /// <summary>The one file with everything; an empty path keeps it in memory.</summary>
    public string DataFile { get; init; } = "";

    public required string AppId { get; init; }

    /// <summary>Goes into the token of every request.</summary>
    public required string TokenWord { get; init; }

    /// <summary>Opens the envelopes of sealed requests.</summary>
    public required string EnvelopeSecret { get; init; }

    /// <summary>Campaigns and gift codes, as <see cref="Seed"/> reads them. In the program's settings also the path of a file with them.</summary>
    public string Seed { get; init; } = "{}";

    /// <summary>What a friend's gift holds, as the games' remote configuration says.</summary>
    public int FriendCoins { get; init; } = 100;

    /// <summary>Holds the rivals' pictures in the folder "Portraits" and those of the seasons in "Seasons".</summary>
    public string Pictures { get; init; } = "";

    /// <summary>
    /// How the addresses of these pictures begin. Games take what comes from "localhost" from the service they know, whatever its port.
    /// </summary>
    public string PublicAddress { get; init; } = "http://localhost";

    /// <summary>What is answered to those who ask where they are.</summary>
    public string Country { get; init; } = "US";

    /// <summary>Hears what the operator should mend.</summary>
    [JsonIgnore]
    public Action<string> Warn { get; init; } = static _ => { };

    /// <summary>Universal time.</summary>
    [JsonIgnore]
    public Func<DateTime> Clock { get; init; } = static () => DateTime.UtcNow;
}
