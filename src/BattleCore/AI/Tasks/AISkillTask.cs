namespace BattleCore;

/// <summary>Base of tasks that use a skill. The first parameter is its 1-based index in the actor's list of skills; 0 for none.</summary>
public abstract class AISkillTask : AIBaseTask
{
    protected uint SkillId
    {
        get
        {
            var number = Param(0).AsInt();
            return number > 0 ? m_owner.GetSkillByIdx((uint)number - 1) : 0;
        }
    }

    protected void CastSkill()
    {
        if (SkillId != 0)
            m_owner.SkillCaster?.PlaySkill(SkillId);
    }
}
