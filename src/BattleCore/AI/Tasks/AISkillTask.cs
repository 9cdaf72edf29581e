namespace BattleCore;

/// <summary>Base of tasks that use a skill. The first parameter is its number in the actor's row, counted from 1; 0 is none.</summary>
public abstract class AISkillTask : AIBaseTask
{
    protected uint SkillId => Param(0).AsInt() is > 0 and var index ? m_owner.GetSkillByIdx((uint)index - 1) : 0;

    protected void CastSkill()
    {
        if (SkillId != 0)
            m_owner.SkillCaster?.PlaySkill(SkillId);
    }
}
