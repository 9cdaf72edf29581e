/*
 * Holds the level rows that TestTables packs, and the two hand-built maps that TestDriver loads
 * through Load. Rows find each other by number: a level names a map group, the group a map, the
 * map a path for Load, and the objects of the loaded map name rows in Items. In the same way a
 * wave names a pool in Pools, which leads to Monsters for what appears and to BornPools for where.
 * Whoever changes an id must change it on both sides.
 */
namespace BattleCore.Tests;

/// <summary>Test levels with maps: their objects, waves of monsters, and drops.</summary>
internal static class TestMaps
{
    /// <summary>A single tile with borders and objects. It starts with two waves, followed by a boss.</summary>
    public const uint Field = 30;

    /// <summary>An endless map of small tiles.</summary>
    public const uint Plain = 31;

    /// <summary>An endless map of small tiles, with two hundred wolves.</summary>
    public const uint Crowd = 32;

    /// <summary>A path of three escort points, two points to capture, and two building sites, whose events start the waves.</summary>
    public const uint Ways = 33;

    /// <summary>The second wave starts once most monsters of the first are dead.</summary>
    public const uint Chain = 34;

    /// <summary>
    /// Circle and OutOfSight are ids in BornPools. That table also gets the row
    /// TestTables.NearPlayer, so 21 is taken.
    /// </summary>
    public const uint Circle = 1;
    public const uint OutOfSight = 2;
    /// <summary>
    /// An id in Drops. The constants from Trap to Stronghold, with the private ones for wall, way
    /// point and bed, are ids in Items instead, so equal numbers don't clash.
    /// </summary>
    public const uint Experience = 1;
    public const uint Trap = 2;
    public const uint GateA = 3;
    public const uint GateB = 4;
    public const uint Jar = 5;
    public const uint Stronghold = 7;
    public const uint JarMonster = TestTables.Fence;
    private const uint c_wall = 1;
    private const uint c_wayPoint = 6;
    private const uint c_bed = 8;
    private const int c_exp = 5;

    /// <summary>
    /// Plain, Crowd and Chain use map group 1 like Field, so a change to s_field reaches them as
    /// well. The border of Field stays one unit inside half its base size: 9 of 10 and 14 of 15.
    /// </summary>
    public static readonly LevelBaseConfig[] Levels =
    [
        new() { LevelID = Field, TimeLimit = 60, UpLevelID = 1, MapGroupID = 1, BaseMapWidth = 20, BaseMapHeight = 30, MapBorderParam = [-9, 9, 14, -14] },
        new() { LevelID = Plain, TimeLimit = 60, MapGroupID = 1, BaseMapWidth = 10, BaseMapHeight = 10 },
        new() { LevelID = Crowd, TimeLimit = 600, MapGroupID = 1, BaseMapWidth = 10, BaseMapHeight = 10 },
        new() { LevelID = Chain, TimeLimit = 60, MapGroupID = 1, BaseMapWidth = 10, BaseMapHeight = 10 },
        new() { LevelID = Ways, TimeLimit = 60, MapGroupID = 2, BaseMapWidth = 60, BaseMapHeight = 60 },
    ];

    public static readonly MapGroupConfig[] Groups =
    [
        new() { MapGroupId = 1, RandomWidth = 1, MapId = 1 },
        new() { MapGroupId = 2, RandomWidth = 1, MapId = 2 },
    ];

    /// <summary>
    /// Each LevelCfgPath must be a case in Load, which returns null for other paths.
    /// </summary>
    public static readonly MapConfig[] Maps = [new() { MapID = 1, LevelCfgPath = "field" }, new() { MapID = 2, LevelCfgPath = "ways" }];

    /// <summary>
    /// The first parameter of each gate is the id of the other, so the two lead to each other. The
    /// jar names its monster in the same place.
    /// </summary>
    public static readonly MapItemCfg[] Items =
    [
        new() { ItemID = c_wall, Type = (byte)MapItemType.MapItemObstacle, Width = 1, Height = 1 },
        new() { ItemID = Trap, Type = (byte)MapItemType.TrapRealTime, Width = 1, Height = 1, BuffId = TestBuffs.Strength },
        new() { ItemID = GateA, Type = (byte)MapItemType.TeleporterPos, Width = 1, Height = 1, param = [GateB, 1, 0, 0, 0, 0] },
        new() { ItemID = GateB, Type = (byte)MapItemType.TeleporterPos, Width = 1, Height = 1, param = [GateA, 1, 0, 0, 0, 0] },
        new() { ItemID = Jar, Type = (byte)MapItemType.DestructibleItem, param = [JarMonster, 2, 100, 0, 0, 0] },
        new() { ItemID = c_wayPoint, Type = (byte)MapItemType.EscortPoint },
        new() { ItemID = Stronghold, Type = (byte)MapItemType.DemonPoint },
        new() { ItemID = c_bed, Type = (byte)MapItemType.MapItemBed },
    ];

    /// <summary>
    /// A WaveID counts only within its level. Field goes through pools 301 (three wolves), 302 (one
    /// charger) and 303 (the boss), and only the boss wave has EndWin. These rows end up in one
    /// table with the waves of ShortLevel and WholeLevel.
    /// </summary>
    public static readonly LevelWaveConfig[] Waves =
    [
        Wave(Field, 1, 301, 5, FP.EN1), Wave(Field, 2, 302, 5, FP.EN1),
        new() { LevelID = Field, WaveID = 3, WavePoolID = 303, TriggerType = 5, EndType = 2, EndWin = 1 },
        Wave(Crowd, 1, 304, 2, FP.Zero),
        Wave(Chain, 1, 301, 5, FP.Zero), new() { LevelID = Chain, WaveID = 2, WavePoolID = 302, TriggerType = 2, TriggerParams = [1, 60], EndType = 5 },
        new() { LevelID = Ways, WaveID = 1, WavePoolID = 302, TriggerType = 8, TriggerParams = [1, 0], EndType = 5, IsReposeWave = 1 },
        new() { LevelID = Ways, WaveID = 2, WavePoolID = 302, TriggerType = 9, TriggerParams = [0, 0], EndType = 5 },
    ];

    /// <summary>
    /// TestTables adds the pools 201 to 204, 211 and 212 to the same table, so these ids must
    /// differ from them.
    /// </summary>
    public static readonly WavePoolConfig[] Pools = [Pool(301, 3), Pool(302, 1), Pool(303, 1), Pool(304, 200)];

    /// <summary>
    /// Only the wolves of pool 301 drop something: their DropItemPoolID leads to DropPools and from
    /// there to Experience. Pool 304, for Crowd, yields monsters whose first skill slot is empty.
    /// </summary>
    public static readonly WaveMonsterConfig[] Monsters =
    [
        new() { PoolID = 301, MonsterID = TestTables.Wolf, DropItemPoolID = 1, DropItemCount = 1, DropItemRatio = 2 },
        new() { PoolID = 302, MonsterID = TestTables.Charger },
        new() { PoolID = 303, MonsterID = TestTables.Boss },
        new() { PoolID = 304, MonsterID = TestTables.Harmless },
    ];

    /// <summary>
    /// OutOfSight equals TestTables.NearPlayer except for the outer size, 12 instead of 4.
    /// </summary>
    public static readonly BornPoolConfig[] BornPools =
    [
        new() { PoolID = Circle, AreaType = (byte)BornAreaTyte.BORN_POS_CIRCLE, OutsideSize = new() { X = 5 }, isIgnoreView = 1 },
        new()
        {
            PoolID = OutOfSight, AreaType = (byte)BornAreaTyte.BORN_POS_BOX, DistributeByte = 1, IsFollowGetPlayerPos = 1,
            InsideSize = new() { X = 2, Y = 2 }, OutsideSize = new() { X = 12, Y = 12 },
        },
    ];

    /// <summary>Two areas with a gap of one unit between them, and a bridge.</summary>
    public static readonly MapPathAreaConfig[] Areas =
    [
        new() { LevelID = Field, GridID = 1, GirdWidth = 8, GirdHeight = 20, CenterX = 0, AreaGroup = [1, 0, 0, 0] },
        new() { LevelID = Field, GridID = 2, GirdWidth = 8, GirdHeight = 20, CenterX = 20, AreaGroup = [2, 0, 0, 0] },
        new() { LevelID = Field, GridID = 3, GirdWidth = 4, GirdHeight = 6, CenterX = 10, AreaGroup = [1, 2, 0, 0] },
    ];

    /// <summary>
    /// Merging keeps the total: three items of 5 become one item 2 with 3 * 5 = 15. A change to
    /// MergeNum has to change that factor, too.
    /// </summary>
    public static readonly CollectItemConfig[] Drops =
    [
        new() { ItemID = Experience, FuncType = (uint)CollectItemFuncType.AddExp, FuncParam1 = c_exp, CanMerge = 1, MergeNum = 3, MergeItemID = 2 },
        new() { ItemID = 2, FuncType = (uint)CollectItemFuncType.AddExp, FuncParam1 = 3 * c_exp },
    ];

    public static readonly CollectItemPoolConfig[] DropPools = [new() { PoolID = 1, ItemID = Experience, OutputType = 2, Param1 = 1 }];

    /// <summary>
    /// The objects stand three units from the origin along one or both axes, which leaves the
    /// origin itself free.
    /// </summary>
    private static readonly LevelData s_field = new()
    {
        m_Obstacles = [At(c_wall, 3, 0), At(Trap, -3, 0), At(GateA, 0, 3), At(GateB, 0, -3), At(Jar, 3, 3)],
    };

    /// <summary>
    /// The way points are deliberately not in path order. Their first parameter gives it: 0 at x =
    /// 0 (left at its default), 1 at x = 2 and 2 at x = 4. Strongholds and beds are numbered 1 and
    /// 2 by the same parameter.
    /// </summary>
    private static readonly LevelData s_ways = new()
    {
        m_Obstacles =
        [
            At(c_wayPoint, 4, 0, 2, FP.EN1 * 15, FP.Half), At(c_wayPoint, 0, 0), At(c_wayPoint, 2, 0, 1, 1, FP.Half),
            At(Stronghold, 0, -6, 1, 1, 1), At(Stronghold, 0, 6, 2, FP.Half, 1), At(c_bed, 8, 0, 1), At(c_bed, -8, 0, 2),
        ],
    };

    /// <summary>
    /// Returns the same object on each call, so anything a caller writes to it remains for later
    /// tests.
    /// </summary>
    public static LevelData? Load(string path) => path switch
    {
        "field" => s_field,
        "ways" => s_ways,
        _ => null,
    };

    /// <summary>
    /// Fills m_Params from its start and leaves the rest at their defaults; CopyTo throws if there
    /// are too many values.
    /// </summary>
    private static ObstacleData At(uint id, int x, int y, params FP[] param)
    {
        var obstacle = new ObstacleData { m_Id = id, m_Position = new TSVector2(x, y) };
        param.CopyTo(obstacle.m_Params, 0);
        return obstacle;
    }

    /// <summary>
    /// Sets EndParam to 5 whatever the end type, so Crowd with type 2 has it as well. Waves with
    /// another trigger type are written out in full.
    /// </summary>
    private static LevelWaveConfig Wave(uint level, uint id, uint pool, byte endType, FP time) =>
        new() { LevelID = level, WaveID = id, WavePoolID = pool, TriggerType = 1, EndType = endType, EndParam = 5, TriggerTime = time };

    /// <summary>
    /// One id serves as wave pool and monster pool, so Monsters needs a row with the same PoolID.
    /// SingleNum equals MonsterNum: both are 200 for Crowd.
    /// </summary>
    private static WavePoolConfig Pool(uint id, int count) => new()
    {
        WavePoolID = id,
        MonsterPoolID = id,
        MonsterNum = count,
        SingleNum = count,
        Time = 60,
        BornPosID = Circle,
        TeamBornPosID = Circle,
    };
}
