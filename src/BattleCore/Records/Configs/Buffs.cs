using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class BuffConfig
{
    public int BuffID;
    public byte TimeType; // BuffTimeType
    public byte ReplaceType; // when added again: 0: restarts, 1: is rejected, 2: lasts longer, from 3: stacks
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
    public byte RemoveWhenDie; // 1: removed at death in PvP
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
    public byte TickWhenAdd; // not 0: the first tick is immediately after adding the buff
    public byte RemoveAfterDot; // 1: removed after the first tick
}

[Record]
public partial class BuffFuncData { public int FuncId; [Fixed(4)] public uint[] FuncParam; }

/// <summary>What a buff state forbids and allows.</summary>
[Record]
public partial class BuffStateForbidRule
{
    public int StateID;
    public byte AffectedByResistance; // 1: resistance shortens it
    public byte MoveForbid; // 1: the actor can't move
    public byte SkillForbid; // 1: the actor can't use skills
    public byte DamageForbid; // 1: the actor takes no damage
    public byte WalkOnWater; // 1: water doesn't block the actor
    public byte WalkOnBox; // 1: boxes don't block the actor
    public byte NoCollider; // 1: the actor has no collider
    public byte ForceCollider; // 1: the actor has a collider in any case
}

[Record]
public partial class BuffFuncSkillAttrConfig
{
    public uint ID, SkillID;
    [Fixed(3)] public ResAttrImpactData[] AttrData;
}
