namespace Q9Game;

/// <summary>
/// Binds a field to a node of the window's template by its path. Fields without the attribute are bound to the node of their
/// own name, unless they are nullable or widgets.
/// </summary>
/// <param name="path">Node names separated by slashes; the first may be at any depth. Empty finds the node named like the field.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;
}
