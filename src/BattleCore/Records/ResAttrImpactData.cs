using ProtoBase;

namespace BattleCore;

/// <summary>A modifier as tables hold it.</summary>
[Record]
public partial class ResAttrImpactData
{
    public short DataType; // an ActorAttrDataType
    public byte AddType; // an ActorAttrAddType
    public FP Value;
}
