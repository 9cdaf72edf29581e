/*
 * Indexes rows by two keys through nested dictionaries, the outer one by the first key. Reading
 * Data triggers the load in the base class, which calls Fill.
 */
using System.Diagnostics.CodeAnalysis;

namespace ProtoBase;

/// <summary>A config table with one row for each pair of keys.</summary>
public abstract class PairKeyedTable<K1, K2, T>(Func<List<T>?> read, Func<T, K1> convKey1, Func<T, K2> convKey2) : TableBase<T>(read)
    where K1 : notnull where K2 : notnull where T : BProtoBaseStruct, new()
{
    private Dictionary<K1, Dictionary<K2, T>> m_data = [];

    public Dictionary<K1, Dictionary<K2, T>> Data
    {
        get
        {
            CheckLoad();
            return m_data;
        }
    }

    public bool TryGetValue(K1 key1, K2 key2, [MaybeNullWhen(false)] out T itemData)
    {
        // Needed because the second lookup, which would set itemData, is skipped when key1 is
        // unknown.
        itemData = default;
        return Data.TryGetValue(key1, out var rows) && rows.TryGetValue(key2, out itemData);
    }

    protected override object KeyOf(T row) => (convKey1(row), convKey2(row));

    protected override int Fill(List<T> rows)
    {
        m_data = [];
        // The search ends at the first refused row, so (1,1), (1,2), (1,1) returns 2 and keeps two
        // rows.
        return rows.FindIndex(row => !Add(row));
    }

    /// <summary>Adds a row. False when its keys are taken.</summary>
    private bool Add(T row)
    {
        var key1 = convKey1(row);
        if (!m_data.TryGetValue(key1, out var group))
            m_data.Add(key1, group = []);

        return group.TryAdd(convKey2(row), row);
    }
}
