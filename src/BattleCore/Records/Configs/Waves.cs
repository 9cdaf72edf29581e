using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

/// <summary>What starts a wave. <see cref="WaveEndType.TimeOver"/> also uses two of the values.</summary>
public enum WaveEventFuncType
{
    WAVE_TIME_TRIGGER = 1, // its time has come
    WAVE_MONSTER_COUNT_PERCENT = 2, // a percentage of another wave is dead
    WAVE_MONSTER_HP_PERCENT = 3, // a monster's HP have fallen to a percentage
    WAVE_MONSTER_PLAY_SKILL = 4, // a monster casts a skill
    WAVE_TYPE_KILL_ALL_MONSTER_THISID = 5, // its time has come and the waves that must be killed are dead
    WAVE_TYPE_KILLALL_AND_TIMEOVER_THISID = 6, // for the end of a wave only
    WAVE_TYPE_OCCUPY_START = 7, // players begin to occupy a point, or the car stops there
    WAVE_TYPE_OCCUPY_END = 8, // a point is occupied, or the car leaves it
    WAVE_TYPE_OCCUPY_ALLEND = 9, // all points are occupied
}

/// <summary>The condition that ends a wave.</summary>
public enum WaveEndType : byte
{
    TimeOver = 1, // EndParam 5: when all are killed instead; 6: when both are true
    KillAll = 2,
    KillOne = 3, // EndParam: id of the monster
    LevelEvent = 4, // when its time is over and the level's event has ended
    KillAllInPassing = 5, // like KillAll, but the next wave doesn't wait for it
}

[Record]
public partial class LevelWaveConfig
{
    public uint LevelID, StageID, WaveID;
    public uint WaveType; // 1: announces many enemies; 3: announces a boss; 4: moves pets to their owners, and a team back to its start positions
    public uint WavePoolID;
    public byte TriggerType; // WaveEventFuncType
    public byte EndType; // WaveEndType
    public byte EndWin; // 1: the battle is won when the wave ends
    public byte IsDeleteAllMonster; // 1: removes all monsters first
    public FP TriggerTime; // seconds
    [Fixed(2)] public int[] TriggerParams; // see the trigger's class in the folder Waves/Triggers
    public int EndParam; // see WaveEndType
    public uint ViewChgID; // zoom change at its start; 0: none
    public byte IsReposeWave; // 1: a rest wave, which players can end early
}

[Record]
public partial class WavePoolConfig
{
    public uint WavePoolID;
    public FP Time; // seconds until the wave's time is over
    public uint MonsterPoolID;
    public int MonsterNum; // how many belong to the wave
    public int SheerMonsterNum; // 1: one monster in total instead of one per player
    public uint MonsterBornPos; // BornRecordMode
    public uint BornPosID; // PoolID of BornPoolConfig
    public FP TeamDisX, TeamDisY; // distances within which two players share monsters
    public uint TeamBornPosID; // like BornPosID, for players who stand together
    public FP Interval; // seconds between spawns
    public int SingleNum; // monsters that appear at a time
    public FP DynamicMonsterTime; // like Interval, once MonsterNum have been created
    public FP DynamicLoopNum; // how fast missing monsters are then replaced; 0: Interval and SingleNum go on
    public int DynamicMonsterMaxNum; // like SingleNum, once MonsterNum have been created
    public int Isloop; // 1: continues to replace killed monsters once the maximum was reached
    public FP MonsterLifeTime; // seconds; 0: unlimited
    public FP OutPlayerByDis; // a monster is moved when it is so much farther from the players than where it appeared
    public uint MoveBornPosID; // where it is moved; PoolID of BornPoolConfig
    public byte OutEyeOutTimeDestroy; // 1: at the end of the wave, monsters far from all players are removed
    public FP OutEyeOutDis; // square of the distance from which they are far: 100 means 10 units
    public FP AtkRatio, DefRatio, HpRatio; // factors on the monsters' attributes; those of attack and HP count only if both are set
    public uint DropItemPoolID; // 0: that of each monster's row
    public uint DropItemCount;
    public FP DropItemRatio;
}

[Record]
public partial class WaveMonsterConfig
{
    public uint PoolID, MonsterID, DropItemPoolID, DropItemCount;
    public FP DropItemRatio;
}

public enum BornAreaTyte
{
    BORN_POS_POINT = 1,
    BORN_POS_BOX = 2, // area between two rectangles
    BORN_POS_CIRCLE = 3,
    BORN_POS_RING = 4, // area between two radii
    BORN_POS_FIXED_POINT = 5,
}

/// <summary>A pool of spawn positions for monsters and items.</summary>
[Record]
public partial class BornPoolConfig
{
    public uint PoolID; // id used in other tables
    public byte IsFollowGetPlayerPos; // 1: moves with the player; otherwise the positions are fixed at the first use
    public byte IsFollowGetPlayerEscortCarPos; // 1: moves with the escorted car
    public byte AreaType; // BornAreaTyte
    public uint DistributeByte; // 1, 3: random positions; otherwise evenly spaced by Gap
    public byte isBlock; // 1: monsters' AI chooses places within the area only
    public LevelPos CenterPos; // centre relative to the player; for BORN_POS_FIXED_POINT relative to the origin

    /// <summary>
    /// Inner and outer size of the area; a circle or ring uses only X. For evenly spaced boxes, X is along z and Y along x; for
    /// random ones X is along x and Y along z.
    /// </summary>
    public LevelPos InsideSize, OutsideSize;

    public FP Gap; // distance between two positions; 0 stands for 1
    public byte isIgnoreView; // 1: also in the players' view
}
