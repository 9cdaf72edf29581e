using ProtoBase;

namespace BattleCore;

public enum WaveEventFuncType
{
    WAVE_TIME_TRIGGER = 1,
    WAVE_MONSTER_COUNT_PERCENT = 2,
    WAVE_MONSTER_HP_PERCENT = 3,
    WAVE_MONSTER_PLAY_SKILL = 4,
    WAVE_TYPE_KILL_ALL_MONSTER_THISID = 5,
    WAVE_TYPE_KILLALL_AND_TIMEOVER_THISID = 6,
    WAVE_TYPE_OCCUPY_START = 7,
    WAVE_TYPE_OCCUPY_END = 8,
    WAVE_TYPE_OCCUPY_ALLEND = 9,
}

/// <summary>When a wave is over.</summary>
public enum WaveEndType : byte
{
    TimeOver = 1, // EndParam 5: when all are killed; 6: when both holds
    KillAll = 2,
    KillOne = 3, // the monster that EndParam names
    LevelEvent = 4, // after its time, when the level has done what it does then
    KillAllInPassing = 5, // as KillAll, but the next wave doesn't wait
}

[Record]
public partial class LevelWaveConfig
{
    public uint LevelID, StageID, WaveID;
    public uint WaveType; // 4: players and pets go back to where they started
    public uint WavePoolID;
    public byte TriggerType; // WaveEventFuncType
    public byte EndType; // WaveEndType
    public byte EndWin; // 1: its end wins the battle
    public byte IsDeleteAllMonster; // 1: clears the field first
    public FP TriggerTime; // seconds
    [Fixed(2)] public int[] TriggerParams;
    public int EndParam;
    public uint ViewChgID;
    public byte IsReposeWave;
}

[Record]
public partial class WavePoolConfig
{
    public uint WavePoolID;
    public FP Time; // seconds
    public uint MonsterPoolID;
    public int MonsterNum;
    public int SheerMonsterNum; // 1: one at a time, not one a player
    public uint MonsterBornPos, BornPosID;
    public FP TeamDisX, TeamDisY;
    public uint TeamBornPosID;
    public FP Interval; // seconds between refills
    public int SingleNum;
    public FP DynamicMonsterTime; // the same in the dynamic phase
    public FP DynamicLoopNum; // 0: there is none
    public int DynamicMonsterMaxNum;
    public int Isloop; // 1: refills after the cap was reached too
    public FP MonsterLifeTime, OutPlayerByDis;
    public uint MoveBornPosID;
    public byte OutEyeOutTimeDestroy; // 1: the end of the wave removes monsters far from everybody
    public FP OutEyeOutDis, AtkRatio, DefRatio, HpRatio;
    public uint DropItemPoolID; // 0: each monster's own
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
    BORN_POS_BOX = 2, // between two rectangles
    BORN_POS_CIRCLE = 3,
    BORN_POS_RING = 4, // between two radii
    BORN_POS_FIXED_POINT = 5,
}

/// <summary>Where monsters and items appear.</summary>
[Record]
public partial class BornPoolConfig
{
    public uint PoolID; // names the place in other tables
    public byte IsFollowGetPlayerPos; // 1: moves with the player, else it stays where it was first laid out
    public byte IsFollowGetPlayerEscortCarPos; // 1: moves with the escorted car
    public byte AreaType; // BornAreaTyte
    public uint DistributeByte; // 1, 3: at random, else evenly with Gap
    public byte isBlock; // 1: fenced
    public LevelPos CenterPos; // the middle, counted from the player; for BORN_POS_FIXED_POINT from the origin

    /// <summary>
    /// Of the band; a circle or ring has only X. Evenly spread boxes have X in the depth of the field and Y in its width, others the reverse.
    /// </summary>
    public LevelPos InsideSize, OutsideSize;

    public FP Gap; // units between two places; 0: 1
    public byte isIgnoreView; // 1: also where players look
}
