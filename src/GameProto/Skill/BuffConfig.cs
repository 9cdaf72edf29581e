namespace ResDef;

[Record]
public partial class BuffConfig
{
    public int BuffID;
    [Text(1024)] public string BuffName;
    [Text(64)] public string BuffIcon;
    [Text(1024)] public string BuffDesc;
    public int BuffVisualID;
    public byte TimeType; // BuffTimeType
    public byte ReplaceType; // when added again: 0: starts over, 1: refused, 2: lasts longer, from 3: stacks
    public BuffTriggleState State;
    public int AddHpEffID; // the effect with which its healing shows
}

[Record]
public partial class BuffTriggleState
{
    public ushort StateID; // BuffStateID
    public float StateParam;
}

/// <summary>One stack level of a buff.</summary>
[Record]
public partial class BuffAttrConfig
{
    public int BuffID;
    public int StackNum; // from so many stacks on
    public float DurTime; // seconds that it lasts
    public byte RemoveWhenDie; // 1: in PvP
    public int EffectID; // BuffVisualID
    public SkillAttrDamageData DotDamageData;
    public BuffDotTickConfig DotTickConfig;
    [Fixed(6)] public ResAttrImpactData[] AttrData;
    public BuffFuncData FuncData;
}

[Record]
public partial class BuffDotTickConfig
{
    public float TickTime; // seconds
    public byte TickWhenAdd; // not 0: also at once when added
    public byte RemoveAfterDot; // 1: ends with its first tick
}

[Record]
public partial class BuffFuncData { public int FuncId; [Fixed(4)] public uint[] FuncParam; }

/// <summary>How a buff is seen on an actor.</summary>
[Record]
public partial class BuffVisualConfig
{
    public int BuffVisualID;
    [Fixed(2)] public BuffEffectDef[] Effect;
    public BuffEffectDef EndEffect;
    public byte HaveHighLight; // 1: the figure shines as `HighLight` says
    public BuffVisualHighLight HighLight;
    public BuffEffectDef TriggerEffect;
}

[Record]
public partial class BuffEffectDef
{
    [Text(128)] public string Effect;
    [Text(64)] public string EffectDummy;
    public byte IsUIEffect, EffectSyncRotate, EffectSortLayer, Direction;
    public float OffsetX, OffsetY, OffsetZ, DurTime, Scale;
}

[Record]
public partial class BuffVisualHighLight { public float HitFlashColorR, HitFlashColorG, HitFlashColorB, HitFlashBias; }
