namespace BattleCore;

/// <summary>Changes the AI and skills of the JiangHu boss depending on the damage that the first player has dealt.</summary>
public sealed class BossChangeBehaviorCmpt : ActorEntityCmpt
{
    private long m_curPhaseId = -1;
    private uint[]? m_replaceSkills;

    public override void Awake() => AddEventListener<FP, bool>(ActorEntityEventType.ActorHpChg, OnHpChg);

    /// <summary>The skills of the current phase; null before the first one.</summary>
    public uint[]? GetReplaceSkills() => m_replaceSkills;

    private void OnHpChg(FP percent, bool isDecrease)
    {
        if (Context.actorMgr.GetPlayerEntityList() is not [var player, ..])
            return;

        // The total is kept as a number of caps and a remainder.
        long cap = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RecordMaxDamage);
        OnChangePhaseId(GetJiangHuBossPhaseConfig((ulong)(player.RealTotalDamageCnt * cap + player.RealTotalDamage)));
    }

    /// <summary>Returns the phase for an amount of damage; the last one if it exceeds all ranges.</summary>
    private static JiangHuBossPhaseConfig? GetJiangHuBossPhaseConfig(ulong lossHp)
    {
        JiangHuBossPhaseConfig? last = null;
        foreach (var phase in JianghuBossCfgMgr.Instance.GetJiangHuBossPhaseConfigs())
        {
            if (phase.BossDamageMin <= lossHp && lossHp < phase.BossDamageMax)
                return phase;

            if (last is null || phase.BossDamageMax >= last.BossDamageMax)
                last = phase;
        }

        return last;
    }

    private void OnChangePhaseId(JiangHuBossPhaseConfig? phase)
    {
        if (phase is null || phase.Phase == m_curPhaseId || Context.logic is not { m_levelLogicType: LevelLogicType.JiangHuBossLevelType } logic)
            return;

        m_curPhaseId = phase.Phase;
        if (OwnActor.GetCmpt<AICmpt>() is { } ai)
        {
            ai.PauseAI();
            ai.ChangeAI(phase.MonsterAI);
            ai.Resume();
        }

        m_replaceSkills = phase.Skill;
        logic.OnBossPhaseChange((int)phase.Phase);
    }
}
