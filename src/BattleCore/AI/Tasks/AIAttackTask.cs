namespace BattleCore;

/// <summary>Uses a skill and waits until it is over.</summary>
public sealed class AIAttackTask : AISkillTask
{
    protected override void OnEnter() => CastSkill();

    protected override void OnUpdate()
    {
        if (m_owner.CurrState is ActorStateID.Die or ActorStateID.Idle)
            End();
    }
}
