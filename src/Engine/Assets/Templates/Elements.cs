using System.Reflection;

namespace Engine;

/// <summary>The components that templates can name.</summary>
public static class Elements
{
    private static readonly Dictionary<string, Type> s_types = [];

    static Elements() => Add(typeof(Elements).Assembly);

    /// <summary>Adds all public components of an assembly; those of a name that is taken stand in for the earlier ones.</summary>
    public static void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetExportedTypes())
        {
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType && !type.IsSubclassOf(typeof(Transform)))
            {
                s_types[NameOf(type)] = type;
            }
        }
    }

    public static Type? Find(string name) => s_types.GetValueOrDefault(name);

    /// <summary>The components that come with one, as the types that now stand for them.</summary>
    internal static Type[] BroughtBy(Type type)
    {
        for (var at = type; at is not null; at = at.BaseType)
        {
            if (at.GetCustomAttribute<ElementAttribute>(false) is { } element)
            {
                return [.. element.With.Select(w => Find(NameOf(w)) ?? w)];
            }
        }

        return [];
    }

    /// <summary>Things of the world have a plain transform, all others a rectangle.</summary>
    internal static bool IsOfWorld(Type type) => type.IsSubclassOf(typeof(Renderer)) || type == typeof(Camera);

    private static string NameOf(Type type) => type.GetCustomAttribute<ElementAttribute>(false)?.Name ?? type.Name;
}
