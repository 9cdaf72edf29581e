namespace BattleCore;

/// <summary>Moves the actor for this frame only: in a frame without a move command it stands still.</summary>
public sealed class BattleCmdMoveRun : BattleCmdRunTemplate<BattleCmdMoveRun>
{
    private ActorEntity? m_actor;

    protected override void OnRun(ActorEntity? entity)
    {
        m_actor = entity;
        if (!ActorEntityHelper.Exists(entity))
            return;

        // The command contains hundredths of a degree.
        var angle = (FP)CmdData.Data.Move!.MoveDegree * FP.EN2 * TSMath.Deg2Rad;
        ActorEntityEventHelper.SendCtrlMove(entity, move: true, new TSVector2(TSMath.Cos(angle), TSMath.Sin(angle)));
    }

    protected override void OnClear()
    {
        if (ActorEntityHelper.Exists(m_actor))
            ActorEntityEventHelper.SendCtrlMove(m_actor, move: false, TSVector2.zeroVector);

        m_actor = null;
    }
}
