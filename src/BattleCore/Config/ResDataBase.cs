using ProtoBase;

namespace BattleCore;

/// <summary>A config table that is read once, on its first use. One that is missing is empty.</summary>
public abstract class ResDataBase<T> where T : BProtoBaseStruct, new()
{
    private readonly Lock m_loadLock = new();
    private List<T>? m_rawList;

    /// <summary>The rows in the order of the file.</summary>
    public List<T> RawList
    {
        get
        {
            CheckLoad();
            return m_rawList!;
        }
    }

    /// <summary>Battles on several threads may ask for the first time at once.</summary>
    protected void CheckLoad()
    {
        if (Volatile.Read(ref m_rawList) != null)
            return;
        lock (m_loadLock)
        {
            // A load that fails isn't tried again.
            if (m_rawList == null)
                Volatile.Write(ref m_rawList, ResBinUtil.ReadResBin<T>() is { } rows && Fill(rows) ? rows : []);
        }
    }

    /// <summary>Builds the keyed view; false at a repeated key, which leaves the rows before it.</summary>
    protected abstract bool Fill(List<T> rows);
}
