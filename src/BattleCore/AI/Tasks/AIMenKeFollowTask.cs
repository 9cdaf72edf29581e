namespace BattleCore;

/// <summary>Keeps a retainer near its owner for a time. Parameters: maximum distance, stop distance, seconds.</summary>
public sealed class AIMenKeFollowTask : AIMoveBaseTask
{
    private FP m_exitFollowTime;

    protected override void OnEnter() => m_exitFollowTime = Context.time + Param(2);

    protected override void OnUpdate()
    {
        if (m_owner is not NpcEntity)
            return;

        if (m_owner.GetOwnerEntity() is not { IsDestroyed: false } master)
        {
            End();
            return;
        }

        // The last update still moves or stops the retainer.
        if (Context.time > m_exitFollowTime)
            End();

        if (TSVector.DistanceSquare(m_owner.Position, master.Position) <= Param(0) * Param(0))
            ActorEntityEventHelper.SendStateEvent(m_owner, ActorStateEvent.Actor_StopMove);
        else
            MoveTo(master.Position, Param(1));
    }
}
