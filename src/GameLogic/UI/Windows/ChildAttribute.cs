namespace Q9Game;

/// <summary>
/// Says where in the template the control of a field is. Without it the field is given the node of its own name, and only
/// if it can't be null and isn't a widget.
/// </summary>
/// <param name="path">Names with slashes; the first may be anywhere in the template. Empty is a node of the field's name.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;
}
