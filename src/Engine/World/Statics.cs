using System.Reflection;

namespace LarderLane.Engine;

/// <summary>
/// The game's static fields. They return to their initial values when a <see cref="World"/> ends, so that every world starts as a fresh
/// process would. An object is made on first use: <c>static List&lt;Coin> Coins => field ??= [];</c>
/// </summary>
static class Statics
{
    const BindingFlags AllStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Assembly, (FieldInfo Field, object? Initial)[]> watched = [];

    /// <summary>Generic types have no fields to reset from outside: they keep their state in <see cref="Scoped{T}"/>.</summary>
    public static void Watch(Assembly content)
    {
        if (watched.ContainsKey(content)) return;
        watched.Add(content,
        [
            .. from type in content.GetTypes()
               where !type.ContainsGenericParameters && !type.Name.StartsWith('<')      // those hold the compiler's lambdas
               from field in type.GetFields(AllStatic)
               where !field.IsInitOnly && !field.IsLiteral
               select (field, type.TypeInitializer != null && (field.FieldType.IsValueType || field.FieldType == typeof(string)) ? field.GetValue(null) : null),
        ]);
    }

    public static void Reset()
    {
        foreach (var fields in watched.Values)
            foreach (var (field, initial) in fields) field.SetValue(null, initial);
    }
}
