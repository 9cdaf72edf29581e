/*
 * Lists the tiers of Data.Spending, each with a goal in its own currency, and claims them by
 * request through WelfareNetMgr.
 */
namespace Q9Game;

/// <summary>Rewards for the total spent during the event.</summary>
public sealed class LimitChargUI() : TierPage(activity: null, TextDefine.ID_LABEL_WELFARE_LIMITCHARGE_RULE)
{
    protected override int[] Events => [IWelfareUI_Event.UpdataLimitChargeData];

    protected override IEnumerable<Tier> Tiers =>
        from tier in Data.Spending.Tiers
        select Data.Spending.ToTier(tier, Net.CumuConsumeAwardReq) with
        {
            Title = G.R(TextDefine.ID_LABEL_WELFARE_SPEND, tier.Goal.Sum, tier.Goal.CurrencyName),
        };

    /// <summary>
    /// The page names no activity for the banner, so the countdown is set here from the spending
    /// data.
    /// </summary>
    protected override void Refresh()
    {
        base.Refresh();
        m_banner.CountTo(Data.Spending.CurCostActiveTime);
    }
}
