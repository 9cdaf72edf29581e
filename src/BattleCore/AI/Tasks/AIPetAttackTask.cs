namespace BattleCore;

/// <summary>Lets a pet use its skill while it is near its owner. Parameter: maximum distance.</summary>
public sealed class AIPetAttackTask : AIBaseTask
{
    protected override void OnUpdate()
    {
        if (m_owner is not PetEntity)
            return;

        var petOwner = m_owner.GetOwnerEntity();
        if (!ActorEntityHelper.Exists(petOwner))
        {
            End();
            return;
        }

        if (petOwner.IsDied)
            return;

        if (TSVector.DistanceSquare(m_owner.Position, petOwner.Position) > Param(0) * Param(0))
            End();
        else if (m_owner.CurrState == ActorStateID.Idle)
            m_owner.SkillCaster?.PlaySkill(m_owner.GetSkillByIdx(0));
    }
}
