namespace Generators.Records;

/// <summary>Kinds of values that a record can contain.</summary>
public enum FieldKind
{
    Number,
    Text,
    Record,
    Union,
}

/// <summary>How many values a field has, and which of them are sent.</summary>
public enum FieldShape
{
    Single,

    /// <summary>A record that is only sent if the control field is 1.</summary>
    Optional,

    /// <summary>An array whose entries are all sent.</summary>
    Fixed,

    /// <summary>An array; the control field has the number of sent entries.</summary>
    Counted,

    /// <summary>A list, sent after its count.</summary>
    List,
}

/// <summary>A field of a record. For an array or a list, kind and type are those of its entries.</summary>
public sealed record FieldModel(string Name, FieldKind Kind, FieldShape Shape, string Type)
{
    /// <summary>Maximum number of bytes of a text.</summary>
    public int MaxBytes { get; init; }

    /// <summary>Length of an array, or the maximum of a list; 0 for other fields.</summary>
    public int Size { get; init; }

    /// <summary>
    /// Name of the earlier field with an array's count, an optional record's flag or a union's selector; for a list, of the generated property
    /// with its count.
    /// </summary>
    public string Control { get; init; } = "";

    public bool ControlSigned { get; init; }

    /// <summary>The type in which a list's count is sent.</summary>
    public string CountType { get; init; } = "";

    /// <summary>Whether <c>create</c> of the field's record or union does anything.</summary>
    public bool NeedsCreate { get; init; }

    public long? Default { get; init; }

    /// <summary>The selector value of a union's alternative.</summary>
    public int Case { get; init; }
}

/// <param name="Interface">The interface that the record implements; null for a union.</param>
public sealed record RecordModel(string Namespace, string Name, string? Interface, bool HasCreate, bool HasCopy, EquatableArray<FieldModel> Fields);

/// <summary>
/// Result of reading one declaration. Errors are kept out of the model, because their line numbers change with every edit above and would
/// cause code to be generated again.
/// </summary>
public sealed record Declaration(RecordModel? Record, EquatableArray<Fault> Faults);
