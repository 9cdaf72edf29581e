namespace ResDef;

[Record]
public partial class LevelWaveConfig
{
    public uint LevelID; // the level that the wave belongs to
    public uint StageID; // the floor or stage that players count, where a mode has any
    public uint WaveID; // its place in the level
    public uint WaveType;
    public uint WavePoolID; // its row of WavePoolConfig
    public byte TriggerType, EndType;
    public byte EndWin; // 1: its end wins the battle
    public byte IsDeleteAllMonster;
    public float TriggerTime; // seconds on the clock of the waves until it comes, or until it begins to wait for another wave: then both have the same

    // for WAVE_MONSTER_COUNT_PERCENT: the WaveID of another wave of the level, and the percentage of its monsters that must be dead;
    // for WAVE_TYPE_OCCUPY_START and its like: the point's number, and how many seconds later the wave comes
    [Fixed(2)] public int[] TriggerParams;

    public int EndParam; // for TimeOver: a WaveEventFuncType; for KillOne: the monster's id
    public uint ViewChgID; // the row of ViewChangeConfig that moves the camera
    public byte IsReposeWave; // 1: a rest before the next stage, which players can end early
    [Text(128)] public string WaveShowIcon; // the drawing of its mark in the god tree's row of waves; none for a wave without one
    public uint ArrowID; // the arrows that point the way to it
}

[Record]
public partial class WavePoolConfig
{
    public uint WavePoolID; // names the pool in LevelWaveConfig
    public float Time; // seconds that the wave lasts
    public uint MonsterPoolID; // the rows of WaveMonsterConfig, taken in turn
    public int MonsterNum; // how many are there at once; the wave may be over when as many have died
    public int SheerMonsterNum;
    public uint MonsterBornPos; // BornRecordMode
    public uint BornPosID; // the row of BornPoolConfig where they appear
    public float TeamDisX, TeamDisY; // two players who are nearer than this share a monster
    public uint TeamBornPosID; // where theirs appear
    public float Interval; // seconds between refills
    public int SingleNum; // how many come at a time
    public float DynamicMonsterTime, DynamicLoopNum;
    public int DynamicMonsterMaxNum; // how many come at a time in the dynamic phase
    public int Isloop;
    public float MonsterLifeTime; // seconds until a monster goes by itself; 0: never
    public float OutPlayerByDis; // who is farther behind the players than this is set to MoveBornPosID
    public uint MoveBornPosID; // a row of BornPoolConfig; 0: nobody is moved
    public byte OutEyeOutTimeDestroy;
    public float OutEyeOutDis; // how far that is
    public float AtkRatio; // times the monster's own; 0 in either leaves both as they are
    public float DefRatio; // times the damage reduction of the monster's AddAttr; 0 takes it away
    public float HpRatio; // times the monster's own; 0 in either leaves both as they are
    public uint DropItemPoolID;
    public uint DropItemCount; // how many things a monster drops
    public float DropItemRatio; // the chance that it drops any
}

[Record]
public partial class WaveMonsterConfig
{
    public uint PoolID; // names the pool in WavePoolConfig
    public uint MonsterID; // a row of MonsterCfg
    public uint DropItemPoolID; // what it drops, where the wave says nothing: rows of CollectItemPoolConfig
    public uint DropItemCount; // how many things
    public float DropItemRatio; // the chance that it drops any
}
