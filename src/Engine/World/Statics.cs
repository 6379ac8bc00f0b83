using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace LarderLane.Engine;

/// <summary>
/// The game's static fields. They return to their initial values when a <see cref="World"/> ends, so that every world starts as a fresh
/// process would. An object is made on first use: <c>static List&lt;Coin> Coins => field ??= [];</c>
/// </summary>
static class Statics
{
    static readonly Dictionary<Assembly, (FieldInfo Field, object? Initial)[]> watched = [];

    public static void Watch(Assembly content)
    {
        if (!watched.ContainsKey(content)) watched.Add(content, [.. Find(content).Select(static field => (field, Initial(field)))]);
    }

    static object? Initial(FieldInfo field) =>
        field.DeclaringType!.TypeInitializer != null && (field.FieldType.IsValueType || field.FieldType == typeof(string))
            ? field.GetValue(null) : null;

    /// <summary>
    /// Out of the program's tables, as asking each type would load them all. Generic types keep their state in <see cref="Scoped{T}"/>.
    /// </summary>
    static unsafe List<FieldInfo> Find(Assembly content)
    {
        var found = new List<FieldInfo>();
        if (!content.TryGetRawMetadata(out byte* tables, out int length)) return found;
        var reader = new MetadataReader(tables, length);
        foreach (var handle in reader.FieldDefinitions)
        {
            var field = reader.GetFieldDefinition(handle);
            if ((field.Attributes & (FieldAttributes.Static | FieldAttributes.InitOnly | FieldAttributes.Literal)) != FieldAttributes.Static)
                continue;
            var type = reader.GetTypeDefinition(field.GetDeclaringType());
            bool isCompilers = reader.GetString(type.Name).StartsWith('<');              // those hold its lambdas
            if (!isCompilers && type.GetGenericParameters().Count == 0)
                found.Add(content.ManifestModule.ResolveField(MetadataTokens.GetToken(handle))!);
        }
        return found;
    }

    public static void Reset()
    {
        foreach (var fields in watched.Values)
            foreach (var (field, initial) in fields) field.SetValue(null, initial);
    }
}
