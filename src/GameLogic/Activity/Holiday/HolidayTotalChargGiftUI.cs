/*
 * Shows the tiers for topping up, from the smallest amount to the largest, and claims the ones
 * reached. Creating the page asks the server for the tiers, and UpdataTotalChargeData rebuilds the
 * rows when tiers or the player's total arrive.
 */
using ResDef;

namespace Q9Game;

/// <summary>Rewards for topping up during the holiday.</summary>
public sealed class HolidayTotalChargGiftUI : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Changes => [IHolidayActUI_Event.UpdataTotalChargeData];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    private static bool IsOn => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE);

    protected override void OnCreate() => HolidayActNetMgr.Instance.AskForChargeTiers();

    protected override void RefreshUI() => TierRow.Fill(m_list, Data.CumuChargeActEntryList.OrderBy(static tier => tier.CumuMoneyNum).Select(TierOf));

    private static Tier TierOf(net.CSFestCumuChargeActEntry tier)
    {
        // The amount identifies the tier, both for the claimed state and in the request.
        var (need, isTaken) = (tier.CumuMoneyNum, Data.GetGiftIsRwardByDangwei(tier.CumuMoneyNum));
        var row = Tier.Toward(tier.ShowText, Data.CurCumuMoneyNum, need, tier.BootyAwardList, isTaken, () => Claim(need));
        return row.WithoutOldProgress with { Icon = UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_DIAMOND) };
    }

    private static void Claim(int need)
    {
        // Whether the activity is open is checked at the click, not when the row was built.
        if (Offers.Check(IsOn, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD)) HolidayActNetMgr.Instance.SendGetCumuChargeAwardReq(need);
    }
}
