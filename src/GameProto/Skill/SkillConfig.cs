namespace ResDef;

[Record]
public partial class SkillBaseConfg
{
    public uint SkillID; // names the skill in other tables
    [Text(256)] public string SkillName; // what players read
    [Text(1024)] public string SkillDesc; // what players read
    public byte SkillType;
    public byte DisableMove; // 1: the caster can't walk while he uses it
    public byte NotAffectByAttr; // 1: the caster's attributes don't change its bullets
    [Text(256)] public string SkillIcon; // its drawing
    public uint GCDID; // the row of GCDConfig whose pause it shares with others; 0: none
    public uint SkillDispID; // its file in content/SkillDisp, which says what it does and how it looks
    public uint CostMP; // inner force for a use
    public uint SkillCD; // seconds that it rests after a use (cooldown)
    [Fixed(2)] public SkillAttrDamageData[] AttrDamageData; // the damage of its shots
    [Fixed(4)] public int[] BuffID; // rows of BuffConfig that its file names by their place here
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
public partial class SubSkillConfg
{
    public uint SkillID; // names the part in other tables
    [Text(256)] public string SkillIcon; // its drawing
    public int SkillDispID; // its file in content/SkillDisp
}

[Record]
public partial class SubSkillAttrConfig
{
    public uint SkillID;
    public int StackNum; // the stacks from which the row holds
    public int AddCount; // how many bullets, targets or rebounds it adds, as the sub-skill says
    public float DamageRatio; // the damage that it makes of 1
    public float FiveEleDamageRatio; // the elements' damage that it makes of 1
}

[Record]
public partial class SkillEffectFuncConfg
{
    public uint EffectID, SkillID;
    public uint BuffID; // a row of `BuffConfig`
    [Text(1024)] public string EffectDesc;
}
