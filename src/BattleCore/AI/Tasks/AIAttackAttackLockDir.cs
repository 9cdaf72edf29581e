namespace BattleCore;

/// <summary>Turns in a random direction and uses a skill. Parameters: skill, minimum and maximum angle, distance without walls, attempts.</summary>
public sealed class AIAttackAttackLockDir : AISkillTask
{
    protected override void OnEnter()
    {
        if (m_owner.SkillCaster == null)
            return;
        FP maxDegree = TSMath.Max(Param(1), Param(2));

        // The same direction needs no second attempt.
        int attempts = Param(1) == maxDegree ? 1 : Param(4).AsInt();
        if (!AIHelper.GetRandomForward(Context, Param(1), maxDegree, m_owner.Position, out TSVector forward, Param(3), attempts))
            return;
        m_owner.Forward = forward;
        CastSkill();
    }

    protected override void OnUpdate()
    {
        if (m_owner.CurrState != ActorStateID.Skill)
            End();
    }
}
