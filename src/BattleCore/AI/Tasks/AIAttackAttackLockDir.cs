namespace BattleCore;

/// <summary>Turns in a random direction and uses a skill. Parameters: skill, minimum and maximum angle, distance without walls, attempts.</summary>
public sealed class AIAttackAttackLockDir : AISkillTask
{
    protected override void OnEnter()
    {
        if (m_owner.SkillCaster is null)
            return;

        var maxDegree = TSMath.Max(Param(1), Param(2));

        // The same direction needs no second attempt.
        var attempts = Param(1) == maxDegree ? 1 : Param(4).AsInt();
        if (!AIHelper.GetRandomForward(Context, Param(1), maxDegree, m_owner.Position, out var forward, Param(3), attempts))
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
