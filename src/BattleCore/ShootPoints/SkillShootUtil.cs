namespace BattleCore;

/// <summary>Tests of whether and where a shot can go.</summary>
public sealed class SkillShootUtil(BattleContext context)
{
    public BattleContext Context { get; } = context;

    public bool CanTriggerTarget(SkillRepeatTriggleParam triggleParam, SkillShootTargetData targetData) =>
        (!targetData.m_isMiss || triggleParam.m_isMissTriggle) && (!targetData.m_isDead || triggleParam.m_isDeadTriggle);

    /// <summary>Some triggers want the victim to have been in a certain state.</summary>
    public bool CanTriggerKillTarget(SkillRepeatTriggleParam triggleParam, ActorEntity target) =>
        triggleParam.m_buffStateIdTrigger == 0 || target.IsDestroyed || target.CheckSetBuffStateId((BuffStateID)triggleParam.m_buffStateIdTrigger);
}
