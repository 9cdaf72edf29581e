using System.Diagnostics.CodeAnalysis;
using ZorGame;

namespace BattleCore;

/// <summary>
/// Runs a level's waves by a clock of their own and manages the living monsters. The clock stops while the current wave must be
/// finished first.
/// </summary>
public sealed class LevelMonsterMgr
{
    private readonly BattleLevelLogic m_ownLogic;
    private readonly WaveFuncCtr m_waveFuncCtr;
    private readonly List<ActorEntity> m_monsters = [];
    private readonly List<LevelWave> m_levelWaves = [];
    private readonly List<LevelWaveConfig> m_levelWaveConfigs = [];
    private LevelWave? m_curWave; // the last one that was started; null once it has ended
    private bool m_startSpawn;
    private FP m_runTime; // the wave clock
    private uint m_stageID;
    private int m_curStartIndex; // index of the next wave
    private int m_waveTirgerCount; // waves that have started to spawn
    private uint m_levelID;
    private int m_runWaveCnt; // waves that have ended
    private uint m_gid; // number of the next wave to spawn
    private TSVector m_recordedCenterPos; // centre of the border for the AI
    private BornPoolConfig? m_recordedBornConfig; // its shape and size; null without a border

    public LevelMonsterMgr(BattleLevelLogic logic)
    {
        m_ownLogic = logic;
        m_waveFuncCtr = new WaveFuncCtr(logic, this);
    }

    /// <summary>Spawn centre of a wave, for later waves that reuse it.</summary>
    public TSVector m_recPos { get; set; }

    public bool HasWaves => m_levelWaveConfigs.Count > 0;

    public void Init(uint levelID) =>
        LoadWaves(levelID, LevelCfgMgr.Instance.GetLevelWaves(levelID), "get level {0} monster wave fail");

    /// <summary>Initializes the waves, for modes that select their own.</summary>
    public void InitByDiyLevelWave(uint levelID, List<LevelWaveConfig>? rows) =>
        LoadWaves(levelID, rows, "get level {0} monster diy wave fail");

    /// <summary>Starts the wave clock; the waves before <paramref name="startWave"/> are left out.</summary>
    /// <param name="startWave">Number of the first wave, from 1.</param>
    public void StartSpawn(int startWave)
    {
        if (m_levelWaveConfigs.Count == 0)
            return;

        m_runTime = FP.Zero;
        m_curStartIndex = startWave - 1;
        m_startSpawn = true;
    }

    public void OnUpdate()
    {
        if (!m_startSpawn)
            return;

        if (m_curStartIndex < m_levelWaveConfigs.Count && m_curWave?.IsWait() != true)
            UpdateNextRow(m_levelWaveConfigs[m_curStartIndex]);

        UpdateWaves();
    }

    public void OnActorCreate(ActorEntity actor)
    {
        if (actor.ActorType == ActorEntityType.eMonster)
            m_monsters.Add(actor);
    }

    public void OnActorDie(ActorEntity actor) => m_monsters.Remove(actor);

    /// <summary>Gives the monsters new targets among the remaining players.</summary>
    public void RediscoverTargetActor(ActorEntity deadPlayer)
    {
        foreach (var monster in m_monsters)
        {
            if (!ActorEntityHelper.IsDied(monster) && m_ownLogic.Context.actorMgr.GetClosePlayer(monster, deadPlayer) is { } player)
                monster.Target = player;
        }
    }

    public LevelWave? GetWave(uint waveId) => m_levelWaves.Find(wave => wave.GetWaveId() == waveId);

    public ActorEntity? GetMonsterByCfgID(uint monsterId) => m_monsters.Find(monster => monster.ActorCfgID == monsterId);

    public List<ActorEntity> GetMonsterList() => m_monsters;

    public uint GetStageId() => m_stageID;

    /// <summary>The wave clock in seconds.</summary>
    public FP GetRunTime() => m_runTime;

    /// <summary>Start time of the last wave.</summary>
    public FP GetMaxRunTime() => GetLastWaveConfig(1)?.TriggerTime ?? FP.Zero;

    /// <summary>Number of waves that have started to spawn.</summary>
    public int GetEndlessWaveCount() => m_waveTirgerCount;

    /// <summary>Number of waves that have ended or were removed.</summary>
    public int GetCurLevelPlayWaveCount() => m_runWaveCnt;

    /// <param name="n">Position from the end; 1 is the last.</param>
    public LevelWaveConfig? GetLastWaveConfig(int n) => m_levelWaveConfigs.ElementAtOrDefault(m_levelWaveConfigs.Count - n);

    /// <summary>The first wave that hasn't ended.</summary>
    public LevelWaveConfig? GetCurWaveCfg() => m_levelWaveConfigs.ElementAtOrDefault(m_runWaveCnt);

    /// <summary>Continues with another wave, by its index from 0. Running waves aren't affected.</summary>
    public void ToWaveMonsterByIndex(int index)
    {
        if (index < 0 || index >= m_levelWaveConfigs.Count)
            return;

        m_curStartIndex = index;
        m_curWave = null;
        m_runTime = m_levelWaveConfigs[index].TriggerTime;
    }

    public void TriggerSkillEvent(ActorEntity actor, uint skill)
    {
        foreach (var wave in m_levelWaves)
            wave.WaveFunc?.TriggerSkillEvent(actor, skill);
    }

    public void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex)
    {
        foreach (var wave in m_levelWaves)
            wave.WaveFunc?.TriggerOccupyStartEvent(actor, pointIndex);
    }

    public void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex)
    {
        foreach (var wave in m_levelWaves)
            wave.WaveFunc?.TriggerOccupyEndEvent(actor, pointIndex);
    }

    public void TriggerOccupyAllEndEvent()
    {
        foreach (var wave in m_levelWaves)
            wave.WaveFunc?.TriggerOccupyAllEndEvent();
    }

    /// <summary>Ends the running waves. Their monsters remain.</summary>
    public void FreeFrontWaves()
    {
        while (m_levelWaves.Count > 0)
            FreeWave(0);

        m_recordedCenterPos = TSVector.zero;
        m_recordedBornConfig = null;
    }

    /// <summary>Removes the monsters except destructible items.</summary>
    public void FreeFrontMonsters() => KillMonsters(monster => !IsDestructibleItem(monster));

    public void FreeMonstersByMonsterType(uint type) =>
        KillMonsters(monster => monster is MonsterEntity { Cfg: { } cfg } && cfg.Type == (byte)type);

    public void DestroyAll()
    {
        m_startSpawn = false;
        FreeFrontWaves();
        m_monsters.Clear();
        m_levelWaveConfigs.Clear();
    }

    /// <summary>Restricts the places that AI tasks choose for monsters to the spawn area of this pool.</summary>
    public void SetLevelWavesBorder(in TSVector centerPos, BornPoolConfig bornConfig)
    {
        m_recordedCenterPos = centerPos;
        m_recordedBornConfig = bornConfig;
    }

    /// <summary>The border around the current spawn area. False when there is none.</summary>
    public bool GetLevelWavesBorder(out TSVector centerPos, [NotNullWhen(true)] out BornPoolConfig? bornConfig)
    {
        centerPos = m_recordedCenterPos;
        bornConfig = m_recordedBornConfig;
        return bornConfig is not null;
    }

    public void ClearLevelWavesBorder(BornPoolConfig bornConfig)
    {
        if (m_recordedBornConfig?.PoolID != bornConfig.PoolID)
            return;

        m_recordedCenterPos = TSVector.zero;
        m_recordedBornConfig = null;
    }

    /// <summary>Kills a monster without drops, because the players haven't defeated it.</summary>
    internal static void KillWithoutDrop(ActorEntity monster)
    {
        if (monster.CreateData.m_monsterParam is { } param)
            param.m_dropItemGroupID = param.m_dropItemCount = 0;

        monster.ActorData.HP = 0;
        ActorEntityEventHelper.SendStateEvent(monster, ActorStateEvent.Actor_Die);
    }

    internal uint AllocWaveGid() => m_gid++;

    /// <summary>Notifies the view of a wave that starts to spawn.</summary>
    internal void TriggerWaveEvent(LevelWaveConfig row) => m_ownLogic.SendVisualEvent(
        EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE,
        new LevelMonsterWaveParam
        {
            curLevel = m_levelID,
            curWave = ++m_waveTirgerCount,
            waveCount = m_levelWaveConfigs.Count,
            refreshTime = m_runTime,
            waveType = row.WaveType,
            waveID = row.WaveID,
        });

    private void LoadWaves(uint levelID, List<LevelWaveConfig>? rows, string error)
    {
        m_levelID = levelID;
        m_levelWaveConfigs.Clear();
        if (rows is null)
        {
            BLogger.Info(error, levelID);
            return;
        }

        m_levelWaveConfigs.AddRange(rows);
        m_curStartIndex = 0;
        m_waveTirgerCount = 0;
        m_runWaveCnt = 0;
    }

    private void UpdateNextRow(LevelWaveConfig row)
    {
        if (!CheckWaveThisTypeKill(row.TriggerType))
            return;

        m_runTime += m_ownLogic.Context.deltaTime;
        if (m_runTime < row.TriggerTime)
            return;

        if (row.IsDeleteAllMonster == 1)
        {
            FreeFrontWaves();
            FreeFrontMonsters();
        }

        var wave = m_ownLogic.Context.pools.Alloc<LevelWave>();
        wave.Init(m_ownLogic, this, row, m_waveFuncCtr.CreateWaveFunc(row));
        m_levelWaves.Add(wave);
        m_curWave = wave;
        m_stageID = row.StageID;
        m_curStartIndex++;
    }

    /// <summary>Whether a row of this trigger type can start. False while it has to wait for a running wave's monsters to be killed.</summary>
    private bool CheckWaveThisTypeKill(byte triggerType)
    {
        if ((WaveEventFuncType)triggerType != WaveEventFuncType.WAVE_TYPE_KILL_ALL_MONSTER_THISID)
            return true;

        foreach (var wave in m_levelWaves)
        {
            if (!wave.IsEnd && wave.IsMustKill)
                return false;
        }

        return true;
    }

    private void UpdateWaves()
    {
        for (var i = 0; i < m_levelWaves.Count;)
        {
            if (m_levelWaves[i].IsEnd)
                FreeWave(i);
            else
                m_levelWaves[i++].OnUpdate(m_runTime);
        }
    }

    private void FreeWave(int index)
    {
        var wave = m_levelWaves[index];
        m_levelWaves.RemoveAt(index);
        if (wave == m_curWave)
            m_curWave = null;

        m_ownLogic.Context.pools.Free(wave);

        m_runWaveCnt++;
        m_ownLogic.SendVisualEvent(EntityVisualEvent.LEVEL_WAVE_COUNT_REFRESH, m_runWaveCnt);
        if (m_ownLogic.IsMaxPlayWave(m_runWaveCnt))
            m_ownLogic.Context.battle.BattleFinsh(BattleEndReason.Reason_KillAllMonster);
    }

    private static bool IsDestructibleItem(ActorEntity monster) => monster.CreateData.m_monsterParam is { m_destructibleId: not 0 };

    private void KillMonsters(Predicate<ActorEntity> isWanted)
    {
        for (var i = 0; i < m_monsters.Count;)
        {
            var monster = m_monsters[i];
            if (ActorEntityHelper.IsDied(monster) || !isWanted(monster))
            {
                i++;
                continue;
            }

            m_monsters.RemoveAt(i);
            KillWithoutDrop(monster);
        }
    }
}
