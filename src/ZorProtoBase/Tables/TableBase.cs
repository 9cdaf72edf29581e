using ZorGame;

namespace ProtoBase;

/// <summary>
/// A config table that is loaded at first use. Loading is thread-safe, because battles run on another thread. A missing table is
/// empty.
/// </summary>
public abstract class TableBase<T>(Func<List<T>?> read) : ITable where T : BProtoBaseStruct, new()
{
    private readonly Lock m_lock = new();
    private volatile List<T>? m_rawList;

    /// <summary>The rows in the order of the file.</summary>
    public List<T> RawList
    {
        get
        {
            CheckLoad();
            return m_rawList!;
        }
    }

    Type ITable.RecordType => typeof(T);

    object? ITable.KeyOf(object row) => KeyOf((T)row);

    /// <summary>Unloads the table, so that it is loaded again at the next use.</summary>
    public void Clear() => m_rawList = null;

    protected void CheckLoad()
    {
        if (m_rawList is null)
            Load();
    }

    /// <summary>Fills the dictionary, up to the first row with a duplicate key.</summary>
    /// <returns>The index of that row, or -1.</returns>
    protected abstract int Fill(List<T> rows);

    protected virtual object? KeyOf(T row) => null;

    private void Load()
    {
        lock (m_lock)
        {
            if (m_rawList is not null)
                return;

            List<T> kept = [];
            try
            {
                var rows = read() ?? [];
                var repeated = Fill(rows);

                // With a repeated key there is no list of rows, only the dictionary as far as it was filled.
                if (repeated < 0)
                    kept = rows;
                else
                    BLogger.EditorFatal("配置表: {0} 第{1}行 有重复键值: {2} ", typeof(T).Name, repeated + 1, KeyOf(rows[repeated]));
            }
            finally
            {
                // A failed load isn't repeated.
                m_rawList = kept;
            }
        }
    }
}
