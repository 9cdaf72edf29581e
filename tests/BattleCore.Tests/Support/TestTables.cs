/*
 * Builds the binary tables that TestDriver hands to the battle core when it asks for one by name.
 * Each entry of s_tables pairs the name of a config type with its rows, which Pack writes behind a
 * header. Helpers such as Monster, Library and Task create rows with common defaults, and a
 * callback or extra arguments change the rest. Rows refer to each other by number: monsters to
 * skills and AI tasks, tasks to their children, offers to library rows and these to skills. An id
 * must therefore stay the same wherever it is used.
 */
using ProtoBase;

namespace BattleCore.Tests;

/// <summary>Config tables shared by all tests, because the battle core reads each table only once per process.</summary>
internal static partial class TestTables
{
    /// <summary>
    /// Runs AI task 100, a sequence of four: select a target, follow it, use a skill by distance,
    /// wait. It is also the only monster with AddMP and a HatredId.
    /// </summary>
    public const uint Wolf = 1;
    /// <summary>
    /// Has three HP bars and two transformations: from 0.75 down to 0.5 of its HP it gets model 1
    /// and the skill Shout, and below that a row without model or skills. Above 0.75 no row
    /// applies.
    /// </summary>
    public const uint Boss = 2;
    public const uint Fence = 3;
    /// <summary>
    /// Hurts by touch, through ColliderDamage, and has no AI task.
    /// </summary>
    public const uint Charger = 4;
    /// <summary>
    /// Its first skill is CallPack, which summons another PackLeader, so the summoned ones can
    /// summon in turn.
    /// </summary>
    public const uint PackLeader = 9;
    /// <summary>
    /// Its first skill slot is 0, and AI task 105 only selects a target and follows it, without the
    /// skill step of the wolf's task.
    /// </summary>
    public const uint Harmless = 8; // Chases players.
    /// <summary>
    /// Like Boss, but it keeps model 1 and has no transformations.
    /// </summary>
    public const uint SharedBoss = 7; // A world boss.
    public const uint Strike = 10;
    /// <summary>
    /// The first skill of each monster unless its callback replaces it. The tower defence rows in
    /// the level tables use it as well.
    /// </summary>
    public const uint Bite = 11;
    public const uint Shout = 12;
    /// <summary>
    /// Among the skills written out by hand, the only one with damage data.
    /// </summary>
    public const uint Darts = 18;
    /// <summary>
    /// SelectTargetType is 1 here, 2 for AtWeakest, and not set for AtNobody. The three skills are
    /// otherwise alike, so a test sees the effect of the target choice alone.
    /// </summary>
    public const uint AtNearest = 13;
    public const uint AtWeakest = 14;
    public const uint AtNobody = 15;
    public const uint Leap = 16;
    /// <summary>
    /// Has attribute rows for the stack numbers 1 and 3 but none for 2, which leaves a gap for the
    /// lookup to deal with.
    /// </summary>
    public const uint SubSkill = 17;
    /// <summary>
    /// Goes into the table as RecordMaxDamage, so tests can compare with the same number.
    /// </summary>
    public const int RecordCap = 1000;

    // Library skills: the storm replaces the sword, the herb is a supply, the eye adds buffs, the blade becomes a super weapon.
    public const uint Sword = 21;
    /// <summary>
    /// Has one level, which is also its highest, and leads to skill 221, the same as
    /// TestBuffs.RingSkill.
    /// </summary>
    public const uint Ring = 22;
    public const uint Storm = 23;
    public const uint Herb = 24;
    /// <summary>
    /// Leads to effects instead of a skill: level 1 to effect 1 with Calm, level 2 to effect 2,
    /// whose two rows add Shield and Finisher. No pool offers it.
    /// </summary>
    public const uint Eye = 25;
    /// <summary>
    /// Uses the skills 101 and 102 like the sword, but its second level is marked as a super
    /// weapon.
    /// </summary>
    public const uint Blade = 26;
    /// <summary>
    /// Offers Sword, Ring and Storm. ShortLevel and its shop both draw from it, so another offer
    /// here changes both.
    /// </summary>
    public const uint SkillPool = 5;
    public const uint BladePool = 7;
    public const uint SupplyPool = 6;

    /// <summary>
    /// Keys come from nameof, so they follow a renamed type. A key given twice replaces the earlier
    /// table without an error. The skill table also gets a row for each id in TestSkills.GameIds;
    /// none of them may equal an id written out here, or the table holds two rows for one skill.
    /// TestBuffs and TestMaps take only constants from this class, so building their rows from here
    /// can't lead back into this unfinished initializer.
    /// </summary>
    private static readonly Dictionary<string, byte[]> s_tables = new()
    {
        [nameof(FuncParamConfig)] = Pack(Params()),
        [nameof(ModelConfig)] = Pack(
            new ModelConfig
            {
                ModelID = 1, BaseMoveSpeed = 2, CapsuleRadius = F(0.3f), CapsuleHeight = 1, WalkRadius = F(0.3f),
                MoveRotSpeed = 360, ShootRotSpeed = 360, AppearAnimaTime = 1,
            },
            new ModelConfig { ModelID = 2, BaseMoveSpeed = 1, CapsuleRadius = 1, CapsuleHeight = 2, WalkRadius = 1, MoveRotSpeed = 360, ShootRotSpeed = 360 }),
        [nameof(EquipConfig)] = Pack(new EquipConfig { ItemID = 1, EquipModelID = 1, WeaponType = 3 }),
        [nameof(WeaponSkillConfig)] = Pack(new WeaponSkillConfig { ModelID = 1, AttackSkillID = 1 }),
        [nameof(SkillBaseConfg)] = Pack(
        [
            new SkillBaseConfg { SkillID = Strike, SkillCD = 1, SkillDispID = TestSkills.Swing },
            new SkillBaseConfg { SkillID = Bite, SkillCD = 2, DisableMove = 1, SkillDispID = TestSkills.Swing },
            new SkillBaseConfg { SkillID = TestSkills.CallPack, SkillDispID = TestSkills.CallPack },
            new SkillBaseConfg { SkillID = Shout, SkillType = 1, CostMP = 5, SkillDispID = TestSkills.Swing },
            new SkillBaseConfg
            {
                SkillID = Darts, SkillDispID = TestSkills.ThrowDarts, SelectTargetType = 1, AttrDamageData = [new() { AttrType = 1, Param1 = 1 }, new()],
            },
            new SkillBaseConfg { SkillID = AtNearest, SkillDispID = TestSkills.Swing, SelectTargetType = 1 },
            new SkillBaseConfg { SkillID = AtWeakest, SkillDispID = TestSkills.Swing, SelectTargetType = 2 },
            new SkillBaseConfg { SkillID = AtNobody, SkillDispID = TestSkills.Swing },
            new SkillBaseConfg { SkillID = Leap, SkillDispID = TestSkills.Leap, SelectTargetType = 1 },
            .. TestSkills.GameIds.Select(GameSkill),
        ]),
        [nameof(SubSkillConfg)] = Pack(new SubSkillConfg { SkillID = SubSkill, SkillDispID = (int)TestSkills.More }),
        [nameof(SubSkillAttrConfig)] = Pack(
            new SubSkillAttrConfig { SkillID = SubSkill, StackNum = 1, AddCount = 1, DamageRatio = 1, FiveEleDamageRatio = 1 },
            new SubSkillAttrConfig { SkillID = SubSkill, StackNum = 3, AddCount = 2, DamageRatio = 2, FiveEleDamageRatio = 1 }),
        [nameof(RandomSkillLibraryConfig)] = Pack(
            Library(Sword, 1, 101),
            Library(Sword, 2, 102, cfg => cfg.IsMaxLevel = 1),
            Library(Ring, 1, 221, cfg => cfg.IsMaxLevel = 1),
            Library(Blade, 1, 101),
            Library(Blade, 2, 102, cfg => (cfg.IsMaxLevel, cfg.IsSuperWeapon) = (1, 1)),
            Library(Storm, 1, 201, cfg =>
            {
                (cfg.IsMaxLevel, cfg.IsSuperWeapon) = (1, 1);
                // Level 2 is the sword's highest row, so the storm requires a fully upgraded
                // sword.
                cfg.DependSkills[0] = new RandomSkillDependEntry { ID = Sword, Lv = 2, IsRemove = 1 };
            }),
            Library(Herb, 1, 0, cfg =>
            {
                // Replaces the defaults of Library, which describe an attack skill. The skill id
                // passed is 0, as a supply has none.
                cfg.FuncType = (byte)RandomSkillType.BuffIDType;
                cfg.ClasifyType = (byte)RandomSkillClasifyType.RandomSkillFuncSupplyType;
            }),
            Library(Eye, 1, 0, cfg => (cfg.FuncType, cfg.EffectID) = ((byte)RandomSkillType.EffectIDType, 1)),
            Library(Eye, 2, 0, cfg => (cfg.FuncType, cfg.EffectID) = ((byte)RandomSkillType.EffectIDType, 2))),
        [nameof(SkillEffectFuncConfg)] = Pack(
            new SkillEffectFuncConfg { EffectID = 1, BuffID = TestBuffs.Calm },
            new SkillEffectFuncConfg { EffectID = 2, BuffID = TestBuffs.Shield },
            new SkillEffectFuncConfg { EffectID = 2, BuffID = TestBuffs.Finisher }),
        [nameof(RandomSkillConfig)] = Pack(
        [
            .. new[] { Sword, Ring, Storm }.Select(id => Offer(SkillPool, id, id)),
            Offer(SupplyPool, 1, Herb),
            Offer(BladePool, 1, Blade),
        ]),
        [nameof(MonsterCfg)] = Pack(
            Monster(Wolf, MonsterType.MonsterNormalType, cfg => (cfg.AITaskID, cfg.NeedFlock, cfg.CanPushPlayer, cfg.AddMP, cfg.HatredId) = (100, 1, 1, 4, 1)),
            Monster(Boss, MonsterType.MonsterBossType, cfg => (cfg.IsBoss, cfg.HpCount, cfg.ModelID) = (1, 3, 2)),
            Monster(SharedBoss, MonsterType.MonsterBossType, cfg => (cfg.IsBoss, cfg.IsWorldBoss, cfg.HpCount) = (1, 1, 3)),
            Monster(PackLeader, MonsterType.MonsterNormalType, cfg => (cfg.ModelID, cfg.Skills[0]) = (2, TestSkills.CallPack)),
            Monster(Harmless, MonsterType.MonsterNormalType, cfg => (cfg.AITaskID, cfg.NeedFlock, cfg.Skills[0]) = (105, 1, 0)),
            Monster(Fence, MonsterType.MonsterFenceType, cfg => cfg.NoPushMoved = 1),
            Monster(Charger, MonsterType.MonsterNormalType, cfg =>
            {
                // The flag and the damage data belong together: this switches the collision damage
                // on, and the next line gives its type and amount.
                cfg.CanColliderDamage = 1;
                (cfg.ColliderDamage.AttrType, cfg.ColliderDamage.Param1) = (1, 1);
            })),
        [nameof(MonsterTransformConfig)] = Pack(
            new MonsterTransformConfig { MonsterID = Boss, MinHPPercent = F(0.5f), MaxHPPercent = F(0.75f), ModelID = 1, Skills = [Shout, 0, 0, 0] },
            new MonsterTransformConfig { MonsterID = Boss, MinHPPercent = 0, MaxHPPercent = F(0.5f) }),
        [nameof(AITaskConfig)] = Pack(
            Task(1, AITaskType.PlayerAttackTask),
            Task(100, AITaskType.SequeneceType, [101, 102, 103, 104], 1),
            Task(101, AITaskType.SelectTargetTask),
            Task(102, AITaskType.MoveFollowType, [], F(0.6f), 2),
            Task(103, AITaskType.PlaySkillByDistance, [], 1, 0, 2),
            Task(104, AITaskType.WaitType, [], F(0.1f), F(0.5f), 1),
            Task(105, AITaskType.SequeneceType, [101, 102], 1),
            Task(120, AITaskType.MoveRangeDriveToEscortPoint),
            Task(110, AITaskType.RandomSelectType, [104, 101], 1, 3)),
        [nameof(HatredConfig)] = Pack(new HatredConfig { HatredId = 1 }),
        [nameof(HatredDistanceConfig)] = Pack(
            new HatredDistanceConfig { ID = 1, DistanceMaxVal = 2, DistanceParam = 2 },
            new HatredDistanceConfig { ID = 2, DistanceMinVal = 2, DistanceMaxVal = 5, DistanceParam = 1 }),
        [nameof(LevelBaseConfig)] = Pack(
        [
            new LevelBaseConfig { LevelID = WholeLevel, TimeLimit = 60 },
            new LevelBaseConfig
            {
                LevelID = ShortLevel, TimeLimit = 5, RandomSkiilPoolID = SkillPool, UpLevelID = 1,
                LearnAtkRandomSkillCount = 4, ViewBorderParam = [-10, 10, 20, -20],
            },
            new LevelBaseConfig { LevelID = 1 },
            new LevelBaseConfig { LevelID = 2, HpAddRate = F(0.5f), AttackAddRate = 1, DamageReduceAddRate = 5, TeamDisX = 2, TeamDisY = 2, AddBuff = 1 },
            .. TestMaps.Levels,
        ]),
        [nameof(BootyConfig)] = Pack(
            Booty(1, 101, 20000), Booty(1, 102, 0), Booty(1, 103, 20000, 10),
            Booty(2, 104, 20000), Booty(2, 200, 20000)),
        [nameof(GoodsConfig)] = Pack(new GoodsConfig { ItemID = 200, Func = new ItemFuncData { FuncValue = 2, ArrFuncParam = [2, 0, 0] } }),
        [nameof(BuffConfig)] = Pack(TestBuffs.Buffs),
        [nameof(BuffAttrConfig)] = Pack(TestBuffs.Levels),
        [nameof(BuffFuncSkillAttrConfig)] = Pack(TestBuffs.SkillAttr),
        [nameof(BuffStateForbidRule)] = Pack(TestBuffs.Rules),
        [nameof(PetBaseConfig)] = Pack(new PetBaseConfig { PetID = 7, ModelID = 1, MoveSpeed = 3 }),
        [nameof(BianShenBaseConfig)] = Pack(new BianShenBaseConfig { BianShenType = 5, BianShenTime = F(2.5f) }),
    };

    /// <summary>
    /// An entry in s_tables hides one of the same name in s_levelTables. Returns null for an
    /// unknown name. The array is the stored one, not a copy, so callers must not write to it.
    /// </summary>
    public static byte[]? Load(string name) => s_tables.GetValueOrDefault(name) ?? s_levelTables.GetValueOrDefault(name);

    /// <summary>
    /// Needed for fractions only, since whole numbers convert to FP implicitly. The result is a
    /// fixed-point value, so 0.3 is only approximate.
    /// </summary>
    private static FP F(float value) => FP.FromFloat(value);

    /// <summary>
    /// PlayerAIID refers to AI task 1, the PlayerAttackTask below LevelBaseConfig's neighbours in
    /// s_tables; without that row the id would lead nowhere.
    /// </summary>
    private static FuncParamConfig[] Params() =>
    [
        Param(FuncIdDef.MaleDefaultBodyID, 1),
        Param(FuncIdDef.BulletMaxFlyHeight, 3),
        Param(FuncIdDef.FemaleDefaultBodyID, 1),
        Param(FuncIdDef.PlayerAIID, 1),
        Param(FuncIdDef.FlockSlowDurTime, F(0.2f)),
        Param(FuncIdDef.FlockSlowScale, FP.Half),
        Param(FuncIdDef.CheckMonsterColliderDurTime, FP.Half),
        Param(FuncIdDef.PlayerPushMonsterSpeedScale, FP.Half),
        Param(FuncIdDef.MonsterPushPlayerSpeedScale, FP.Half),
        Param(FuncIdDef.RecordMaxDamage, RecordCap),
        Param(FuncIdDef.ActorPickRange, 1),
        Param(FuncIdDef.EarlyWarningTime, 2),
        Param(FuncIdDef.ActorHatredUpdateTime, 1),
        Param(FuncIdDef.SkillReliveRecoveryHpPercent, FP.Half),
        Param(FuncIdDef.EndlessCountTime, 1),
        Param(FuncIdDef.BattleEndTime, 1),
        Param(FuncIdDef.MergeMaxNum, 4),
        Param(FuncIdDef.MergeGridNum, 2),
    ];

    private static FuncParamConfig Param(FuncIdDef id, FP value) => new() { FuncID = (int)id, FuncVal = value };

    /// <summary>
    /// All offers weigh the same, so no skill of a pool is preferred. The id only has to be unique
    /// within its pool: SkillPool reuses the library id, the others start at 1.
    /// </summary>
    private static RandomSkillConfig Offer(uint pool, uint id, uint library) =>
        new() { RandomSkiilPoolID = pool, ID = id, RandomSkillLibraryId = (int)library, LevelUpRandomWeight = 10 };

    /// <summary>Creates the row of a game skill: active for monsters, permanent for heroes.</summary>
    private static SkillBaseConfg GameSkill(uint id)
    {
        // Ids up to 300 and from 22501 to 23999 become attached skills, the others active ones:
        // 300 is attached, 301 is active.
        var type = TestSkills.IsAttached(id) ? SkillType.ATTACH_SKILL : SkillType.ACTIVE_SKILL;
        // The id serves for the display data as well, because GameIds are the names of those
        // files: 101.json becomes skill 101 with SkillDispID 101.
        var cfg = new SkillBaseConfg { SkillID = id, SkillDispID = id, SkillType = (byte)type, SelectTargetType = 1 };
        (cfg.AttrDamageData[0].AttrType, cfg.AttrDamageData[0].Param1) = (1, 1);
        return cfg;
    }

    /// <summary>
    /// Describes an attack skill by default. Each level of a library skill is a row of its own, and
    /// the highest must set IsMaxLevel in its callback.
    /// </summary>
    private static RandomSkillLibraryConfig Library(uint id, int level, int skillId, Action<RandomSkillLibraryConfig>? more = null)
    {
        var cfg = new RandomSkillLibraryConfig
        {
            ID = id,
            Level = level,
            SkillID = skillId,
            FuncType = (byte)RandomSkillType.AttachSkillIDType,
            ClasifyType = (byte)RandomSkillClasifyType.RandomSkillFuncATKType,
        };
        // Comes after the defaults so that it can replace them, as Herb and Eye do with FuncType.
        more?.Invoke(cfg);
        return cfg;
    }

    /// <summary>
    /// Gives a normal monster with model 1, 100 HP in one bar and an attack of 10; the callback
    /// states only what is different.
    /// </summary>
    private static MonsterCfg Monster(uint id, MonsterType type, Action<MonsterCfg> more)
    {
        var cfg = new MonsterCfg { MonsterID = id, Type = (byte)type, ModelID = 1, Hp = 100, HpCount = 1, Atk = 10, MoveSpeed = 2, EarlyWarningTime = F(0.1f) };
        cfg.Skills[0] = Bite;
        // Must follow the line above: PackLeader and Harmless overwrite the first skill, and Bite
        // would otherwise replace theirs.
        more(cfg);
        return cfg;
    }

    /// <summary>
    /// Rows with the same BootyID form one group: 1 has three items, 2 has two. Only item 103
    /// demands a minimum level, 10.
    /// </summary>
    private static BootyConfig Booty(uint id, int itemId, int chance, int minLevel = 0) =>
        new() { BootyID = id, BootyType = 1, ItemID = itemId, ItemCnt = 1, RandParam = chance, MinLevel = minLevel };

    /// <summary>
    /// For sequences the order of the children is the order of the steps. What a parameter means
    /// depends on the task type, so the values are passed by position. Each child id needs its own
    /// row in the table.
    /// </summary>
    private static AITaskConfig Task(uint id, AITaskType type, uint[]? children = null, params FP[] param)
    {
        var cfg = new AITaskConfig { ID = id, Type = (uint)type };
        // Null and an empty list have the same effect: the slots keep their defaults. More
        // children than SubAIList has slots would throw.
        children?.CopyTo(cfg.SubAIList, 0);
        param.CopyTo(cfg.Param, 0);
        return cfg;
    }

    /// <summary>
    /// Writes a header with the number of rows, followed by the rows one after another in the order
    /// given. Without rows, the result is the header alone, with a count of 0.
    /// </summary>
    private static byte[] Pack<T>(params T[] rows) where T : BProtoBaseStruct
    {
        // One buffer of 65536 bytes takes the header and all rows of a table, which matters most
        // for the skills, whose number grows with the files on disk.
        var buf = new PbWriteBuf(64 * 1024);
        var stack = new PbStack();
        // The count goes first and has to equal the number of rows written below, as the reader
        // learns from it how many follow.
        new ResFileHead { tag = ResFileHead.Tag, resnum = (uint)rows.Length }.pack(buf, 0, stack);
        foreach (var row in rows)
            row.pack(buf, 0, stack);

        // The range copies just the used bytes, so the unused end of the buffer doesn't become
        // part of the table.
        return buf.getBeginPtr()![..buf.getUsedSize()];
    }
}
