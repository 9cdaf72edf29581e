namespace BattleCore;

/// <summary>Walks in a random direction until a wall comes. Parameters: two angles.</summary>
public sealed class AIMoveByDirTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        FP degree = Context.random.Next(Param(0), TSMath.Max(Param(0), Param(1)));
        TSVector dir = TSQuaternionUtil.RotateYAxis(TSVector.forward, degree);
        MoveAlong(ref dir, false);
    }
}
