/*
 * Turns the claim state of one day, the current day and the unlocking of the bags into a claim
 * button and two sets of rewards. One button serves both the normal reward and the bag, so its
 * texts and action depend on what is left.
 */
using net;

namespace Q9Game;

/// <summary>A day's normal reward and its lucky bag.</summary>
public sealed class MergeServerUIItem : UIWindowWidget
{
    [Child] private TierRow m_day;
    [Child] private RewardRow m_bag;

    public void SetValue(CSFuDaiActCfgEntry entry)
    {
        var data = WelfareDataMgr.Instance;
        var state = data.GetMergeServerStateByDay(entry.Day);
        var hasBegun = entry.Day <= data.MergeServerDay;
        // With the normal reward taken, the bag alone can be claimed only after unlocking. Until
        // then such a day is Open, and its button leads to MergeServerUIBoxTip.
        var canClaim = state == LuckyBagState.Claimable || (state == LuckyBagState.BagLeft && data.IsFuDaiUnlocked);
        var shown = Tier.StateOf(state == LuckyBagState.Taken, canClaim, hasBegun ? TierState.Open : TierState.Waiting);
        var isDayTaken = state is LuckyBagState.BagLeft or LuckyBagState.Taken;
        m_day.ShowTier(new(G.R(TextDefine.ID_LABEL_MERGESERVER_DAY, TextConfigMgr.Instance.NumberToChinese((int)entry.Day)), null, shown,
            () => WelfareNetMgr.Instance.ReqMergeServerGetAward(entry.Day))
        {
            // The normal reward counts as taken from BagLeft on, although the row as a whole isn't
            // yet.
            ShowRewards = row => row.ShowRewards(entry.NormalBooty, isDayTaken, isReady: state == LuckyBagState.Claimable),
            ClaimText = isDayTaken ? TextDefine.ID_LABEL_CONTINUE : ClaimTextOf(entry.Day < data.MergeServerDay),
            WaitingText = hasBegun ? TextDefine.ID_LABEL_CONTINUE : TextDefine.ID_LABEL_ACHIEVE_UNDONE,
            WaitingAction = hasBegun ? MergeServerUIBoxTip.Open : static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GUAJI_CAN_NOT_GET_REWARD),
        });
        m_bag.ShowRewards(entry.FuDaiBooty, state == LuckyBagState.Taken, !data.IsFuDaiUnlocked, canClaim && data.IsFuDaiUnlocked);
    }

    /// <summary>
    /// On day 5, an unclaimed day 3 is late and day 5 isn't.
    /// </summary>
    private static TextDefine ClaimTextOf(bool isLate) => isLate ? TextDefine.ID_LABEL_MERGESERVER_BU_LING : TextDefine.ID_LABEL_ACHIEVE_GET;
}
