namespace BattleCore;

/// <summary>Walks to a random place. Parameters: least and greatest distance, distance that must be free, attempts.</summary>
public sealed class AIMoveTask : AIMoveBaseTask
{
    protected override void OnEnter()
    {
        int attempts = Param(0) == Param(1) ? 1 : Param(3).AsInt();
        if (m_owner.MoveCmpt is { } move
            && AIHelper.GetRandomMovePos(Context, move.Agent, Param(0), Param(1), m_owner.Position, m_owner.ConfigData.RuntimeWalkRadius, out TSVector pos, Param(2), attempts, true))
            MoveTo(pos, m_owner.ConfigData.RuntimeCapusRadius + FP.EN1);
    }
}
