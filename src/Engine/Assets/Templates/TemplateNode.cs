namespace Engine;

/// <summary>The value of an attribute and where it was written.</summary>
internal readonly record struct TemplateSetting(string Value, string File, int Line);

/// <summary>A node of a template with all its attributes, including those from styles and included files.</summary>
internal sealed class TemplateNode(string name, string element, Type? type, bool isRect)
{
    public string Name { get; set; } = name;

    /// <summary>The element's name in the file.</summary>
    public string Element { get; } = element;

    /// <summary>The component that the element means; null for an empty node.</summary>
    public Type? Type { get; } = type;

    public bool IsRect { get; } = isRect;

    public Dictionary<string, TemplateSetting> Settings { get; } = [];

    public List<TemplateNode> Children { get; } = [];

    public TemplateNode? Find(string path)
    {
        foreach (var child in Children)
        {
            if (child.Name == path)
                return child;

            if (path.StartsWith(child.Name + "/", StringComparison.Ordinal) && child.Find(path[(child.Name.Length + 1)..]) is { } found)
                return found;
        }

        return null;
    }
}
