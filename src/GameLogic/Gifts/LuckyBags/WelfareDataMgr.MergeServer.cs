using net;
using ResDef;

namespace Q9Game;

/// <summary>The merge event, with its lucky bags.</summary>
public sealed partial class WelfareDataMgr
{
    private CSFuDaiActCfg? m_mergeServerCfg;
    private CSFuDaiActData? m_mergeServerData;

    /// <summary>The rewards of the days. If the server sends a day twice, the last one is kept.</summary>
    public CSFuDaiActCfgEntry[] MergeServerDays { get; private set; } = [];

    public int MergeServerDay => m_mergeServerData?.Day ?? 0;

    public bool IsFuDaiUnlocked => m_mergeServerData is { IsUnLock: 1 };

    public Cost FuDaiPrice => m_mergeServerCfg is { } cfg ? Cost.Money(cfg.UnlockMoneyType, cfg.UnlockMoney) : default;

    public void UpdateMergeServerActCfg(CSFuDaiActCfg cfg)
    {
        m_mergeServerCfg = cfg;
        MergeServerDays = [.. cfg.CfgList.GroupBy(static day => day.Day, static (_, days) => days.Last())];
    }

    public void UpdateMergeServerData(CSFuDaiActData data)
    {
        m_mergeServerData = data;
        Event.UpdataMergeServerData();
    }

    public LuckyBagState GetMergeServerStateByDay(uint day) =>
        (LuckyBagState)(m_mergeServerData?.ActData.LastOrDefault(entry => entry.Day == day)?.State ?? 0);

    /// <summary>The rewards that could be claimed at once after unlocking the lucky bags, with equal items added up.</summary>
    public CSBootyAwardList GetUnlockFuDaiAwardList()
    {
        var sum = new CSBootyAwardList();
        if (IsFuDaiUnlocked)
            return sum;

        var rewards = MergeServerDays.Where(day => day.Day <= MergeServerDay).SelectMany(day => GetMergeServerStateByDay(day.Day) switch
        {
            LuckyBagState.None => [day.NormalBooty, day.FuDaiBooty],
            LuckyBagState.Claimable or LuckyBagState.BagLeft => [day.FuDaiBooty],
            _ => Array.Empty<CSBootyAwardList>(),
        });

        // All currencies have item id 0, and differ in their type.
        var byKind = rewards
            .SelectMany(static list => list.AwardItem)
            .GroupBy(static item => (item.AwardItemType, item.AwardItemID));
        foreach (var same in byKind.Take(CSBootyAwardList.AwardItemMax))
        {
            var item = ProtoUtil.Copy(same.First())!;
            item.AwardItemCnt = same.Sum(static reward => reward.AwardItemCnt);
            sum.AwardItem.Add(item);
        }

        return sum;
    }

    /// <summary>Whether a day's reward or its lucky bag is left, also while the bags aren't paid for.</summary>
    public bool CheckCanOperateMergeServer() => IsOpen(ActivityType.ACTIVITY_TYPE_MERGESERVER)
        && MergeServerDays.Any(day => GetMergeServerStateByDay(day.Day) is LuckyBagState.Claimable or LuckyBagState.BagLeft);

    private void ClearMergeServer()
    {
        m_mergeServerCfg = null;
        m_mergeServerData = null;
        MergeServerDays = [];
    }
}
