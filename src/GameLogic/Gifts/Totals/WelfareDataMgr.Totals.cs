using net;
using ResDef;

namespace Q9Game;

/// <summary>Rewards for the totals topped up and spent.</summary>
public sealed partial class WelfareDataMgr
{
    public SpendingRewards Spending { get; } = new();

    public TopUpRewards TopUps { get; } = new();

    /// <summary>Sets the tiers of spending and their rewards.</summary>
    public void UpdateLimitChargeData(CSGetCumuConsumeConfRes cfg)
    {
        Spending.SetTiers(cfg.CumuConsumeActEntries.Take(cfg.EntryNum).Select(TierOf), cfg.EndTime);
        Event.UpdataLimitChargeData();

        static SpendingTier TierOf(CSCumuConsumeActEntry tier) =>
            new(new(tier.CumuMoneyLevel, tier.CumuMoneyType, tier.CumuMoneyNum), tier.BootyAwardList);
    }

    public void UpdateCumuConsumeData(CSGetCumuConsumeDataRes data)
    {
        var taken = data.CumuConsumeActAwardRecord.Take(data.AwardRecordNum);
        Spending.SetProgress(
            data.CumuConsumeMoneyRecord.Take(data.CumuRecordNum).Select(static spent => (spent.CumuMoneyType, spent.CumuMoney)),
            taken.Select(static award => new SpendingGoal(award.CumuMoneyLevel, award.CumuMoneyType, award.CumuMoney)));
        Event.UpdataLimitChargeData();
    }

    public void UpdataCumuChargeActEntry(CSGetCumuChargeConfRes cfg)
    {
        var tiers = cfg.CumuChargeActEntries.Take(cfg.EntryNum);
        TopUps.SetTiers(tiers.Select(static tier => new TopUpTier(tier.CumuMoneyNum, tier.BootyAwardList)));
        Event.UpdataTotalChargeData();
    }

    public void UpdataCumuChargeActData(CSGetCumuChargeDataRes data)
    {
        var taken = data.CumuChargeActAwardRecord.Take(data.RecordNum);
        TopUps.SetProgress(data.CumuMoneyNum, taken.Select(static award => award.CumuMoney));
        Event.UpdataTotalChargeData();
    }

    /// <summary>Whether a reward for the total topped up can be claimed.</summary>
    public bool CheckIsCanGetChargeEntry() => IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT) && TopUps.HasRedDot;

    private void ClearTotals()
    {
        Spending.Clear();
        TopUps.Clear();
    }
}
