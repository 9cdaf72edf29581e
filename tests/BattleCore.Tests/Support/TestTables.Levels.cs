/*
 * Holds the tables for levels, waves, maps, drops and the special game modes, as packed bytes
 * under the name of their config type. TestTables.Load searches here when s_tables has no entry of
 * that name. Where a table also serves TestMaps, the rows of both are joined into one array before
 * packing, so their ids share one number range. The small methods at the end fill in what the rows
 * for ShortLevel and its pools have in common.
 */
namespace BattleCore.Tests;

/// <summary>Tables of levels and their modes.</summary>
internal static partial class TestTables
{
    /// <summary>A level of five seconds. Its waves use the pools 201 to 203, the last with a boss, and a barrier.</summary>
    public const uint ShortLevel = 20;

    /// <summary>A level with three wolves, followed by their leader.</summary>
    public const uint WholeLevel = 21;
    /// <summary>
    /// Names a wave pool and a monster pool alike. WholeLevel uses only the monster pool, through
    /// its own wave pool 212, so both levels get the same boss row. The tower and the third WuGuan
    /// unit refer to this number, too.
    /// </summary>
    public const uint BossPool = 203;
    /// <summary>
    /// The pool of the barrier: its only monster is Fence. ShortLevel uses it for its fourth wave,
    /// and the WuGuan parameter WuGuanLevelRailWaveID names it again.
    /// </summary>
    public const uint RailPool = 204;
    /// <summary>
    /// An id in the BornPoolConfig table, where TestMaps already uses 1 and 2. WholeLevel has the
    /// same number, but in another table. Only wave pool 212 uses it, for the boss of WholeLevel.
    /// </summary>
    public const uint NearPlayer = 21;

    /// <summary>
    /// To follow one level: wave 1 of WholeLevel names pool 211, which takes three monsters from
    /// monster pool 201, all wolves; wave 2 names 212, which takes one from BossPool and wins the
    /// level. The tower rows are out of order (3, 1, 2), and their wave 999 has no row in the
    /// pools. A key given twice would not fail: the later table would silently replace the earlier.
    /// The initializer must not read s_tables, because C# leaves the order of static fields
    /// undefined between the parts of a partial class.
    /// </summary>
    private static readonly Dictionary<string, byte[]> s_levelTables = new()
    {
        [nameof(BattleLvUpConfig)] = Pack(
            new BattleLvUpConfig { UpLevelID = 1, Lv = 1, Exp = 10 },
            new BattleLvUpConfig { UpLevelID = 1, Lv = 2, Exp = 20 },
            new BattleLvUpConfig { UpLevelID = 1, Lv = 3, Exp = 100 }),
        [nameof(ViewChangeConfig)] = Pack(new ViewChangeConfig { ViewChgID = 1, ViewChgValue = 2, ChgTime = 1, KeepTime = 1, RevertTime = 1 }),
        [nameof(LevelWaveConfig)] = Pack(
        [
            Wave(1, 201), Wave(2, 202), Wave(3, BossPool), Wave(4, RailPool),
            new LevelWaveConfig { LevelID = WholeLevel, WaveID = 1, WavePoolID = 211, TriggerType = 1, EndType = 2 },
            new LevelWaveConfig { LevelID = WholeLevel, WaveID = 2, WavePoolID = 212, TriggerType = 1, EndType = 2, EndWin = 1 },
            .. TestMaps.Waves,
        ]),
        [nameof(WavePoolConfig)] = Pack(
        [
            Pool(201), Pool(202), Pool(BossPool), Pool(RailPool),
            new WavePoolConfig { WavePoolID = 211, MonsterPoolID = 201, MonsterNum = 3, SingleNum = 3, Interval = 1 },
            new WavePoolConfig { WavePoolID = 212, MonsterPoolID = BossPool, MonsterNum = 1, SingleNum = 1, Interval = 1, BornPosID = NearPlayer },
            .. TestMaps.Pools,
        ]),
        [nameof(WaveMonsterConfig)] = Pack(
        [
            new WaveMonsterConfig { PoolID = 201, MonsterID = Wolf },
            new WaveMonsterConfig { PoolID = 202, MonsterID = Wolf },
            new WaveMonsterConfig { PoolID = BossPool, MonsterID = Boss },
            new WaveMonsterConfig { PoolID = RailPool, MonsterID = Fence },
            .. TestMaps.Monsters,
        ]),
        [nameof(MapGroupConfig)] = Pack(TestMaps.Groups),
        [nameof(MapConfig)] = Pack(TestMaps.Maps),
        [nameof(MapItemCfg)] = Pack(TestMaps.Items),
        [nameof(MapPathAreaConfig)] = Pack(TestMaps.Areas),
        [nameof(BornPoolConfig)] = Pack(
        [
            new BornPoolConfig
            {
                // A box from 2 to 4 units that follows a player's position. The inner size keeps
                // the boss from appearing right on top of the player, the outer size keeps it
                // close.
                PoolID = NearPlayer, IsFollowGetPlayerPos = 1, AreaType = (byte)BornAreaTyte.BORN_POS_BOX, DistributeByte = 1,
                InsideSize = new LevelPos { X = 2, Y = 2 }, OutsideSize = new LevelPos { X = 4, Y = 4 },
            },
            .. TestMaps.BornPools,
        ]),
        [nameof(CollectItemConfig)] = Pack(TestMaps.Drops),
        [nameof(CollectItemPoolConfig)] = Pack(TestMaps.DropPools),
        [nameof(TongRenBaseConfig)] = Pack(new TongRenBaseConfig { WaveID = 3, Level = 2 }),
        [nameof(TongRenZhenParamConfig)] = Pack(
            new TongRenZhenParamConfig { ParamID = (uint)TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE, ParamValue = 5 }),
        [nameof(WuGuanUnitConfig)] = Pack(
            new WuGuanUnitConfig { UnitID = 1, WaveID = 201, RoyalWaveID = 201 },
            new WuGuanUnitConfig { UnitID = 2, WaveID = 202 },
            new WuGuanUnitConfig { UnitID = 3, WaveID = BossPool }),
        [nameof(WuGuanDefenceSlotWaveWeightConfig)] = Pack(
            new WuGuanDefenceSlotWaveWeightConfig { UnitType = 1, WaveWeightList = [100, 0, 0, 0, 0, 0] },
            new WuGuanDefenceSlotWaveWeightConfig { UnitType = 2, WaveWeightList = [0, 100, 0, 0, 0, 0] },
            new WuGuanDefenceSlotWaveWeightConfig { UnitType = 3 }),
        [nameof(WuGuanRandomSkillConfig)] = Pack(
            [.. Enumerable.Range(1, 4).Select(id => new WuGuanRandomSkillConfig { SkillID = id, SkillLv = 1, SkillWeight = 10 })]),
        [nameof(WuGuanParamConfig)] = Pack(
            new WuGuanParamConfig { FuncID = (uint)WuGuanFuncID.BeginBattleRandomSkillTime, FuncParam = 1 },
            new WuGuanParamConfig { FuncID = (uint)WuGuanFuncID.SkillRandomCnt, FuncParam = 1 },
            new WuGuanParamConfig { FuncID = (uint)WuGuanFuncID.WuGuanLevelRailWaveID, FuncParam = RailPool }),
        [nameof(RoyalBattleParamConfig)] = Pack(
            Royal(RoyalBattleFuncID.ChatelainLevelID, ShortLevel), Royal(RoyalBattleFuncID.SpecialWaveID, 1),
            Royal(RoyalBattleFuncID.BeginRoyalSkillDelayTime, 1), Royal(RoyalBattleFuncID.SpecialWaveSkillID, 101)),
        [nameof(XianDaoShopConfig)] = Pack(
            new XianDaoShopConfig { LevelID = ShortLevel, RandomSkiilPoolID = SkillPool, BuyPriceWeight = F(1.25f), RefreshPrice = 4 }),
        [nameof(XianDaoSkillGoodsConfig)] = Pack(
            [.. new[] { Sword, Ring, Storm }.Select(id => new XianDaoSkillGoodsConfig { SkillID = id, SkillLv = 1, BaseBuyPrice = 10 })]),
        [nameof(ElementTowerWaveConfig)] = Pack(
            new ElementTowerWaveConfig { FloorID = 1, WaveOrderID = 3, LevelWaveID = 201 },
            new ElementTowerWaveConfig { FloorID = 1, WaveOrderID = 1, LevelWaveID = BossPool },
            new ElementTowerWaveConfig { FloorID = 1, WaveOrderID = 2, LevelWaveID = 999 }),
        [nameof(BountyEscortCarConfig)] = Pack(new BountyEscortCarConfig
        {
            LevelID = TestMaps.Ways, ModelID = 1, Hp = 100, HpCount = 1, MoveSpeed = 2, AITaskID = 120, DriveRange = 5,
            RangePlayerBuffs = [TestBuffs.Bloodlust, 0, 0, 0, 0],
        }),
        [nameof(JiangHuRewardCoefficientConfig)] = Pack(
            new JiangHuRewardCoefficientConfig { FightAreaID = 1, FightUpperLimit = 1000, EscortCarHpRatios = [9, 9, 9, 9, 9] },
            new JiangHuRewardCoefficientConfig { FightAreaID = 2, FightLowerLimit = 1000, FightUpperLimit = 2000, EscortCarHpRatios = [2, 9, 9, 9, 9] }),
        [nameof(GodTreeParamConfig)] = Pack(
            new GodTreeParamConfig { FuncID = (uint)GodTreeFuncID.NEXT_PROVIDE_LINGQI_VAL, FuncParam = 7 },
            new GodTreeParamConfig { FuncID = (uint)GodTreeFuncID.DESTROY_TA_PROVIDE_LINGQI_VAL, FuncParam = FP.Half }),
        [nameof(GodTreeShenJiLibraryConfig)] = Pack(new GodTreeShenJiLibraryConfig { LibraryID = 1, ShenJiID = 5, BuildCost = 40 }),
        [nameof(GodTreeBuildDevelopConfig)] = Pack(
            new GodTreeBuildDevelopConfig { BuildID = 5, BuildLevel = 1, SkillID = Bite, BuildCost = 20, InheritAtk = 1 },
            new GodTreeBuildDevelopConfig { BuildID = 5, BuildLevel = 2, SkillID = Bite, BuildCost = 20, InheritAtk = 2 }),
        [nameof(GodTreePositionPlanConfig)] = Pack(new GodTreePositionPlanConfig { PlanID = 1, PositionID = 2, PlanType = 1, PlayerType = 2 }),
        [nameof(ShenJiRefitConfig)] = Pack(new ShenJiRefitConfig { RefitID = 5, ModelID = 1 }),
        [nameof(ShenJiBaseConfig)] = Pack(new ShenJiBaseConfig { ShenJiID = 5, ModelID = 1, SkillID = Bite }),
        [nameof(ShenJiUpStarConfig)] = Pack(new ShenJiUpStarConfig { ShenJiID = 5, Star = 1, KeepTime = 9, InheritAtkVal = FP.Half }),
        [nameof(MenKeBaseConfig)] = Pack(new MenKeBaseConfig { MenKeID = 6, ModelID = 2 }),
        [nameof(MenKeUpgradeConfig)] = Pack(
            new MenKeUpgradeConfig { MenKeID = 6, Level = 1, DurationTime = 4, InheritAtkVal = 1, SKillIDList = [(int)Bite, 0] }),
    };

    /// <summary>
    /// Makes a wave of ShortLevel only. All four get the same trigger and no TriggerTime or
    /// EndParam, so they differ just in id and pool. The waves of WholeLevel are written out
    /// because they need EndType 2.
    /// </summary>
    private static LevelWaveConfig Wave(uint id, uint pool) => new() { LevelID = ShortLevel, WaveID = id, WavePoolID = pool, TriggerType = 1, EndType = 5 };

    /// <summary>
    /// Casts the enum, as the row stores its key as a plain number; each FuncID should occur once
    /// in the table.
    /// </summary>
    private static RoyalBattleParamConfig Royal(RoyalBattleFuncID id, uint value) => new() { FuncID = (uint)id, FuncParam = value };

    /// <summary>
    /// Uses one id for the wave pool and its monster pool, with a single monster. Pools 211 and 212
    /// can't be made this way, since they borrow the monsters of 201 and BossPool.
    /// </summary>
    private static WavePoolConfig Pool(uint id) => new() { WavePoolID = id, MonsterPoolID = id, MonsterNum = 1, SingleNum = 1, Time = 1 };
}
