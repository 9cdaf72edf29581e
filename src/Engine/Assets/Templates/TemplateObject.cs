namespace Engine;

/// <summary>A compiled template node: creates its scene object and all below it.</summary>
internal sealed class TemplateObject
{
    /// <summary>Its index in the list of all created objects.</summary>
    public required int Index { get; init; }

    public required string Name { get; init; }

    public required bool IsRect { get; init; }

    public required Placement Placement { get; init; }

    public bool IsActive { get; set; } = true;

    /// <summary>The layer of the object; null for that of its parent.</summary>
    public int? Layer { get; set; }

    public string Tag { get; set; } = "";

    public List<Type> Components { get; } = [];

    public List<TemplateAssignment> Assignments { get; } = [];

    /// <summary>Assignments whose value is another object of the template.</summary>
    public List<TemplateAssignment> Links { get; } = [];

    public List<TemplateObject> Children { get; } = [];

    /// <summary>Creates the scene object, still inactive, and all below it. Each is stored in the list at its index.</summary>
    public SceneObject Make(Transform? parent, SceneObject[] made)
    {
        var o = made[Index] = SceneObject.CreateInactive(Name, parent, IsRect);
        o.Layer = Layer ?? o.Layer;
        o.Tag = Tag;
        Placement.Apply(o.Transform);
        foreach (var type in Components)
            o.Add(type);

        foreach (var assignment in Assignments)
            assignment.Apply(o, TemplateValue.CopyLists(assignment.Value));

        foreach (var child in Children)
            child.Make(o.Transform, made).SetActive(child.IsActive);

        return o;
    }

    /// <summary>Sets the properties that refer to other objects of the template, when all of them exist.</summary>
    public void Link(SceneObject[] made)
    {
        foreach (var link in Links)
        {
            var target = made[((TemplateObject)link.Value!).Index];
            link.Apply(made[Index], link.Member.Type == typeof(SceneObject) ? target : target.Components.First(link.Member.Type.IsInstanceOfType));
        }

        foreach (var child in Children)
            child.Link(made);
    }
}

/// <summary>Sets a property or field of a component to the value from the template.</summary>
internal sealed record TemplateAssignment(Type Component, TemplateMember Member, object? Value, TemplateSetting Source)
{
    public void Apply(SceneObject o, object? value)
    {
        foreach (var component in o.Components)
        {
            if (component.GetType() != Component)
                continue;

            try
            {
                Member.Set(component, value);
            }
            catch (Exception e)
            {
                Log.Error($"{new TemplateProblem(Source.File, Source.Line, $"\"{Source.Value}\" was refused")}: {e.InnerException ?? e}");
            }

            return;
        }
    }
}
