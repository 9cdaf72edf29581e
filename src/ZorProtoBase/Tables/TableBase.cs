namespace ProtoBase;

/// <summary>
/// A config table that is read once, on its first use, by whichever thread comes first: the battle's job runs beside the main
/// thread. One that is missing is empty.
/// </summary>
public abstract class TableBase<T>(Func<List<T>?> read) where T : BProtoBaseStruct, new()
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

    /// <summary>The next use reads the table again.</summary>
    public void Clear() => m_rawList = null;

    protected void CheckLoad()
    {
        if (m_rawList == null)
            Load();
    }

    /// <summary>Builds the keyed view anew; false at a repeated key, which leaves the rows before it.</summary>
    protected abstract bool Fill(List<T> rows);

    private void Load()
    {
        lock (m_lock)
        {
            if (m_rawList != null)
                return;

            List<T> kept = [];
            try
            {
                List<T> rows = read() ?? [];
                if (Fill(rows))
                    kept = rows;
            }
            finally
            {
                // Also a load that fails isn't tried again.
                m_rawList = kept;
            }
        }
    }
}
