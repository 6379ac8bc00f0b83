using System.Globalization;
using System.Net;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>What a request says. Whoever reads a field names its bounds; what lies outside refuses the request.</summary>
public sealed class Fields
{
    const int Word = 100;

    /// <summary>What one player stores, others read within something larger.</summary>
    static readonly JsonDocumentOptions shallow = new() { MaxDepth = 16, AllowDuplicateProperties = false };

    readonly Dictionary<string, string> _values = [];

    /// <summary>Reads a form.</summary>
    public static Fields OfForm(string body)
    {
        var fields = new Fields();
        foreach (string entry in body.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] halves = entry.Split('=', 2);
            fields._values[WebUtility.UrlDecode(halves[0])] = halves.Length == 2 ? WebUtility.UrlDecode(halves[1]) : "";
        }
        return fields;
    }

    /// <summary>Reads the inner fields of a sealed request.</summary>
    internal static Fields OfJson(string text)
    {
        var fields = new Fields();
        foreach (var (name, value) in Object(text)) fields._values[name] = value?.ToString() ?? "";
        return fields;
    }

    internal bool Has(string name) => _values.ContainsKey(name);

    internal string Text(string name, int longest = Word, bool mayBeEmpty = false)
    {
        string text = _values.GetValueOrDefault(name, "");
        return text.Length <= longest && (mayBeEmpty || text != "") ? text : throw new RefusedException(name);
    }

    internal long Number(string name, long least, long most, long? otherwise = null)
    {
        if (otherwise is { } value && !Has(name)) return value;
        return long.TryParse(Text(name), NumberStyles.AllowLeadingSign, null, out long number)
            && number >= least && number <= most ? number : throw new RefusedException(name);
    }

    internal static JsonObject Object(string text)
    {
        try
        {
            if (JsonNode.Parse(text, documentOptions: shallow) is not JsonObject members) throw new RefusedException("no object");
            members.ToJsonString();             // only now are half letters found
            return members;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidOperationException)
        {
            throw new RefusedException(fault.Message);
        }
    }
}
