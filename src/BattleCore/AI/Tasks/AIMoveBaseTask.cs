namespace BattleCore;

/// <summary>Base of tasks that move the actor. They end when it stops.</summary>
public abstract class AIMoveBaseTask : AIBaseTask
{
    private static readonly FP s_maxWallDistance = 30; // length of the way if there is no wall
    private static readonly FP s_wallRadius = 5 * FP.EN1; // how far from the wall it stops

    protected override void OnUpdate()
    {
        if (m_owner.CurrState != ActorStateID.Move)
            End();
    }

    protected void MoveTo(in TSVector pos, FP stopDistance) => ActorEntityEventHelper.SendCtrlMoveToPos(m_owner, pos, stopDistance);

    /// <summary>Walks in a direction up to the next wall.</summary>
    protected void MoveAlong(ref TSVector dir, bool rebound) => MoveAlong(ref dir, s_maxWallDistance, rebound);

    protected void MoveAlong(ref TSVector dir, FP maxDistance, bool rebound) =>
        MoveTo(AIHelper.GetMovePosByDir(Context, m_owner.Position, ref dir, maxDistance, s_wallRadius, rebound), FP.Zero);
}
