namespace BattleCore;

/// <summary>Follows the target.</summary>
public sealed class AIMoveFollowTask : AITimedFollowTask
{
    protected override bool Follow()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return false;
        MoveTo(m_owner.Target.Position, stopDistance: Param(0));
        return true;
    }
}
