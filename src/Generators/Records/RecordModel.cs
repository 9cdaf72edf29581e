namespace Generators.Records;

public enum FieldKind
{
    Number,
    Text,
    Record,
    Union,
}

public enum FieldShape
{
    Single,

    /// <summary>On the wire while the control field is 1.</summary>
    Optional,

    /// <summary>An array whose entries are all on the wire.</summary>
    Fixed,

    /// <summary>An array of which the control field tells how many entries are on the wire.</summary>
    Counted,
}

public sealed record FieldModel(string Name, FieldKind Kind, FieldShape Shape, string Type)
{
    /// <summary>The most bytes of a text.</summary>
    public int Limit { get; init; }

    /// <summary>The slots of an array.</summary>
    public int Size { get; init; }

    /// <summary>The earlier field that counts an array, tells whether a record is there, or selects from a union.</summary>
    public string Control { get; init; } = "";

    public bool ControlSigned { get; init; }

    /// <summary>Whether the field's record or union has anything to do in <c>create</c>.</summary>
    public bool Prepared { get; init; }

    /// <summary>A property makes its own value, when it is first asked for.</summary>
    public bool IsProperty { get; init; }

    public long? Default { get; init; }

    /// <summary>The selector value of a union's alternative.</summary>
    public int Case { get; init; }
}

/// <param name="Interface">What the record implements; none for a union.</param>
public sealed record RecordModel(string Namespace, string Name, string? Interface, bool HasCreate, bool HasCopy, EquatableArray<FieldModel> Fields);

/// <summary>What was read of one declaration. The faults stand apart: they move with every line above them.</summary>
public sealed record Declaration(RecordModel? Record, EquatableArray<Fault> Faults);
