using ProtoBase;

namespace net;

/// <summary>Head of a frame on the game connection. The rest of the frame is encrypted.</summary>
[Record]
public partial class CSSecHeadEx
{
    /// <summary>12869: strong encryption, 12870: simple encryption.</summary>
    [Default(12869)] public ushort Magic;

    /// <summary>Length of the whole frame in bytes, including this head.</summary>
    public uint PkgLen;
}

/// <summary>Checksum and number of a frame, at the beginning of its encrypted part.</summary>
[Record]
public partial class CSSecBody
{
    /// <summary>CRC-32 of the package.</summary>
    public uint Crc;

    /// <summary>Number of the frame on this connection, from 0.</summary>
    public ushort Seq;
}

/// <summary>Everything in a frame before the package.</summary>
[Record]
public partial class CSSecPkgPartEx
{
    public CSSecHeadEx Head;
    public CSSecBody Body;
}
