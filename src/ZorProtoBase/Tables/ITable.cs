namespace ProtoBase;

/// <summary>What tools ask of a table about rows that they have themselves.</summary>
public interface ITable
{
    Type RecordType { get; }

    /// <summary>What no other row of the table has; null when it finds its rows in other ways.</summary>
    object? KeyOf(object row);
}
