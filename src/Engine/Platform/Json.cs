using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace LarderLane.Engine;

/// <summary>
/// JSON texts: read as ordered generic objects (<see cref="JsonObject"/>, <see cref="JsonArray"/>, values that know whether they are
/// text, number or boolean), or by field name into records. Enumerations are written as numbers and read by name too.
/// </summary>
public static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new EnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { FieldsOnly } },
    };

    /// <summary>The generic value in a text; none when the text is empty or broken.</summary>
    public static JsonNode? Parse(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonNode.Parse(text, null, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true }); }
        catch (JsonException) { return null; }
    }

    /// <summary>A generic value, or the public fields of a record.</summary>
    public static string Write(object? value) => value is JsonNode node ? node.ToJsonString(options) : JsonSerializer.Serialize(value, options);

    /// <summary>A new record or list from a text; members that are absent keep the values of a new record.</summary>
    /// <exception cref="JsonException">The text is no JSON, or a value does not fit its field.</exception>
    public static T Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options)!;

    /// <summary>Overwrites the fields whose names the text's object has; all others keep their value. Answers the record itself.</summary>
    /// <exception cref="JsonException">The text is no JSON, or a value does not fit its field; then nothing has changed.</exception>
    public static T Fill<T>(T record, string text) where T : class
    {
        if (JsonNode.Parse(text) is not JsonObject members) throw new JsonException("An object is expected.");
        var values = new List<(FieldInfo, object?)>();
        foreach (var (name, value) in members)
            if (record.GetType().GetField(name) is { IsInitOnly: false } field) values.Add((field, value.Deserialize(field.FieldType, options)));
        foreach (var (field, value) in values) field.SetValue(record, value);
        return record;
    }

    static void FieldsOnly(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        for (int i = type.Properties.Count - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is PropertyInfo) type.Properties.RemoveAt(i);
    }
}
