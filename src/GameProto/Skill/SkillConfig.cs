namespace ResDef;

[Record]
public partial class SkillBaseConfg
{
    public uint SkillID;
    [Text(256)] public string SkillName;
    [Text(1024)] public string SkillDesc;
    public byte SkillType, DisableMove;
    public byte NotAffectByAttr; // 1: the caster's attributes don't change its bullets
    [Text(256)] public string SkillIcon;
    public uint GCDID, SkillDispID, CostMP;
    public uint SkillCD; // seconds
    [Fixed(2)] public SkillAttrDamageData[] AttrDamageData;
    [Fixed(4)] public int[] BuffID;
    public int SelectTargetType; // 1: nearest enemy, 2: the one with least HP, 3: any
}

/// <summary>How a skill, a buff or a touch turns attributes into damage.</summary>
[Record]
public partial class SkillAttrDamageData
{
    public int MagicType, AttrType;
    public float Param1, Param2, Param3; // factor, flat addition
}

[Record]
public partial class SubSkillConfg { public uint SkillID; [Text(256)] public string SkillIcon; public int SkillDispID; }

[Record]
public partial class SubSkillAttrConfig
{
    public uint SkillID;
    public int StackNum; // the stacks from which the row holds
    public int AddCount;
    public float DamageRatio, FiveEleDamageRatio;
}

[Record]
public partial class SkillEffectFuncConfg
{
    public uint EffectID, SkillID, BuffID;
    [Text(1024)] public string EffectDesc;
}
