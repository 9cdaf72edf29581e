namespace BattleCore;

/// <summary>
/// Uses a skill at a random position. Parameters: skill, minimum and maximum distance, distance that must be free of walls, attempts to find a position.
/// A fixed distance has one attempt, although the direction is random.
/// </summary>
public sealed class AIAttackSelectPosTask : AISkillTask
{
    protected override void OnEnter()
    {
        if (m_owner.SkillCaster is null)
            return;

        var attempts = Param(1) == Param(2) ? 1 : Param(4).AsInt();
        var isFound = AIHelper.GetRandomValidPos(
            Context, Param(1), Param(2), m_owner.Position, out var pos, Param(3), needValidPos: true, attempts, useHitPos: false);
        if (isFound)
            m_owner.SkillCaster.PlaySkillToDestPosition(SkillId, pos);
    }

    protected override void OnUpdate()
    {
        if (m_owner.CurrState != ActorStateID.Skill)
            End();
    }
}
