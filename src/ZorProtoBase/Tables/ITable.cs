using System.Collections;

namespace ProtoBase;

/// <summary>What tools ask of a table about rows that they have themselves.</summary>
public interface ITable
{
    Type RecordType { get; }

    /// <summary>The index of the first row whose key an earlier one has; -1 when all differ.</summary>
    int FindRepeated(IList rows);
}
