namespace BattleCore;

/// <summary>Drives the escorted car to its next point while players are around it. Parameter: how near it comes.</summary>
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

        // A car that is just being made doesn't know its way yet.
        if (car.GetEscortCarRuntimeInfo() is not { m_state: not EscortPointState.OCCUPY_RUNNING } info)
            return;
        if (car.CheckEscortCarMove())
            MoveTo(new TSVector(info.m_targetPosition.x, FP.Zero, info.m_targetPosition.y), FP.Floor(Param(0)));
        else
            ActorEntityEventHelper.SendStateEvent(m_owner, ActorStateEvent.Actor_StopMove);
    }
}
