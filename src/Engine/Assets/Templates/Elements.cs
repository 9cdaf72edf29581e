using System.Reflection;

namespace Engine;

/// <summary>The components that templates can name.</summary>
public static class Elements
{
    private static readonly Dictionary<string, Type> s_types = [];

    static Elements() => Add(typeof(Elements).Assembly);

    /// <summary>Registers all public components of an assembly. They replace earlier ones of the same name.</summary>
    public static void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetExportedTypes())
        {
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType && !type.IsSubclassOf(typeof(Transform)))
                s_types[NameOf(type)] = type;
        }
    }

    public static Type? Find(string name) => s_types.GetValueOrDefault(name);

    /// <summary>
    /// The components that are added together with this one. If another type has been registered under a component's name, that type is used.
    /// </summary>
    internal static Type[] GetRequired(Type type)
    {
        for (var at = type; at is not null; at = at.BaseType)
        {
            if (at.GetCustomAttribute<ElementAttribute>(inherit: false) is { } element)
                return [.. element.With.Select(w => Find(NameOf(w)) ?? w)];
        }

        return [];
    }

    /// <summary>Whether objects with this component get a Transform instead of a RectTransform: renderers and cameras.</summary>
    internal static bool HasPlainTransform(Type type) => type.IsSubclassOf(typeof(Renderer)) || type == typeof(Camera);

    private static string NameOf(Type type) => type.GetCustomAttribute<ElementAttribute>(inherit: false)?.Name ?? type.Name;
}
