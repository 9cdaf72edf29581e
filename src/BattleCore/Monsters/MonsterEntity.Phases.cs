namespace BattleCore;

/// <summary>Phases of monsters that depend on their HP: AI, model, skills and buffs.</summary>
public sealed partial class MonsterEntity
{
    private List<MonsterTransformConfig>? m_transformConfigs;
    private MonsterTransformConfig? m_curTransCfg;

    public override uint GetSkillByIdx(uint idx)
    {
        var skills = GetCmpt<BossChangeBehaviorCmpt>()?.GetReplaceSkills() ?? m_curTransCfg?.Skills ?? Cfg.Skills;
        return idx < skills.Length ? skills[idx] : 0;
    }

    /// <summary>Enters another phase whose HP range contains the current HP. Overlapping phases therefore alternate at every HP change.</summary>
    public override void OnCheckHpPercentChange()
    {
        var percent = ActorData.HpPercent;
        if (m_transformConfigs is null || percent == FP.Zero)
            return;

        foreach (var phase in m_transformConfigs)
        {
            if (phase == m_curTransCfg || percent < phase.MinHPPercent || percent >= phase.MaxHPPercent)
                continue;

            EnterPhase(phase);
            return;
        }
    }

    private void EnterPhase(MonsterTransformConfig phase)
    {
        m_curTransCfg = phase;
        m_curAICmpt?.ChangeAI(phase.MonsterAI);
        foreach (var buffId in phase.RmvBuffs)
        {
            if (buffId != 0)
                BuffMgr?.RmvBuff((int)buffId);
        }

        AddBuffs(phase.Buffs, null);
        if (phase.ModelID == 0)
            return;

        InitModelAttr(phase.ModelID);
        SendVisualEvent(EntityVisualEvent.ACTOR_MODEL_CHANGE, phase.ModelID);
    }
}
