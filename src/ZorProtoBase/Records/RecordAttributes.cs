namespace ProtoBase;

/// <summary>
/// Marks a partial class as a message record that is the body of a package. The generator writes its
/// constructor, <c>create</c>, <c>pack</c> and <c>unpack</c>, and adds it to the package union.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MessageAttribute(int command) : Attribute
{
    public int Command { get; } = command;

    /// <summary>Name of its property in the package union; by default the record's name without the prefix "CS".</summary>
    public string? Member { get; set; }
}

/// <summary>Marks a partial class as a record that is part of other records, or as a row of a config table.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RecordAttribute : Attribute
{
    /// <summary>Whether the generator also writes <c>CopyTo</c>, which makes a deep copy. The records inside need it, too.</summary>
    public bool Copy { get; set; }
}

/// <summary>
/// Sets the interface that the generator implements for an assembly's records. The default is <see cref="BProtoBaseStruct"/>; messages
/// always implement <see cref="ProtoBaseMessage"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class RecordInterfaceAttribute(Type type) : Attribute
{
    public Type Type { get; } = type;
}

/// <summary>Marks the partial class for which the generator writes a property for each message of its assembly.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MessageUnionAttribute : Attribute;

/// <summary>Marks a partial class as a union. Each field is an alternative; a selector in the containing record chooses one.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UnionAttribute : Attribute
{
    /// <inheritdoc cref="RecordAttribute.Copy"/>
    public bool Copy { get; set; }
}

/// <summary>Selector value of an alternative in a union.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CaseAttribute(int select) : Attribute
{
    public int Select { get; } = select;
}

/// <summary>Name of the selector for a union: an integer field declared before it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SelectAttribute(string selector) : Attribute
{
    public string Selector { get; } = selector;
}

/// <summary>An array with <paramref name="max"/> entries. The earlier field <paramref name="count"/> is the number of sent ones.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class CountAttribute(string count, int max) : Attribute
{
    public string Count { get; } = count;

    public int Max { get; } = max;
}

/// <summary>
/// A list with at most <paramref name="max"/> entries, sent after its count, a <typeparamref name="T"/>. The generator adds two properties:
/// the count by the name <paramref name="count"/>, and the maximum by the list's name, such as <c>ThiefListMax</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CountAttribute<T>(string count, int max) : CountAttribute(count, max);

/// <summary>An array whose entries are all sent.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FixedAttribute(int size) : Attribute
{
    public int Size { get; } = size;
}

/// <summary>Maximum number of bytes of a text, or of each text in an array, including the terminating zero.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TextAttribute(int limit) : Attribute
{
    public int Limit { get; } = limit;
}

/// <summary>A record that is only sent if the earlier byte field <paramref name="present"/> is 1.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PresentAttribute(string present) : Attribute
{
    public string Present { get; } = present;
}

/// <summary>Value that <c>create</c> sets.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DefaultAttribute(long value) : Attribute
{
    public long Value { get; } = value;
}
