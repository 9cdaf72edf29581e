namespace BattleCore;

/// <summary>Walks to a wall, and the next time away from it as it would bounce. Parameter: the first angle.</summary>
public sealed class AIMoveReboundDirTask : AIMoveBaseTask
{
    private TSVector m_moveDir;

    protected override void OnInit() => m_moveDir = TSQuaternionUtil.RotateYAxis(TSVector.forward, Param(0));

    protected override void OnEnter() => MoveAlong(ref m_moveDir, true);
}
