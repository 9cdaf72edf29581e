/*
 * Runs a repeating check that gathers nearby items for the player. Each pass asks the map grid for
 * items in a square around the body, then narrows them to a circle before calling TryCollect. The
 * timer lives from Awake to OnDestroy and keeps running during death, so collecting resumes after
 * a revival without a restart.
 */
namespace BattleCore;

/// <summary>Collects the items within the player's reach.</summary>
public sealed class ActorCollectCmpt : ActorEntityCmpt
{
    private static readonly FP s_checkInterval = FP.EN1; // seconds
    private static readonly FP s_maxRange = 11; // whatever the player's attributes

    private readonly FMultiList<CollectItemEntity> m_resultList = new();
    private FTimer? m_timer;

    public override void Awake() =>
        Context.timerMgr.CreateLoopTimer(ref m_timer, "ActorCollectCmpt", s_checkInterval, OnTimer);

    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_timer);

    private void OnTimer()
    {
        if (OwnActor.IsDied)
            return;

        var range = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ActorPickRange) * (1 + OwnActor.ActorData.AttrData.PickUpRange);
        // A base of 10 with a bonus of 0.5 gives 15, cut to 11.
        range = TSMath.Min(range, s_maxRange);
        var center = OwnActor.transform.position2d;
        center.y += OwnActor.ConfigData.CollideOffset; // from the middle of the body
        m_resultList.Clear();
        Context.levelMapGridLinkMgr.GetAABBBoxCollectItem(center, 2 * range, 2 * range, m_resultList);
        while (m_resultList.MoveNext())
        {
            var item = m_resultList.Current;
            // Items with their own radius ignore the player's range here.
            var reach = item.GetPickUpType() == CollectItemEntity.PickUpByItemRadius ? item.PickRadius : range;
            if (TSVector2.DistanceSquared(item.transform.position2d, center) <= reach * reach && !item.IsPickIng())
                item.TryCollect(OwnActor);
        }
    }
}
