namespace ResDef;

[Record]
public partial class MonsterCfg
{
    public uint MonsterID, ModelID;
    public byte Type; // MonsterType
    public byte IsPlaySkill, IsMelee, NoMove, NoPushMoved, CanPushPlayer, IsFly, NeedFlock, NoRecover, IsBoss,
        IsShowBossHp, IsShowHp, NoBackOff, CanColliderDamage, NoTurn, IgnoreBox, IgnoreWater, IsWorldBoss, MonsterKind,
        IsRoyal, CantBeSelect, IsCheckSpecialFence, EarlyWarningType, ShowEliteIcon;
    public int Hp, HpCount; // of one bar, and the bars
    public float DiedDestroyTime; // seconds
    public int Atk;
    public float MoveSpeed;
    [Fixed(4)] public uint[] Skills;
    public uint AttachSkill, AITaskID;
    [Fixed(4)] public ResAttrImpactData[] DefaultAttr;
    [Fixed(6)] public ResAttrImpactData[] AddAttr;
    [Fixed(3)] public uint[] BootyId;
    public uint GoldNum;
    public float ModelScale;
    public uint RecoverNum;
    public SkillAttrDamageData ColliderDamage;
    public float AddMP;
    public int CritHitShakeType;
    [Fixed(2)] public uint[] BornBuffID;
    public uint AnimatorCullingType, OutLineWidth;
    public float EliteIconShifting;
    [Text(32)] public string OutLineColor;
    public int HatredId;
    [Text(256)] public string EarlyWarningParam;
    public float EarlyWarningTime; // seconds
}

/// <summary>What changes about a monster while its HP is in a range.</summary>
[Record]
public partial class MonsterTransformConfig
{
    public uint MonsterID;
    public float MinHPPercent, MaxHPPercent; // fractions: from, below
    public uint MonsterAI, ModelID, EffectID;
    [Fixed(4)] public uint[] Skills;
    [Fixed(5)] public uint[] Buffs, RmvBuffs;
}
