namespace BattleCore;

/// <summary>Walks a fixed distance in a direction, or up to a wall. Parameters: angle, distance.</summary>
public sealed class AIMoveFixDirDistanceTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        var dir = TSQuaternionUtil.RotateYAxis(TSVector.forward, Param(0));
        MoveAlong(ref dir, Param(1), rebound: false);
    }
}
