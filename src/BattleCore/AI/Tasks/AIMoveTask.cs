namespace BattleCore;

/// <summary>Walks to a random position. Parameters: minimum and maximum distance, distance that must be free of walls, attempts.</summary>
public sealed class AIMoveTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        // A fixed distance has one attempt, although the direction is random.
        var attempts = Param(0) == Param(1) ? 1 : Param(3).AsInt();
        if (m_owner.MoveCmpt is not { } move)
            return;

        var config = m_owner.ConfigData;
        var isFound = AIHelper.GetRandomMovePos(
            Context, move.Agent, Param(0), Param(1), m_owner.Position, config.RuntimeWalkRadius, out var pos, Param(2), attempts, checkMapBorder: true);
        if (isFound)
            MoveTo(pos, config.RuntimeCapusRadius + FP.EN1);
    }
}
