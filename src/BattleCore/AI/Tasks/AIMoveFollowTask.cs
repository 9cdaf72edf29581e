namespace BattleCore;

/// <summary>
/// Follows the target. With a third parameter the way ends beside it, on the nearer side that is on the map: that far away, and
/// farther for somebody large. A world boss always looks to the left, so he stands on the right.
/// </summary>
public sealed class AIMoveFollowTask : AITimedFollowTask
{
    protected override bool Follow()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return false;
        TSVector place = m_owner.Target.Position;
        if (Param(2) > FP.Zero)
        {
            FP distance = Param(2) + m_owner.ConfigData.RuntimeCapusRadius * FP.Half;
            bool isLeft = m_owner.Position.x < place.x && !m_owner.IsWorldBoss();
            place = FindPlaceBeside(place, isLeft ? -distance : distance);
        }

        MoveTo(place, stopDistance: Param(0));
        return true;
    }

    private TSVector FindPlaceBeside(TSVector target, FP offset)
    {
        var place = new TSVector(target.x + offset, target.y, target.z);
        return AIHelper.CheckMapBorder(Context, place) ? place : new TSVector(target.x - offset, target.y, target.z);
    }
}
