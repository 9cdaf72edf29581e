using ZorGame;

namespace BattleCore;

/// <summary>
/// Base of battles against a rival's lineup. Each unit is a wave; their order is random. Before the fight the player is offered
/// skills and can exchange some of them.
/// </summary>
public abstract class LineupLevelLogic(BattleContext context) : MapLevelLogic(context)
{
    private const uint c_offeredSkillNum = 3;
    private const uint c_weightIfAllAreZero = 100;

    private readonly List<LineupSkill> m_allRandomSkills = [];
    private readonly List<LineupSkill> m_curRandomSkills = [];
    private List<LevelWaveConfig> m_curLevelAllWaveConfigs = [];
    private FTimer? m_randomSkillTimer;
    private FP m_showWaitUIStartTime;
    /// <summary>Seconds that passed before the fight started. Added to the time limit.</summary>
    private FP m_showWaitUIStopTime;
    private int m_exchanges;

    /// <summary>The waves in the order in which they are played.</summary>
    protected List<LevelWaveConfig> m_curRandomWaveConfigs { get; } = [];

    /// <summary>The rival's data from the server.</summary>
    protected abstract WuGuanZhengBaParam? RivalParam { get; }

    /// <summary>Pool of the wave of barriers that is put before each boss, and before other units for which <see cref="NeedsRail"/> is true.</summary>
    protected abstract uint RailWavePoolId { get; }

    /// <summary>Number of skills that can be exchanged.</summary>
    protected abstract int MaxExchanges { get; }

    /// <summary>Seconds until the fight starts automatically.</summary>
    protected abstract FP WaitTime { get; }

    /// <summary>Event that sends the ids of the units to the host in their order; 0 stands for a barrier.</summary>
    protected abstract EntityVisualEvent WaveEvent { get; }

    protected override FP BattleEndTime => m_battleEndTime + m_showWaitUIStopTime;

    public override FP GetCurBattleLimitTime() => LeftTime;

    public override bool IsMaxPlayWave(int waveCnt) => waveCnt >= m_curRandomWaveConfigs.Count;

    /// <summary>Replaces an offered skill by one that isn't offered.</summary>
    /// <param name="skillIndex">Its index in the offer.</param>
    public override void ClientReRandomSkill(ActorEntity actor, uint skillIndex)
    {
        // The skills are learned when the fight starts, so they can't be exchanged any more.
        if (m_randomSkillTimer is null || m_exchanges >= MaxExchanges || skillIndex >= m_curRandomSkills.Count || DrawSkills(1) is not [var drawn])
            return;

        m_exchanges++;
        m_allRandomSkills.Remove(drawn);
        m_allRandomSkills.Add(m_curRandomSkills[(int)skillIndex]);
        m_curRandomSkills[(int)skillIndex] = drawn;
        ShowSkills();
    }

    public override void StartPlaySpecialLevel(bool isReset)
    {
        // Called by the player's countdown and by the level's own one, but the fight must start only once.
        if (m_randomSkillTimer is null)
            return;

        Context.timerMgr.DestroyTimer(ref m_randomSkillTimer);
        m_showWaitUIStopTime = Context.time - m_showWaitUIStartTime;
        BeginFight();
    }

    protected abstract uint GetUnitWavePool(int unitId);

    protected abstract uint GetSlotWeight(int slotType, int wave);

    protected abstract IEnumerable<LineupSkill> GetSkillPool();

    /// <summary>Whether there is a barrier before a wave with this leader.</summary>
    protected virtual bool NeedsRail(MonsterCfg monster) => monster.IsBoss == 1;

    protected override bool InitWaves()
    {
        if (LevelCfgMgr.Instance.GetLevelWaves(LevelID) is not { } waves)
        {
            BLogger.Info("get level {0} wave fail", LevelID);
            return false;
        }

        m_curLevelAllWaveConfigs = waves;
        var unitIds = new List<int>();
        ChooseWaves(unitIds);
        AddRailWaves(unitIds);
        SendVisualEvent(WaveEvent, unitIds);
        MonsterMgr.InitByDiyLevelWave(LevelID, m_curRandomWaveConfigs);
        return true;
    }

    /// <summary>Chooses a random unit for every place. The weights of the slot types depend on the place.</summary>
    protected virtual void ChooseWaves(List<int> unitIds)
    {
        List<BattleUnitEntry> units = [.. RivalParam?.BattleUnitList ?? []];
        var count = units.Count;
        for (var wave = 0; wave < count; wave++)
        {
            var place = wave;
            uint Weight(BattleUnitEntry unit) => GetSlotWeight(unit.SlotType, place);
            var weightless = units.FindAll(unit => Weight(unit) == 0);
            var drawn = DrawUnit(units, Weight) ?? DrawUnit(weightless, _ => c_weightIfAllAreZero);
            if (drawn is not null && AddUnitWave(drawn.ID, unitIds))
                units.Remove(drawn);
        }
    }

    /// <summary>Adds the unit's wave. False when the level has none for it.</summary>
    protected bool AddUnitWave(int unitId, List<int> unitIds)
    {
        if (FindWave(GetUnitWavePool(unitId)) is not { } wave)
            return false;

        m_curRandomWaveConfigs.Add(wave);
        unitIds.Add(unitId);
        return true;
    }

    protected override void OnGameStart()
    {
        base.OnGameStart();
        m_showWaitUIStartTime = Context.time;
        PrepareFight();
        // Runs only once, because the fight's start destroys the timer.
        Context.timerMgr.CreateLoopTimer(ref m_randomSkillTimer, "waitRandomSkill", WaitTime, () => StartPlaySpecialLevel(isReset: false));
    }

    /// <summary>Draws the skills that are offered before the fight.</summary>
    protected virtual void PrepareFight()
    {
        m_allRandomSkills.AddRange(GetSkillPool());
        m_curRandomSkills.AddRange(DrawSkills(c_offeredSkillNum));
        m_allRandomSkills.RemoveAll(m_curRandomSkills.Contains);
        ShowSkills();
    }

    /// <summary>Teaches the player the offered skills and starts the waves.</summary>
    protected virtual void BeginFight()
    {
        SyncPlayerSkillsImpl(m_curPlayer.roleId, m_curRandomSkills.ConvertAll(skill => new SkillData((uint)skill.SkillID, (int)skill.SkillLv)));
        MonsterMgr.StartSpawn(startWave: 1);
    }

    protected override void OnAllPlayersDead() => Context.battle.BattleFinsh(BattleEndReason.Reason_Player_Dead);

    protected override void OnActorDie(ActorEntity actor)
    {
        base.OnActorDie(actor);
        FreeFences(actor);
    }

    private LevelWaveConfig? FindWave(uint wavePoolId) => m_curLevelAllWaveConfigs.Find(wave => wave.WavePoolID == wavePoolId);

    private void AddRailWaves(List<int> unitIds)
    {
        if (FindWave(RailWavePoolId) is not { } rail)
            return;

        for (var i = 0; i < m_curRandomWaveConfigs.Count; i++)
        {
            if (GetLeader(m_curRandomWaveConfigs[i]) is not { } leader || !NeedsRail(leader))
                continue;

            m_curRandomWaveConfigs.Insert(i, rail);
            unitIds.Insert(i, 0);
            i++;
        }
    }

    private static MonsterCfg? GetLeader(LevelWaveConfig wave) =>
        LevelCfgMgr.Instance.GetWavePoolConfig(wave.WavePoolID) is { } pool
        && LevelCfgMgr.Instance.GetWaveMonsterList(pool.MonsterPoolID) is [var first, ..]
            ? MonsterCfgMgr.Instance.GetMonsterCfg(first.MonsterID) : null;

    private BattleUnitEntry? DrawUnit(List<BattleUnitEntry> units, Func<BattleUnitEntry, uint> weight) =>
        LevelBootyHelper.RandomItem(Context, units, 1, weight, _ => true).FirstOrDefault();

    private List<LineupSkill> DrawSkills(uint count) =>
        LevelBootyHelper.RandomItem(Context, m_allRandomSkills, count, skill => skill.SkillWeight, _ => false);

    /// <summary>Sends the offered skills to the host.</summary>
    private void ShowSkills()
    {
        var param = new BattleRollSkillEventParam();
        foreach (var skill in m_curRandomSkills)
            param.SkillList.Add(new LevelBoxSkillData { SkillID = skill.SkillID, SkillLv = (int)skill.SkillLv });

        SendVisualEvent(EntityVisualEvent.LEVEL_START_ROLL_SKILL, param);
    }

    protected readonly record struct LineupSkill(int SkillID, uint SkillLv, uint SkillWeight);
}
