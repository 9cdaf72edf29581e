namespace ResDef;

[Record]
public partial class LevelWaveConfig
{
    public uint LevelID, StageID, WaveID, WaveType, WavePoolID;
    public byte TriggerType, EndType, EndWin, IsDeleteAllMonster;
    public float TriggerTime; // seconds
    [Fixed(2)] public int[] TriggerParams;
    public int EndParam;
    public uint ViewChgID;
    public byte IsReposeWave;
    [Text(128)] public string WaveShowIcon;
    public uint ArrowID;
}

[Record]
public partial class WavePoolConfig
{
    public uint WavePoolID;
    public float Time; // seconds
    public uint MonsterPoolID;
    public int MonsterNum, SheerMonsterNum;
    public uint MonsterBornPos, BornPosID;
    public float TeamDisX, TeamDisY;
    public uint TeamBornPosID;
    public float Interval; // seconds
    public int SingleNum;
    public float DynamicMonsterTime, DynamicLoopNum;
    public int DynamicMonsterMaxNum, Isloop;
    public float MonsterLifeTime, OutPlayerByDis;
    public uint MoveBornPosID;
    public byte OutEyeOutTimeDestroy;
    public float OutEyeOutDis, AtkRatio, DefRatio, HpRatio;
    public uint DropItemPoolID, DropItemCount;
    public float DropItemRatio;
}

[Record]
public partial class WaveMonsterConfig
{
    public uint PoolID, MonsterID, DropItemPoolID, DropItemCount;
    public float DropItemRatio;
}
