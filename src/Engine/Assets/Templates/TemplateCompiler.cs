/*
 * Turns a tree of template nodes into a parallel tree of TemplateObjects that hold components,
 * assignments and links ready for copying. Compile first makes an object for each node, then
 * applies the settings, and last sizes the children of line layouts to their content. The passes
 * share m_objects, which leads from a node to its object, so a setting can link to a node further
 * down in the file. Invalid settings go to the problem list and are replaced or left out, so that
 * compiling goes on. A compiler serves for one call of Compile.
 */
using System.Numerics;

namespace Engine;

/// <summary>Compiles template nodes to <see cref="TemplateObject"/>s, which create scene objects quickly, and reports invalid settings.</summary>
internal sealed class TemplateCompiler(TemplateNode root, List<TemplateProblem> problems)
{
    private readonly Dictionary<TemplateNode, TemplateObject> m_objects = [];

    /// <summary>
    /// Zero until Compile has run; then the indexes of the objects run from 0 to Count - 1.
    /// </summary>
    public int Count => m_objects.Count;

    public TemplateObject Compile()
    {
        MakeObjects(root);
        foreach (var (node, target) in m_objects)
            Configure(node, target);

        // This waits until all nodes are configured, because "add" or a "Component.member" setting
        // may bring in a layout, or a FitContent that FitToContent has to respect.
        foreach (var (node, target) in m_objects)
        {
            if (target.Components.Exists(static c => c.IsSubclassOf(typeof(LineLayout))))
                node.Children.ForEach(FitToContent);
        }

        return m_objects[root];
    }

    private TemplateObject MakeObjects(TemplateNode node)
    {
        // The index is the count before this object is stored, and storing it before the children
        // are made keeps indexes unique. A root with children A and C, where A has a child B,
        // gives root 0, A 1, B 2, C 3.
        var target = new TemplateObject
        {
            Index = m_objects.Count,
            Name = node.Name,
            IsRect = node.IsRect,
            Placement = ReadPlacement(node),
        };
        m_objects[node] = target;
        if (node.Type is { } type)
            AddComponent(target, type);

        target.Children.AddRange(node.Children.Select(MakeObjects));
        return target;
    }

    /// <summary>Sizes an element in a row or column to its content, unless it has a size.</summary>
    private void FitToContent(TemplateNode node)
    {
        var target = m_objects[node];
        // A written place also opts out, even without a size.
        if (node.Settings.ContainsKey("size") || node.Settings.ContainsKey("at") || target.Components.Contains(typeof(FitContent)))
            return;

        target.Components.Add(typeof(FitContent));
        foreach (var axis in (string[])[nameof(FitContent.Width), nameof(FitContent.Height)])
            target.Assignments.Add(new TemplateAssignment(typeof(FitContent), TemplateMember.Find(typeof(FitContent), axis)!, Value: true, default));
    }

    /// <summary>
    /// Adds what the type requires before the type itself, so required components come earlier in
    /// the list. Requirements must not form a circle, because a type is listed only after its own
    /// are done.
    /// </summary>
    private static void AddComponent(TemplateObject target, Type type)
    {
        foreach (var required in Elements.GetRequired(type))
        {
            // A derived component that is already there meets the requirement, whereas the type
            // itself is compared exactly below.
            if (!target.Components.Exists(required.IsAssignableFrom))
                AddComponent(target, required);
        }

        if (!target.Components.Contains(type))
            target.Components.Add(type);
    }

    /// <summary>Applies the attributes of an element, except those for its placement.</summary>
    private void Configure(TemplateNode node, TemplateObject target)
    {
        // The value comes last, because it is limited by ends or options that may be written after it.
        foreach (var (name, setting) in node.Settings.OrderBy(static s => s.Key == "value" || s.Key.EndsWith(".value", StringComparison.Ordinal)))
        {
            switch (name)
            {
                // MakeObjects has already read these through ReadPlacement.
                case "at" or "pos" or "size" or "margin" or "pivot" or "rot" or "scale":
                    break;
                case "active":
                    target.IsActive = Read(setting, true);
                    break;
                case "tag":
                    target.Tag = setting.Value;
                    break;
                case "layer":
                    var layer = Layers.IndexOf(setting.Value);
                    target.Layer = layer >= 0 ? layer : Report(setting, $"there is no layer {setting.Value}", 0);
                    break;
                case "add":
                    // Only the adding matters here; FindComponent reports unknown names itself.
                    foreach (var component in setting.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                        FindComponent(target, component, setting);

                    break;
                default:
                    Assign(node, target, name, setting);
                    break;
            }
        }
    }

    /// <summary>Sets "Component.member", or a member of the element's own component or of those that are added with it.</summary>
    private void Assign(TemplateNode node, TemplateObject target, string name, TemplateSetting setting)
    {
        var dot = name.IndexOf('.');
        IEnumerable<Type> owners = [];
        // Naming a component adds it if it is absent, so "FitContent.Width" works without "add".
        // The element's own component is searched before the required ones, and the first that has
        // the member gets the value.
        if (dot >= 0)
            owners = FindComponent(target, name[..dot], setting) is { } named ? [named] : [];
        else if (node.Type is { } own)
            owners = [own, .. target.Components.Where(c => c != own && Elements.GetRequired(own).Contains(c))];

        foreach (var owner in owners)
        {
            // Without a dot the index is -1, so the range starts at 0 and takes the whole name.
            if (TemplateMember.Find(owner, name[(dot + 1)..]) is { } member)
            {
                Assign(node, target, owner, member, setting);
                return;
            }
        }

        // With a dot and no owner, FindComponent has already reported the unknown component, and a
        // second problem would be noise.
        if (dot < 0 || owners.Any())
            Report(setting, $"{(dot < 0 ? node.Element : name[..dot])} has no {name[(dot + 1)..]}", 0);
    }

    private void Assign(TemplateNode node, TemplateObject target, Type owner, TemplateMember member, TemplateSetting setting)
    {
        if (member.Type == typeof(SceneObject) || member.Type.IsSubclassOf(typeof(Component)))
        {
            // A leading "/" searches from the template's root, otherwise the search starts at this
            // node.
            var linked = setting.Value.StartsWith('/') ? root.Find(setting.Value[1..]) : node.Find(setting.Value);
            if (linked is null || (member.Type != typeof(SceneObject) && !Has(m_objects[linked], member.Type)))
            {
                Report(setting, $"there is no {member.Type.Name} at {setting.Value}", 0);
                return;
            }

            // Links are kept apart from plain values, because Template.Make can only resolve them
            // once all objects of the copy exist.
            target.Links.Add(new TemplateAssignment(owner, member, m_objects[linked], setting));
            return;
        }

        var value = TemplateValue.Read(setting.Value, member.Type);
        if (value is null)
        {
            Report(setting, TemplateValue.DescribeError(setting.Value, member.Type), 0);
            value = TemplateValue.MissingOf(member.Type);
        }

        // A type without a placeholder gets no assignment, so the component keeps its own default.
        if (value is not null)
            target.Assignments.Add(new TemplateAssignment(owner, member, value, setting));
    }

    /// <summary>
    /// Transforms are not listed among the components, so they are judged by IsRect. A link of type
    /// Transform therefore accepts both kinds of node.
    /// </summary>
    private static bool Has(TemplateObject target, Type component) =>
        target.Components.Exists(component.IsAssignableFrom) || component.IsAssignableFrom(target.IsRect ? typeof(RectTransform) : typeof(Transform));

    private Type? FindComponent(TemplateObject target, string name, TemplateSetting setting)
    {
        if (Elements.Find(name) is not { } type)
            return Report<Type?>(setting, $"there is no component {name}", null);

        AddComponent(target, type);
        return type;
    }

    private Placement ReadPlacement(TemplateNode node)
    {
        var settings = node.Settings;
        // The sprite's size matters only when no size is written.
        var sprite = settings.ContainsKey("size") || !settings.TryGetValue("sprite", out var s) ? null : Sprites.Find(s.Value);
        // An invalid "at" falls back to a centred point. Without "at", a node with a size or a
        // known sprite is centred, and one with neither fills its parent.
        var place = settings.TryGetValue("at", out var at) ? Placement.Parse(at.Value) ?? Report(at, $"there is no place \"{at.Value}\"", new Placement())
            : settings.ContainsKey("size") || sprite is not null ? new Placement()
            : Placement.Parse("fill")!;
        var stretch = place.AnchorMax - place.AnchorMin;
        // 1 on axes where the node is anchored at a point, 0 where it stretches. "bottom wide"
        // gives (0, 1), so a sprite of 64 x 32 yields the size (0, 32).
        var fixedAxes = new Vector2(stretch.X == 0 ? 1 : 0, stretch.Y == 0 ? 1 : 0);

        // A style's size is meant for nodes that are anchored at a point. On axes on which the node stretches it would enlarge it.
        var isStretchedBySelf = settings.TryGetValue("size", out var size) && size.File == StyleSheet.Path && at.File != StyleSheet.Path;
        // A style's size of 200 x 40 on a node with its own "bottom wide" becomes (0, 40), whereas
        // a size written on the node itself is kept whole.
        return place with
        {
            Size = Read(node, "size", (sprite?.Size ?? place.Size) * fixedAxes) * (isStretchedBySelf ? fixedAxes : Vector2.One),
            Position = Read(node, "pos", Vector3.Zero),
            Pivot = Read(node, "pivot", place.Pivot),
            Margin = Read(node, "margin", default(Sides)),
            Scale = ReadScale(node),
            Euler = ReadRotation(node),
        };
    }

    /// <summary>Reads a rotation in degrees; a single number is the rotation about z.</summary>
    private Vector3 ReadRotation(TemplateNode node) =>
        node.Settings.TryGetValue("rot", out var rotation) && TemplateValue.ParseNumbers(rotation.Value) is [var turn]
            ? new Vector3(0, 0, turn)
            : Read(node, "rot", Vector3.Zero);

    private Vector3 ReadScale(TemplateNode node)
    {
        // A z of 0 would flatten the object, so "2 3 0" is read as (2, 3, 1); zeros in x and y
        // stay.
        var scale = Read(node, "scale", Vector3.One);
        return scale.Z == 0 ? scale with { Z = 1 } : scale;
    }

    /// <summary>
    /// An absent setting gives the fallback silently, an invalid one gives it with a report.
    /// </summary>
    private T Read<T>(TemplateNode node, string name, T otherwise) => node.Settings.TryGetValue(name, out var setting) ? Read(setting, otherwise) : otherwise;

    private T Read<T>(TemplateSetting setting, T otherwise) =>
        TemplateValue.Read(setting.Value, typeof(T)) is T value ? value : Report(setting, TemplateValue.DescribeError(setting.Value, typeof(T)), otherwise);

    /// <summary>Reports a problem, and returns the value that is used instead.</summary>
    private T Report<T>(TemplateSetting setting, string message, T otherwise)
    {
        problems.Add(new TemplateProblem(setting.File, setting.Line, message));
        return otherwise;
    }
}
