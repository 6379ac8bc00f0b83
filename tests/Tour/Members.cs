/*
 * Turns written paths and values into reflection calls and back. Follow walks a path up to its
 * last part; Read and Call hand that part to Next, while Write changes what it names. Next finds
 * members through Find, picks overloads with CallBest and applies indexes with Item, and Unwrap
 * looks through holders between the steps, so that a path need not name them. Convert makes text
 * into the type a member wants, and may call Read again when the text is itself a path. Show and
 * Holds go the other way, from a value to text and to a comparison.
 */
using System.Collections;
using System.Reflection;

namespace LarderLane.Tour;

/// <summary>
/// Reads, writes and calls whatever a dotted path names: <c>Game.Instance.IsInGame</c>, <c>PlayerInfo.Instance.levels[2]</c>,
/// <c>LocalDB.GetTutorialStep()</c>. It begins with a type; a member that is not static belongs to the type's first component in
/// the world. <c>Object(Name).Text.Value</c> begins with a scene object and goes on to its components.
/// </summary>
static class Members
{
    /// <summary>
    /// DeclaredOnly confines each lookup to one type. Private members of a base type are not listed
    /// for a derived one, so Find and CallBest climb through BaseType themselves.
    /// </summary>
    const BindingFlags all = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Those that aren't nested come first.</summary>
    static readonly ILookup<string, Type> types = new[] { typeof(LarderLane.Program).Assembly, typeof(World).Assembly }
        .SelectMany(static assembly => assembly.GetTypes()).OrderBy(static type => type.IsNested).ToLookup(static type => type.Name);

    /// <summary>
    /// A path of one part has no last member, so the target itself is the answer: the scene object
    /// for Object(Name), null for a bare type name.
    /// </summary>
    public static object? Read(string path)
    {
        var (target, type, last) = Follow(path);
        return last == null ? target : Unwrap(Next(target, type, last, null));
    }

    /// <summary>
    /// Arguments passed here take precedence over any that stand in parentheses in the path,
    /// because Next fills in its list only when it is null.
    /// </summary>
    public static object? Call(string path, List<string> arguments)
    {
        var (target, type, last) = Follow(path);
        return last == null ? throw new TourException($"{path} can't be called") : Unwrap(Next(target, type, last, arguments));
    }

    public static void Write(string path, string value)
    {
        var (target, type, last) = Follow(path);
        if (last == null) throw new TourException($"{path} can't be set");
        // The last bracket marks the item to be set. For "grid[1][2]", Next reads "grid[1]" and
        // WriteItem sets "2" in what comes back.
        int bracket = last.LastIndexOf('[');
        if (bracket > 0)
        {
            WriteItem(Unwrap(Next(target, type, last[..bracket], null)), last[(bracket + 1)..^1], value);
            return;
        }
        (var member, target, _) = Find(target, type, last);
        // The present value is read first, because a holder must stay in place and only its
        // content be replaced; overwriting the member would cut off whoever keeps the same holder.
        // A property without a getter gives null here and goes on to the plain setter.
        var held = member is FieldInfo f ? f.GetValue(target) : (member as PropertyInfo)?.GetMethod?.Invoke(target, null);
        if (held is Scoped slot) slot.Boxed = Convert(value, slot.GetType().GetGenericArguments()[0]);
        else if (IsVariable(held)) ValueOf(held!).SetValue(held, Convert(value, ValueOf(held!).PropertyType));
        else if (member is FieldInfo field) field.SetValue(target, Convert(value, field.FieldType));
        else if (member is PropertyInfo { SetMethod: not null } property) property.SetValue(target, Convert(value, property.PropertyType));
        else throw new TourException($"{path} can't be set");
    }

    /// <summary>Goes along the path up to its last part.</summary>
    static (object? Target, Type Type, string? Last) Follow(string path)
    {
        var parts = Words.Split(path, '.');
        object? target;
        Type type;
        if (parts[0].StartsWith("Object(", StringComparison.Ordinal))
        {
            string name = Words.Unquote(parts[0][7..^1]);
            target = World.Current.FindObject(name) ?? throw new TourException($"there is no active object \"{name}\"");
            type = target.GetType();
        }
        else (target, type) = (null, TypeNamed(parts[0]));
        for (int i = 1; i < parts.Count - 1; i++)
        {
            // Nested types are considered only while no object has been reached, and they win over
            // a member of the same name. The part just moves the search to another type; the
            // target stays null.
            if (target == null && type.GetNestedType(parts[i], BindingFlags.Public | BindingFlags.NonPublic) is { } nested)
            {
                type = nested;
                continue;
            }
            target = Next(target, type, parts[i], null);
            // The next part is looked up on the run-time type of the unwrapped value, so null
            // can't be passed over. The message names the path up to the part that gave it.
            target = Unwrap(target) ?? throw new TourException($"{string.Join('.', parts.Take(i + 1))} is null");
            type = target.GetType();
        }
        return (target, type, parts.Count > 1 ? parts[^1] : null);
    }

    /// <summary>
    /// A lookup gives an empty sequence for an unknown name, hence the null test. Sorting is
    /// stable, so among equally nested types of one name the one from the first assembly wins.
    /// </summary>
    static Type TypeNamed(string name) => types[name].FirstOrDefault() ?? throw new TourException($"there is no type \"{name}\"");

    /// <summary>The value of one part of a path: a member, perhaps called, perhaps with indexes.</summary>
    static object? Next(object? target, Type type, string part, List<string>? arguments)
    {
        // "GetAll(1)[0]" is cut into the name "GetAll" and the rest "(1)[0]"; "levels[2]" into
        // "levels" and "[2]".
        int end = part.IndexOfAny(['(', '[']);
        string name = end < 0 ? part : part[..end], rest = end < 0 ? "" : part[end..];
        if (rest.StartsWith('('))
        {
            int close = rest.LastIndexOf(')');
            string inner = rest[1..close];
            // Null and empty differ from here on: null means that the member is only read, an
            // empty list that it is called with nothing.
            arguments ??= inner.Trim().Length == 0 ? [] : [.. Words.Split(inner, ',').Select(static a => a.Trim())];
            rest = rest[(close + 1)..];
        }
        object? value;
        // On a scene object the name of a component's type comes before its own members, which
        // lets a path step from the object to a component.
        if (target is SceneObject thing && thing.Components.FirstOrDefault(c => c.GetType().Name == name) is { } component) value = component;
        else
        {
            (var member, target, type) = Find(target, type, name);
            // Fields and properties are read when there are no arguments, and methods are called
            // even without parentheses. A field or property that does get arguments must hold a
            // delegate, whose Invoke method is then called with them.
            value = member switch
            {
                FieldInfo field when arguments == null => field.GetValue(target),
                PropertyInfo property when arguments == null => Invoke(property.GetMethod!, target, []),
                MethodInfo => CallBest(target, type, name, arguments ?? []),
                _ => Unwrap(member is FieldInfo f ? f.GetValue(target) : Invoke(((PropertyInfo)member).GetMethod!, target, [])) is Delegate action
                    ? CallBest(action, action.GetType(), "Invoke", arguments!) : throw new TourException($"{name} can't be called"),
            };
        }
        // "[1][2]" falls into "1]" and "2]", applied from left to right. Each holder is unwrapped
        // before it is indexed, but the final value is not; that is left to the callers.
        foreach (string index in rest.Split('[', StringSplitOptions.RemoveEmptyEntries)) value = Item(Unwrap(value), index.TrimEnd(']'));
        return value;
    }

    /// <summary>A member by name, also of base types, and the object to use it on.</summary>
    static (MemberInfo Member, object? Target, Type Type) Find(object? target, Type type, string name)
    {
        // The search begins at the most derived type, so a member that hides another is the one
        // found. Of several overloads only the first is returned, which is enough to know that the
        // name is a method; CallBest looks at them all.
        for (Type? at = type; at != null; at = at.BaseType)
        {
            if (at.GetMember(name, MemberTypes.Field | MemberTypes.Property | MemberTypes.Method, all) is not [var member, ..]) continue;
            bool isStatic = member switch
            {
                FieldInfo f => f.IsStatic,
                PropertyInfo p => (p.GetMethod ?? p.SetMethod)!.IsStatic,
                _ => ((MethodInfo)member).IsStatic
            };
            // The object is sought by the type that the path named, not by the base type that
            // declares the member.
            if (isStatic) target = null;
            else if (target == null) target = InWorld(type);
            return (member, target, type);
        }
        throw new TourException($"{type.Name} has no member \"{name}\"");
    }

    /// <summary>The first active one, or else the first of all.</summary>
    static Component InWorld(Type type)
    {
        var find = typeof(World).GetMethod(nameof(World.Find))!.MakeGenericMethod(type);
        return (Component?)(find.Invoke(World.Current, [false]) ?? find.Invoke(World.Current, [true]))
            ?? throw new TourException($"there is no {type.Name} in the world");
    }

    /// <summary>
    /// Takes the first overload that fits, from the derived type upwards, without ranking them. An
    /// overload fits if the number of arguments does and each text converts to its parameter's
    /// type.
    /// </summary>
    static object? CallBest(object? target, Type type, string name, List<string> arguments)
    {
        // Kept so that, if nothing fits, the failed conversion is reported rather than a mere
        // count of arguments.
        TourException? misfit = null;
        for (Type? at = type; at != null; at = at.BaseType)
            foreach (var method in at.GetMember(name, MemberTypes.Method, all).Cast<MethodInfo>())
            {
                var wanted = method.GetParameters();
                // With two required parameters and one optional, two or three arguments are
                // accepted; a default fills the gap.
                if (method.IsGenericMethod || arguments.Count > wanted.Length || arguments.Count < wanted.Count(static p => !p.IsOptional)) continue;
                object?[] values;
                try { values = [.. wanted.Select((p, i) => i < arguments.Count ? Convert(arguments[i], p.ParameterType) : p.DefaultValue)]; }
                catch (TourException fault)
                {
                    misfit = fault;
                    continue;
                }
                // This stands outside the try, so a method that itself throws ends the search
                // instead of letting another overload run.
                return Invoke(method, method.IsStatic ? null : target ?? InWorld(type), values);
            }
        throw misfit ?? new TourException($"{type.Name}.{name} does not take {arguments.Count} arguments");
    }

    /// <summary>
    /// Reflection wraps what the method throws; the inner exception is the one worth reporting.
    /// </summary>
    static object? Invoke(MethodInfo method, object? target, object?[] arguments)
    {
        try { return method.Invoke(target, arguments); }
        catch (TargetInvocationException fault) { throw new TourException($"{method.DeclaringType!.Name}.{method.Name} threw {fault.InnerException}"); }
    }

    // ---- items of collections

    static object? Item(object? holder, string index)
    {
        switch (holder)
        {
            case IDictionary map:
                var key = Convert(index, KeyType(map));
                // The untyped indexer of a Dictionary gives null for a missing key, which would
                // look like a stored null, so Contains is asked first.
                return map.Contains(key!) ? map[key!] : throw new TourException($"there is nothing at [{index}]");
            case IList list:
                int at = (int)Convert(index, typeof(int))!;
                return at >= 0 && at < list.Count ? list[at] : throw new TourException($"[{at}] lies outside of {list.Count} items");
            case null: throw new TourException($"[{index}] is asked of null");
            // Other types are indexed through get_Item, the usual name of an indexer's getter, and
            // CallBest converts the index to its parameter's type.
            default: return CallBest(holder, holder.GetType(), "get_Item", [index]);
        }
    }

    static void WriteItem(object? holder, string index, string value)
    {
        switch (holder)
        {
            case IDictionary map:
                var types = map.GetType().GetGenericArguments();
                map[Convert(index, KeyType(map))!] = Convert(value, types.Length == 2 ? types[1] : typeof(object));
                break;
            case IList list:
                // An array tells its element type and a List<int> its type argument; an untyped
                // list takes object, for which Convert guesses.
                list[(int)Convert(index, typeof(int))!] = Convert(value,
                    list.GetType().GetElementType() ?? list.GetType().GetGenericArguments().FirstOrDefault() ?? typeof(object));
                break;
            default: throw new TourException($"[{index}] can't be set");
        }
    }

    static Type KeyType(IDictionary map) => map.GetType().GetGenericArguments() is [var key, ..] ? key : typeof(string);

    // ---- values

    /// <summary>Looks through the slots and observable values that hold what is meant.</summary>
    static object? Unwrap(object? value) =>
        value is Scoped slot ? Unwrap(slot.Boxed) : IsVariable(value) ? Unwrap(ValueOf(value!).GetValue(value)) : value;

    /// <summary>
    /// Matched by the name of the generic type, "Variable`1" for one type argument. The run-time
    /// type itself must be generic, so a plain class derived from it is not recognised.
    /// </summary>
    static bool IsVariable(object? value) =>
        value?.GetType() is { IsGenericType: true } type && type.Name.StartsWith("Variable`", StringComparison.Ordinal);
    static PropertyInfo ValueOf(object variable) => variable.GetType().GetProperty("Value")!;

    static object? Convert(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        text = Words.Unquote(text);
        try
        {
            // Strings are returned before the test for "null", so a text member can receive that
            // very word.
            if (type == typeof(string)) return text;
            if (text == "null") return null;
            if (type.IsEnum) return Enum.Parse(type, text, true);
            // With no type to go by, "3" becomes an int, "3.5" a double and anything else stays
            // text.
            if (type == typeof(object))
                return int.TryParse(text, out int whole) ? whole
                    : double.TryParse(text, out double number) ? number : text;
            if (type == typeof(Vector3) && text.Split(' ') is [var x, var y, var z]) return new Vector3(Number(x), Number(y), Number(z));
            if (type == typeof(DateTime)) return DateTime.Parse(text);
            if (typeof(IConvertible).IsAssignableFrom(type)) return System.Convert.ChangeType(text, type);
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            throw new TourException($"\"{text}\" is no {type.Name}");
        }
        // Types without a written form of their own take the text as a path, such as
        // Game.Instance, and the value found there must be of the wanted type.
        return Read(text) is { } value && type.IsInstanceOfType(value) ? value : throw new TourException($"{text} is no {type.Name}");
    }

    static float Number(string text) => float.Parse(text);

    /// <summary>
    /// The order of cases matters: strings and dictionaries are enumerable too, and would otherwise
    /// be listed item by item. The last case recurses only if unwrapping led to something else.
    /// </summary>
    public static string Show(object? value) => value switch
    {
        null => "null",
        bool flag => flag ? "true" : "false",
        string text => text,
        DateTime date => date.ToString("yyyy-MM-ddTHH:mm:ss"),
        IDictionary map => "{" + string.Join(", ", map.Keys.Cast<object>().Select(k => $"{Show(k)}: {Show(map[k])}")) + "}",
        IEnumerable items => "[" + string.Join(", ", items.Cast<object?>().Select(Show)) + "]",
        IFormattable number => number.ToString()!,
        _ => Unwrap(value) is { } inner && inner != value ? Show(inner) : value.ToString() ?? "",
    };

    /// <summary>Compares what a member holds with a written value.</summary>
    public static bool Holds(object? seen, string comparison, string wanted)
    {
        string shown = Show(seen);
        if (comparison == "~") return shown.Contains(wanted, StringComparison.Ordinal);
        // An enum shows its name, so for a numeric wanted value it is turned into its number
        // first.
        if (seen is Enum && double.TryParse(wanted, out _))
            shown = System.Convert.ToInt64(seen).ToString();
        // The single & makes both parses run, so that left and right are both assigned.
        bool numbers = double.TryParse(shown, out double left) & double.TryParse(wanted, out double right);
        // Numbers count as equal within a relative margin: for 1000 it is 0.01, so 999.995 passes
        // "==" and "<=" but not "<". If either side is no number, both are compared as text, where
        // "10x" comes before "9".
        int order = !numbers ? string.CompareOrdinal(shown, wanted) : Math.Abs(left - right) <= 1e-5 * Math.Max(1, Math.Abs(right)) ? 0
            : left.CompareTo(right);
        return comparison switch
        {
            "==" => order == 0,
            "!=" => order != 0,
            "<" => order < 0,
            "<=" => order <= 0,
            ">" => order > 0,
            ">=" => order >= 0,
            _ => throw new TourException($"\"{comparison}\" is no comparison"),
        };
    }
}
