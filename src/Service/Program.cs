using System.Text.Json;
using LarderLane.Service;

const string usage = """
    Keeps the accounts of games on this machine.
      LarderLane.Service OPTIONS.json
    The file holds what ServiceOptions lists: AppId, TokenWord and EnvelopeSecret as the games have them, DataFile, Port and others.
    accounts.json beside this program is one for Larder Lane.
    The service says its address and runs until its input ends. Each line there changes something, and is
    answered with "done":
      well, slow, silent, crashed, wrong, mute    how it answers
      clock SECONDS                               how far its clock is ahead
    "reports" says what the games have reported: events with how often and how much, then suggestions.
    """;

if (args is not [var file])
{
    Console.Error.WriteLine(usage);
    return 2;
}

double ahead = 0;
AccountServer server;
string part = file;
try
{
    var options = JsonSerializer.Deserialize<ServiceOptions>(File.ReadAllText(file), JsonSerializerOptions.Strict)!;
    part = "Seed";
    string seed = options.Seed is ['{', ..] ? options.Seed : File.ReadAllText(options.Seed);
    Fields.Object(seed);                // who writes it by hand gets to know of a slip
    part = $"Port {options.Port}";
    options = options with { Seed = seed, Clock = () => DateTime.UtcNow.AddSeconds(Volatile.Read(ref ahead)), Warn = Console.Error.WriteLine };
    server = new(options, static fault =>
    {
        Console.Error.WriteLine($"The service can't go on: {fault}");
        Environment.Exit(1);
    });
}
catch (Exception fault)
{
    Console.Error.WriteLine($"{part} can't be used: {fault.Message}");
    return 1;
}

using var running = server;
Console.WriteLine(server.Address);
while (Console.ReadLine() is { } line)
{
    if (Enum.TryParse<Manner>(line, true, out var manner)) server.Manner = manner;
    else if (line.Split(' ') is ["clock", var word] && double.TryParse(word, out double seconds)) Volatile.Write(ref ahead, seconds);
    else if (line == "reports") Console.WriteLine(string.Join('\n', server.Reports));
    else Console.Error.WriteLine(usage);
    Console.WriteLine("done");
}
return 0;
