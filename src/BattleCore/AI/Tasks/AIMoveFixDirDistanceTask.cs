namespace BattleCore;

/// <summary>Walks so far in a direction, if no wall comes. Parameters: angle, distance.</summary>
public sealed class AIMoveFixDirDistanceTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        TSVector dir = TSQuaternionUtil.RotateYAxis(TSVector.forward, Param(0));
        MoveAlong(ref dir, Param(1), false);
    }
}
