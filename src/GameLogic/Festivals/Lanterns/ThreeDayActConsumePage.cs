/*
 * Shows one row per spending tier in the order of DangWei, and sends a claim with that DangWei
 * through ThreeDayNetMgr. The page keeps no state and redraws on OnThreeDayActDataUpdate.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Rewards for spending during the event.</summary>
public sealed class ThreeDayActConsumePage : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    protected override void RefreshUI() => TierRow.Fill(m_list, Data.ConsumeCfgList.OrderBy(static tier => tier.DangWei).Select(TierOf));

    /// <summary>
    /// Each tier names its own currency, so the amount spent is looked up per tier.
    /// </summary>
    private static Tier TierOf(CSThreeDayActConsumeEntry tier) => Tier.ForCount(
        tier.ShowText, Data.GetConsumed(tier.CurrencyType), tier.CurrencyNum, tier.BootyAwardList, Data.IsTaken(tier),
        () => ThreeDayNetMgr.Instance.ThreeDayActGetConsumeAwardReq(tier.DangWei)) with
    {
        ShowsSurplus = true,
        Icon = UICommonCfg.GetCurrencyIconName((CurrencyType)tier.CurrencyType),
    };
}
