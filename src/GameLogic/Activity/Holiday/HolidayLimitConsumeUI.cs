/*
 * Shows the spending tiers with the player's progress and claims the ones reached. The rows are
 * rebuilt on UpdataLimitChargeData, which is raised for new tiers as well as for new spending.
 */
namespace Q9Game;

/// <summary>Rewards for spending during the holiday.</summary>
public sealed class HolidayLimitConsumeUI : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Changes => [IHolidayActUI_Event.UpdataLimitChargeData];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    protected override void RefreshUI() => TierRow.Fill(m_list, Data.ConsumeTiers.Select(TierOf));

    /// <summary>
    /// Progress is what was spent in the tier's own currency, which is also the icon shown.
    /// </summary>
    private static Tier TierOf(net.CSFestCumuConsumeActEntry tier) => Tier.Toward(
        tier.ShowText, Data.GetCostNumByCurrencyType(tier.CumuMoneyType), tier.CumuMoneyNum, tier.BootyAwardList, Data.GetIsAwardByCostLevel(tier),
        () => Claim(tier.CumuMoneyLevel)) with
    {
        Icon = UICommonCfg.GetCurrencyIconName((ResDef.CurrencyType)tier.CumuMoneyType),
    };

    private static void Claim(int level)
    {
        // Read at the moment of the click, so a page left open past the end no longer claims. The
        // end second itself is too late.
        var isInTime = TimeUtil.GetServerSeconds() < Data.CurCostActiveTime;
        if (Offers.Check(isInTime, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD)) HolidayActNetMgr.Instance.CumuConsumeAwardReq(level);
    }
}
