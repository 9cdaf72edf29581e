namespace Engine;

/// <summary>How a component is written in templates.</summary>
/// <param name="name">Its name there, where that isn't the class name.</param>
/// <param name="with">Components that are added together with it; the element's attributes may set their properties, too.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ElementAttribute(string? name, params Type[] with) : Attribute
{
    public string? Name { get; } = name;

    public Type[] With { get; } = with;
}
