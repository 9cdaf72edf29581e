namespace ResDef;

[Record]
public partial class BuffConfig
{
    public int BuffID;
    [Text(1024)] public string BuffName;
    [Text(64)] public string BuffIcon;
    [Text(1024)] public string BuffDesc;
    public int BuffVisualID;
    public byte TimeType; // `BuffTimeType`
    public byte ReplaceType; // when added again: 0: restarts, 1: is rejected, 2: lasts longer, from 3: stacks
    public BuffTriggleState State;
    public int AddHpEffID; // effect shown when it heals
}

[Record]
public partial class BuffTriggleState
{
    public ushort StateID; // `BuffStateID`
    public float StateParam; // its meaning depends on the state
}

/// <summary>One stack level of a buff.</summary>
[Record]
public partial class BuffAttrConfig
{
    public int BuffID;
    public int StackNum; // minimum number of stacks for this row
    public float DurTime; // duration in seconds
    public byte RemoveWhenDie; // 1: removed at death in PvP
    public int EffectID; // row of `BuffVisualConfig`, unless `BuffConfig` names one
    public SkillAttrDamageData DotDamageData;
    public BuffDotTickConfig DotTickConfig;
    [Fixed(6)] public ResAttrImpactData[] AttrData;
    public BuffFuncData FuncData;
}

[Record]
public partial class BuffDotTickConfig
{
    public float TickTime; // seconds
    public byte TickWhenAdd; // not 0: the first tick is immediately after adding the buff
    public byte RemoveAfterDot; // 1: removed after the first tick
}

[Record]
public partial class BuffFuncData
{
    public int FuncId;
    [Fixed(4)] public uint[] FuncParam; // their meaning depends on the function
}

/// <summary>Look of a buff on an actor.</summary>
[Record]
public partial class BuffVisualConfig
{
    public int BuffVisualID;
    [Fixed(2)] public BuffEffectDef[] Effect;
    public BuffEffectDef EndEffect;
    public byte HaveHighLight; // 1: the model is highlighted as set in `HighLight`
    public BuffVisualHighLight HighLight;
    public BuffEffectDef TriggerEffect;
}

[Record]
public partial class BuffEffectDef
{
    [Text(128)] public string Effect;
    [Text(64)] public string EffectDummy;
    public byte IsUIEffect; // 1: shown on the screen instead of the actor
    public byte EffectSyncRotate, EffectSortLayer, Direction;
    public float OffsetX, OffsetY, OffsetZ, DurTime, Scale;
}

[Record]
public partial class BuffVisualHighLight
{
    public float HitFlashColorR, HitFlashColorG, HitFlashColorB;
    public float HitFlashBias; // nothing reads it
}
