namespace BattleCore;

/// <summary>
/// Chooses a child by the distance to the target: nearer than the parameter, equal or farther. The parameter is compared with the
/// squared distance.
/// </summary>
public sealed class AIBasedPlayerDistanceTask : AISelectTask
{
    protected override void OnEnter()
    {
        base.OnEnter();
        if (!HasChosen)
            End();
    }

    protected override int Choose()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return -1;

        var distance = TSVector.DistanceSquare(m_owner.Position, m_owner.Target.Position);
        return 1 + distance.CompareTo(FP.Floor(Param(0))); // 0: nearer, 1: equal, 2: farther
    }
}
