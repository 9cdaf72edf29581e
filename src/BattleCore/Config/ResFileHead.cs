using ProtoBase;

namespace BattleCore;

/// <summary>The first bytes of a config table's file.</summary>
[Record]
public partial class ResFileHead
{
    public const uint Tag = 11759;
    public const int Size = 20;

    public uint tag, len, version, resnum, crc32;
}
