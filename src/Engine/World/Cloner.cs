using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace LarderLane.Engine;

/// <summary>
/// Copies trees of scene objects, fields and all. Everything is copied as it stands first; then only those fields are looked at
/// that may refer to something.
/// </summary>
static class Cloner
{
    sealed record Plan(FieldInfo[] References, FieldInfo[] Cleared);

    static readonly ConcurrentDictionary<Type, Plan> plans = new();
    static readonly Func<object, object> shallow =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    public static SceneObject Clone(SceneObject original)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(original, copies);
        foreach (var (_, to) in copies.ToArray())
        {
            if (to is Component or Transform) CopyReferences(to, copies);
            if (to is Component component) component.Awoken = component.Started = component.EnabledCalled = false;
            if (to is Transform transform) transform.MarkBelow();
        }
        copy.Name = original.Name + "(Clone)";
        return copy;
    }

    static SceneObject CopyTree(SceneObject from, Dictionary<object, object> copies)
    {
        var transform = (Transform)shallow(from.Transform);
        var to = new SceneObject(from.Name, transform) { Tag = from.Tag, Layer = from.Layer, Active = from.Active };
        copies[from] = to;
        copies[from.Transform] = transform;
        foreach (var component in from.ComponentList)
        {
            var copy = (Component)shallow(component);
            copies[component] = copy;
            to.ComponentList.Add(copy);
        }
        foreach (var child in from.ChildList) CopyTree(child, copies).SetParent(to, false);
        return to;
    }

    static void CopyReferences(object copy, Dictionary<object, object> copies)
    {
        var plan = PlanOf(copy.GetType());
        foreach (var field in plan.Cleared) field.SetValue(copy, null);         // for numbers this means 0
        foreach (var field in plan.References)
            if (field.GetValue(copy) is { } value && CopyValue(value, copies) is var own && own != value) field.SetValue(copy, own);
    }

    /// <summary>References into the tree follow it; collections and callbacks are copied; all else is shared.</summary>
    static object? CopyValue(object? value, Dictionary<object, object> copies)
    {
        if (value == null || value is string || value.GetType().IsPrimitive || value.GetType().IsEnum) return value;
        if (copies.TryGetValue(value, out var copy)) return copy;
        switch (value)
        {
            case SceneObject or Component or Transform:
                return value;
            case Routine or IEnumerator:
                return null;                                    // what was going on does not go on in the copy
            case Delegate call:
                var parts = call.GetInvocationList();
                for (int i = 0; i < parts.Length; i++)
                    if (parts[i].Target is { } target && CopyValue(target, copies) is { } aim && aim != target)
                        parts[i] = Delegate.CreateDelegate(parts[i].GetType(), aim, parts[i].Method);
                return Delegate.Combine(parts);
            case Array { Rank: 1 } array:
                var items = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                copies[value] = items;
                if (array.GetType().GetElementType()!.IsPrimitive) Array.Copy(array, items, array.Length);
                else for (int i = 0; i < items.Length; i++) items.SetValue(CopyValue(array.GetValue(i), copies), i);
                return items;
            default:
                var type = value.GetType();
                if (!type.IsValueType && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.IsDefined(typeof(CopiedWithOwnerAttribute))
                    && !IsCollection(type)) return value;
                if (IsHashed(type)) return Rebuild(value, type, copies);
                var clone = shallow(value);
                if (!type.IsValueType) copies[value] = clone;
                CopyReferences(clone, copies);
                return clone;
        }
    }

    static bool IsHashed(Type type) =>
        type.IsGenericType && (type.GetGenericTypeDefinition() == typeof(Dictionary<,>) || type.GetGenericTypeDefinition() == typeof(HashSet<>));

    /// <summary>A table finds its keys by what they are; those of the copy are others.</summary>
    static object Rebuild(object table, Type type, Dictionary<object, object> copies)
    {
        var copy = Activator.CreateInstance(type, type.GetProperty("Comparer")!.GetValue(table))!;
        copies[table] = copy;
        if (table is IDictionary pairs)
            foreach (DictionaryEntry pair in pairs) ((IDictionary)copy).Add(CopyValue(pair.Key, copies)!, CopyValue(pair.Value, copies));
        else if (type.GetMethod("Add") is { } add)
            foreach (object? item in (IEnumerable)table) add.Invoke(copy, [CopyValue(item, copies)]);
        return copy;
    }

    static bool IsCollection(Type type) => type.IsGenericType && type.Namespace == "System.Collections.Generic";

    static Plan PlanOf(Type type) => plans.GetOrAdd(type, static type =>
    {
        var all = FieldsOf(type);
        var cleared = all.Where(static f => f.IsDefined(typeof(NotCopiedAttribute))).ToArray();
        return new([.. all.Except(cleared).Where(static f => MayRefer(f.FieldType))], cleared);
    });

    static bool MayRefer(Type type) =>
        type != typeof(string) && !type.IsPrimitive && !type.IsEnum && !type.IsPointer
            && (!type.IsValueType || FieldsOf(type).Any(static f => MayRefer(f.FieldType)));

    static List<FieldInfo> FieldsOf(Type type)
    {
        var found = new List<FieldInfo>();
        for (Type? t = type; t != null && t != typeof(object); t = t.BaseType)
            found.AddRange(t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return found;
    }
}
