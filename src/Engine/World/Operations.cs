/*
 * Invokes a component's method by name: Call looks up the concrete type and name in a shared
 * cache, which Find fills by reflection, then fits the argument to the method's parameter.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace LarderLane.Engine;

/// <summary>Finds operations of components by the name that authored content gives them.</summary>
static class Operations
{
    sealed record Operation(MethodInvoker Invoker, Type? Parameter);

    /// <summary>
    /// A failed search is kept as null, so it isn't repeated.
    /// </summary>
    static readonly ConcurrentDictionary<(Type, string), Operation?> known = new();

    public static bool Call(Component on, string name, object? argument)
    {
        if (known.GetOrAdd((on.GetType(), name), static key => Find(key.Item1, key.Item2)) is not { } operation) return false;
        try
        {
            // The text "3" reaches an int parameter as 3; a failed conversion is reported like the
            // method's own exception, and the result is still true.
            if (operation.Parameter == null) operation.Invoker.Invoke(on);
            else operation.Invoker.Invoke(on, argument == null || operation.Parameter.IsInstanceOfType(argument) ? argument
                : Convert.ChangeType(argument, operation.Parameter));
        }
        catch (Exception exception) { World.Current.Report(exception, on); }
        return true;
    }

    /// <summary>The operation with no or one parameter, own ones before inherited ones.</summary>
    static Operation? Find(Type type, string name)
    {
        // Stops before Component, so methods declared there are not found.
        for (Type? at = type; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.Name == name && method.GetParameters() is { Length: <= 1 } parameters)
                    return new(MethodInvoker.Create(method), parameters.Length == 0 ? null : parameters[0].ParameterType);
        return null;
    }
}
