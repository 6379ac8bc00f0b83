using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace LarderLane.Engine;

/// <summary>
/// JSON texts: read as ordered generic objects (<see cref="JsonObject"/>, <see cref="JsonArray"/>, values that know whether they are
/// text, number or boolean), or by field name into records. Enumerations are written as numbers and read by name too.
/// </summary>
public static partial class Json
{
    static readonly JsonReaderOptions reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>An object that has a name twice would throw at whoever looks into it.</summary>
    static readonly JsonDocumentOptions generic =
        new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    static readonly JsonWriterOptions writing = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The generic value in a text; none when the text is empty or broken.</summary>
    public static JsonNode? Parse(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonNode.Parse(Mend(text), null, generic); }
        catch (JsonException) { return null; }
    }

    /// <summary>A generic value, or the public fields of a record.</summary>
    public static string Write(object? value)
    {
        using var text = new MemoryStream();
        using (var writer = new Utf8JsonWriter(text, writing)) JsonRecords.Write(writer, value);
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    /// <summary>A new record or list from a text; members that are absent keep the values of a new record.</summary>
    /// <exception cref="JsonException">The text is no JSON, or a value does not fit its field.</exception>
    public static T Read<T>(string text)
    {
        var reader = Begin(text);
        var value = (T)JsonRecords.Read(ref reader, typeof(T))!;
        End(ref reader);
        return value;
    }

    /// <summary>Overwrites the fields whose names the text's object has; all others keep their value. Answers the record itself.</summary>
    /// <exception cref="JsonException">The text is no JSON, or a value does not fit its field; then nothing has changed.</exception>
    public static T Fill<T>(T record, string text) where T : class
    {
        var reader = Begin(text);
        var values = JsonRecords.ReadFields(ref reader, record.GetType());
        End(ref reader);
        foreach (var (field, value) in values) field.SetValue(record, value);
        return record;
    }

    /// <summary>
    /// Letters beyond the first 65,536 are written as two halves. Where somebody has cut one in two, a sign for a lost letter takes its place,
    /// or whoever looks at the text would throw.
    /// </summary>
    static string Mend(string text) =>
        text.Contains(@"\ud", StringComparison.OrdinalIgnoreCase) ? Escape.Replace(text, static escape => escape.Groups["half"].Success ? @"\ufffd" : escape.Value) : text;

    [GeneratedRegex("""\\(u[dD][89abAB]..\\u[dD][c-fC-F]..|(?<half>u[dD][89a-fA-F]..)|.)""")]
    private static partial Regex Escape { get; }

    static Utf8JsonReader Begin(string text)
    {
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(Mend(text)), reading);
        reader.Read();
        return reader;
    }

    /// <summary>Complains about anything that follows the value.</summary>
    static void End(ref Utf8JsonReader reader)
    {
        while (reader.Read()) { }
    }
}
