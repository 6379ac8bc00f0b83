using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LarderLane.Engine;

/// <summary>
/// Public fields to JSON and back. The serialiser of .NET compiles code for every type on first use, which costs a start of the game
/// more than all its tables; looking the fields up does not.
/// </summary>
static class JsonRecords
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = new();

    static FieldInfo[] FieldsOf(Type type) =>
        fields.GetOrAdd(type, static t => [.. t.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(static field => !field.IsInitOnly)]);

    /// <summary>The value at which the reader stands; afterwards it stands at the value's end.</summary>
    public static object? Read(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType == JsonTokenType.Null)
            return type.IsValueType && Nullable.GetUnderlyingType(type) == null ? throw Misfit(reader, type) : null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        try
        {
            if (type.IsEnum) return ReadEnum(ref reader, type);
            if (typeof(JsonNode).IsAssignableFrom(type)) return JsonNode.Parse(ref reader);
            return Type.GetTypeCode(type) switch
            {
                TypeCode.String => reader.TokenType == JsonTokenType.String ? reader.GetString() : throw Misfit(reader, type),
                TypeCode.Int32 => reader.GetInt32(),
                TypeCode.Int64 => reader.GetInt64(),
                TypeCode.Single => reader.GetSingle(),
                TypeCode.Double => reader.GetDouble(),
                TypeCode.Boolean => reader.GetBoolean(),
                _ when type.IsArray || typeof(IList).IsAssignableFrom(type) => ReadList(ref reader, type),
                _ when typeof(IDictionary).IsAssignableFrom(type) => ReadMap(ref reader, type),
                _ => ReadRecord(ref reader, type),
            };
        }
        catch (Exception fault) when (fault is InvalidOperationException or FormatException or InvalidCastException)
        {
            throw Misfit(reader, type);
        }
    }

    static JsonException Misfit(in Utf8JsonReader reader, Type type) => new($"At byte {reader.TokenStartIndex} there is no {type.Name}.");

    static object ReadEnum(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType != JsonTokenType.String) return Enum.ToObject(type, reader.GetInt32());
        return Enum.TryParse(type, reader.GetString(), out object? member) ? member
            : throw new JsonException($"\"{reader.GetString()}\" is no {type.Name}.");
    }

    static object ReadList(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw Misfit(reader, type);
        var item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var list = (IList)Activator.CreateInstance(type.IsArray ? typeof(List<>).MakeGenericType(item) : type)!;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(Read(ref reader, item));
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    static object ReadMap(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw Misfit(reader, type);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        var item = type.GetGenericArguments()[1];
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            string key = reader.GetString()!;
            reader.Read();
            map[key] = Read(ref reader, item);
        }
        return map;
    }

    static object ReadRecord(ref Utf8JsonReader reader, Type type)
    {
        object record = Activator.CreateInstance(type)!;
        foreach (var (field, value) in ReadFields(ref reader, type)) field.SetValue(record, value);
        return record;
    }

    /// <summary>The object's members that name a field of the type.</summary>
    public static List<(FieldInfo Field, object? Value)> ReadFields(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw Misfit(reader, type);
        var known = FieldsOf(type);
        var values = new List<(FieldInfo, object?)>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            FieldInfo? named = null;
            foreach (var field in known)
                if (reader.ValueTextEquals(field.Name)) named = field;
            reader.Read();
            if (named == null) reader.Skip();
            else values.Add((named, Read(ref reader, named.FieldType)));
        }
        return values;
    }

    public static void Write(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case float number: writer.WriteNumberValue(number); break;
            case double number: writer.WriteNumberValue(number); break;
            case Enum or int or long: writer.WriteNumberValue(Convert.ToInt64(value)); break;
            case JsonNode node: node.WriteTo(writer); break;
            case IDictionary map:
                writer.WriteStartObject();
                foreach (DictionaryEntry entry in map)
                {
                    writer.WritePropertyName(entry.Key.ToString()!);
                    Write(writer, entry.Value);
                }
                writer.WriteEndObject();
                break;
            case IEnumerable list:
                writer.WriteStartArray();
                foreach (object? item in list) Write(writer, item);
                writer.WriteEndArray();
                break;
            default:
                writer.WriteStartObject();
                foreach (var field in FieldsOf(value.GetType()))
                {
                    writer.WritePropertyName(field.Name);
                    Write(writer, field.GetValue(value));
                }
                writer.WriteEndObject();
                break;
        }
    }
}
