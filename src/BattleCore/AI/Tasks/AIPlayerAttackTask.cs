namespace BattleCore;

/// <summary>
/// Uses the actor's first skill whenever it is idle. Heroes have this task too, but no such skill: they attack with the library
/// skill of their weapon, which <see cref="PlayerEntity"/> teaches them at the start.
/// </summary>
public sealed class AIPlayerAttackTask : AIBaseTask
{
    protected override void OnUpdate()
    {
        var skillId = m_owner.GetSkillByIdx(0);
        if (m_owner.CurrState == ActorStateID.Idle && skillId != 0 && m_owner.SkillCaster is { } caster && !caster.IsBusySkill())
            caster.PlaySkill(skillId);
    }
}
