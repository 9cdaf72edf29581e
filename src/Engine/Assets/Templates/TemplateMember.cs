/*
 * Finds the member that a name stands for by reflection and keeps the result, so later lookups
 * skip the search. TemplateAssignment then calls its setter on the created component.
 */
using System.Reflection;

namespace Engine;

/// <summary>A public property or field of a component that templates may set. Its name is written with a small first letter.</summary>
internal sealed class TemplateMember
{
    /// <summary>
    /// Failed searches are kept too, as null. Keys respect case though the search ignores it.
    /// </summary>
    private static readonly Dictionary<(Type, string), TemplateMember?> s_byName = [];

    private TemplateMember(Type type, Action<object, object?> set)
    {
        Type = type;
        Set = set;
    }

    public Type Type { get; }

    /// <summary>
    /// Reflection wraps what a property's setter throws, so TemplateAssignment logs the inner
    /// exception.
    /// </summary>
    public Action<object, object?> Set { get; }

    public static TemplateMember? Find(Type component, string name)
    {
        if (!s_byName.TryGetValue((component, name), out var member))
            s_byName[(component, name)] = member = Search(component, name);

        return member;
    }

    private static TemplateMember? Search(Type component, string name)
    {
        // Derived types come first, so a settable member that hides an inherited one wins.
        for (var at = component; at is not null && at != typeof(EngineObject); at = at.BaseType)
        {
            foreach (var member in at.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
            {
                if (!member.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
                    continue;

                // Without a public setter, the search goes on, up to the base types.
                if (member is PropertyInfo { SetMethod.IsPublic: true } property)
                    return new TemplateMember(property.PropertyType, property.SetValue);

                if (member is FieldInfo { IsInitOnly: false } field)
                    return new TemplateMember(field.FieldType, field.SetValue);
            }
        }

        return null;
    }
}
