/*
 * Computes a checksum in one call or in steps: StartComputed drops earlier data, AppendData may
 * follow several times, and crc changes only in Finish.
 */
namespace ZorGame;

/// <summary>CRC-32 checksum of index files and packages. An object can be used repeatedly.</summary>
public sealed class Crc32
{
    private readonly System.IO.Hashing.Crc32 m_sum = new();

    public uint crc { get; private set; }

    public void StartComputed() => m_sum.Reset();

    /// <summary>
    /// A negative size counts as 0, so nothing is added.
    /// </summary>
    public void AppendData(byte[] bytes, int offset, int size) => m_sum.Append(bytes.AsSpan(offset, Math.Max(0, size)));

    public void Finish() => crc = m_sum.GetCurrentHashAsUInt32();

    public uint ComputeChecksum(byte[] bytes) => ComputeChecksum(bytes, 0, bytes.Length);

    public uint ComputeChecksum(byte[] bytes, int offset, int size)
    {
        BLogger.Assert(offset + size <= bytes.Length);
        StartComputed();
        AppendData(bytes, offset, size);
        Finish();
        return crc;
    }
}
