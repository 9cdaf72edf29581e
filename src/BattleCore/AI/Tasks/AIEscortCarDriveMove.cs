namespace BattleCore;

/// <summary>Drives the escorted car to its next point while players are near. Parameter: stop distance.</summary>
public sealed class AIEscortCarDriveMove : AIMoveBaseTask
{
    protected override void OnEnter() => OnUpdate();

    protected override void OnUpdate()
    {
        if (Context.logic is not BattleEscortLevelLogic || m_owner is not EscortCarEntity car)
        {
            End();
            return;
        }

        // The car has no route while it is being created, and it stays at a point until its wait there is over.
        if (car.GetEscortCarRuntimeInfo() is not { } info || info.m_state == EscortPointState.OCCUPY_RUNNING)
            return;

        if (car.CheckEscortCarMove())
            MoveTo(new TSVector(info.m_targetPosition.x, FP.Zero, info.m_targetPosition.y), FP.Floor(Param(0)));
        else
            ActorEntityEventHelper.SendStateEvent(m_owner, ActorStateEvent.Actor_StopMove);
    }
}
