namespace BattleCore;

/// <summary>One active wave. It waits for its trigger, spawns monsters and ends according to its row.</summary>
public sealed class LevelWave : FMemPoolObject
{
    /// <summary>WaveType that moves pets to their owners, and a team back to its start positions.</summary>
    private const uint c_resetPositionsType = 4;

    // Set while the wave is in use, except for the spawner.
    private BattleLevelLogic m_ownLogic = null!;
    private LevelMonsterMgr m_monsterMgr = null!;
    private LevelWaveConfig m_curWaveConfig = null!;
    private WaveRefresh? m_wave; // the spawner
    private bool m_isTrigger;
    private FP m_deadPercentAtEnd;

    public WaveFuncBase? WaveFunc { get; private set; }

    public bool IsEnd { get; private set; }

    /// <summary>
    /// Whether other waves that wait for kills must wait for this one. Whatever ends a wave, its parameter is such a code or a monster's id, which is higher.
    /// </summary>
    public bool IsMustKill => m_curWaveConfig.EndParam == (int)WaveEventFuncType.WAVE_TYPE_KILL_ALL_MONSTER_THISID;

    public void InitFromPool()
    {
        m_isTrigger = false;
        IsEnd = false;
        m_deadPercentAtEnd = FP.Zero;
    }

    public void Init(BattleLevelLogic logic, LevelMonsterMgr monsterMgr, LevelWaveConfig cfg, WaveFuncBase func)
    {
        m_ownLogic = logic;
        m_monsterMgr = monsterMgr;
        m_curWaveConfig = cfg;
        WaveFunc = func;
    }

    public uint GetWaveId() => m_curWaveConfig.WaveID;

    /// <summary>Whether the next row has to wait until this wave has ended.</summary>
    public bool IsWait() => (WaveEndType)m_curWaveConfig.EndType switch
    {
        WaveEndType.KillAll or WaveEndType.KillOne or WaveEndType.LevelEvent => true,
        WaveEndType.TimeOver => m_curWaveConfig.EndParam == (int)WaveEventFuncType.WAVE_TYPE_KILLALL_AND_TIMEOVER_THISID,
        _ => false,
    };

    public void OnUpdate(FP time)
    {
        if (!m_isTrigger && WaveFunc!.Trigger(time))
        {
            m_isTrigger = true;
            BeginSpawn();
        }

        if (m_wave is not { } wave)
            return;

        if (!wave.Finish())
        {
            wave.OnUpdate();
            return;
        }

        wave.TimeOverCheckDestoryMonster();
        m_deadPercentAtEnd = wave.GetCurWaveDieMonstePercent();
        FreeSpawner();
        IsEnd = true;
        // This reason stands for a victory, whatever has ended the wave.
        if (m_curWaveConfig.EndWin == 1)
            m_ownLogic.Context.battle.BattleFinsh(BattleEndReason.Reason_KillAllMonster);
    }

    /// <summary>Fraction of the wave's monsters that are dead. Kept after the wave has ended, for waves that wait for it.</summary>
    public FP GetCurWaveDieMonstePercent() => m_wave?.GetCurWaveDieMonstePercent() ?? m_deadPercentAtEnd;

    public void Destroy()
    {
        WaveFunc?.Destroy();
        WaveFunc = null;
        FreeSpawner();
    }

    /// <summary>Returns the spawner to its pool. This also removes the border of its spawn area, before another wave sets one.</summary>
    private void FreeSpawner()
    {
        if (m_wave is not null)
            m_ownLogic.Context.pools.Free(m_wave);

        m_wave = null;
    }

    private void BeginSpawn()
    {
        var actorMgr = m_ownLogic.Context.actorMgr;
        if (m_curWaveConfig.WaveType == c_resetPositionsType)
        {
            if (m_ownLogic.IsMultiPlayer())
                actorMgr.ResetPlayerPos(actorMgr.ResetPetPos);
            else
                actorMgr.ResetPetPos();
        }

        m_wave = m_ownLogic.Context.pools.Alloc<WaveRefresh>();
        m_wave.Init(m_ownLogic, m_monsterMgr.AllocWaveGid(), m_curWaveConfig);
        m_monsterMgr.TriggerWaveEvent(m_curWaveConfig);
        m_ownLogic.Context.battle.CameraMgr.ChangeLevelView(m_curWaveConfig.ViewChgID);
    }
}
