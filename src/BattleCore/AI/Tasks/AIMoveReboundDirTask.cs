namespace BattleCore;

/// <summary>Walks to a wall; the next time it continues in the reflected direction. Parameter: the first angle.</summary>
public sealed class AIMoveReboundDirTask : AIMoveBaseTask
{
    private TSVector m_moveDir;

    protected override void OnInit() => m_moveDir = TSQuaternionUtil.RotateYAxis(TSVector.forward, Param(0));

    protected override void OnEnter() => MoveAlong(ref m_moveDir, rebound: true);
}
