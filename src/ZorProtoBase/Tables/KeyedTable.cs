/*
 * Indexes rows by a single key. Reading Data or calling TryGetValue makes the base class load the
 * table if needed, and the load calls Fill to build the dictionary.
 */
using System.Diagnostics.CodeAnalysis;

namespace ProtoBase;

/// <summary>A config table with one row for each key.</summary>
public abstract class KeyedTable<K, T>(Func<List<T>?> read, Func<T, K> convKey) : TableBase<T>(read)
    where K : notnull where T : BProtoBaseStruct, new()
{
    private Dictionary<K, T> m_data = [];

    public Dictionary<K, T> Data
    {
        get
        {
            CheckLoad();
            return m_data;
        }
    }

    public bool TryGetValue(K key, [MaybeNullWhen(false)] out T itemData) => Data.TryGetValue(key, out itemData);

    protected override object KeyOf(T row) => convKey(row);

    protected override int Fill(List<T> rows)
    {
        m_data = new Dictionary<K, T>(rows.Count);
        // FindIndex stops at the first row that TryAdd refuses: keys 5, 6, 5 give index 2, and -1
        // means no duplicate.
        return rows.FindIndex(row => !m_data.TryAdd(convKey(row), row));
    }
}
