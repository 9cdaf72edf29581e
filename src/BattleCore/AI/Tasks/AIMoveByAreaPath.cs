/*
 * Walks to the target through intermediate stops: the level's path search updates the current
 * stop, and its latest result decides both whether Follow succeeds and CanGoOn.
 */
namespace BattleCore;

/// <summary>Follows the target by the path through the level's areas.</summary>
public sealed class AIMoveByAreaPath : AITimedFollowTask
{
    private bool m_init;
    private bool m_findPathOK;
    private TSVector m_stopPos;

    protected override bool CanGoOn => m_findPathOK;

    protected override bool Follow()
    {
        if (ActorEntityHelper.IsDied(m_owner.Target) || Context.logic is not { } logic)
            return false;

        var own = m_owner.Position;
        // Before the first search m_stopPos holds no stop, so the first call counts as arrived.
        var hasArrived = !m_init || logic.HasMoveToTargetPos(own, m_stopPos);
        m_init = true;
        m_findPathOK = logic.FindNextGridFromAreaPath(own, m_owner.Target.Position, hasArrived, ref m_stopPos);
        if (m_findPathOK)
            MoveTo(m_stopPos, Param(0));

        return m_findPathOK;
    }
}
