namespace BattleCore;

/// <summary>Finds the nearest target for the next jump of lightning or of a bullet. Earlier targets are chosen only if there is no other.</summary>
/// <param name="maxDist">0 or less: unlimited.</param>
internal struct NextTargetSearch(TSVector center, List<ActorEntity> earlierTargets, FP maxDist, FP minDist)
{
    private readonly FP m_maxSqr = maxDist > FP.Zero ? maxDist * maxDist : FP.MaxValue;
    private readonly FP m_minSqr = minDist > FP.Zero ? minDist * minDist : FP.Zero;
    private ActorEntity? m_nearest;
    private FP m_nearestSqr;
    private ActorEntity? m_earlier;
    private FP m_earlierSqr;

    public readonly ActorEntity? Result => m_nearest ?? m_earlier;

    public void AddCandidate(ActorEntity actor)
    {
        var sqr = TSVector.DistanceSquare(actor.Position, center);
        if (sqr > m_maxSqr || sqr < m_minSqr)
            return;

        if (earlierTargets.Contains(actor))
            KeepNearer(ref m_earlier, ref m_earlierSqr, actor, sqr);
        else
            KeepNearer(ref m_nearest, ref m_nearestSqr, actor, sqr);
    }

    /// <summary>Replaces the best target if this one is nearer. Of equals the first one stays.</summary>
    private static void KeepNearer(ref ActorEntity? best, ref FP bestSqr, ActorEntity actor, FP sqr)
    {
        if (best is not null && sqr >= bestSqr)
            return;

        best = actor;
        bestSqr = sqr;
    }
}
