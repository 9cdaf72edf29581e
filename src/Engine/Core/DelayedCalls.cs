using System.Reflection;

namespace Engine;

/// <summary>Calls of component methods by name after a time. They go on while the object is switched off and end with it.</summary>
internal static class DelayedCalls
{
    private static readonly List<(Component Target, string Method, float At)> s_waiting = [];

    public static void Add(Component target, string method, float seconds) => s_waiting.Add((target, method, Clock.Time + seconds));

    public static void Cancel(Component target) => s_waiting.RemoveAll(c => ReferenceEquals(c.Target, target));

    public static void Run()
    {
        for (var i = 0; i < s_waiting.Count; i++)
        {
            var (target, method, at) = s_waiting[i];
            if (at > Clock.Time && !target.IsDestroyed)
                continue;

            s_waiting.RemoveAt(i--);
            if (!target.IsDestroyed)
                Messages.Call(target, method, null);
        }
    }

    public static void Clear() => s_waiting.Clear();
}

/// <summary>Calls a component's method by name: how device services answer, and how authored events reach their component.</summary>
public static class Messages
{
    /// <summary>Calls the method on the components of the named scene object, at the start of the next frame. May be called from any thread.</summary>
    public static void Send(string objectName, string method, string argument) => EngineLoop.Post(() =>
    {
        var target = Scene.Find(objectName);
        if (target == null || !Send(target, method, argument))
            Log.Warning($"message {method} reached nobody on {objectName}");
    });

    /// <returns>False when no component has such a method.</returns>
    public static bool Send(SceneObject target, string method, object? argument)
    {
        var reached = false;
        foreach (var component in target.Components.ToArray())
            reached |= Call(component, method, argument);

        return reached;
    }

    /// <summary>Calls the component's method. False when it has none with this name and parameter.</summary>
    internal static bool Call(Component target, string method, object? argument)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var found = target.GetType().GetMethods(Any).FirstOrDefault(m => m.Name == method && AcceptsArgument(m, argument));
        if (found is null)
            return false;

        object?[] arguments = found.GetParameters().Length == 0 ? [] : [argument];
        Guard.Run(target, t => found.Invoke(t, BindingFlags.DoNotWrapExceptions, null, arguments, null));
        return true;
    }

    /// <summary>Whether the method can be called with the argument.</summary>
    private static bool AcceptsArgument(MethodInfo method, object? argument)
    {
        var parameters = method.GetParameters();
        if (parameters.Length == 0)
            return argument is null;

        var type = parameters[0].ParameterType;
        return parameters.Length == 1 && (argument is null ? !type.IsValueType : type.IsInstanceOfType(argument));
    }
}
