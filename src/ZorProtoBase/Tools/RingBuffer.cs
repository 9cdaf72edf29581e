namespace ZorGame;

/// <summary>A ring buffer of bytes. One byte always stays free, to distinguish a full buffer from an empty one.</summary>
public sealed class RingBuffer
{
    private byte[] m_buff = [];
    private int m_buffHead, m_buffTail, m_buffMaxSize;
    private bool m_autoIncrease;

    public RingBuffer(int maxSize, bool autoIncrease) => Init(maxSize, autoIncrease);

    /// <summary>Creates an empty buffer. False for an invalid size.</summary>
    public bool Init(int maxSize, bool autoIncrease)
    {
        if (maxSize < 1)
            return false;

        m_autoIncrease = autoIncrease;
        m_buff = new byte[maxSize];
        m_buffMaxSize = maxSize;
        Clear();
        return true;
    }

    public int GetDataLen() => m_buffTail - m_buffHead + (m_buffHead <= m_buffTail ? 0 : m_buffMaxSize);

    public int GetCapacity() => m_buffMaxSize - 1;

    public void Clear() => m_buffHead = m_buffTail = 0;

    /// <summary>Checks the free space for more bytes. Enlarges the buffer to a multiple of its size if that is allowed.</summary>
    public bool EnsureCapacity(int dataLen)
    {
        var held = GetDataLen();
        if (dataLen <= GetCapacity() - held)
            return true;

        if (!m_autoIncrease)
            return false;

        var larger = new byte[checked((held + dataLen + m_buffMaxSize) / m_buffMaxSize * m_buffMaxSize)];
        FetchData(larger, 0, held);
        m_buff = larger;
        m_buffMaxSize = larger.Length;
        m_buffHead = 0;
        m_buffTail = held;
        BLogger.Warning("auto increase ring buffer, new size is {0}", m_buffMaxSize);
        return true;
    }

    /// <summary>Adds bytes. Returns false if there isn't room for all of them.</summary>
    public bool PushData(byte[] src, int offset, int dataLen)
    {
        if (!EnsureCapacity(dataLen))
        {
            BLogger.Warning("ring buffer is full now, in data[{0}] new data[{1}]", GetDataLen(), dataLen);
            return false;
        }

        var data = src.AsSpan(offset, dataLen);
        var untilEnd = Math.Min(dataLen, m_buffMaxSize - m_buffTail);
        data[..untilEnd].CopyTo(m_buff.AsSpan(m_buffTail));
        data[untilEnd..].CopyTo(m_buff);
        m_buffTail = (m_buffTail + dataLen) % m_buffMaxSize;
        return true;
    }

    /// <returns>Number of removed bytes; less than requested if the buffer has fewer.</returns>
    public int FetchData(byte[] dest, int offset, int dataLen)
    {
        var count = Math.Min(dataLen, GetDataLen());
        if (count <= 0)
            return count;

        var data = dest.AsSpan(offset, count);
        var untilEnd = Math.Min(count, m_buffMaxSize - m_buffHead);
        m_buff.AsSpan(m_buffHead, untilEnd).CopyTo(data);
        m_buff.AsSpan(0, count - untilEnd).CopyTo(data[untilEnd..]);
        m_buffHead = (m_buffHead + count) % m_buffMaxSize;
        return count;
    }
}
