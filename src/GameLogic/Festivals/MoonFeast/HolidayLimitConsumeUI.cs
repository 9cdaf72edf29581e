/*
 * Lists the spending tiers, each with a claim that sends its level, and redraws them when
 * UpdataLimitChargeData is raised for new tiers or progress.
 */
namespace Q9Game;

/// <summary>Rewards for spending during the holiday.</summary>
public sealed class HolidayLimitConsumeUI : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Events => [IHolidayActUI_Event.UpdataLimitChargeData];

    private static SpendingRewards Spending => HolidayActDataMgr.Instance.Spending;

    protected override void RefreshUI() => TierRow.Fill(m_list, Spending.Tiers.Select(static tier =>
        Spending.ToTier(tier, HolidayActNetMgr.Instance.CumuConsumeAwardReq)));
}
