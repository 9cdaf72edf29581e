/*
 * Shows one day of the merge event as a tier with its plain reward, beside the day's lucky bag and
 * lock. One button serves both claims: SetValue folds the bag's state into the tier's, and either
 * claim sends the same request.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A day's reward, and its lucky bag.</summary>
public sealed class MergeServerUIItem : UIWindowWidget
{
    [Child] private TierRow m_day;
    [Child] private RewardRow m_bag;
    private SceneObject m_goLock;

    public void SetValue(CSFuDaiActCfgEntry entry)
    {
        var data = WelfareDataMgr.Instance;
        var (state, hasBegun) = (data.GetMergeServerStateByDay(entry.Day), entry.Day <= data.MergeServerDay);
        // Once the plain reward is taken, the bag alone keeps the button claimable, and only while
        // the bags are unlocked. Day 2 in BagLeft on day 3, still locked, becomes Open, so a click
        // opens the box tip.
        var canClaim = state == LuckyBagState.Claimable || (state == LuckyBagState.BagLeft && data.IsFuDaiUnlocked);
        var shown = Tier.StateOf(state == LuckyBagState.Taken, canClaim, hasBegun ? TierState.Open : TierState.Waiting);
        m_day.ShowTier(new(G.R(TextDefine.ID_LABEL_MERGESERVER_DAY, entry.Day), entry.NormalBooty, shown, () => WelfareNetMgr.Instance.ReqMergeServerGetAward(entry.Day))
        {
            AreRewardsTaken = state is LuckyBagState.BagLeft or LuckyBagState.Taken,
            Until = hasBegun ? TextDefine.ID_LABEL_CONTINUE : TextDefine.ID_LABEL_ACHIEVE_UNDONE,
            Meanwhile = hasBegun ? MergeServerUIBoxTip.Open : static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GUAJI_CAN_NOT_GET_REWARD),
        });
        m_bag.ShowRewards(entry.FuDaiBooty, state == LuckyBagState.Taken);
        m_goLock.SetActive(!data.IsFuDaiUnlocked);
    }
}
