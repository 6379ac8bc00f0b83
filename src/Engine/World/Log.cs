namespace LarderLane.Engine;

/// <summary>The program's log: standard error, and the latest lines kept for reports.</summary>
public static class Log
{
    const int LinesKept = 200;
    static readonly Scoped<Queue<string>> recent = new(() => new Queue<string>());

    /// <summary>Set to keep the console quiet, as tests do.</summary>
    public static readonly Scoped<bool> Silent = new();

    public static IReadOnlyCollection<string> Recent { get { lock (recent) return recent.Value.ToArray(); } }

    public static void Write(string message) => Add(message);
    public static void Error(string message) => Add("error: " + message);
    public static void Error(Exception exception, string where) => Add($"error: {where}: {exception}");

    static void Add(string line)
    {
        lock (recent)
        {
            if (recent.Value.Count == LinesKept) recent.Value.Dequeue();
            recent.Value.Enqueue(line);
        }
        if (!Silent.Value) Console.Error.WriteLine(line);
    }
}
