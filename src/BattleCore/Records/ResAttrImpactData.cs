using ProtoBase;

namespace BattleCore;

/// <summary>An attribute modifier in a table.</summary>
[Record]
public partial class ResAttrImpactData
{
    public short DataType; // an ActorAttrDataType
    public byte AddType; // an ActorAttrAddType
    public FP Value;
}
