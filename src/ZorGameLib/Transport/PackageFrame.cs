using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using net;
using ProtoBase;

namespace ZorGame;

/// <summary>
/// Wraps packages into frames and unwraps them, on the client and on the server. A frame has a plain head and an encrypted body.
/// </summary>
public sealed class PackageFrame
{
    /// <summary>Offset of the package in its frame.</summary>
    public const int PackageAt = c_headSize + c_bodyHeadSize;

    /// <summary>Sizes of the plain head, and of what precedes the package in the encrypted body: checksum and number.</summary>
    private const int c_headSize = 6, c_bodyHeadSize = 6;
    private const int c_commandAt = PackageAt + 2, c_lengthAt = PackageAt + 4;

    /// <summary>Shorter frames are damaged or incomplete: both heads and a byte of the package.</summary>
    private const int c_smallest = PackageAt + 1;

    /// <summary>The encrypted part is padded to a multiple of these lengths, for complex and for simple encryption.</summary>
    private const int c_block = 16, c_simpleBlock = 4;

    /// <summary>Marks at the beginning of frames, for complex and for simple encryption.</summary>
    private const ushort c_complex = 12869, c_simple = 12870;

    private readonly CSSecPkgPartEx m_part = new();
    private readonly PbWriteBuf m_writeBuf = new();
    private readonly PbReadBuf m_readBuf = new();
    private readonly PbStack m_stack = new();
    private readonly Crc32 m_crc32 = new();
    private uint[] m_encKey = new uint[4];
    private uint m_simpleEncKey;
    private ushort m_encSeq;
    private int m_lastCmdId;

    /// <summary>Error of the last invalid frame.</summary>
    public string Fault { get; private set; } = "";

    /// <summary>Sets the key of the complex encryption: the first 16 bytes of the text.</summary>
    public void SetEncryptKey(string key)
    {
        m_encKey = FastXXTEA.ToUInt32Array(Encoding.UTF8.GetBytes(key), false);
        if (m_encKey.Length < 4)
            Array.Resize(ref m_encKey, 4);
    }

    public void SetSimpleEncKey(uint key) => m_simpleEncKey = BitConverter.IsLittleEndian ? BinaryPrimitives.ReverseEndianness(key) : key;

    /// <summary>Restarts the numbering of frames, for a new connection.</summary>
    public void Restart() => m_encSeq = 0;

    /// <param name="package">Contains one packed package.</param>
    /// <returns>Length of the frame; 0 if <paramref name="frame"/> is too small.</returns>
    public int Wrap(PbWriteBuf package, byte[] frame, bool simpleEnc)
    {
        var size = package.getUsedSize();
        var block = simpleEnc ? c_simpleBlock : c_block;
        var enciphered = (c_bodyHeadSize + size + block - 1) / block * block;
        if (c_headSize + enciphered > frame.Length)
            return 0;

        m_part.Head.Magic = simpleEnc ? c_simple : c_complex;
        m_part.Head.PkgLen = (uint)(c_headSize + enciphered);
        m_part.Body.Crc = m_crc32.ComputeChecksum(package.getBeginPtr()!, 0, size);
        m_part.Body.Seq = m_encSeq++;
        m_writeBuf.set(frame, frame.Length);
        m_part.pack(m_writeBuf, 0, m_stack);
        package.getBeginPtr().AsSpan(0, size).CopyTo(frame.AsSpan(PackageAt));
        if (simpleEnc)
            XorWithKey(frame.AsSpan(c_headSize, enciphered));
        else
            FastXXTEA.DoxxV2(frame, c_headSize, enciphered, m_encKey);

        return c_headSize + enciphered;
    }

    /// <summary>Reads a frame's length from its head; 0 if the head is incomplete.</summary>
    public static uint LengthOf(ReadOnlySpan<byte> begun) =>
        begun.Length < c_headSize ? 0 : BinaryPrimitives.ReadUInt32BigEndian(begun[(c_headSize - sizeof(uint))..]);

    /// <summary>Decrypts a frame in place and checks it.</summary>
    /// <param name="held">Number of received bytes from <paramref name="start"/> on.</param>
    /// <returns>Length of the frame; 0 if it is incomplete, -1 if it is damaged.</returns>
    public int Unwrap(byte[] buff, int start, int held)
    {
        if (held < c_smallest)
            return 0;

        m_readBuf.set(buff, start + held);
        m_readBuf.setUsedSize(start);
        m_part.Head.unpack(m_readBuf, 0, m_stack);
        var magic = m_part.Head.Magic;
        var length = m_part.Head.PkgLen;
        if (magic is not (c_complex or c_simple))
            return SetFault($"invalid pkg magic: {magic}, recv tail: {held}, last Cmd: {m_lastCmdId}");

        if (length < c_smallest || length >= buff.Length)
            return SetFault($"invalid pkg buff len: {length}");

        if (length > held)
            return 0;

        var body = buff.AsSpan(start + c_headSize, (int)length - c_headSize);
        if (magic == c_complex)
            FastXXTEA.DexxV2(buff, start + c_headSize, body.Length, m_encKey);
        else if (body.Length % c_simpleBlock == 0)
            XorWithKey(body);
        else
            return SetFault($"invalid pkg enc body len: {body.Length}");

        m_readBuf.readUInt16(out var command, start + c_commandAt);
        if (!IsIntact(buff, start, length))
        {
            var kind = magic == c_complex ? "Complex" : "Simple";
            return SetFault($"{kind} Pkg Crc not match: bodyLen[{body.Length}] Cmd[{command}] LastCmd[{m_lastCmdId}]");
        }

        m_lastCmdId = command;
        return (int)length;
    }

    /// <summary>Whether the package is within its frame and its checksum is correct.</summary>
    private bool IsIntact(byte[] buff, int start, uint length)
    {
        if (length < c_lengthAt + sizeof(uint))
            return false;

        m_readBuf.readUInt32(out var size, start + c_lengthAt);
        if (size > length - PackageAt)
            return false;

        m_readBuf.readUInt32(out var crc, start + c_headSize);
        return m_crc32.ComputeChecksum(buff, start + PackageAt, (int)size) == crc;
    }

    private int SetFault(string fault)
    {
        Fault = fault;
        return -1;
    }

    /// <summary>XORs every four bytes with the key; a second call restores them.</summary>
    private void XorWithKey(Span<byte> body)
    {
        var words = MemoryMarshal.Cast<byte, uint>(body);
        var wide = MemoryMarshal.Cast<uint, Vector<uint>>(words);
        foreach (ref var word in wide)
            word ^= new Vector<uint>(m_simpleEncKey);

        foreach (ref var word in words[(wide.Length * Vector<uint>.Count)..])
            word ^= m_simpleEncKey;
    }
}
