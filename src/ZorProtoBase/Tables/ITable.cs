namespace ProtoBase;

/// <summary>Lets tools find a table's record type and the keys of its rows.</summary>
public interface ITable
{
    Type RecordType { get; }

    /// <summary>Returns the unique key of a row; null if the table has no unique keys.</summary>
    object? KeyOf(object row);
}
