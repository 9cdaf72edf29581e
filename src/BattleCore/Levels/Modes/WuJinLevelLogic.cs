namespace BattleCore;

/// <summary>The endless challenge: one player fights waves from a chosen one on.</summary>
public sealed class WuJinLevelLogic : StartBuildLevelLogic
{
    private FTimer? m_randomSkillTimer;
    private bool m_reset, m_hasBegun;

    public WuJinLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.WuJinLevelType;

    /// <summary>Counted from the very first wave, wherever the run started.</summary>
    public override int GetCurWave() => MonsterMgr.GetEndlessWaveCount() + (m_reset ? 0 : m_curWave - 1);

    public override int GetCurLevelPlayWaveCount() => MonsterMgr.GetCurLevelPlayWaveCount();

    /// <summary>
    /// Whether the maximum number of waves has been played. In a run that jumps ahead, they are counted from the recorded wave, unless the player
    /// has chosen to begin at the first one.
    /// </summary>
    public override bool IsMaxPlayWave(int waveCnt)
    {
        var max = LevelCfgMgr.Instance.GetWuJinParam(TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE);
        if (!m_reset && m_startParam.m_WuJingParam is { IsJumpWave: 1 } param)
            max = Math.Max(param.RecordWave + max - param.BeginWave + 1, 1);

        return waveCnt >= max;
    }

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        data.HaveWuJinLevelData = true;
        data.m_wujinExtraData.Wave = GetCurWave();
        data.m_wujinExtraData.ReRandomSkillCount = GetCurReRandomSkillCount();
        data.m_wujinExtraData.CurLevelPlayerWaveCount = GetCurLevelPlayWaveCount();
    }

    /// <summary>Starts the fight, but only once, because repeated waves would be counted again.</summary>
    public override void StartPlaySpecialLevel(bool isReset)
    {
        if (m_hasBegun)
            return;

        m_hasBegun = true;
        Context.timerMgr.DestroyTimer(ref m_randomSkillTimer);
        EndPreparation();
        if (isReset)
        {
            MonsterMgr.StartSpawn(startWave: 1);
        }
        else
        {
            ApplyStartBuild();
            MonsterMgr.StartSpawn(m_curWave);
            if (m_curWave != 1)
                MonsterMgr.ToWaveMonsterByIndex(m_curWave - 1);
        }

        m_reset = isReset;
        if (Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId) is { } player)
            SyncPlayerSkillByInitSkillCntAttr(player);
    }

    protected override bool OnStart()
    {
        m_curWave = Math.Max(m_startParam.m_WuJingParam?.BeginWave ?? 0, 1);
        m_reRandomSkillCount = m_startParam.m_WuJingParam?.ReRandomSkillCount ?? 0;
        return base.OnStart();
    }

    /// <summary>Lets the player choose his skills, with a time limit.</summary>
    protected override void OnGameStart()
    {
        base.OnGameStart();
        m_startLevel = LevelCfgMgr.Instance.GetWuJinStartLv(m_curWave);
        if (m_startLevel == 0)
        {
            StartPlaySpecialLevel(isReset: false);
            return;
        }

        RandomStartSkillList();
        StartPreparation();
        var wait = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.EndlessCountTime);
        // Runs only once, because the fight's start destroys the timer.
        Context.timerMgr.CreateLoopTimer(ref m_randomSkillTimer, "waitRandomSkill", wait, () => StartPlaySpecialLevel(isReset: false));
    }

    protected override TSVector GetPlayerBornPos(int index) => TSVector.zero;

    protected override void UpdateLevel()
    {
        UpdateMap();
        m_randomSkillCtrl.OnUpdate();
    }
}
