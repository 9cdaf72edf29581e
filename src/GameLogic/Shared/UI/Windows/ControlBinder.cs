/*
 * Fills the control fields of a window or widget from its node tree. Bind looks up the binder of
 * the owner's runtime class, or builds one whose constructor sorts the fields into those with a
 * path and those found by name. BindFields then resolves the paths first and the names in a single
 * walk, and hands each node to BoundField.Set, which picks the object that fits the field's type.
 * Binders are shared by all instances of a class, so they hold no state of an owner.
 */
using System.Reflection;
using Engine;

namespace Q9Game;

/// <summary>
/// Binds the fields of a window or widget to the controls of its template, by name or by <see cref="ChildAttribute"/>.
/// Reflection runs once for each class; after that, binding costs one walk over the template's nodes.
/// </summary>
internal sealed class ControlBinder
{
    private static readonly Dictionary<Type, ControlBinder> s_binders = [];

    private readonly List<BoundField> m_byPath = [];
    private readonly Dictionary<string, BoundField> m_byName = [];

    private ControlBinder(Type owner)
    {
        var nullability = new NullabilityInfoContext();
        // Climbs the base classes because reflection doesn't return their private fields for a
        // derived type: m_tfBubble of BubbleUI is found only when the loop reaches BubbleUI.
        for (var type = owner; type is not null && type.Assembly != typeof(object).Assembly && type != typeof(UIWindowBase); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                var child = field.GetCustomAttribute<ChildAttribute>();
                if (child is null && (!IsControl(field.FieldType) || IsBackingField(field)))
                    continue;

                // Anything but NotNull counts as optional, so a field compiled without nullable
                // annotations is skipped unless it has the attribute.
                var isOptional = nullability.Create(field).WriteState != NullabilityState.NotNull;
                if (child is null && isOptional)
                    continue;

                // An attribute without a path lands among the names too, which is how a nullable
                // field or a widget gets bound by its own name.
                if (child is { Path.Length: > 0 })
                    m_byPath.Add(new(field, child.Path, isOptional));
                else
                    m_byName[field.Name] = new(field, field.Name, isOptional);
            }
        }
    }

    public static void Bind(UIWindowBase owner)
    {
        if (!s_binders.TryGetValue(owner.GetType(), out var binder))
            s_binders[owner.GetType()] = binder = new(owner.GetType());

        binder.BindFields(owner);
    }

    private static bool IsControl(Type type) => type == typeof(SceneObject) || type.IsSubclassOf(typeof(Component));

    private static bool IsBackingField(FieldInfo field) => field.Name.StartsWith('<');

    private void BindFields(UIWindowBase owner)
    {
        // The path is tried from the root first; only if that finds nothing may its first node lie
        // deeper.
        foreach (var field in m_byPath)
            field.Set(owner, owner.FindChild(field.Path) ?? FindBelow(owner.transform, field.Path));

        if (m_byName.Count == 0)
            return;

        var found = new Dictionary<BoundField, Transform>(m_byName.Count);
        FindByName(owner, owner.transform, found);
        foreach (var field in m_byName.Values)
            field.Set(owner, found.GetValueOrDefault(field));
    }

    private static Transform? FindBelow(Transform root, string path)
    {
        // Splits off only the first name: "A/B/C" gives "A", searched at any depth, and "B/C",
        // looked up from there.
        var names = path.Split('/', 2);
        return root.FindDeep(names[0])?.Find(names.Length > 1 ? names[1] : "");
    }

    /// <summary>Finds the nodes of the fields that are bound by name. A name that occurs twice is an error: the field must give its path.</summary>
    private void FindByName(UIWindowBase owner, Transform at, Dictionary<BoundField, Transform> found)
    {
        foreach (var child in at.Children)
        {
            // TryAdd keeps the first node in depth-first order, parents before their children; a
            // later namesake is only logged.
            if (m_byName.TryGetValue(child.SceneObject.Name, out var field) && !found.TryAdd(field, child))
                Log.Error($"{owner.name} has more than one {field.Path}: say which with [Child(path)]");

            FindByName(owner, child, found);
        }
    }
}

/// <summary>A field that is bound to a control.</summary>
internal sealed class BoundField(FieldInfo field, string path, bool isOptional)
{
    public string Path => path;

    public void Set(UIWindowBase owner, Transform? node)
    {
        // A missing node and a node without a fitting object both give null, which leaves the
        // field as it was.
        var value = node is null ? null : Find(owner, node);
        if (value is not null)
            field.SetValue(owner, value);
        else if (!isOptional)
            Log.Error($"{owner.name} has no {field.FieldType.Name} at {path}");
    }

    private object? Find(UIWindowBase owner, Transform node)
    {
        var type = field.FieldType;
        if (type == typeof(SceneObject))
            return node.SceneObject;

        if (type.IsSubclassOf(typeof(UIWindowWidget)))
            return MakeWidget(owner, (UIWindowWidget)Activator.CreateInstance(type)!, node.SceneObject);

        foreach (var component in node.SceneObject.Components)
        {
            // Accepts derived components as well; the first match in the node's order wins.
            if (type.IsInstanceOfType(component))
                return component;
        }

        return null;
    }

    /// <summary>
    /// A widget whose Create returns false counts as not found, so a required field logs an error.
    /// </summary>
    private static UIWindowWidget? MakeWidget(UIWindowBase owner, UIWindowWidget widget, SceneObject node) =>
        widget.Create(owner, node, node.ActiveSelf) ? widget : null;
}
