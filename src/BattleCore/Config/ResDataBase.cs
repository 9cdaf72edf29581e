using ProtoBase;

namespace BattleCore;

/// <summary>A config table that is read once, on its first use. One that is missing is empty.</summary>
public abstract class ResDataBase<T> where T : BProtoBaseStruct, new()
{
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

    protected void CheckLoad()
    {
        if (m_rawList != null)
            return;

        // A load that fails isn't tried again.
        m_rawList = [];
        List<T>? rows = ResBinUtil.ReadResBin<T>();
        if (rows != null && Fill(rows))
            m_rawList = rows;
    }

    /// <summary>Builds the keyed view; false at a repeated key, which leaves the rows before it.</summary>
    protected abstract bool Fill(List<T> rows);
}
