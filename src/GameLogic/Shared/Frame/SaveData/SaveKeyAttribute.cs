namespace Q9Game;

/// <summary>Marks a field that <see cref="BaseClientData"/> saves: a number, a text, or an array or list of numbers.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveKeyAttribute(string? key = null) : Attribute
{
    /// <summary>The key in the saved text; null for the field's name.</summary>
    public string? Key { get; } = key;
}
