using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace LarderLane.Engine;

/// <summary>Copies trees of scene objects, fields and all.</summary>
static class Cloner
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = new();
    static readonly MethodInfo shallow = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

    public static SceneObject Clone(SceneObject original)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(original, copies);
        foreach (var (from, to) in copies.ToArray())
            if (from is Component or Transform) CopyFields(from, to, copies);
        copy.Name = original.Name + "(Clone)";
        return copy;
    }

    static SceneObject CopyTree(SceneObject from, Dictionary<object, object> copies)
    {
        var transform = (Transform)RuntimeHelpers.GetUninitializedObject(from.Transform.GetType());
        var to = new SceneObject(from.Name, transform) { Tag = from.Tag, Layer = from.Layer, Active = from.Active };
        copies[from] = to;
        copies[from.Transform] = transform;
        foreach (var component in from.ComponentList)
        {
            var copy = (Component)RuntimeHelpers.GetUninitializedObject(component.GetType());
            copies[component] = copy;
            to.ComponentList.Add(copy);
        }
        foreach (var child in from.ChildList) CopyTree(child, copies).SetParent(to, false);
        return to;
    }

    static void CopyFields(object from, object to, Dictionary<object, object> copies)
    {
        foreach (var field in FieldsOf(from.GetType())) field.SetValue(to, CopyValue(field.GetValue(from), copies));
        if (to is Component component) component.Awoken = component.Started = component.EnabledCalled = false;
        if (to is Transform transform) transform.MarkBelow();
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
                if (!type.IsValueType && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.IsDefined(typeof(CopiedWithOwnerAttribute)) && !IsCollection(type)) return value;
                if (type.IsValueType && !RuntimeHelpersHasReferences(type)) return value;
                var clone = shallow.Invoke(value, null)!;
                if (!type.IsValueType) copies[value] = clone;
                foreach (var field in FieldsOf(type)) field.SetValue(clone, CopyValue(field.GetValue(value), copies));
                return clone;
        }
    }

    static bool IsCollection(Type type) => type.IsGenericType && type.Namespace == "System.Collections.Generic";
    static bool RuntimeHelpersHasReferences(Type type) => FieldsOf(type).Any(f => !f.FieldType.IsPrimitive && !f.FieldType.IsEnum && (!f.FieldType.IsValueType || RuntimeHelpersHasReferences(f.FieldType)));

    static FieldInfo[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    {
        var found = new List<FieldInfo>();
        for (Type? t = type; t != null && t != typeof(object); t = t.BaseType)
            found.AddRange(t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return [.. found];
    });
}

/// <summary>Marks plain settings objects of which every clone of a scene object gets its own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithOwnerAttribute : Attribute;
