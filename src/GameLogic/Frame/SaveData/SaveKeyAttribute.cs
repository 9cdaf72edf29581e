namespace Q9Game;

/// <summary>A field that <see cref="BaseClientData"/> keeps: a number, a text, or numbers in an array or list.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveKeyAttribute(string? key = null) : Attribute
{
    /// <summary>The name in the stored text; none for the field's own.</summary>
    public string? Key { get; } = key;
}
