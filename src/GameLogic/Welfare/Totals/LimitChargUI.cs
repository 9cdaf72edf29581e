/*
 * Lists the spending tiers with their claim buttons, built from Data.Spending on each refresh.
 * UpdataLimitChargeData signals new tiers or new progress.
 */
namespace Q9Game;

/// <summary>Rewards for the total spent during the event.</summary>
public sealed class LimitChargUI() : TierPage(activity: null, TextDefine.ID_LABEL_WELFARE_LIMITCHARGE_RULE)
{
    protected override int[] Events => [IWelfareUI_Event.UpdataLimitChargeData];

    protected override IEnumerable<Tier> Tiers =>
        from tier in Data.Spending.Tiers
        let title = G.R(TextDefine.ID_LABEL_WELFARE_SPEND, tier.Goal.Sum, tier.Goal.CurrencyName)
        select Data.Spending.ToTier(tier, title, Net.CumuConsumeAwardReq);

    /// <summary>
    /// The base fills the rows; the banner's countdown is set besides.
    /// </summary>
    protected override void Refresh()
    {
        base.Refresh();
        m_banner.CountTo(Data.Spending.CurCostActiveTime);
    }
}
