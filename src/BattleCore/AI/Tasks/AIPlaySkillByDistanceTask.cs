namespace BattleCore;

/// <summary>
/// Uses a skill when an enemy is within a range of distances. Parameters: skill, minimum distance, maximum distance, and 1 to
/// wait while nobody is within the maximum. If all are nearer than the minimum, it ends without the skill.
/// </summary>
public sealed class AIPlaySkillByDistanceTask : AISkillTask
{
    private const int c_maxCandidates = 5;

    private readonly List<ActorEntity> m_candidates = [];
    private ActorEntitySideFilter m_enemySideFilter;
    private bool m_isWaiting;

    protected override void OnInit() => m_enemySideFilter = ActorEntityHelper.GetEnemySide(m_owner);

    protected override void OnEnter() => CheckCanPlaySkill();

    protected override void OnUpdate()
    {
        if (m_isWaiting && !CheckCanPlaySkill())
            return;

        if (m_owner.CurrState is ActorStateID.Die or ActorStateID.Idle)
            End();
    }

    /// <summary>
    /// Casts the skill if an enemy is in range, and returns whether it did. While nobody is within the maximum distance, the task
    /// waits or ends, as its parameters say.
    /// </summary>
    private bool CheckCanPlaySkill()
    {
        m_isWaiting = false;
        if (m_owner.IsDied)
            return false;

        Context.actorMgr.FindNearActor(m_owner.Position, m_enemySideFilter, Param(2), c_maxCandidates, ignoreActor: null, forSkillTarget: false, m_candidates);
        if (m_candidates.Count == 0)
        {
            m_isWaiting = Param(3) == FP.One;
            if (!m_isWaiting)
                End();

            return false;
        }

        if (Param(1) > FP.Zero && !IsAnyFarEnough(Param(1) * Param(1)))
            return false;

        CastSkill();
        return true;
    }

    private bool IsAnyFarEnough(FP minDistanceSqr)
    {
        foreach (var actor in m_candidates)
        {
            if (ActorEntityHelper.CanBeSelectAsTarget(actor)
                && TSVector2.DistanceSquared(m_owner.transform.position2d, actor.transform.position2d) >= minDistanceSqr)
            {
                return true;
            }
        }

        return false;
    }
}
