namespace ResDef;

[Record]
public partial class MonsterCfg
{
    public uint MonsterID; // id used in waves and other tables
    public uint ModelID; // a row of `ModelConfig`
    public byte Type; // `MonsterType`
    public byte IsPlaySkill; // 1: plays animations for its skills
    public byte IsMelee; // nothing reads it
    public byte NoMove; // 1: doesn't move
    public byte NoPushMoved; // 1: can't be pushed by others
    public byte CanPushPlayer; // 1: pushes others aside
    public byte IsFly; // 1: flies
    public byte NeedFlock; // 1: keeps a distance to others of its side
    public byte NoRecover; // 1: doesn't recoil when it is hit
    public byte IsBoss; // 1: boss; can also appear within the players' view
    public byte IsShowBossHp; // 1: has an HP bar above its head if it is a boss
    public byte IsShowHp; // 1: has an HP bar above its head
    public byte NoBackOff; // 1: can't be knocked back
    public byte CanColliderDamage; // 1: damages actors that touch it
    public byte NoTurn; // 1: doesn't turn in its moving direction
    public byte IgnoreBox, IgnoreWater; // 1: isn't blocked by boxes, or by water
    public byte IsWorldBoss; // 1: world boss; in that mode its attributes and HP come from the server
    public byte MonsterKind; // nothing reads it
    public byte IsRoyal; // 1: represents the rival hero in the royal battle
    public byte CantBeSelect; // 1: can't be targeted
    public byte IsCheckSpecialFence; // 1: is blocked by fences that players build
    public byte EarlyWarningType; // 1, 2: EarlyWarningParam is shown before it appears; 0: no warning
    public byte ShowEliteIcon; // 1 to 3: icon above its head; 0: none
    public int Hp, HpCount; // HP of one bar, and number of bars
    public float DiedDestroyTime; // seconds until its body disappears
    public int Atk; // damage of a hit, before the rates of the level and the wave
    public float MoveSpeed; // units per second
    [Fixed(4)] public uint[] Skills; // rows of `SkillBaseConfg`
    public uint AttachSkill; // skill cast once when it appears; 0: none
    public uint AITaskID; // root of its AI in `AITaskConfig`
    [Fixed(4)] public ResAttrImpactData[] DefaultAttr; // additional attributes
    [Fixed(6)] public ResAttrImpactData[] AddAttr; // more of them; the wave's DefRatio is a factor on the damage reduction here
    [Fixed(3)] public uint[] BootyId; // rewards for its defeat; nothing reads it
    public uint GoldNum; // gold for its defeat; nothing reads it
    public float ModelScale; // scale of the rival hero in the royal battle; others use that of their model
    public uint RecoverNum; // nothing reads it
    public SkillAttrDamageData ColliderDamage; // damage of a collision
    public float AddMP; // energy for the actor that kills it
    public int CritHitShakeType; // `CameraShakeType` of a critical hit on it
    [Fixed(2)] public uint[] BornBuffID; // buffs that it has from the start: rows of `BuffConfig`
    public uint AnimatorCullingType; // 1: is animated outside the view, too
    public uint OutLineWidth; // width of its outline in pixels of the sprite; 0: none
    public float EliteIconShifting; // height of the icon above its head
    [Text(32)] public string OutLineColor; // RRGGBB
    public int HatredId; // if it has a row in `HatredConfig`, it targets the player whose helpers damaged it most; 0: none
    [Text(256)] public string EarlyWarningParam; // a row of `CommonEffectConfig`
    public float EarlyWarningTime; // seconds of the warning before it appears
}

/// <summary>A phase of a monster while its HP are in a range: AI, model, skills and buffs.</summary>
[Record]
public partial class MonsterTransformConfig
{
    public uint MonsterID;
    public float MinHPPercent, MaxHPPercent; // fractions: minimum, and maximum (exclusive)
    public uint MonsterAI; // AI in this phase: row of `AITaskConfig`
    public uint ModelID; // 0: unchanged
    public uint EffectID;
    [Fixed(4)] public uint[] Skills; // skills in this phase
    [Fixed(5)] public uint[] Buffs; // added when the phase begins; 0: none
    [Fixed(5)] public uint[] RmvBuffs; // removed when the phase begins; 0: none
}
