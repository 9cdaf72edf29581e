using ProtoBase;

namespace net;

/// <summary>The head of everything that travels over the game connection. Only it can be read before deciphering.</summary>
[Record]
public partial class CSSecHeadEx
{
    /// <summary>12869 for a complex package, 12870 for a simple one.</summary>
    [Default(12869)] public ushort Magic;

    /// <summary>The bytes of the whole wrapped package, this head included.</summary>
    public uint PkgLen;
}

[Record]
public partial class CSSecBody
{
    /// <summary>CRC-32 of the game package inside.</summary>
    public uint Crc;

    /// <summary>Counts the packages sent on this connection.</summary>
    public ushort Seq;
}

/// <summary>The whole prefix of a game package.</summary>
[Record]
public partial class CSSecPkgPartEx
{
    public CSSecHeadEx Head;
    public CSSecBody Body;
}
