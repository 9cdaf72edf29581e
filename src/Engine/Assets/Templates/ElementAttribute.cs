namespace Engine;

/// <summary>How a component is written in templates.</summary>
/// <param name="name">Its name there, where that isn't the class name.</param>
/// <param name="with">Components that the element brings along; their settings can be given with the element's own.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ElementAttribute(string? name, params Type[] with) : Attribute
{
    public string? Name { get; } = name;

    public Type[] With { get; } = with;
}
