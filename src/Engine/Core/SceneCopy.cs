/*
 * Copying runs in passes over one map from each source object to its copy. Build first creates the
 * whole tree switched off and fills the map. Only then does CopyFields set the fields by
 * reflection, because a field may refer to an object anywhere in the subtree. Switching on the
 * root comes last, as that wakes the components.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Copies a scene object with its subtree. References inside the subtree then point inside the copy.</summary>
internal static class SceneCopy
{
    private static readonly Dictionary<Type, FieldInfo[]> s_fields = [];

    public static SceneObject Make(SceneObject source, Transform? parent)
    {
        var copies = new Dictionary<EngineObject, EngineObject>(ReferenceEqualityComparer.Instance);
        var copy = Build(source, parent, copies);
        foreach (var (from, to) in copies)
        {
            if (from is Component component)
                CopyFields(component, (Component)to, copies);
        }

        // Reflection writes the private fields past the setters of Transform, so the copies
        // haven't been told yet that their placement changed.
        foreach (var (from, to) in copies)
        {
            if (from is Transform transform)
                ((Transform)to).MarkChanged();
        }

        copy.SetActive(source.ActiveSelf);
        return copy;
    }

    /// <summary>Creates the copied objects with their components, whose fields aren't set yet.</summary>
    private static SceneObject Build(SceneObject source, Transform? parent, Dictionary<EngineObject, EngineObject> copies)
    {
        // Switched off until all fields are set, so that nothing wakes half made.
        var copy = SceneObject.CreateInactive(source.Name, parent, source.Transform is RectTransform);
        copy.Layer = source.Layer;
        copy.Tag = source.Tag;
        copy.Source = source.Source;
        copies[source] = copy;
        copies[source.Transform] = copy.Transform;
        foreach (var component in source.Components)
        {
            // The scene object's constructor has already made the transform, which is also listed
            // among the components; adding it again would give the copy two.
            if (component is not Transform)
                copies[component] = copy.Add(component.GetType());
        }

        // The root of the copy is still inactive, so this sets only the child's own flag and wakes
        // nothing.
        foreach (var child in source.Transform.Children)
            Build(child.SceneObject, copy.Transform, copies).SetActive(child.SceneObject.ActiveSelf);

        return copy;
    }

    private static void CopyFields(Component from, Component to, Dictionary<EngineObject, EngineObject> copies)
    {
        foreach (var field in FieldsOf(from.GetType()))
            field.SetValue(to, CopyValue(field.GetValue(from), copies));
    }

    /// <summary>
    /// An object of the subtree becomes its copy, and one outside stays: [child, stranger] turns
    /// into [copy of child, stranger]. Arrays and lists are duplicated, so that source and copy
    /// don't share them.
    /// </summary>
    private static object? CopyValue(object? value, Dictionary<EngineObject, EngineObject> copies) => value switch
    {
        EngineObject reference => copies.GetValueOrDefault(reference, reference),
        Array array => CopyItems(array, (Array)array.Clone(), copies),
        IList list => CopyItems(list, (IList)Activator.CreateInstance(list.GetType(), list)!, copies),
        _ => value,
    };

    private static IList CopyItems(IList from, IList to, Dictionary<EngineObject, EngineObject> copies)
    {
        for (var i = 0; i < from.Count; i++)
        {
            if (from[i] is EngineObject)
                to[i] = CopyValue(from[i], copies);
        }

        return to;
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (s_fields.TryGetValue(type, out var fields))
            return fields;

        var found = new List<FieldInfo>();
        // GetFields leaves out the private fields of base types, so each level is asked for its
        // own; DeclaredOnly keeps inherited ones from being listed twice.
        for (var at = type; at is not null && at != typeof(EngineObject); at = at.BaseType)
        {
            found.AddRange(at
                .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(f => f.GetCustomAttribute<TransientAttribute>() is null && IsCopied(f.FieldType)));
        }

        return s_fields[type] = [.. found];
    }

    /// <summary>
    /// A field whose type is refused here keeps what the new component's constructor gave it.
    /// Element types are checked recursively: a list of Transform arrays passes, a dictionary
    /// doesn't.
    /// </summary>
    private static bool IsCopied(Type type) =>
        type.IsValueType || type == typeof(string) || typeof(EngineObject).IsAssignableFrom(type)
        || type.GetCustomAttribute<SharedSettingsAttribute>() is not null
        || (type.IsArray && IsCopied(type.GetElementType()!))
        || (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) && IsCopied(type.GetGenericArguments()[0]));
}
