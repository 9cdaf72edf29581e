/*
 * Turns the server's messages into the state of Spending and TopUps, and then raises the event
 * that refreshes the matching page. For each of the two, one message sets the tiers and another
 * the progress, and each raises the event by itself, so a page may refresh while only one half is
 * there.
 */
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
        Spending.SetTiers(cfg.CumuConsumeActEntries.Select(TierOf), cfg.EndTime);
        Event.UpdataLimitChargeData();

        static SpendingTier TierOf(CSCumuConsumeActEntry tier) =>
            new(new(tier.CumuMoneyLevel, tier.CumuMoneyType, tier.CumuMoneyNum), tier.BootyAwardList);
    }

    public void UpdateCumuConsumeData(CSGetCumuConsumeDataRes data)
    {
        // Spending is counted for each currency. A claimed reward is described by the same three
        // values as a tier's goal: level, currency type and sum.
        Spending.SetProgress(
            data.CumuConsumeMoneyRecord.Select(static spent => (spent.CumuMoneyType, spent.CumuMoney)),
            data.CumuConsumeActAwardRecord.Select(static award => new SpendingGoal(award.CumuMoneyLevel, award.CumuMoneyType, award.CumuMoney)));
        Event.UpdataLimitChargeData();
    }

    public void UpdataCumuChargeActEntry(CSGetCumuChargeConfRes cfg)
    {
        TopUps.SetTiers(cfg.CumuChargeActEntries.Select(static tier => new TopUpTier(tier.CumuMoneyNum, tier.BootyAwardList)));
        Event.UpdataTotalChargeData();
    }

    public void UpdataCumuChargeActData(CSGetCumuChargeDataRes data)
    {
        // There is a single total here, and a claimed tier is known by its amount alone, so
        // amounts have to differ between tiers.
        TopUps.SetProgress(data.CumuMoneyNum, data.CumuChargeActAwardRecord.Select(static award => award.CumuMoney));
        Event.UpdataTotalChargeData();
    }

    /// <summary>Whether a reward for the total topped up can be claimed.</summary>
    public bool CheckIsCanGetChargeEntry() => IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT) && TopUps.HasRedDot;

    /// <summary>
    /// Empties both objects in place, as their properties have no setter, and raises no event.
    /// </summary>
    private void ClearTotals()
    {
        Spending.Clear();
        TopUps.Clear();
    }
}
