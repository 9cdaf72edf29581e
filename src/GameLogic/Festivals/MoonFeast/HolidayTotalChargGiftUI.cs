/*
 * Lists the top-up tiers and lets the player claim them. Creating the page requests the tiers, and
 * the replies raise the event that fills the list.
 */
using ResDef;

namespace Q9Game;

/// <summary>Rewards for topping up during the holiday.</summary>
public sealed class HolidayTotalChargGiftUI : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Events => [IHolidayActUI_Event.UpdataTotalChargeData];

    private static TopUpRewards TopUps => HolidayActDataMgr.Instance.TopUps;

    private static bool IsOn => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE);

    /// <summary>
    /// The list may be empty at first, as the replies come later.
    /// </summary>
    protected override void OnCreate() => HolidayActNetMgr.Instance.RequestChargeTiers();

    protected override void RefreshUI() =>
        TierRow.Fill(m_list, TopUps.CumuChargeActEntryList.Select(static tier => TopUps.ToTier(tier, Claim)));

    private static void Claim(int need)
    {
        // Tested at the click, because the event can end while the page is open.
        if (Offers.Check(IsOn, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD))
            HolidayActNetMgr.Instance.SendGetCumuChargeAwardReq(need);
    }
}
