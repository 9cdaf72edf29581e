namespace BattleCore;

/// <summary>
/// Uses the first skill whenever the actor has nothing else to do. A hero has it too, but no such skill: he strikes by the library skill of his
/// weapon, which <see cref="PlayerEntity"/> gives him at the start.
/// </summary>
public sealed class AIPlayerAttackTask : AIBaseTask
{
    protected override void OnUpdate()
    {
        uint skillId = m_owner.GetSkillByIdx(0);
        if (m_owner.CurrState == ActorStateID.Idle && skillId != 0 && m_owner.SkillCaster is { } caster && !caster.IsBusySkill())
            caster.PlaySkill(skillId);
    }
}
