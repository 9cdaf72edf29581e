namespace ProtoBase;

/// <summary>Lets tools find a table's record type and the keys of its rows.</summary>
public interface ITable
{
    Type RecordType { get; }

    /// <summary>What no other row of the table has; null when it finds its rows in other ways.</summary>
    object? KeyOf(object row);
}
