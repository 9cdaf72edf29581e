namespace ResDef;

[Record]
public partial class MonsterCfg
{
    public uint MonsterID; // names the monster in waves and other tables
    public uint ModelID; // a row of ModelConfig
    public byte Type; // MonsterType
    public byte IsPlaySkill; // 1: is seen when it uses skills
    public byte IsMelee;
    public byte NoMove; // 1: stands still
    public byte NoPushMoved; // 1: isn't pushed aside
    public byte CanPushPlayer; // 1: pushes others aside
    public byte IsFly; // 1: flies
    public byte NeedFlock; // 1: keeps apart from its own side
    public byte NoRecover; // 1: doesn't recoil when it is hit
    public byte IsBoss; // 1: may appear in sight, and is a boss for skills and pictures
    public byte IsShowBossHp; // 1: a boss has a bar above its head
    public byte IsShowHp; // 1: whoever it is has one
    public byte NoBackOff; // 1: no blow throws it back
    public byte CanColliderDamage; // 1: hurts who touches it
    public byte NoTurn; // 1: doesn't turn as it moves
    public byte IgnoreBox, IgnoreWater; // 1: walks through what stands on the map; through water
    public byte IsWorldBoss; // 1: fills the upper part of the picture
    public byte MonsterKind;
    public byte IsRoyal; // 1: takes the place of the rival hero in the royal battle
    public byte CantBeSelect; // 1: nobody aims at it
    public byte IsCheckSpecialFence; // 1: minds the fences that players build
    public byte EarlyWarningType; // up to 2: EarlyWarningParam shows before it appears; 0: nothing does
    public byte ShowEliteIcon; // 1 to 3: a sign above its head; 0: none
    public int Hp, HpCount; // of one bar, and the bars
    public float DiedDestroyTime; // seconds that its body lies there after its death
    public int Atk; // damage of a blow, before the level's and the wave's rates
    public float MoveSpeed; // how fast it walks: units a second
    [Fixed(4)] public uint[] Skills; // rows of SkillBaseConfg
    public uint AttachSkill;
    public uint AITaskID; // the root of its tree in AITaskConfig
    [Fixed(4)] public ResAttrImpactData[] DefaultAttr; // further attributes; the wave's DefRatio scales the damage reduction of AddAttr
    [Fixed(6)] public ResAttrImpactData[] AddAttr; // further attributes; the wave's DefRatio scales the damage reduction of AddAttr
    [Fixed(3)] public uint[] BootyId; // nothing reads it
    public uint GoldNum;
    public float ModelScale; // the size of the rival hero in the royal battle; all others have their model's
    public uint RecoverNum;
    public SkillAttrDamageData ColliderDamage; // of a touch
    public float AddMP; // energy for who kills it
    public int CritHitShakeType; // CameraShakeType of a critical hit on it
    [Fixed(2)] public uint[] BornBuffID; // rows of BuffConfig that it has from the start
    public uint AnimatorCullingType; // 1: moves its limbs out of sight, too
    public uint OutLineWidth; // of the glow around it, in its pixels; 0: none
    public float EliteIconShifting; // the height of its sign
    [Text(32)] public string OutLineColor; // RRGGBB
    public int HatredId; // the row of HatredConfig that says whose quarrels it shares; 0: none
    [Text(256)] public string EarlyWarningParam; // a row of CommonEffectConfig
    public float EarlyWarningTime; // seconds that players are warned before it appears
}

/// <summary>What changes about a monster while its HP is in a range.</summary>
[Record]
public partial class MonsterTransformConfig
{
    public uint MonsterID;
    public float MinHPPercent, MaxHPPercent; // fractions: from, below
    public uint MonsterAI; // how it behaves then: a row of `AITaskConfig`
    public uint ModelID, EffectID;
    [Fixed(4)] public uint[] Skills; // the skills that it has then
    [Fixed(5)] public uint[] Buffs, RmvBuffs;
}
