namespace BattleCore;

/// <summary>Walks in a random direction up to the next wall. Parameters: minimum and maximum angle.</summary>
public sealed class AIMoveByDirTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        var degree = Context.random.Next(Param(0), TSMath.Max(Param(0), Param(1)));
        var dir = TSQuaternionUtil.RotateYAxis(TSVector.forward, degree);
        MoveAlong(ref dir, rebound: false);
    }
}
