namespace ResDef;

[Record]
public partial class SkillBaseConfg
{
    public uint SkillID; // id used in other tables
    [Text(256)] public string SkillName; // text shown to players
    [Text(1024)] public string SkillDesc; // text shown to players
    public byte SkillType; // `SkillType`
    public byte DisableMove; // 1: the caster can't move while using it
    public byte NotAffectByAttr; // 1: the caster's attributes don't change its bullets
    [Text(256)] public string SkillIcon; // name of its sprite
    public uint GCDID; // row of `GCDConfig`: cooldown shared with other skills; 0: none
    public uint SkillDispID; // file in content/SkillDisp with its effects and its look
    public uint CostMP; // energy for each use
    public uint SkillCD; // cooldown in seconds
    [Fixed(2)] public SkillAttrDamageData[] AttrDamageData; // damage of its hits
    [Fixed(4)] public int[] BuffID; // rows of `BuffConfig` that its file refers to by index
    public int SelectTargetType; // 1: nearest enemy, 2: the one with least HP, 3: any
}

/// <summary>How a skill, a buff or a collision calculates damage from attributes.</summary>
[Record]
public partial class SkillAttrDamageData
{
    public int MagicType; // 5: melee, 6: ranged, which the immortal path tells apart; not 0: plain damage numbers
    public int AttrType; // `SkillDamageType`; for buffs `BuffDotType`
    public float Param1, Param2, Param3; // factor, flat addition; nothing reads the third
}

[Record]
public partial class SubSkillConfg
{
    public uint SkillID; // id used in other tables
    [Text(256)] public string SkillIcon; // name of its sprite
    public int SkillDispID; // file in content/SkillDisp
}

[Record]
public partial class SubSkillAttrConfig
{
    public uint SkillID;
    public int StackNum; // minimum number of stacks for this row
    public int AddCount; // additional bullets, targets or rebounds, depending on the sub-skill
    public float DamageRatio; // factor on the damage
    public float FiveEleDamageRatio; // factor on the elemental damage
}

[Record]
public partial class SkillEffectFuncConfg
{
    public uint EffectID, SkillID;
    public uint BuffID; // a row of `BuffConfig`
    [Text(1024)] public string EffectDesc;
}
