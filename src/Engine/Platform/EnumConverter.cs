using System.Text.Json;
using System.Text.Json.Serialization;

namespace LarderLane.Engine;

/// <summary>Enumerations are written as numbers; people may write names.</summary>
sealed class EnumConverter : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;
    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type))!;

    sealed class Of<T> : JsonConverter<T> where T : struct, Enum
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType != JsonTokenType.String) return (T)Enum.ToObject(typeof(T), reader.GetInt32());
            string name = reader.GetString()!;
            return Enum.TryParse(name, out T value) ? value : throw new JsonException($"\"{name}\" is no {typeof(T).Name}.");
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteNumberValue(Convert.ToInt32(value));
    }
}
