namespace BattleCore;

/// <summary>Drives the escorted car to its next point while players are around it. Parameter: how near it comes.</summary>
public sealed class AIEscortCarDriveMove : AIMoveBaseTask
{
    protected override void OnEnter() => OnUpdate();

    protected override void OnUpdate()
    {
        if (Context.logic?.m_levelLogicType != LevelLogicType.JianghuEscortLevelType
            || m_owner is not EscortCarEntity car || car.GetEscortCarRuntimeInfo() is not { } info)
        {
            End();
            return;
        }

        if (info.m_state == EscortCarRuntimeInfo.Occupying)
            return;
        if (car.CheckEscortCarMove())
            MoveTo(new TSVector(info.m_targetPosition.x, FP.Zero, info.m_targetPosition.y), FP.Floor(Param(0)));
        else
            ActorEntityEventHelper.SendStateEvent(m_owner, ActorStateEvent.Actor_StopMove);
    }
}
