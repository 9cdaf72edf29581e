/*
 * Add packs each record into a buffer and appends the used bytes to m_rows. ToBytes packs the
 * header last, when the length and number of the rows are known, and puts it in front.
 */
using ProtoBase;

namespace ContentBuilder;

/// <summary>Writes a table in the game's binary format: a header, then the packed rows.</summary>
internal sealed class TableFile
{
    [ThreadStatic]
    private static PbWriteBuf? s_row;

    /// <summary>
    /// All instances on a thread share this buffer, so its content must be copied out before the
    /// next pack.
    /// </summary>
    private readonly PbWriteBuf m_row = s_row ??= new(1 << 20);
    private readonly MemoryStream m_rows = new();
    private uint m_count;

    public void Add(BProtoBaseStruct record)
    {
        m_row.clearUsedData();
        if (record.pack(m_row, 0, new PbStack()) is var code and not PbError.ErrorType.PB_NO_ERROR)
            throw new InvalidOperationException($"{record.GetType().Name} can't be packed: {code}");

        m_rows.Write(m_row.getBeginPtr()!, 0, m_row.getUsedSize());
        m_count++;
    }

    public byte[] ToBytes()
    {
        var head = new ResFileHead { tag = ResFileHead.Tag, len = (uint)m_rows.Length, resnum = m_count };
        m_row.clearUsedData();
        head.pack(m_row, 0, new PbStack());
        return [.. m_row.getBeginPtr()!.AsSpan(0, m_row.getUsedSize()), .. m_rows.ToArray()];
    }
}
