namespace ProtoBase;

/// <summary>A config table with several rows for each key, in the order of the file.</summary>
public abstract class GroupedTable<K, T>(Func<List<T>?> read, Func<T, K> convKey) : TableBase<T>(read)
    where K : notnull where T : BProtoBaseStruct, new()
{
    private Dictionary<K, List<T>> m_data = [];

    public Dictionary<K, List<T>> Data
    {
        get
        {
            CheckLoad();
            return m_data;
        }
    }

    protected override int Fill(List<T> rows)
    {
        m_data = [];
        foreach (var row in rows)
        {
            var key = convKey(row);
            if (!m_data.TryGetValue(key, out var group))
                m_data.Add(key, group = []);

            group.Add(row);
        }

        // No key is a duplicate: each may have several rows.
        return -1;
    }
}
