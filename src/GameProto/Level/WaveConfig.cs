namespace ResDef;

[Record]
public partial class LevelWaveConfig
{
    public uint LevelID; // the level that the wave belongs to
    public uint StageID; // number of the floor or stage, in modes that have them
    public uint WaveID; // number of the wave in the level
    public uint WaveType; // 1: announces many enemies; 3: announces a boss; 4: moves pets to their owners, and a team back to its start positions
    public uint WavePoolID; // row of `WavePoolConfig`
    public byte TriggerType; // `WaveEventFuncType`
    public byte EndType; // `WaveEndType`
    public byte EndWin; // 1: the battle is won when the wave ends
    public byte IsDeleteAllMonster; // 1: removes all monsters first
    public float TriggerTime; // seconds until it starts; a wave that waits for another one must have the same value as that

    // for WAVE_MONSTER_COUNT_PERCENT: WaveID of another wave in the level, and the percentage of its monsters that must be dead;
    // for WAVE_TYPE_OCCUPY_START and similar ones: number of the point, and the delay in seconds
    [Fixed(2)] public int[] TriggerParams;

    public int EndParam; // for TimeOver: a `WaveEventFuncType`; for KillOne: the monster's id
    public uint ViewChgID; // row of `ViewChangeConfig`: change of the camera's view
    public byte IsReposeWave; // 1: a pause before the next stage, which players can end early
    [Text(128)] public string WaveShowIcon; // sprite of its marker in the god tree's list of waves; empty: no marker
    public uint ArrowID; // arrows that point to it
}

[Record]
public partial class WavePoolConfig
{
    public uint WavePoolID; // id used in `LevelWaveConfig`
    public float Time; // duration in seconds
    public uint MonsterPoolID; // PoolID of `WaveMonsterConfig`: its rows are used in turn
    public int MonsterNum; // maximum number of monsters at the same time
    public int SheerMonsterNum; // 1: one monster in total instead of one per player
    public uint MonsterBornPos; // `BornRecordMode`
    public uint BornPosID; // PoolID of `BornPoolConfig`: spawn positions
    public float TeamDisX, TeamDisY; // players within this distance share a monster
    public uint TeamBornPosID; // PoolID of `BornPoolConfig` for shared monsters
    public float Interval; // seconds between spawns
    public int SingleNum; // maximum number of monsters in one spawn
    public float DynamicMonsterTime; // seconds between spawns once all monsters have appeared; used if DynamicLoopNum isn't 0
    public float DynamicLoopNum; // once all have appeared, a spawn replaces missing monsters * this / DynamicMonsterTime; 0: up to SingleNum
    public int DynamicMonsterMaxNum; // maximum number of monsters in a spawn with DynamicLoopNum
    public int Isloop; // 1: continues to replace killed monsters once the maximum was reached
    public float MonsterLifeTime; // seconds until a monster disappears; 0: never
    public float OutPlayerByDis; // monsters that are farther than this plus their distance at the start are moved to MoveBornPosID
    public uint MoveBornPosID; // PoolID of `BornPoolConfig`; 0: monsters aren't moved
    public byte OutEyeOutTimeDestroy; // 1: at the end of the wave, monsters far from all players are removed
    public float OutEyeOutDis; // square of the distance for OutEyeOutTimeDestroy: 100 means 10 units
    public float AtkRatio; // factor on the monsters' attack; if it or HpRatio is 0, neither is applied
    public float DefRatio; // factor on the damage reduction in the monster's AddAttr; 0 removes it
    public float HpRatio; // factor on the monsters' HP; if it or AtkRatio is 0, neither is applied
    public uint DropItemPoolID; // PoolID of `CollectItemPoolConfig`; 0: that of each monster's row
    public uint DropItemCount; // number of items that a monster drops
    public float DropItemRatio; // probability of a drop, 0 to 1
}

[Record]
public partial class WaveMonsterConfig
{
    public uint PoolID; // id used in `WavePoolConfig`
    public uint MonsterID; // a row of `MonsterCfg`
    public uint DropItemPoolID; // PoolID of `CollectItemPoolConfig`, if `WavePoolConfig` has none
    public uint DropItemCount; // number of items that it drops
    public float DropItemRatio; // probability of a drop, 0 to 1
}
