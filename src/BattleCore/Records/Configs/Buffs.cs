using ProtoBase;

namespace BattleCore;

[Record]
public partial class BuffConfig
{
    public int BuffID;
    public byte TimeType; // BuffTimeType
    public byte ReplaceType; // when added again: 0: starts over, 1: refused, 2: lasts longer, from 3: stacks
    public BuffTriggleState State;
}

public enum BuffTimeType
{
    BUFF_TIME_DURING = 0,
    BUFF_TIME_INFINIT = 1,
}

[Record]
public partial class BuffTriggleState
{
    public ushort StateID; // BuffStateID
    public FP StateParam;
}

/// <summary>One stack level of a buff.</summary>
[Record]
public partial class BuffAttrConfig
{
    public int BuffID, StackNum;
    public FP DurTime; // seconds
    public byte RemoveWhenDie; // 1: in PvP
    public int EffectID;
    public SkillAttrDamageData DotDamageData;
    public BuffDotTickConfig DotTickConfig;
    [Fixed(6)] public ResAttrImpactData[] AttrData;
    public BuffFuncData FuncData;
}

[Record]
public partial class BuffDotTickConfig
{
    public FP TickTime; // seconds
    public byte TickWhenAdd; // not 0: also at once when added
    public byte RemoveAfterDot; // 1: ends with its first tick
}

[Record]
public partial class BuffFuncData { public int FuncId; [Fixed(4)] public uint[] FuncParam; }

/// <summary>What a state forbids and allows the actor that has it.</summary>
[Record]
public partial class BuffStateForbidRule
{
    public int StateID;
    public byte AffectedByResistance; // 1: resistance shortens it
    public byte MoveForbid; // 1: who has it can't walk
    public byte SkillForbid; // 1: he can't play skills
    public byte DamageForbid; // 1: he takes no damage
    public byte WalkOnWater; // 1: water doesn't stop him
    public byte WalkOnBox; // 1: boxes don't stop him
    public byte NoCollider; // 1: he stands in nobody's way
    public byte ForceCollider; // 1: he does
}

[Record]
public partial class BuffFuncSkillAttrConfig
{
    public uint ID, SkillID;
    [Fixed(3)] public ResAttrImpactData[] AttrData;
}
