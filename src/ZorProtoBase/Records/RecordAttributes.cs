namespace ProtoBase;

/// <summary>
/// Marks a partial class as a message record that is the body of a package. The generator writes its
/// constructor, <c>create</c>, <c>pack</c> and <c>unpack</c>, and adds it to the package union.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MessageAttribute(int command) : Attribute
{
    public int Command { get; } = command;

    /// <summary>The union's member; by default the record's name without its prefix "CS".</summary>
    public string? Member { get; set; }
}

/// <summary>Marks a partial class as a record that stands inside others, or as a row of a config table.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RecordAttribute : Attribute
{
    /// <summary>Whether the generator also writes <c>CopyTo</c>, a deep copy into a kept record. What it holds needs it too.</summary>
    public bool Copy { get; set; }
}

/// <summary>
/// What the plain records of an assembly implement, for the generator. Without it, it is
/// <see cref="BProtoBaseStruct"/>; messages are always a <see cref="ProtoBaseMessage"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class RecordInterfaceAttribute(Type type) : Attribute
{
    public Type Type { get; } = type;
}

/// <summary>Marks the partial class that gets a member for every message record of its assembly.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MessageUnionAttribute : Attribute;

/// <summary>Marks a partial class as a union: one field an alternative, chosen by a selector of the record that holds it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UnionAttribute : Attribute
{
    /// <inheritdoc cref="RecordAttribute.Copy"/>
    public bool Copy { get; set; }
}

/// <summary>The selector value that chooses this alternative of a union.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CaseAttribute(int select) : Attribute
{
    public int Select { get; } = select;
}

/// <summary>The selector of a union field: an integer field declared before it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SelectAttribute(string selector) : Attribute
{
    public string Selector { get; } = selector;
}

/// <summary>An array of up to <paramref name="max"/> entries, of which the earlier field <paramref name="count"/> are on the wire.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CountAttribute(string count, int max) : Attribute
{
    public string Count { get; } = count;

    public int Max { get; } = max;
}

/// <summary>An array whose entries are always all on the wire.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FixedAttribute(int size) : Attribute
{
    public int Size { get; } = size;
}

/// <summary>The most bytes that a text, or each text of an array, may take on the wire, its closing zero included.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TextAttribute(int limit) : Attribute
{
    public int Limit { get; } = limit;
}

/// <summary>A record that is on the wire only while the earlier 8-bit field <paramref name="present"/> is 1.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PresentAttribute(string present) : Attribute
{
    public string Present { get; } = present;
}

/// <summary>The value that <c>create</c> gives this field.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DefaultAttribute(long value) : Attribute
{
    public long Value { get; } = value;
}
