namespace BattleCore;

/// <summary>
/// Follows the target. A third parameter is the distance from the target, plus half of the actor's own radius, at which the path
/// ends beside it: on the nearer side, or on the other one if that is off the map. A world boss always faces left, so it stands
/// on the right.
/// </summary>
public sealed class AIMoveFollowTask : AITimedFollowTask
{
    protected override bool Follow()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return false;

        var place = m_owner.Target.Position;
        if (Param(2) > FP.Zero)
        {
            var distance = Param(2) + m_owner.ConfigData.RuntimeCapusRadius * FP.Half;
            var isLeft = m_owner.Position.x < place.x && !m_owner.IsWorldBoss();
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
