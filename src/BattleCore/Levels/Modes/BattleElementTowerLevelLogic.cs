/*
 * Runs one tower floor as a wave battle for a single player. OnStart looks up the floor's row
 * before the base start, during which InitWaves picks the floor's waves out of the level's;
 * OnGameStart then teaches the player the skills from the parameters. The row supplies the
 * attribute ratios and effect buffs, and the length of the wave list decides which wave counts as
 * the last.
 */
using ZorGame;

namespace BattleCore;

/// <summary>
/// A floor of the element tower. It selects some of the level's waves, adjusts the monsters' strength and gives the player his
/// skills. The battle is lost when the player dies.
/// </summary>
public sealed class BattleElementTowerLevelLogic : NormalLevelLogic
{
    private readonly List<LevelWaveConfig> m_curWaveConfigs = [];
    private ElementTowerLevelConfig? m_curElementTowerLevelConfig;

    public BattleElementTowerLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.ElementTowerLevelType;

    protected override bool HasMapItems => false;

    /// <summary>
    /// Relies on OnStart, which refuses to start the level when these parameters are null.
    /// </summary>
    private ElementTowerParam Param => m_startParam.m_elementTowerParam!;

    public override FP GetCurBattleLimitTime() => LeftTime;

    /// <summary>
    /// With 5 selected waves, a count of 5 is already the maximum; with an empty list, 0 is.
    /// </summary>
    public override bool IsMaxPlayWave(int waveCnt) => waveCnt >= m_curWaveConfigs.Count;

    public override bool GetLevelAttr(out FP atkAddRadio, out FP hpAddRadio, out FP atkDamageReduceRadio)
    {
        if (m_curElementTowerLevelConfig is not { } floor)
            return base.GetLevelAttr(out atkAddRadio, out hpAddRadio, out atkDamageReduceRadio);

        atkAddRadio = floor.AtkAddRadio;
        hpAddRadio = floor.HPAddRadio;
        atkDamageReduceRadio = floor.AtkDamageReduceRadio;
        return true;
    }

    public override bool GetLevelEffectBuff(int effectType, List<uint> buffIdList)
    {
        if (m_curElementTowerLevelConfig is not { } floor
            || ElementTowerCfgMgr.Instance.GetElementTowerEffectCfgByEffectID(floor.LevelEffID) is not { } effects)
        {
            return false;
        }

        // Appends to the caller's list without clearing it, and the result is true even if no
        // effect has the requested type.
        buffIdList.AddRange(effects.Where(effect => effect.EffectType == effectType).Select(effect => effect.EffectTypeParam));
        return true;
    }

    /// <summary>Does nothing: the attribute has no effect in this mode.</summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    /// <summary>Null: the floor gives the skills, so there is no experience.</summary>
    protected override LevelExpCalc? CreateExpCalc() => null;

    protected override bool OnStart()
    {
        if (m_startParam.m_elementTowerParam is null)
        {
            BLogger.Warning("level {0} doesn't know its floor", LevelID);
            return false;
        }

        m_curElementTowerLevelConfig = ElementTowerCfgMgr.Instance.GetElementTowerLevelCfgByFloorID(Param.FloorID);
        // A missing row is only logged: the level still starts, with the base's ratios and no
        // effect buffs.
        if (m_curElementTowerLevelConfig is null)
            BLogger.Warning("get ElementTowerLevelConfig is null: m_floorId:{0}", Param.FloorID);

        return base.OnStart();
    }

    /// <summary>Selects the floor's waves. Without waves the floor can't be won.</summary>
    protected override bool InitWaves()
    {
        if (LevelCfgMgr.Instance.GetLevelWaves(LevelID) is not { } levelWaves)
        {
            BLogger.Warning("get level {0} wave fail", LevelID);
            // True lets the level start although MonsterMgr has been given no waves.
            return true;
        }

        if (ElementTowerCfgMgr.Instance.GetElementTowerCfgByFloorID(Param.FloorID) is not { } floorWaves)
        {
            BLogger.Warning("get elementTowerCfg is null: m_floorId:{0}", Param.FloorID);
            return true;
        }

        // The order of play comes from WaveOrderID, not from the level's table. Rows whose wave
        // the level lacks are skipped, so 4 rows with one unknown wave give a list of 3, and
        // IsMaxPlayWave counts to 3.
        foreach (var row in floorWaves.OrderBy(row => row.WaveOrderID))
        {
            if (levelWaves.Find(wave => wave.WavePoolID == row.LevelWaveID) is { } wave)
                m_curWaveConfigs.Add(wave);
        }

        MonsterMgr.InitByDiyLevelWave(LevelID, m_curWaveConfigs);
        SendVisualEvent(EntityVisualEvent.LEVEL_ELEMENTTOWER_WAVE, m_curWaveConfigs.ConvertAll(wave => wave.WavePoolID));
        return true;
    }

    protected override void OnGameStart()
    {
        base.OnGameStart();
        // Comes after the base call, which creates the player who gets the skills.
        LearnSkills(m_curPlayer.roleId, Param.SkillList);
    }

    protected override void UpdateLevel() => UpdateMap();

    /// <summary>
    /// Reached only if the time limit hasn't passed, because OnUpdate checks time first; a death in
    /// the frame of the timeout therefore counts as a timeout.
    /// </summary>
    protected override void OnAllPlayersDead() => Context.battle.BattleFinsh(BattleEndReason.Reason_Player_Dead);

    protected override void OnActorDie(ActorEntity actor)
    {
        base.OnActorDie(actor);
        FreeFences(actor);
    }

    /// <summary>Does nothing: this mode offers no revival.</summary>
    protected override void OnPlayerDie(ActorEntity actor)
    {
    }
}
